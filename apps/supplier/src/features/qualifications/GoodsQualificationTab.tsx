/*
 * Shows a bar with a class picker above one card of sample goods, whose two buttons open the
 * screens for changing and for viewing. The card's details come from a table of labels and texts
 * that is laid out in two columns. The status stands below them in a Field of its own, because it
 * holds the red Expired and not a plain text.
 */
import type { History } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { Field } from '../../ui/Field';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { Expired } from './Expired';
import { SmallButton } from './SmallButton';

/**
 * The outer array holds the picker's columns, the inner one the choices. There is one column, in
 * step with cols={1}.
 */
const classes = [['20%', '50%'].map(value => ({ label: value, value }))];

/**
 * The order sets the layout: entries at even places go left, odd ones right, so 商品ID stands beside
 * 经营分类. An entry put in between moves all later ones to the other side. Labels are also the keys
 * and must differ.
 */
const lines: [label: string, text: string][] = [
  ['商品ID：', '10086'],
  ['经营分类：', '蔬菜'],
  ['提交人：', '王芳'],
  ['提交时间：', '2019/03/20'],
  ['审核状态：', '通过'],
  ['审核时间：', '2019/03/23'],
];

export const GoodsQualificationTab = ({ history }: { history: History }) => (
  <View style={styles.page}>
    <View style={styles.bar}>
      <Picker data={classes} cols={1}>
        <View style={styles.classes}>
          <Text style={[blocks.text, styles.green]}>全部分类</Text>
          <Arrow size={7} color={color.theme} direction="bottom" />
        </View>
      </Picker>
      <View style={styles.search}>
        <Arrow size={7} color="#757575" direction="bottom" />
        <Text style={blocks.grey}>请输入SKUID</Text>
      </View>
    </View>
    <ScrollView>
      <SectionCard
        title="大白菜(精品)"
        foot={
          <>
            <SmallButton title="资质修改" onPress={() => history.push('GoodsModify')} />
            <SmallButton title="查看" onPress={() => history.push('GoodsLook')} />
          </>
        }
      >
        <View style={styles.lines}>
          {lines.map(([label, text], at) => (
            <Field key={label} label={label} style={at % 2 === 0 ? styles.left : styles.right}>
              {text}
            </Field>
          ))}
        </View>
        <Field label="资质状态：">
          <Expired />
        </Field>
      </SectionCard>
    </ScrollView>
  </View>
);

/**
 * The widths of left and right add up to 100%, so two fields fill a line and the third wraps to
 * the next. A gap between the columns would leave no room for the second.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingHorizontal: 15,
    backgroundColor: '#FFFFFF',
  },
  classes: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  green: { color: color.theme },
  search: {
    flex: 1,
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: '#F2F2F2',
  },
  lines: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  left: { width: '42%' },
  // Wide enough for a day, also on the smallest phones.
  right: { width: '58%' },
});
