import type { StyleProp, ViewStyle } from 'react-native';
import { changeable } from '../../common/commonUtils';
import { Chip, ChipCloseMark } from '../../display/Chip/Chip';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type ChipLooks, type ChipStyle, chipStyle, pick, styleDefault } from '../Selector/picking';

export { styleDefault };

export interface TagEntry {
  key?: string | number;
  label?: string;
  /** The text that was written for the tag. */
  value?: string;
  /** Can't be deleted. */
  default?: boolean;
  selected?: boolean;
}

interface Props<Tag extends TagEntry> extends ChipLooks {
  data?: readonly Tag[] | null;
  /** The field that chips are labelled with. */
  labelKey?: keyof Tag;
  /** The indexes of the picked tags. The caller keeps them. */
  selectedIndexs?: readonly number[];
  multi?: boolean;
  allowDeselected?: boolean;
  /** Called with all indexes that should be picked now, in ascending order, and with the pressed one. */
  onPress?: (picked: number[], place: number) => void;
  onDelete?: (tag: Tag, place: number) => void;
  canAdd?: boolean;
  onAdd?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Tags that the user can pick, delete and add. */
export function TagSelect<Tag extends TagEntry>(props: Props<Tag>) {
  const { data = [], labelKey, selectedIndexs = [], multi = false, allowDeselected = true } = props;
  if (!data || labelKey === undefined) return null;

  function press(tag: Tag, place: number) {
    const picked = pick(selectedIndexs, place, { multi, allowDeselected });
    if (!picked) return;
    // Callers also read the tag itself, so it is changed too, unless it is frozen.
    Object.assign(changeable(tag), { selected: !selectedIndexs.includes(place), value: '' });
    props.onPress?.(picked, place);
  }

  return (
    <View style={[styleDefault.outBox, props.style]}>
      {data.map(
        (tag, index) =>
          tag && (
            <SelectorItem
              key={index}
              label={String(tag[labelKey] ?? '')}
              isPicked={selectedIndexs.includes(index)}
              styles={chipStyle(selectedIndexs.includes(index), props)}
              canClose={!tag.default}
              onPress={() => press(tag, index)}
              onDelete={() => props.onDelete?.(tag, index)}
            />
          ),
      )}
      {props.canAdd && (
        <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={() => props.onAdd?.()}>
          <CommonIcon name="ic_add" size={12} color="$text_color_sub" />
          <Text style={styles.addLabel}>加标签</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

interface ItemProps {
  label: string;
  isPicked?: boolean;
  canClose?: boolean;
  onPress?: () => void;
  onDelete?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: ChipStyle;
}

const SelectorItem = ({ label, isPicked, canClose, onPress, onDelete, style, styles: given }: ItemProps) => (
  <Chip
    label={label}
    hitSlop={{ top: 10, left: 10, bottom: 10 }}
    accessibilityState={{ selected: isPicked }}
    style={[styles.chip, style, given?.style]}
    textStyle={[styles.label, given?.textStyle]}
    onPress={onPress}
  >
    {canClose && (
      <ChipCloseMark
        color="$text_color_sub"
        label={label}
        hitSlop={10}
        style={styles.close}
        onPress={onDelete}
      />
    )}
  </Chip>
);

const styles = CStyleSheet.create({
  chip: { height: 32, paddingHorizontal: 12, borderRadius: '$borderRadius_m' },
  label: { fontSize: '$font_size_hint' },
  close: { marginLeft: 8, marginRight: -2 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingHorizontal: 12,
    marginBottom: 8,
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: '$page_bg_color',
  },
  addLabel: { color: '$text_color_sub', fontSize: 12, marginLeft: 3 },
});
