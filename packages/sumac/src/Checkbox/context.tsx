import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import type { MarkPosition } from '../ChoiceMark/ChoiceMark';

interface CheckboxGroupRecord {
  activeNames: string[];
  /** The names of the mounted items, in the order in which they were mounted. */
  allNames: string[];
  iconSize?: number;
  position?: MarkPosition;
  toggle: (name: string) => void;
}

const noGroup: CheckboxGroupRecord = { activeNames: [], allNames: [], toggle: () => {} };

export const CheckboxGroupContext = createContext(noGroup);

interface ProviderProps extends Omit<CheckboxGroupRecord, 'toggle'> {
  onChange?: (names: string[]) => void;
  children?: ReactNode;
}

export function Provider({ activeNames, allNames, iconSize, position, onChange, children }: ProviderProps) {
  const group = useMemo(() => {
    const toggle = (name: string) => {
      const at = activeNames.indexOf(name);
      onChange?.(at < 0 ? [...activeNames, name] : activeNames.filter((_, index) => index !== at));
    };
    return { activeNames, allNames, iconSize, position, toggle };
  }, [activeNames, allNames, iconSize, position, onChange]);
  return <CheckboxGroupContext value={group}>{children}</CheckboxGroupContext>;
}

/** Gives an item the data of its group, and registers the item there while it is mounted. */
export function useCheckboxInject(name = '') {
  const group = useContext(CheckboxGroupContext);
  const { activeNames, allNames, iconSize, position, toggle } = group;
  useEffect(() => {
    if (name === '') return;
    allNames.push(name);
    return () => {
      const at = allNames.indexOf(name);
      if (at >= 0) allNames.splice(at, 1);
    };
  }, [name, allNames]);
  return {
    activeNames,
    isAlone: group === noGroup,
    injectChecked: name !== '' && activeNames.includes(name),
    injectIconSize: iconSize,
    injectPosition: position,
    // An item without a name can't be in the group's value.
    toggle: () => {
      if (name !== '') toggle(name);
    },
  };
}
