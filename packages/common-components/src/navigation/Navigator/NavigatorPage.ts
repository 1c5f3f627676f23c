import { createRef } from 'react';
import type { ScrollView } from 'react-native';
import type { TabsHandle } from '../Tabs/Tabs';
import type { NavigatorItemProps } from './NavigatorItem';

export type SectionTab = Pick<NavigatorItemProps, 'label' | 'value'>;

export interface PageProps {
  /** With any value but "none", the three functions below connect the page and the bar. */
  animationType?: string;
  animationOnTabPress?: (tab: SectionTab, index: number) => void;
  animationOnScroll?: (y: number) => void;
  moveIndicatorOnScroll?: (y: number) => void;
  /** The section that is shown first. */
  initialTab?: number;
  onPress?: (tab: SectionTab, index: number) => void;
  onMeasure?: (page: NavigatorPage) => void;
}

/** Heights in points; 0 until they are measured. */
interface Heights {
  header: number;
  tabs: number;
  view: number;
  content: number;
}

/** The last section that begins above a line across the page. The tolerance of 1 is for rounded offsets. */
const sectionAt = (tops: readonly number[], line: number): number =>
  Math.max(
    0,
    tops.findLastIndex(top => top <= line + 1),
  );

/** Connects a long page with its tab bar: a press scrolls to a section, and scrolling selects its tab. */
export class NavigatorPage {
  readonly scrollView = createRef<ScrollView>();
  readonly tabBar = createRef<TabsHandle>();
  readonly heights: Heights = { header: 0, tabs: 44, view: 0, content: 0 };
  /** Where each section begins. */
  readonly tops: number[] = [];
  tabs: SectionTab[] = [];
  /** True while the page scrolls after a press. The sections that it passes are not selected. */
  isLed = false;
  /** Where the scrolling after a press ended. The same offset reported again must not select another tab. */
  private arrival: number | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private initialTab: number;

  constructor(public props: PageProps) {
    this.initialTab = props.initialTab ?? 0;
  }

  private get isPlain(): boolean {
    return (this.props.animationType ?? 'none') === 'none';
  }

  measure(part: keyof Heights | number, value: number): void {
    if (typeof part === 'number') this.tops[part] = value;
    else this.heights[part] = value;
    this.props.onMeasure?.(this);
    this.begin();
  }

  /** Scrolls to the initial section after everything has been measured. */
  private begin() {
    const { view, content } = this.heights;
    if (this.initialTab <= 0 || !view || !content || this.tops[this.initialTab] === undefined) return;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.updateTab(this.initialTab);
      this.initialTab = 0;
    });
  }

  leave(): void {
    clearTimeout(this.timer);
  }

  /** Does the same as a press on a tab. */
  updateTab(index: number): void {
    const tab = this.tabs[index];
    if (!tab) return;
    this.press(tab, index);
    this.tabBar.current?.updateTab(index);
  }

  press(tab: SectionTab, index: number): void {
    this.props.onPress?.(tab, index);
    if (this.isPlain) this.scrollToSection(index);
    else this.props.animationOnTabPress?.(tab, index);
  }

  /** Scrolls until the section is directly under the bar, or to the page's end. */
  scrollToSection(index: number, covered = this.heights.tabs): void {
    const { view, content } = this.heights;
    const top = this.tops[index];
    if (!view || !content || top === undefined) return;
    this.isLed = true;
    const y = Math.max(0, Math.min(top - covered, content - view));
    this.scrollView.current?.scrollTo({ y, animated: true });
  }

  /** Lets scrolling select the tabs again. `arrival` is the offset at which the page stopped. */
  release(arrival?: number): void {
    this.arrival = this.isLed ? arrival : undefined;
    this.isLed = false;
  }

  scrollToY(y: number): void {
    if (!this.isPlain) this.props.animationOnScroll?.(y);
    else if (!this.isLed) this.moveIndicator(y);
  }

  moveIndicator(y: number): void {
    if (this.arrival !== undefined && Math.abs(y - this.arrival) <= 1) return;
    if (this.isPlain) this.select(y + this.heights.tabs);
    else this.props.moveIndicatorOnScroll?.(y);
  }

  /** Selects the tab of the section at a line across the page. */
  select(line: number): void {
    if (this.heights.view && this.heights.content) this.tabBar.current?.updateTab(sectionAt(this.tops, line));
  }
}
