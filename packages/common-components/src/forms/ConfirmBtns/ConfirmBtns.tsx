import type { StyleProp, ViewStyle } from 'react-native';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Button } from '../Button/Button';
import type { ButtonType } from '../Button/types';

interface Props {
  leftLabel?: string;
  rightLabel?: string;
  leftType?: ButtonType;
  /** A button that only looks "disabled" still takes presses, so that the caller can say what is missing. */
  rightType?: ButtonType;
  rightDisable?: boolean;
  onItemPress?: (item: 'reset' | 'confirm') => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** The buttons to reset and to confirm, at the foot of a panel of choices. */
export function ConfirmBtns(props: Props) {
  const { leftLabel = '重置筛选', rightLabel = '确认筛选', onItemPress } = props;
  const { leftType = 'ghost-primary', rightType = 'primary', rightDisable = false } = props;
  return (
    <View style={[styles.row, props.style]}>
      <Button
        type={leftType}
        style={[styles.button, styles.left]}
        textStyle={styles.label}
        onPress={() => onItemPress?.('reset')}
      >
        {leftLabel}
      </Button>
      <Button
        type={rightType}
        disabled={rightDisable}
        style={styles.button}
        textStyle={styles.label}
        onPress={() => onItemPress?.('confirm')}
      >
        {rightLabel}
      </Button>
    </View>
  );
}

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 0.5,
    borderTopWidth: 1,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  button: { flex: 1, height: 40 },
  left: { marginRight: 11 },
  label: { fontSize: '$font_size_md' },
});
