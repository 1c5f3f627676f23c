import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { useGivenState } from '../../common/useGivenState';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

export interface RowStyles {
  outBox?: Themed<ViewStyle>;
  iconBox?: Themed<ViewStyle>;
}

interface Props {
  selected?: boolean;
  /** A press can't remove the mark. */
  staysOn?: boolean;
  onSelect?: (selected: boolean) => void;
  children?: ReactNode;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: RowStyles;
}

/** A row with a mark at its left. A press sets the mark or removes it. */
export function CheckedFlatItem({ selected = false, staysOn, onSelect, children, style, styles }: Props) {
  const { outBox, iconBox } = useDeepMerge<RowStyles>(looks, styles);
  const [isOn, setIsOn] = useGivenState(selected, () => selected);
  return (
    <View style={[outBox, style]}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isOn }}
        hitSlop={20}
        onPress={() => {
          setIsOn(!isOn || Boolean(staysOn));
          onSelect?.(!isOn);
        }}
      >
        <View style={iconBox}>
          <CommonIcon
            name={isOn ? 'ic_radio' : 'ic_radio_unchecked'}
            color={isOn ? '$primary_color' : '$text_color_hint'}
            size={16}
          />
        </View>
      </TouchableOpacity>
      {children}
    </View>
  );
}

const looks = CStyleSheet.create({
  outBox: { flexDirection: 'row', alignItems: 'center' },
  iconBox: { paddingHorizontal: 16 },
});
