import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  LayoutAnimation,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';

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
  /** Brings a section's start to the top. */
  scrollToSection: (to: { section: number; animated?: boolean }) => void;
  /** Opens or closes a section without telling `headerOnPress`. */
  setSectionState: (section: number, open: boolean) => void;
}

export interface CollapsibleSectionListProps<Section, Header, Row>
  extends Omit<FlatListProps<Section>, 'data' | 'renderItem' | 'horizontal'> {
  dataSource: readonly Section[];
  /** The section's fields that hold what the header draws, and the rows. */
  headerKey?: string;
  memberKey?: string;
  renderSectionHeaderX?: (header: Header, section: number, isOpen: boolean) => ReactNode;
  renderRow?: (row: Row, index: number, section: number) => ReactNode;
  /** Drawn under the rows, where there are any. */
  renderSectionFooterX?: (section: Section, index: number) => ReactNode;
  headerOnPress?: (section: number, isOpen: boolean) => void;
  /** The sections that are open at first. */
  openOptions?: readonly number[];
  /** Opens every section whenever their number changes. */
  isOpen?: boolean;
  /** How many rows a closed section still shows. */
  rowNumberCloseMode?: number;
  /** Lays the rows out from left to right, on as many lines as they need. */
  rowEnabled?: boolean;
  ref?: Ref<CollapsibleSectionListHandle<Section>>;
}

type OpenStates = Record<number, boolean>;
const allOpen = (sections: readonly unknown[]): OpenStates =>
  Object.fromEntries(sections.map((_, index) => [index, true]));

/** A list of sections that open and close with a press on their header. Open states belong to places, not records. */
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
  ref,
  ...list
}: CollapsibleSectionListProps<Section, Header, Row>) {
  const [memberOpened, setMemberOpened] = useState<OpenStates>(() =>
    Object.fromEntries(openOptions.map(index => [index, true])),
  );
  const [count, setCount] = useState(dataSource.length);
  if (count !== dataSource.length) {
    setCount(dataSource.length);
    if (isOpen) setMemberOpened(allOpen(dataSource));
  }

  const platformList = useRef<FlatList<Section>>(null);
  const heights = useRef<number[]>([]);

  const setSectionState = (section: number, open: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setMemberOpened(states => ({ ...states, [section]: open }));
  };
  useImperativeHandle(ref, () => {
    const scrollToSection: CollapsibleSectionListHandle['scrollToSection'] = ({ section, animated }) => {
      const offset = heights.current
        .slice(0, Math.min(section, count))
        .reduce((sum, height) => sum + (height ?? 0), 0);
      platformList.current?.scrollToOffset({ offset, animated });
    };
    return {
      scrollToSection,
      setSectionState,
      scrollToEnd: to => platformList.current?.scrollToEnd(to),
      scrollToIndex: to => platformList.current?.scrollToIndex(to),
      scrollToItem: to => platformList.current?.scrollToItem(to),
      scrollToOffset: to => platformList.current?.scrollToOffset(to),
      recordInteraction: () => platformList.current?.recordInteraction(),
      flashScrollIndicators: () => platformList.current?.flashScrollIndicators(),
    };
  }, [count]);

  const drawSection = (section: Section, index: number) => {
    const open = memberOpened[index] ?? false;
    const record = section as Record<string, unknown>;
    const rows = (record[memberKey] as readonly Row[] | null | undefined) ?? [];
    const shown = open ? rows : rows.slice(0, rowNumberCloseMode);
    const pressHeader = () => {
      setSectionState(index, !open);
      headerOnPress?.(index, !open);
    };
    return (
      <View
        onLayout={({ nativeEvent }) => {
          heights.current[index] = nativeEvent.layout.height;
        }}
      >
        <TouchableOpacity accessibilityState={{ expanded: open }} onPress={pressHeader}>
          {renderSectionHeaderX?.(record[headerKey] as Header, index, open)}
        </TouchableOpacity>
        <View style={rowEnabled && styles.wrapping}>
          {shown.map((row, at) => (
            <View key={at}>{renderRow?.(row, at, index)}</View>
          ))}
          {shown.length > 0 && renderSectionFooterX?.(section, index)}
        </View>
      </View>
    );
  };

  return (
    <FlatList
      keyExtractor={(_, index) => String(index)}
      extraData={memberOpened}
      initialNumToRender={dataSource.length}
      {...list}
      ref={platformList}
      data={dataSource}
      renderItem={({ item, index }) => drawSection(item, index)}
    />
  );
}

const styles = StyleSheet.create({ wrapping: { flexDirection: 'row', flexWrap: 'wrap' } });
