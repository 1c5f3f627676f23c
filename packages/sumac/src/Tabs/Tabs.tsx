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
  /** Activates a tab without calling `onPressTab`. */
  setTabActive(index: number): void;
  /** Does the same as a press on the tab. */
  handlePressTabItem(index: number): void;
}

export interface TabsProps {
  ref?: Ref<TabsHandle>;
  /** Text tabs with an underline, or pills. */
  type?: 'line' | 'capsule';
  /** The tabs have their own widths and scroll, instead of sharing the width equally. */
  isScroll?: boolean;
  /** The tab that is active at first. */
  active?: number;
  /** `Tab` elements; anything else is left out. */
  children?: ReactNode;
  underlineVisible?: boolean;
  underlineWidthType?: UnderlineWidthType;
  underlineCustomWidth?: number;
  /** The width of capsules in a scrolling bar, while `capsuleWidthType` is 'block'. */
  capsuleWidth?: number;
  capsuleWidthType?: 'block' | (string & {});
  /** Draws the panes in one list instead of a pager. The active tab follows the scrolling. */
  scrollspy?: boolean;
  /** A press only scrolls the bar to its tab, and not the panes. */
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
    // In a list the tab becomes active when the scrolling ends.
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
