import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { isEmpty } from '../../common/commonUtils';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { adapterOf } from '../StateFlatList/ListAdapter';
import { StateFlatList, useShownAdapter } from '../StateFlatList/StateFlatList';
import { CheckedFlatItem, type RowStyles } from './CheckedFlatItem';

export { CheckedFlatItem as Item };

type Key = string | number;
/** Items by their keys. Numeric keys come first, in ascending order. */
type Selection<Row> = Record<string, Row>;

interface Selected<Row> {
  /** The key of the pressed row. Empty after the user has selected or deselected all rows. */
  itemKey: string;
  selected: boolean;
  selectedItems: Row[];
  selectedKeys: string[];
}

export interface CheckedFlatListHandle {
  selectAll: () => void;
  disSelectAll: () => void;
}

interface Props<Row> extends Omit<ComponentProps<typeof StateFlatList<Row>>, 'keyExtractor'> {
  keyExtractor?: (item: Row, index: number) => Key;
  defaultSelectedKeys?: readonly Key[];
  multi?: boolean;
  /** Whether the user can deselect a single choice. */
  allowDeselected?: boolean;
  itemStyles?: RowStyles;
  onSelected?: (selected: Selected<Row>) => void;
  ref?: Ref<CheckedFlatListHandle>;
}

/** A paged list in which the user chooses one or several rows. */
export function CheckedFlatList<Row>(props: Props<Row>) {
  const { adapter: given, renderItem, keyExtractor, ref, ...others } = props;
  const {
    defaultSelectedKeys,
    multi = true,
    allowDeselected = true,
    itemStyles,
    onSelected,
    ...rest
  } = others;
  const adapter = useShownAdapter(adapterOf(given));
  const keyOf = (item: Row, index: number) => String(keyExtractor?.(item, index) ?? index);
  const onceDrawn = useOnceDrawn();

  function chosenAtStart(): Selection<Row> {
    if (isEmpty(defaultSelectedKeys)) return {};
    const keys = adapter.list.map(keyOf);
    return Object.fromEntries(
      defaultSelectedKeys!
        .map(key => keys.indexOf(String(key)))
        .filter(place => place >= 0)
        .map(place => [keys[place], adapter.list[place]!]),
    );
  }
  const [selection, setSelection] = useState(chosenAtStart);
  // The adapter is changed in place: whether it had rows must be remembered.
  const [hadRows, setHadRows] = useState(!adapter.isEmpty);
  if (hadRows === adapter.isEmpty) {
    setHadRows(!adapter.isEmpty);
    if (!adapter.isEmpty) setSelection(chosenAtStart());
  }
  const latest = useRef(selection);
  latest.current = selection;

  function select(next: Selection<Row>, itemKey = '', selected = false) {
    setSelection(next);
    onceDrawn(() =>
      onSelected?.({
        itemKey,
        selected,
        selectedItems: Object.values(next),
        selectedKeys: Object.keys(next),
      }),
    );
  }

  useImperativeHandle(ref, () => ({
    selectAll: () =>
      select(Object.fromEntries(adapter.list.map((item, index) => [keyOf(item, index), item]))),
    disSelectAll: () => select({}),
  }));

  function press(item: Row, key: string, isOn: boolean) {
    const { [key]: _, ...others } = latest.current;
    if (isOn) select({ ...(multi && others), [key]: item }, key, true);
    else if (multi) select(others, key);
    else select(allowDeselected ? {} : latest.current, key);
  }

  return (
    <StateFlatList
      {...rest}
      adapter={adapter}
      keyExtractor={keyOf}
      extraData={selection}
      renderItem={row => {
        const key = keyOf(row.item, row.index);
        return (
          <CheckedFlatItem
            selected={Object.hasOwn(selection, key)}
            staysOn={!multi && !allowDeselected}
            styles={itemStyles}
            onSelect={isOn => press(row.item, key, isOn)}
          >
            {renderItem?.(row)}
          </CheckedFlatItem>
        );
      }}
    />
  );
}
