/*
 * Puts one application form on each page of a tab view. The pages and the tab bar are built from
 * the same `promotionTabs`, so their order can't drift apart. Cities and categories are requested
 * here and shared by the forms, so a reload started in one form serves the other too, while the
 * entries stay in each form's own state.
 */
import type { ScreenProps } from '@zv/host';
import { StyleSheet, View } from 'react-native';
import { NavBar } from '../../ui/headers/NavBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { useAnswer } from '../../ui/useAnswer';
import { fetchCategories, fetchCities } from './api';
import { MarketApplyForm } from './MarketApplyForm';
import { PromotionTabBar, promotionTabs } from './PromotionTabBar';

/** The application for a promotion of the platform: a page for each of its types. */
export function MarketApply({ history }: ScreenProps) {
  const cities = useAnswer(fetchCities, []);
  const categories = useAnswer(fetchCategories, []);
  return (
    <View style={styles.page}>
      <NavBar navTitle="营销活动申请" onLeftPress={() => history.goBack()} />
      <ScrollableTabView
        renderTabBar={bar => <PromotionTabBar {...bar} />}
        pages={promotionTabs.map(({ type, title }) => ({
          label: title,
          content: (
            <MarketApplyForm history={history} promotionType={type} cities={cities} categories={categories} />
          ),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F0F0F2' } });
