/*
 * Holds the types of promotion and draws them as a row of tabs. The bar has no state of its own:
 * the tab view says which page is active, and a tap hands back the index of a page through
 * `goToPage`.
 */
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { TabBarProps } from '../../ui/tabs/ScrollableTabView';
import { color } from '../../ui/theme/color';
import type { PromotionType } from './application';
import { CouponPicture, GiftPicture, type PictureProps } from './pictures';

interface PromotionTab {
  type: PromotionType;
  title: string;
  subtitle: string;
  Picture: ComponentType<PictureProps>;
}

/**
 * The position in this list is the page number, while `type` is what the form works with: type 1
 * stands on page 0. Reordering the entries moves tabs and pages together.
 */
export const promotionTabs: PromotionTab[] = [
  { type: 1, title: '赠品', subtitle: '为商品引流降低门槛', Picture: GiftPicture },
  { type: 2, title: '优惠券', subtitle: '提升客流多次消费', Picture: CouponPicture },
];

/** The types of promotion, side by side. */
export const PromotionTabBar = ({ activeTab, goToPage }: TabBarProps) => (
  <View style={styles.row} accessibilityRole="tablist">
    {promotionTabs.map(({ type, title, subtitle, Picture }, page) => {
      const isActive = page === activeTab;
      return (
        <Pressable
          key={type}
          accessibilityRole="tab"
          accessibilityState={{ selected: isActive }}
          style={[styles.box, isActive && styles.activeBox]}
          onPress={() => goToPage(page)}
        >
          <View style={styles.texts}>
            <Text style={[styles.title, !isActive && styles.pale]}>{title}</Text>
            <Text style={[styles.subtitle, !isActive && styles.pale]}>{subtitle}</Text>
          </View>
          <Picture isActive={isActive} />
        </Pressable>
      );
    })}
  </View>
);

/**
 * An inactive box has a bottom border too, as wide as the active one but white, so choosing a tab
 * changes the colour and doesn't shift the layout.
 */
const styles = StyleSheet.create({
  row: { minHeight: 96, flexDirection: 'row', gap: 10, marginVertical: 12, paddingHorizontal: 10 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderRadius: 6,
    borderBottomWidth: 8,
    borderBottomColor: '#FFFFFF',
    backgroundColor: '#FFFFFF',
  },
  activeBox: { borderBottomColor: color.theme },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 18, color: '#2A2A2A' },
  subtitle: { fontSize: 13, lineHeight: 17, color: '#898989' },
  pale: { color: '#898989' },
});
