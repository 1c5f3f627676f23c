import {
  type ComponentType,
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';

/** Makes a container whose properties every component below can read with the paired `useProps`. */
export function WithProvideProps<P extends object>(Container: ComponentType<P>) {
  const Props = createContext<Partial<P>>({});
  const hoc = (props: P) => (
    <Props value={props}>
      <Container {...props} />
    </Props>
  );
  const useProps = () => useContext(Props);
  return { hoc, useProps };
}

export interface HideHandle {
  /** Hides the view with its closing animation, then calls `callback` exactly once. */
  hide: (callback?: () => void) => void;
}

interface HidableProps {
  visible?: boolean;
  onClosed?: () => void;
  children?: ReactNode;
}

/** Gives a view with a `visible` property a handle that hides it and tells when it has closed. */
export function WithHideComponent<P extends HidableProps>(Component: ComponentType<P>) {
  const View = Component as ComponentType<HidableProps>;
  const Hidable = ({ ref, ...props }: P & { ref?: Ref<HideHandle> }) => {
    const [visible, setVisible] = useState(props.visible ?? false);
    const waiting = useRef<(() => void)[]>([]);
    useImperativeHandle(
      ref,
      () => ({
        hide(callback) {
          if (callback) waiting.current.push(callback);
          setVisible(false);
        },
      }),
      [],
    );
    const closed = () => {
      props.onClosed?.();
      for (const callback of waiting.current.splice(0)) callback();
    };
    return <View {...props} visible={visible} onClosed={closed} />;
  };
  return Hidable;
}

/** Another name for it in the newer release. */
export const WithOnHideProps = WithHideComponent;
