/*
 * Draws the explanation of the risk in a dialog with a single button. It holds no state: closing
 * the dialog and pressing the button both call onClose, and the parent then has to set visible to
 * false.
 */
import { DialogView } from '@zvrn/sumac';
import { StyleSheet, Text } from 'react-native';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** Why goods with a yellow light may soon not be bought any more, and what helps. */
export const RiskDialog = ({ visible, onClose }: Props) => (
  <DialogView
    visible={visible}
    title="预警"
    onClose={onClose}
    renderContent={() => (
      <Text style={styles.text}>
        该商品由于黄灯后品质问题仍较高，现已存在红灯风险；若不及时改善，商品将被停采！{'\n'}
        <Text style={styles.advice}>改善建议:</Text>
        {'\n'}盘点商品问题，及时改正；您也可以联系采购帮助您共同改善。
      </Text>
    )}
    options={[{ title: '我知道了', style: styles.button, titleStyle: styles.buttonText, onPress: onClose }]}
  />
);

/**
 * The advice style sits on a nested Text, which takes its size and line height from the outer one
 * and changes only the colour.
 */
const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 23, color: '#262626' },
  advice: { color: '#F54235' },
  button: { backgroundColor: '#15BB5C' },
  buttonText: { color: '#FFFFFF' },
});
