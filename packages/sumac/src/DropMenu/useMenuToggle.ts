import { type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useAnimate, useMounted } from '../foundation/hooks';
import { DropMenuContext } from './context';

export interface DropMenuHandle {
  /** Opens or closes the menu. Without an argument it switches between the two. */
  toggle: (show?: boolean) => void;
}

export interface MenuReports {
  onOpen?: () => void;
  onOpened?: () => void;
  onClose?: () => void;
  onClosed?: () => void;
  onVisibleChange?: (visible: boolean) => void;
  ref?: Ref<DropMenuHandle>;
}

/** Opens and closes a menu for the menu itself, its handle and the other menus of its group. */
export function useMenuToggle(props: MenuReports, name: string) {
  const { menus, onShow, isRow } = useContext(DropMenuContext);
  const trigger = useRef<View>(null);
  const fade = useAnimate('fade');
  const slide = useAnimate('slide');
  const [open, setOpen] = useState(false);
  const [opening, setOpening] = useState(0);
  const mounted = useMounted();
  const wanted = useRef(false);
  const latest = useRef(props);
  latest.current = props;

  const run = (show: boolean) => Promise.all([fade.toggle(show), slide.toggle(show)]);

  const toggle = (show = !wanted.current) => {
    if (!show) return void close();
    if (wanted.current) return;
    wanted.current = true;
    setOpen(true);
    setOpening(count => count + 1);
  };
  const slideOut = async () => {
    if (!wanted.current) return;
    onShow(name);
    latest.current.onOpen?.();
    latest.current.onVisibleChange?.(true);
    await run(true);
    if (mounted.current && wanted.current) latest.current.onOpened?.();
  };
  const lastClosing = useRef(0);
  const close = async () => {
    wanted.current = false;
    lastClosing.current += 1;
    const closing = lastClosing.current;
    latest.current.onClose?.();
    latest.current.onVisibleChange?.(false);
    await run(false);
    if (!mounted.current) return;
    // If the menu was opened or closed again in the meantime, the later call decides.
    if (!wanted.current && closing === lastClosing.current) setOpen(false);
    latest.current.onClosed?.();
  };

  // This function never changes, but always calls the latest `toggle`.
  const current = useRef(toggle);
  current.current = toggle;
  const [steady] = useState(() => (show?: boolean) => current.current(show));
  useImperativeHandle(props.ref, () => ({ toggle: steady }), [steady]);
  useEffect(() => {
    const entry = { key: name, toggle: steady };
    menus.push(entry);
    return () => void menus.splice(menus.indexOf(entry), 1);
  }, [menus, name, steady]);

  return {
    isRow,
    open,
    opening,
    trigger,
    fade: fade.animateValue.current,
    slide: slide.animateValue.current,
    toggle: steady,
    slideOut,
  };
}
