/*
 * Carries a group's value, defaults and change handler down to radios at any depth.
 * `RadioProvider` publishes them, and `useRadioInject` turns them into what a single item needs.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { MarkPosition, MarkType } from '../ChoiceMark/ChoiceMark';

interface RadioGroupRecord {
  activeName?: string;
  iconType?: MarkType;
  iconSize: number;
  position?: MarkPosition;
  onChange: (name: string) => void;
}

/**
 * Used by a radio outside a group: nothing is reported, and there is no default mark type.
 */
export const RadioGroupContext = createContext<RadioGroupRecord>({
  activeName: '',
  iconSize: 16,
  onChange: () => {},
});

export function RadioProvider({
  activeName,
  iconType,
  iconSize,
  position,
  onChange,
  children,
}: RadioGroupRecord & { children?: ReactNode }) {
  // Keeps the same object while no field changes, so consumers don't render again needlessly.
  const group = useMemo(
    () => ({ activeName, iconType, iconSize, position, onChange }),
    [activeName, iconType, iconSize, position, onChange],
  );
  return <RadioGroupContext value={group}>{children}</RadioGroupContext>;
}

/** What a group passes to its item. */
export function useRadioInject(name?: string) {
  // An item without a name must be ruled out first: in a group without a value, `undefined ===
  // undefined` would make it active.
  const { activeName, iconType, iconSize, position, onChange } = useContext(RadioGroupContext);
  return {
    active: name !== undefined && activeName === name,
    setActive: onChange,
    injectIconType: iconType,
    injectIconSize: iconSize,
    injectPosition: position,
  };
}
