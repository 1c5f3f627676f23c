/*
 * Lays out a chip for each usable entry of `data` and holds the picked indexes in state. A press
 * goes through `pick`, which applies the rules for one or several choices; an accepted result is
 * stored and passed to `onPress`, and `chipStyle` gives the chips their new look.
 */
import { type ComponentProps, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { Chip } from '../../display/Chip/Chip';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type ChipLooks, type ChipStyle, chipStyle, pick, styleDefault } from './picking';

export { styleDefault };

interface Props<Item extends object> extends ChipLooks {
  data?: readonly Item[];
  /** The field that chips are labelled with. */
  labelKey?: keyof Item;
  /** The indexes of the chips that are picked at first. */
  defaultSelIndexs?: readonly number[];
  multi?: boolean;
  /**
   * When false, a press on a picked chip changes nothing and isn't reported, so a choice once made
   * can't become empty again.
   */
  allowDeselected?: boolean;
  /** Called with the picked indexes in ascending order. */
  onPress?: (picked: number[]) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Chips of which the user picks one or several. The component keeps the choice itself. */
export function Selector<Item extends object>(props: Props<Item>) {
  const { data = [], labelKey, defaultSelIndexs = [], multi = false, allowDeselected = true } = props;
  // The defaults count only on the first render; later changes to them or to `data` leave the
  // picked indexes as they are.
  const [picked, setPicked] = useState(defaultSelIndexs);
  if (isEmpty(data) || labelKey === undefined) return null;

  function press(place: number) {
    const next = pick(picked, place, { multi, allowDeselected });
    // Only a refused press gives undefined. Deselecting the last chip gives an empty array, which
    // is truthy and so is stored and reported.
    if (!next) return;
    setPicked(next);
    props.onPress?.(next);
  }

  return (
    <View style={[styleDefault.outBox, styles.ground, props.style]}>
      {data.map((item, index) => {
        // An empty entry draws no chip but keeps its index, so reported indexes fit `data`.
        const isPicked = picked.includes(index);
        return (
          item && (
            <SelectorItem
              key={index}
              label={String(item[labelKey] ?? '')}
              styles={chipStyle(isPicked, props)}
              activeOpacity={1}
              accessibilityRole={multi ? 'checkbox' : 'radio'}
              accessibilityState={{ checked: isPicked }}
              onPress={() => press(index)}
            />
          )
        );
      })}
    </View>
  );
}

interface ItemProps extends Omit<ComponentProps<typeof Chip>, 'textStyle'> {
  styles?: ChipStyle;
}

const SelectorItem = ({ styles: given, style, ...chip }: ItemProps) => (
  <Chip {...chip} style={[styles.chip, style, given?.style]} textStyle={[styles.label, given?.textStyle]} />
);

const styles = CStyleSheet.create({
  ground: { backgroundColor: '$container_bg_color' },
  chip: { height: 32, paddingHorizontal: 12, borderRadius: '$borderRadius_m' },
  label: { fontSize: '$font_size_hint', fontWeight: 'bold' },
});
