/*
 * Wraps a screen so that it gets a `menu` builder, whose decorator turns an element into the
 * trigger of a drop-down menu. Each trigger keeps its own state and draws its layer through a
 * `Portal` under the screen's `PortalHost`. The state goes from closed to open to closing, and
 * back to closed once the layer reports that its animation is over.
 */
import { type ComponentType, type ReactElement, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Portal, PortalHost } from '../portal/Portal';
import { type MenuOptions, menuConfig } from './config';
import { MenuLayer } from './MenuLayer';

export interface MenuBuilder {
  /** Takes the options of a menu and returns a function that makes any element open that menu. */
  getMenuDecorator: (options: MenuOptions) => (trigger: ReactElement) => ReactElement;
}

const menu: MenuBuilder = {
  getMenuDecorator: options => trigger => <DropDown options={options} trigger={trigger} />,
};

/** Gives a screen the property `menu`, with which it turns elements into drop-down menus. */
export function Menu<P extends object>(Screen: ComponentType<P>) {
  function WithMenu(props: Omit<P, 'menu'>) {
    // `menu` comes last, so it wins over a property of that name passed from outside.
    const screen = { ...props, menu } as unknown as P;
    return (
      <PortalHost>
        <Screen {...screen} />
      </PortalHost>
    );
  }
  return WithMenu;
}

function DropDown({ options, trigger }: { options: MenuOptions; trigger: ReactElement }) {
  const config = menuConfig(options);
  // `closing` keeps the layer mounted with `visible` false, so that it can animate out; `closed`
  // removes it.
  const [state, setState] = useState<'closed' | 'open' | 'closing'>('closed');
  // The layer measures this view to find its place. `collapsable={false}` keeps Android from
  // dropping the native view.
  const anchor = useRef<View>(null);
  const Touch = config.touchableComponent.trigger;
  const open = () => {
    Keyboard.dismiss();
    setState('open');
    config.onOpen();
  };
  const close = () => {
    setState('closing');
    config.onClose();
  };
  return (
    <>
      <Touch onPress={open}>
        <View ref={anchor} collapsable={false} accessibilityRole="button">
          {trigger}
        </View>
      </Touch>
      {state !== 'closed' && (
        <Portal onBroken={() => setState('closed')}>
          <MenuLayer
            config={config}
            trigger={anchor}
            visible={state === 'open'}
            onClose={close}
            onGone={() => setState('closed')}
          />
        </Portal>
      )}
    </>
  );
}
