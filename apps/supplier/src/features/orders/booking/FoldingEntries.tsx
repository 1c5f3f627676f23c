import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyView } from '../../../ui/EmptyView';
import { CollapsibleSectionList } from '../../../ui/sections/CollapsibleSectionList';
import type { BookingOrderItem, Id } from './api';
import { listEnd } from './rowStyles';

interface Props<Entry> {
  entries: readonly Entry[];
  idOf: (entry: Entry) => Id;
  /** Gets the entry with its `openFlag`. */
  renderHeader: (entry: Entry) => ReactNode;
  /** Draws the lines of an open entry that does not draw them itself. */
  renderRow?: (line: BookingOrderItem) => ReactNode;
}

/** Entries that open and close with a tap, or the notice that there are none. */
export const FoldingEntries = <Entry extends object>(props: Props<Entry>) =>
  props.entries.length > 0 ? <Entries {...props} /> : <EmptyView style={styles.fill} />;

/** All closed at first; after a reload those stay open that it still brings, wherever they stand then. */
function Entries<Entry extends object>({ entries, idOf, renderHeader, renderRow }: Props<Entry>) {
  const open = useRef(new Set<Id>()).current;
  const ids = entries.map(idOf);
  return (
    <CollapsibleSectionList<Entry, unknown, BookingOrderItem>
      key={ids.join()}
      style={styles.fill}
      contentContainerStyle={listEnd}
      dataSource={entries}
      memberKey={renderRow ? 'procurementOrderItemList' : 'none'}
      openOptions={[...ids.keys()].filter(index => open.has(ids[index]!))}
      keyExtractor={entry => String(idOf(entry))}
      initialNumToRender={10}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      automaticallyAdjustKeyboardInsets
      renderSectionHeaderX={(_header, index, openFlag) => renderHeader({ ...entries[index]!, openFlag })}
      headerOnPress={(index, isOpen) => void (isOpen ? open.add(ids[index]!) : open.delete(ids[index]!))}
      renderRow={renderRow}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
