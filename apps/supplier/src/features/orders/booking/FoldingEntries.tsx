import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useListStates } from '../../../ui/lists/useListStates';
import {
  CollapsibleSectionList,
  type CollapsibleSectionListHandle,
} from '../../../ui/sections/CollapsibleSectionList';
import type { Asked } from '../../../ui/useAnswer';
import type { BookingOrderItem, Id } from './api';
import { listEnd } from './rowStyles';

export interface FoldingEntriesHandle {
  /** Brings the first of them to the top. */
  open: (ids: readonly Id[]) => void;
}

interface Props<Entry> {
  ref?: Ref<FoldingEntriesHandle>;
  asked: Asked<readonly Entry[]>;
  idOf: (entry: Entry) => Id;
  /** Gets the entry with its `openFlag`. */
  renderHeader: (entry: Entry) => ReactNode;
  /** Draws the lines of an open entry that does not draw them itself. */
  renderRow?: (line: BookingOrderItem) => ReactNode;
}

const none: never[] = [];

/**
 * Entries that open and close with a tap. All are closed at first; after a reload those stay open that it still
 * brings, wherever they stand then.
 */
export function FoldingEntries<Entry extends object>(props: Props<Entry>) {
  const { ref, asked, idOf, renderHeader, renderRow } = props;
  const list = useRef<CollapsibleSectionListHandle<Entry>>(null);
  const open = useRef(new Map<Id, boolean>()).current;
  const entries = asked.answer ?? none;
  const ids = entries.map(idOf);
  useImperativeHandle(ref, () => ({
    open(wanted) {
      for (const id of wanted) {
        open.set(id, true);
        list.current?.setSectionState(ids.indexOf(id), true);
      }
      list.current?.scrollToSection({ section: ids.indexOf(wanted[0]!) });
    },
  }));
  // The list knows the open ones by their places. Built anew for each answer, it would stand at its top again.
  useLayoutEffect(() => {
    if (open.size === 0) return;
    for (const [index, id] of ids.entries()) list.current?.setSectionState(index, open.get(id) ?? false);
  }, [ids.join()]);
  return (
    <CollapsibleSectionList<Entry, unknown, BookingOrderItem>
      {...useListStates(asked, { contentContainerStyle: listEnd })}
      ref={list}
      style={styles.fill}
      dataSource={entries}
      memberKey={renderRow ? 'procurementOrderItemList' : 'none'}
      keyExtractor={entry => String(idOf(entry))}
      initialNumToRender={10}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      automaticallyAdjustKeyboardInsets
      renderSectionHeaderX={(_header, index, openFlag) => renderHeader({ ...entries[index]!, openFlag })}
      headerOnPress={(index, isOpen) => void open.set(ids[index]!, isOpen)}
      renderRow={renderRow}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
