import type { ReactNode } from 'react';
import { SheetTrigger } from '../../overlays/SumacPopup/SheetTrigger';
import { FlatPickerView, type FlatPickerViewProps } from './FlatPickerView';
import { getInitializedConfig } from './getInitializedConfig';

interface Props extends FlatPickerViewProps {
  /** A press on it opens the picker. */
  children?: ReactNode;
}

/** Chooses a path through a tree, in a bottom sheet. */
export const FlatPicker = ({ children, onOk, ...picker }: Props) => (
  <SheetTrigger trigger={children}>
    {answer => <FlatPickerView {...picker} onOk={(...chosen) => answer(() => onOk?.(...chosen))} />}
  </SheetTrigger>
);

FlatPicker.getInitializedConfig = getInitializedConfig;
