/*
 * Picks the bar by `type`: `capsule` gives `CapsuleTabs`, and `scroll` or no type gives
 * `ScrollTabs`. The union ties the other props to that choice.
 */
import { CapsuleTabs } from './CapsuleTabs';
import { ScrollTabs } from './ScrollTabs';
import type { CapsuleTabsProps, ScrollTabsProps, Tab } from './types';

export type { Tab, TabsHandle } from './types';

export type TabsProps<Item extends Tab = Tab> =
  (CapsuleTabsProps<Item> & { type: 'capsule' }) | (ScrollTabsProps<Item> & { type?: 'scroll' });

/** A bar of tabs: underlined texts, or capsules. */
export function Tabs<Item extends Tab>(props: TabsProps<Item>) {
  return props.type === 'capsule' ? <CapsuleTabs {...props} /> : <ScrollTabs {...props} />;
}
