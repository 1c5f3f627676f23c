import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useGivenState } from '../../common/useGivenState';
import type { Themed } from '../../theme/resolve';
import type { DisplayType } from '../beans/filterTypes';

/** What the filter bar gives the panel of the open filter. */
export interface PanelProps<Data, Active> {
  data?: Data;
  activeSelect?: Active | null;
  displayType?: DisplayType;
  /** Takes the choice and closes the panel. */
  onConfirmPress?(active: Active): void;
  onReset?(active: Active): void;
  /** Something in the panel has changed; it isn't the bar's choice yet. */
  onChange?: () => void;
  /** Limits the panel's height. */
  style?: StyleProp<Themed<ViewStyle>>;
}

/** The user's choice before it is confirmed. It is reset only when the bar's choice changes. */
export function useWorkingCopy<Active>(props: PanelProps<unknown, Active>, none: Active) {
  const [working, setWorking] = useGivenState(props.activeSelect, () => props.activeSelect ?? none);
  return {
    working,
    change(next: Active) {
      setWorking(() => next);
      props.onChange?.();
    },
    press(button: 'reset' | 'confirm') {
      if (button === 'confirm') return props.onConfirmPress?.(working);
      setWorking(() => none);
      props.onReset?.(none);
    },
  };
}

/**
 * Keeps the same record while its content and the bar's choice stay the same, so that reloaded data don't
 * reset the user's unconfirmed choice.
 */
export const useKnownChoice = <Active>(given: unknown, known: Active): Active =>
  useMemo(() => known, [given, JSON.stringify(known)]);
