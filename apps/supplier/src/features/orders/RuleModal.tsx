/*
 * Shows a fixed set of rules in a modal over a dimmed page. The component keeps its own
 * visibility, and a parent opens or closes it through the ref instead of a prop. Taps on the
 * backdrop, taps on the card and the system's close request all end in the same `closeModal`.
 */
import { Modal } from '@zv/phone';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { color } from '../../ui/theme/color';

export interface RuleModalHandle {
  showModal(): void;
  closeModal(): void;
}

/**
 * Headings and lines also serve as React keys, so a heading must be unique in the list and a line
 * unique within its block.
 */
const rules = [
  {
    heading: '确认超时',
    lines: [
      '订单超时未确认后，该订单的商品可能会指派给其他供应商，并可能产生罚款；',
      '为了避免不必要的损失，请及时确认订单；',
    ],
  },
  {
    heading: '货品不足',
    lines: [
      '供货数量满足不了订单需求量时，仍可进行确认有货操作；',
      '请在确认订单后，及时将缺货信息反馈给泽沃采购人员；',
      '如不能及时反馈缺货信息，可能会产生罚款；',
    ],
  },
  {
    heading: '确认无货',
    lines: ['无货操作，可能会产生罚款；', '为了避免不必要的损失，请及时将断货的商品反馈给泽沃采购人员；'],
  },
];

/** The rules about late and negative answers. A tap anywhere closes it. */
export function RuleModal({ ref }: { ref?: Ref<RuleModalHandle> }) {
  const [visible, setVisible] = useState(false);
  const closeModal = () => setVisible(false);
  // The handle is built once. That is enough, because both functions use just the state setter,
  // which React keeps the same.
  useImperativeHandle(ref, () => ({ showModal: () => setVisible(true), closeModal }), []);
  // The backdrop button lies behind the card and gets no taps that land on it, so the card's
  // content is pressable as well. That inner one is hidden from screen readers as a button, which
  // lets them read the rules text by text and leaves 关闭 as the way to close.
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="none"
      onRequestClose={closeModal}
    >
      <View style={styles.page}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={StyleSheet.absoluteFill}
          onPress={closeModal}
        />
        <ScrollView style={styles.card} bounces={false}>
          <Pressable accessible={false} focusable={false} style={styles.rules} onPress={closeModal}>
            {rules.map(({ heading, lines }) => (
              <View key={heading} style={styles.block}>
                <Text style={styles.heading}>{heading}</Text>
                {lines.map(line => (
                  <Text key={line} style={styles.line}>
                    {line}
                  </Text>
                ))}
              </View>
            ))}
          </Pressable>
        </ScrollView>
      </View>
    </Modal>
  );
}

/**
 * With `flexGrow: 0` the card is as tall as its text. From 80% of the page height on it stops
 * growing and scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: 28, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: { flexGrow: 0, maxHeight: '80%', backgroundColor: '#FFFFFF', borderRadius: 10 },
  rules: { paddingHorizontal: 18, paddingVertical: 8 },
  block: { marginVertical: 10 },
  heading: { fontSize: 16, fontWeight: '500', color: color.theme, marginBottom: 4 },
  line: { fontSize: 14, lineHeight: 21, color: color.fontColor },
});
