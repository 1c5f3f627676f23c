import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { restTouches } from './touches';

function NewButtons(props: ViewProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => restTouches(view.current), []);
  return <View {...props} ref={view} />;
}

interface Props extends ViewProps {
  /** What the server has sent, or anything else that decides what the buttons send. */
  after: unknown;
}

/**
 * Holds buttons that send what a load can change. When the content of `after` has changed, the buttons are new
 * and take no touches for half a second. A finger that already lies on an old one doesn't press it.
 */
export const Resting = ({ after, ...view }: Props) => <NewButtons key={JSON.stringify(after)} {...view} />;
