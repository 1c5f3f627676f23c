/*
 * Draws the footer bar and turns taps into two kinds of calls: the box reports through onChange,
 * the buttons through confirmpoitemavailable. The bar keeps no state of its own: tick, total and
 * busy come from the parent, which has to pass new values before anything here changes. Only the
 * right to answer is read elsewhere, from the user info store.
 */
import { Modal } from '@zv/legacy-kit';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { stores } from '../session/stores';
import { ImageCheckBox } from '../ui/ImageCheckBox';
import { color } from '../ui/theme/color';
import { colors } from '../ui/theme/colors';
import type { ConfirmStatus } from './api';

interface Props {
  checked: boolean;
  moneyCount: number | string;
  /** Gets the box's value before the tap. */
  onChange: (before: boolean) => void;
  confirmpoitemavailable: (status: ConfirmStatus) => void;
  busy?: boolean;
}

// Box and buttons stay as they are while the total changes with each tick.
const AllBox = memo(ImageCheckBox);

/** The bar under the lines that wait for an answer: everything at once, the total, and the two answers. */
export function WaitFooter({ checked, moneyCount, onChange, confirmpoitemavailable, busy = false }: Props) {
  // Number() lets 1 and '1' count alike, and both hide the two buttons. A missing flag becomes
  // NaN, which differs from 1, so the buttons are then shown.
  const mayAnswer = Number(stores.userInfo.userInfo.isCorporationSup) !== 1;
  return (
    <View style={styles.bar}>
      <AllBox checked={checked} onChange={onChange} label="全选" labelContainerStyle={styles.label} />
      <View style={styles.total}>
        <Text style={styles.text}>合计</Text>
        <Text style={styles.money} numberOfLines={1} adjustsFontSizeToFit>{`￥${moneyCount}`}</Text>
      </View>
      {mayAnswer ? <Answers busy={busy} confirmpoitemavailable={confirmpoitemavailable} /> : null}
    </View>
  );
}

const Answers = memo(function Answers({
  busy = false,
  confirmpoitemavailable,
}: Pick<Props, 'busy' | 'confirmpoitemavailable'>) {
  // Status 4 is sent only from the confirming button of the dialog, because a refusal may bring a
  // fine. Cancel has no handler and so sends nothing, while the other answer, 2, goes out at the
  // first tap.
  const askForRefusal = () =>
    Modal.alert('确认无货', '确认无货可能会产生罚款', [
      { text: '取消' },
      { text: '确定', onPress: () => confirmpoitemavailable(4) },
    ]);
  return (
    <>
      <AnswerButton title="无货" colour={color.statusOrange} busy={busy} onPress={askForRefusal} />
      <AnswerButton title="有货" colour={color.theme} busy={busy} onPress={() => confirmpoitemavailable(2)} />
    </>
  );
});

interface ButtonProps {
  title: string;
  colour: string;
  busy: boolean;
  onPress: () => void;
}

/**
 * While busy is true the button takes no press, so an answer under way is not sent twice from
 * here. It then has the same 0.7 opacity as a pressed one.
 */
const AnswerButton = ({ title, colour, busy, onPress }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ busy }}
    disabled={busy}
    style={({ pressed }) => [styles.button, { backgroundColor: colour, opacity: pressed || busy ? 0.7 : 1 }]}
    onPress={onPress}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'stretch',
    backgroundColor: '#FFFFFF',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.$borderC,
  },
  label: { marginHorizontal: 6 },
  // One above the other, so that a large total has room.
  total: { flex: 1, justifyContent: 'center' },
  text: { fontSize: 12, color: color.grayT },
  money: { fontSize: 17, fontWeight: '500', color: colors.$moneyColor },
  button: { width: 84, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, color: '#FFFFFF' },
});
