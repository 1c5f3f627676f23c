/*
 * Shows the qualification of one goods item to read only, as two cards of fixed sample texts under
 * a header that goes back. Expired is nested in the Text of 资质状态, so the red word follows its
 * label on the same line; placed beside that Text it would start a line of its own.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, Text, View } from 'react-native';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import { Expired } from './Expired';

export const GoodsLook = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <ZVHeader title="查看商品资质" onPressLeft={() => history.goBack()} />
    <ScrollView>
      <SectionCard title="商品信息">
        <Text style={blocks.text}>商品名称：大白菜|精品|10斤/袋</Text>
        <Text style={blocks.text}>商品ID：10086</Text>
        <Text style={blocks.text}>经营分类：蔬菜</Text>
      </SectionCard>
      <SectionCard title="资质信息">
        <Text style={blocks.text}>证件名称：营业执照</Text>
        <Text style={blocks.text}>
          资质状态：
          <Expired />
        </Text>
        <Text style={blocks.text}>证件有效截止日期：2019/04/12</Text>
        <Text style={blocks.text}>营业执照电子版</Text>
      </SectionCard>
    </ScrollView>
  </View>
);
