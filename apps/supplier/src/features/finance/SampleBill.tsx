/*
 * Draws one bill card with fixed texts and amounts, and varies it by the value of the chosen tab.
 * The value is used in two ways: compared with `toConfirm` it brings the empty circle and the two
 * buttons, and looked up in `billTabs` it supplies the label and colour of the tag.
 */
import { appTheme } from '@zv/app-theme';
import { Modal } from '@zv/legacy-kit';
import { StyleSheet, Text, View } from 'react-native';
import { SectionCard } from '../../ui/SectionCard';
import { StatusTag } from '../../ui/StatusTag';
import { ThemedButton } from '../../ui/ThemedButton';
import { blocks } from '../../ui/theme/blocks';
import { billTabs, toConfirm } from './tabs';

/**
 * Only the last figure has a `style`. For the others it is undefined, which a style array ignores,
 * so they keep the usual colour. The labels serve as keys and must differ.
 */
const figures = [
  { label: '总金额', value: '3887.12' },
  { label: '返利金额', value: '7.12' },
  { label: '应付金额', value: '382387.12', style: { color: appTheme.$global_important } },
];

/** The sample card that all tabs show. */
export function SampleBill({ value }: { value: number }) {
  // Undefined when no tab has this value; the optional access below then leaves the tag out, just
  // as for a tab without a colour. A value of 2 finds 待收款 and its orange.
  const tab = billTabs.find(one => one.value === value);
  // With the value 1 the circle and the buttons appear. For 2 to 4 `foot` receives false in place
  // of the buttons, and the tag is shown.
  const isToConfirm = value === toConfirm;
  return (
    <View style={styles.row}>
      {isToConfirm && <View accessibilityLabel="未选中" style={styles.circle} />}
      <SectionCard
        isRounded
        style={styles.card}
        title="[普通账单] ID12345678"
        state="2019-08-12"
        foot={
          isToConfirm && (
            <>
              <ThemedButton radius={false} size="normal" onPress={() => Modal.alert()}>
                有异议
              </ThemedButton>
              <ThemedButton radius={false} size="normal" tintColor="#0091FF" onPress={() => Modal.alert()}>
                确认
              </ThemedButton>
            </>
          )
        }
      >
        <View style={styles.warehouse}>
          <Text style={[blocks.text, styles.name]}>北京新发地一号仓</Text>
          {tab?.colour && (
            <StatusTag isFilled colour={tab.colour}>
              {tab.label}
            </StatusTag>
          )}
        </View>
        <Text style={blocks.grey}>退货原因: 菜叶子坏了</Text>
        <Text style={blocks.grey}>罚款原因: 以次充好</Text>
        <View style={[styles.figures, blocks.ruleAbove]}>
          {figures.map(figure => (
            <View key={figure.label} style={styles.figure}>
              <Text style={[styles.amount, figure.style]}>{figure.value}</Text>
              <Text style={blocks.grey}>{figure.label}</Text>
            </View>
          ))}
        </View>
      </SectionCard>
    </View>
  );
}

/**
 * The card takes what the row has left: the full width, or 32 less when the circle stands before
 * it with its 20 and its margin of 12. In the same way `name` pushes the tag to the right end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: 20,
    height: 20,
    marginLeft: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.$color_hint,
  },
  card: { flex: 1 },
  warehouse: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  figures: { flexDirection: 'row', paddingTop: 12 },
  figure: { flex: 1, alignItems: 'center' },
  amount: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: appTheme.$color_text_base },
});
