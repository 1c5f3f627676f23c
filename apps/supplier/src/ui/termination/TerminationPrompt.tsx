import { DialogView } from '@zvrn/sumac';
import { StyleSheet, Text } from 'react-native';
import { dayOfSeconds } from '../../core/format/dates';
import { ActionButton } from '../ActionButton';

interface Props {
  visible: boolean;
  contractEndTime?: number | null;
  onNext: () => void;
  onClose: () => void;
  /** Called once it has left the screen. */
  onClosed: () => void;
}

/** Explains what a supplier needs to end its contract. */
export const TerminationPrompt = ({ visible, contractEndTime, onNext, onClose, onClosed }: Props) => (
  <DialogView
    visible={visible}
    title="提示"
    renderContent={() => (
      <Text style={styles.notes}>
        <Text style={styles.dark}>
          你的合同有效期截止至{dayOfSeconds(contractEndTime)}，请你按照合同约定提前30天申请。
        </Text>
        {'\n\n'}1. 如果您当前经营多个城市要全部退场，则需要提供已盖章的《解除合同申请书》
        {'\n\n'}2.如果您只需要退场部分城市则需要提供已盖章的《区域退场申请书》
        {'\n\n'}3.总部审核通过后，
        <Text style={styles.dark}>
          如您当前退场城市有欠款，优先使用同一个ZV下的货款进行抵扣，如货款不足则同意使用保证金抵扣支付，如保证金有余额
        </Text>
        ,我们会在30天后帮您办理保证金退还。
      </Text>
    )}
    renderOptions={() => <ActionButton title="我知道了，下一步" style={styles.next} onPress={onNext} />}
    onClose={onClose}
    onClosed={onClosed}
  />
);

const styles = StyleSheet.create({
  // The app's usual grey, which can be read in the sun.
  notes: { fontSize: 14, lineHeight: 20, color: '#757575' },
  dark: { color: '#262626' },
  next: { margin: 15 },
});
