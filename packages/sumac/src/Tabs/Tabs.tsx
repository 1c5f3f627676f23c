import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { dimen } from '../foundation/theme';
import { TabContext } from './context';
import { PaneList } from './PaneList';
import { PanePager, type PanesHandle } from './PanePager';
import { tabsStyles } from './styles';
import type { TabProps } from './Tab';
import { TabBar, type TabBarHandle } from './TabBar';
import type { UnderlineWidthType } from './tabBoxes';

export interface TabsHandle {
  /** Marks a tab, without the call that a press makes. */
  setTabActive(index: number): void;
  /** Does all that a press does. */
  handlePressTabItem(index: number): void;
}

export interface TabsProps {
  ref?: Ref<TabsHandle>;
  /** Text tabs with an underline, or pills. */
  type?: 'line' | 'capsule';
  /** A strip that scrolls, in place of equal shares of the width. */
  isScroll?: boolean;
  /** The tab that is active at first. */
  active?: number;
  /** `Tab` elements; anything else is left out. */
  children?: ReactNode;
  underlineVisible?: boolean;
  underlineWidthType?: UnderlineWidthType;
  underlineCustomWidth?: number;
  /** 'block' gives the capsules of a strip this fixed width. */
  capsuleWidth?: number;
  capsuleWidthType?: 'block' | (string & {});
  /** The panes in one list, in which the active tab follows the reader, in place of a pager. */
  scrollspy?: boolean;
  /** A press brings its tab into view and leaves the panes alone. */
  autoScroll?: boolean;
  /** How far a badge lies from the right edge of its tab. */
  badgeOffset?: number;
  contentAnimation?: boolean;
  tabAnimation?: boolean;
  onPressTab?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const isTab = (child: ReactNode): child is ReactElement<TabProps> =>
  isValidElement(child) && (child.type as { isTab?: boolean }).isTab === true;

const isEmpty = (pane: ReactNode) => Children.toArray(pane).length === 0;

/** A bar of tabs and, where the tabs have content, their panes below it. */
export function Tabs(props: TabsProps) {
  const {
    ref,
    type = 'line',
    isScroll = false,
    active = 0,
    children,
    underlineVisible = true,
    underlineWidthType = 'withInner',
    underlineCustomWidth = 40,
    capsuleWidth = 96,
    capsuleWidthType = 'block',
    scrollspy = false,
    autoScroll = false,
    badgeOffset = 10,
    contentAnimation = true,
    tabAnimation = true,
    onPressTab,
    style,
    styles: overrides,
  } = props;
  const styles = useStyleNew(tabsStyles, overrides);
  const tabs = useMemo(() => Children.toArray(children).filter(isTab), [children]);
  const panes = tabs.map(tab => tab.props.children);
  const hasPanes = !panes.every(isEmpty);
  const [activeIndex, setActiveIndex] = useState(active);
  const bar = useRef<TabBarHandle>(null);
  const content = useRef<PanesHandle>(null);

  const setTabActive = (index: number) => {
    if (tabs[index] && bar.current?.isReady()) setActiveIndex(index);
  };

  const press = (index: number) => {
    if (autoScroll) bar.current?.bringIntoView(index, 0.2 * dimen.width);
    else content.current?.show(index);
    // In a list the tab follows once the list has arrived.
    if (autoScroll || !scrollspy || !hasPanes) setTabActive(index);
    onPressTab?.(index);
  };

  useImperativeHandle(ref, () => ({ setTabActive, handlePressTabItem: press }));

  const context = useMemo(
    () => ({ isScroll, type, activeIndex, capsuleWidth, capsuleWidthType, badgeOffset }),
    [isScroll, type, activeIndex, capsuleWidth, capsuleWidthType, badgeOffset],
  );
  const shared = { ref: content, panes, activeIndex, animated: contentAnimation };
  return (
    <TabContext value={context}>
      <TabBar
        ref={bar}
        tabs={tabs}
        activeIndex={activeIndex}
        isScroll={isScroll}
        badgeOffset={badgeOffset}
        underline={
          type === 'line' && underlineVisible
            ? { type: underlineWidthType, customWidth: underlineCustomWidth, animated: tabAnimation }
            : null
        }
        onPress={press}
        styles={styles}
        style={style}
      />
      {hasPanes ? (
        <View style={styles.childWrapper}>
          {scrollspy ? (
            <PaneList
              {...shared}
              onReach={index => {
                bar.current?.bringIntoView(index, dimen.width / 2);
                setTabActive(index);
              }}
            />
          ) : (
            <PanePager {...shared} onReach={setTabActive} />
          )}
        </View>
      ) : null}
    </TabContext>
  );
}
