/*
 * Shows the form for a goods item's qualification: a notice, two cards of fixed rows and a button
 * at the foot. Only 证件有效截止日期 is given as a choice and so has an arrow; the other rows are plain
 * values. Notice and cards scroll together, while header and button stay in place outside the
 * ScrollView.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FootButton } from '../../ui/FootButton';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { ExplanationIcon } from '../../ui/pictures/lineIcons';
import { blocks } from '../../ui/theme/blocks';
import { FormCard } from './FormCard';

export const GoodsModify = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <ZVHeader title="商品资质修改" onPressLeft={() => history.goBack()} />
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.notice}>
        <ExplanationIcon size={18} />
        <Text style={styles.noticeText}>
          该界面中仅证件日期、证件图片可以修改，若需修改其他信息请联系工作人员！
        </Text>
      </View>
      <FormCard
        title="商品信息"
        rows={[
          { label: '商品名称', value: '大白菜(精品)' },
          { label: '商品ID', value: '10086' },
          { label: '经营分类', value: '蔬菜' },
        ]}
      />
      <FormCard
        title="资质信息"
        rows={[
          { label: '证件名称', value: '生产单位的营业执照' },
          { label: '资质状态', value: '过期' },
          { label: '证件有效截止日期', choice: '2019/3/23' },
          { label: '营业执照电子版', value: '图片' },
        ]}
      />
    </ScrollView>
    <FootButton title="提交" onPress={() => {}} />
  </View>
);

/**
 * The flex of noticeText gives the text the width left beside the icon, so that it wraps there and
 * doesn't run past the edge.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  notice: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 15,
    paddingVertical: 9,
    backgroundColor: '#FFF9DF',
  },
  noticeText: { flex: 1, fontSize: 13, lineHeight: 18, color: '#6B5A1E' },
});
