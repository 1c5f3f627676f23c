/*
 * Adapts `CollapsibleSectionList` to entries that are known by their id. The answer in `asked`
 * supplies both the entries and, through `useListStates`, the list's other states. The list itself
 * keeps what is open, by position, so `open` turns ids into positions first.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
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
  /** Opens these entries and scrolls to the first. */
  open: (ids: readonly Id[]) => void;
}

interface Props<Entry> {
  ref?: Ref<FoldingEntriesHandle>;
  asked: Asked<readonly Entry[]>;
  /**
   * `open` finds ids with `indexOf`, which is strict: it must be given ids of the same type as
   * these, so 5 doesn't find '5'.
   */
  idOf: (entry: Entry) => Id;
  /** Gets the entry with its `openFlag`. */
  renderHeader: (entry: Entry) => ReactNode;
  /** Draws a line of an open entry. Without it, `renderHeader` draws the lines too. */
  renderRow?: (line: BookingOrderItem) => ReactNode;
}

/**
 * One shared array, so that `dataSource` stays the same object between renders while there is no
 * answer.
 */
const none: never[] = [];

/** Entries that open and close with a tap. All are closed at first. */
export function FoldingEntries<Entry extends object>(props: Props<Entry>) {
  const { ref, asked, idOf, renderHeader, renderRow } = props;
  const list = useRef<CollapsibleSectionListHandle<Entry>>(null);
  const entries = asked.answer ?? none;
  const ids = entries.map(idOf);
  // Without a dependency list the handle is made anew at each render, so `open` uses the positions
  // of the entries now shown.
  useImperativeHandle(ref, () => ({
    open(wanted) {
      for (const id of wanted) list.current?.setSectionState(ids.indexOf(id), true);
      // `wanted` must not be empty, since its first id decides where to scroll.
      list.current?.scrollToSection({ section: ids.indexOf(wanted[0]!) });
    },
  }));
  return (
    <CollapsibleSectionList<Entry, unknown, BookingOrderItem>
      {...useListStates(asked, { contentContainerStyle: listEnd })}
      ref={list}
      style={styles.fill}
      dataSource={entries}
      memberKey={renderRow ? 'procurementOrderItemList' : 'none'}
      keyExtractor={entry => String(idOf(entry))}
      rowKeyExtractor={({ fProcurementItem }) => String(fProcurementItem)}
      initialNumToRender={10}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      automaticallyAdjustKeyboardInsets
      renderSectionHeaderX={(_header, index, openFlag) => renderHeader({ ...entries[index]!, openFlag })}
      renderRow={renderRow}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
