import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CStyleSheet } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

// What both lists of chips share: the rules of a press, and the look of a chip.

interface PickRules {
  multi: boolean;
  /** Whether a press on a picked chip deselects it. */
  allowDeselected: boolean;
}

/** The picked indexes after a press, in ascending order; undefined if the press isn't allowed. */
export function pick(picked: readonly number[], place: number, { multi, allowDeselected }: PickRules) {
  const isPicked = picked.includes(place);
  if (isPicked && !allowDeselected) return undefined;
  const others = multi ? picked.filter(other => other !== place) : [];
  return (isPicked ? others : [...others, place]).sort((a, b) => a - b);
}

export interface ChipStyle {
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
}

export interface ChipLooks {
  intervalVertical?: number;
  intervalHorizontal?: number;
  styles?: { itemStyles?: ChipStyle; selectedItemStyles?: ChipStyle; defaultItemStyles?: ChipStyle };
}

export function chipStyle(isPicked: boolean, looks: ChipLooks): ChipStyle {
  const { intervalVertical = 8, intervalHorizontal = 8, styles = {} } = looks;
  const { itemStyles, selectedItemStyles, defaultItemStyles } = styles;
  const ofState = isPicked ? selectedItemStyles : defaultItemStyles;
  return {
    style: [
      { backgroundColor: isPicked ? '$primary_color' : '$crm_content_bg_color' },
      { marginRight: intervalHorizontal, marginBottom: intervalVertical },
      itemStyles?.style,
      ofState?.style,
    ],
    textStyle: [
      { color: isPicked ? '$text_color_revert' : '$text_color_secondary' },
      itemStyles?.textStyle,
      ofState?.textStyle,
    ],
  };
}

export const styleDefault = CStyleSheet.create({ outBox: { flexDirection: 'row', flexWrap: 'wrap' } });
