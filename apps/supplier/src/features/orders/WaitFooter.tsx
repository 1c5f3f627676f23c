import { Modal } from '@zv/legacy-kit';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sessionStores } from '../../core/session/sessionStores';
import { BarButton } from '../../ui/BottomBar';
import { blocks, fitted } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { ConfirmStatus } from './api';
import type { Id } from './OrderSelection';
import { SelectionBar } from './SelectionBar';

interface Props {
  checked: boolean;
  moneyCount: number | string;
  /** Gets the box's value before the tap. */
  onChange: (before: boolean) => void;
  /** Reads the selected lines at the tap on an answer. */
  lineIds: () => Id[];
  confirmpoitemavailable: (ids: Id[], status: ConfirmStatus) => void;
  busy?: boolean;
}

/** The bar under the lines that wait for an answer: the box for all lines, the total, and the two answers. */
export function WaitFooter({ checked, moneyCount, onChange, ...answers }: Props) {
  const mayAnswer = Number(sessionStores.userInfo.userInfo.isCorporationSup) !== 1;
  return (
    <SelectionBar checked={checked} onChange={onChange}>
      <View style={styles.total}>
        <Text style={styles.text}>合计</Text>
        <Text style={styles.money} numberOfLines={1} adjustsFontSizeToFit>{`￥${moneyCount}`}</Text>
      </View>
      {mayAnswer ? <Answers {...answers} /> : null}
    </SelectionBar>
  );
}

// Memoized: a tick changes only the total.
const Answers = memo(function Answers({
  busy = false,
  lineIds,
  confirmpoitemavailable,
}: Pick<Props, 'busy' | 'lineIds' | 'confirmpoitemavailable'>) {
  function askForRefusal() {
    const ids = lineIds();
    Modal.alert('确认无货', '确认无货可能会产生罚款', [
      { text: '取消' },
      { text: '确定', onPress: () => confirmpoitemavailable(ids, 4) },
    ]);
  }
  return (
    <>
      <BarButton title="无货" colour={color.statusOrange} busy={busy} onPress={askForRefusal} />
      <BarButton title="有货" busy={busy} onPress={() => confirmpoitemavailable(lineIds(), 2)} />
    </>
  );
});

const styles = StyleSheet.create({
  // The label stands above the amount, so that a large total has room.
  total: { flex: 1, justifyContent: 'center' },
  text: { ...blocks.grey, fontSize: 12, lineHeight: 16 },
  money: { ...blocks.money, ...fitted(17) },
});
