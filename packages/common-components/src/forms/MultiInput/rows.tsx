/*
 * Draws the editor rows that are set without typing, one with a list and one with a switch. Both
 * put their control into `Row`, which shows the title from the config or else the key, and report
 * through `onChangeValue`. The switch shows just what the parent passes, while the list row also
 * keeps the choice itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Switch, type ViewStyle } from 'react-native';
import { useGivenState } from '../../common/useGivenState';
import { Popup } from '../../overlays/Popup/Popup';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import type { KeyConfig } from './record';

interface RowProps<Value> {
  keyLabel: string;
  value?: Value;
  config?: KeyConfig;
  onChangeValue?: (value: Value) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

type FrameProps = Pick<RowProps<unknown>, 'keyLabel' | 'config' | 'style'> & { children: ReactNode };

const Row = ({ keyLabel, config, style, children }: FrameProps) => (
  <View style={[styles.row, style]}>
    <Text style={styles.label}>{config?.title ?? keyLabel}</Text>
    {children}
  </View>
);

/**
 * The height of one menu entry. The menu grows with the list up to six entries: three choices give
 * 132, six or more give 264.
 */
const menuRow = 44;

/** A row whose value is chosen from a list. */
export function ChoseView({ value, onChangeValue, ...row }: RowProps<string>) {
  // Kept here so that a choice is shown even if the parent doesn't pass it back.
  const [shown, setShown] = useGivenState(value, () => value);
  // Without a list the menu is empty. A value that isn't in the list gets the index -1 but still
  // stands in the row as text.
  const choices = row.config?.enumList ?? [];
  return (
    <Row {...row}>
      <Popup
        data={choices}
        index={choices.indexOf(shown ?? '')}
        maxWidth={150}
        itemHeight={menuRow}
        maxHeight={menuRow * Math.min(choices.length, 6)}
        align="right"
        trianglePosition="right"
        onClick={choice => {
          setShown(choice);
          onChangeValue?.(choice);
        }}
      >
        <Text style={styles.value}>{shown}</Text>
      </Popup>
    </Row>
  );
}

/** A row with a switch. */
export const SwitchView = ({ value = false, onChangeValue, ...row }: RowProps<boolean>) => (
  <Row {...row}>
    <Switch
      accessibilityLabel={row.config?.title ?? row.keyLabel}
      value={value}
      onValueChange={onChangeValue}
    />
  </Row>
);

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  label: { color: '$text_color', fontWeight: 'bold', fontSize: '$font_size' },
  value: { color: '$text_color_secondary', fontSize: '$font_size' },
});
