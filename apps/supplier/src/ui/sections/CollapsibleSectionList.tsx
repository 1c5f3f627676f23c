import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type FlatList,
  type FlatListProps,
  LayoutAnimation,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import { ListRow } from '../lists/RefreshList';
import { SteadyList } from '../lists/SteadyList';

type ListHandle<Section> = Pick<
  FlatList<Section>,
  | 'scrollToEnd'
  | 'scrollToIndex'
  | 'scrollToItem'
  | 'scrollToOffset'
  | 'recordInteraction'
  | 'flashScrollIndicators'
>;

export interface CollapsibleSectionListHandle<Section = unknown> extends ListHandle<Section> {
  /** Scrolls a section to the top. */
  scrollToSection: (to: { section: number; animated?: boolean }) => void;
  /** Opens or closes a section without calling `headerOnPress`. */
  setSectionState: (section: number, open: boolean) => void;
}

/**
 * One entry of the `FlatList`. Headers and rows are separate entries, so that a long section is rendered only
 * as far as it is visible.
 */
interface Cell<Section> {
  section: Section;
  index: number;
  part: 'header' | 'footer' | 'wrapped' | number;
  key: string;
}

type PlatformProps<Section> = Omit<
  FlatListProps<Cell<Section>>,
  'data' | 'renderItem' | 'horizontal' | 'getItemLayout' | 'keyExtractor'
>;

export interface CollapsibleSectionListProps<Section, Header, Row> extends PlatformProps<Section> {
  dataSource: readonly Section[];
  /** The names of a section's fields for the header's data and for the rows. */
  headerKey?: string;
  memberKey?: string;
  /** A section's key, by default its index. Its open state belongs to this key. */
  keyExtractor?: (section: Section, index: number) => string;
  /** A row's key within its section, by default its index. */
  rowKeyExtractor?: (row: Row) => string;
  renderSectionHeaderX?: (header: Header, section: number, isOpen: boolean) => ReactNode;
  renderRow?: (row: Row, index: number, section: number) => ReactNode;
  /** Shown below the rows, if there are any. */
  renderSectionFooterX?: (section: Section, index: number) => ReactNode;
  headerOnPress?: (section: number, isOpen: boolean) => void;
  /** The sections that are open at first. */
  openOptions?: readonly number[];
  /** Opens all sections when their number changes, and every new section. */
  isOpen?: boolean;
  /** How many rows a closed section still shows. */
  rowNumberCloseMode?: number;
  /** Lays the rows out from left to right, on as many lines as they need. */
  rowEnabled?: boolean;
  ref?: Ref<CollapsibleSectionListHandle<Section>>;
}

/** Whether a section is open, by its key. */
type OpenStates = Record<string, boolean>;
const allOpen = (keys: readonly string[]): OpenStates => Object.fromEntries(keys.map(key => [key, true]));

/** A list of sections that open and close with a tap on their header. */
export function CollapsibleSectionList<Section extends object, Header = unknown, Row = unknown>({
  dataSource,
  headerKey = 'header',
  memberKey = 'member',
  renderSectionHeaderX,
  renderRow,
  renderSectionFooterX,
  headerOnPress,
  openOptions = [],
  isOpen = false,
  rowNumberCloseMode = 0,
  rowEnabled = false,
  keyExtractor = (_, index) => String(index),
  rowKeyExtractor,
  ref,
  ...list
}: CollapsibleSectionListProps<Section, Header, Row>) {
  const keys = dataSource.map(keyExtractor);
  const [memberOpened, setMemberOpened] = useState(() => allOpen(openOptions.map(index => keys[index]!)));
  const [known, setKnown] = useState(keys);
  if (known.join() !== keys.join()) {
    setKnown(keys);
    // If there are as many sections as before, the closed ones stay closed.
    if (isOpen) setMemberOpened({ ...allOpen(keys), ...(known.length === keys.length && memberOpened) });
  }

  const fieldOf = (section: Section, field: string) => (section as Record<string, unknown>)[field];
  const rowsOf = (section: Section) =>
    (fieldOf(section, memberKey) as readonly Row[] | null | undefined) ?? [];
  const shownRows = (section: Section, index: number) => {
    const rows = rowsOf(section);
    return memberOpened[keys[index]!] ? rows : rows.slice(0, rowNumberCloseMode);
  };
  const cells = dataSource.flatMap((section, index) => {
    const rows = shownRows(section, index);
    const parts: Cell<Section>['part'][] = ['header'];
    if (rowEnabled) parts.push('wrapped');
    else if (rows.length > 0) parts.push(...rows.keys(), 'footer');
    const rowKeys = rows.map(row => rowKeyExtractor?.(row));
    return parts.map(part => {
      const rowKey = typeof part === 'number' ? rowKeys[part] : undefined;
      // Keys must be unique, so a repeated one is replaced by the row's index.
      const isKnown = rowKey !== undefined && rowKeys.indexOf(rowKey) === part;
      return { section, index, part, key: `${keys[index]}/${isKnown ? `row ${rowKey}` : part}` };
    });
  });

  const platformList = useRef<FlatList<Cell<Section>>>(null);
  const heights = useRef(new Map<string, number>());

  const setSectionState = (section: number, open: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setMemberOpened(states => ({ ...states, [keys[section]!]: open }));
  };
  const headerOf = (section: number) => cells.findIndex(({ index }) => index === section);
  useImperativeHandle(ref, () => ({
    scrollToSection({ section, animated }) {
      const above = cells.filter(({ index }) => index < section);
      const offset = above.reduce((sum, { key }) => sum + (heights.current.get(key) ?? 0), 0);
      platformList.current?.scrollToOffset({ offset, animated });
    },
    setSectionState,
    scrollToEnd: to => platformList.current?.scrollToEnd(to),
    scrollToIndex: to => platformList.current?.scrollToIndex({ ...to, index: headerOf(to.index) }),
    scrollToItem({ item, ...to }) {
      const index = headerOf(dataSource.indexOf(item));
      if (index >= 0) platformList.current?.scrollToIndex({ ...to, index });
    },
    scrollToOffset: to => platformList.current?.scrollToOffset(to),
    recordInteraction: () => platformList.current?.recordInteraction(),
    flashScrollIndicators: () => platformList.current?.flashScrollIndicators(),
  }));

  const drawPart = ({ section, index, part }: Cell<Section>) => {
    const open = memberOpened[keys[index]!] ?? false;
    if (part === 'footer') return renderSectionFooterX?.(section, index);
    if (part === 'header') {
      const pressHeader = () => {
        setSectionState(index, !open);
        headerOnPress?.(index, !open);
      };
      return (
        // Otherwise an iPhone's screen reader takes the header for one element and never reaches its buttons.
        <TouchableOpacity accessible={false} accessibilityState={{ expanded: open }} onPress={pressHeader}>
          {renderSectionHeaderX?.(fieldOf(section, headerKey) as Header, index, open)}
        </TouchableOpacity>
      );
    }
    const rows = shownRows(section, index);
    if (part !== 'wrapped') return renderRow?.(rows[part]!, part, index);
    return (
      <View style={styles.wrapping}>
        {rows.map((row, at) => (
          <View key={at}>{renderRow?.(row, at, index)}</View>
        ))}
        {rows.length > 0 && renderSectionFooterX?.(section, index)}
      </View>
    );
  };

  /** What an entry is rendered from. A tap on a header renders only its own section again. */
  const drawnFrom = ({ section, index }: Cell<Section>) => [
    section,
    index,
    memberOpened[keys[index]!],
    rowNumberCloseMode,
    renderSectionHeaderX,
    renderRow,
    renderSectionFooterX,
    headerOnPress,
  ];

  return (
    <SteadyList
      initialNumToRender={cells.length}
      {...list}
      list={platformList}
      loaded={dataSource}
      // A section can have 1000 rows, so each row is compared by itself, and the header without them.
      shownOf={({ section, part }) =>
        typeof part === 'number'
          ? rowsOf(section)[part]
          : { ...section, [memberKey]: part === 'wrapped' && rowsOf(section) }
      }
      data={cells}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => (
        <View onLayout={({ nativeEvent }) => heights.current.set(item.key, nativeEvent.layout.height)}>
          <ListRow draw={() => drawPart(item)} of={drawnFrom(item)} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ wrapping: { flexDirection: 'row', flexWrap: 'wrap' } });
