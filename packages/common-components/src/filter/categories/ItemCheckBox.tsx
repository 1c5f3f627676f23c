import type { ComponentProps } from 'react';
import { entriesOf } from '../../common/commonUtils';
import { CheckBox } from '../../forms/CheckBox/CheckBox';
import { hasKey, keysOf } from '../beans/items';
import type { Item } from '../beans/types';

type Grid = ComponentProps<typeof CheckBox<{ value: Item['key']; label: string }>>;

interface Props extends Omit<Grid, 'data' | 'value' | 'type' | 'onChange'> {
  menu?: readonly Item[];
  chosen?: readonly Item[] | null;
  /** Called with the chosen items, in the order in which the user chose them. */
  onChange: (items: Item[]) => void;
}

/** The `CheckBox` grid for the items of a filter. */
export function ItemCheckBox({ menu: given, chosen, onChange, ...grid }: Props) {
  const menu = entriesOf(given);
  return (
    <CheckBox
      {...grid}
      type="normal"
      data={menu.map(({ key, label = '' }) => ({ value: key, label }))}
      value={keysOf(chosen).map(key => menu.find(item => hasKey(item, key))?.key ?? key)}
      onChange={({ value }) => onChange(value.flatMap(key => menu.find(item => item.key === key) ?? []))}
    />
  );
}
