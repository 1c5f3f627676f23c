/*
 * Draws a check box from one of two pictures and an optional label, all of it one touch area. The
 * state shown comes from the parent if that passes a boolean, else from the component's own state.
 * A press first reports the state shown and then, only without such a parent, flips the own state.
 */
import { useState } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Checked, Unchecked } from './pictures/CheckMarks';
import { Picture, type PictureSource } from './pictures/Picture';

interface Props {
  /** With a boolean the parent controls the box. */
  checked?: boolean | null;
  /** Called with the state as it was before the press. */
  onChange?: (before: boolean) => void;
  /**
   * Replaces the default mark, and gets the 20 by 20 size too unless `checkboxStyle` changes it.
   */
  checkedImage?: PictureSource;
  uncheckedImage?: PictureSource;
  label?: string;
  labelBefore?: boolean;
  labelLines?: number;
  /** For screen readers, if the box has no label. */
  accessibilityLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Applies only while the label stands after the picture.
   */
  labelContainerStyle?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ImageStyle>;
  /**
   * Added to the default row if the label comes last, but replaces that row, with its padding and
   * direction, if `labelBefore` is set.
   */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const checkedMark = <Checked />;
const uncheckedMark = <Unchecked />;

/** A pair of pictures, checked and unchecked, with an optional label. */
export function ImageCheckBox({
  checked,
  onChange,
  checkedImage = checkedMark,
  uncheckedImage = uncheckedMark,
  label = '',
  labelBefore = false,
  labelLines = 1,
  accessibilityLabel = label || undefined,
  labelStyle,
  labelContainerStyle,
  checkboxStyle,
  containerStyle,
  style,
}: Props) {
  const [internalChecked, setInternalChecked] = useState(false);
  // Both null and undefined leave the box to its own state, which starts unchecked.
  const controlled = typeof checked === 'boolean';
  const shown = controlled ? checked : internalChecked;
  const press = () => {
    // The parent gets the old state and has to store the opposite: a press on an unchecked box
    // reports false.
    onChange?.(shown);
    if (!controlled) setInternalChecked(!internalChecked);
  };

  const picture = (
    <Picture source={shown ? checkedImage : uncheckedImage} style={[styles.picture, checkboxStyle]} />
  );
  // An empty label leaves out the whole view, so that its margins take no room beside the picture.
  const text = label !== '' && (
    <View style={[styles.label, !labelBefore && labelContainerStyle]}>
      <Text style={[styles.labelText, labelStyle]} numberOfLines={labelLines}>
        {label}
      </Text>
    </View>
  );
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: shown }}
      accessibilityLabel={accessibilityLabel}
      style={[styles.touch, style]}
      onPress={press}
    >
      {labelBefore ? (
        <View style={containerStyle ?? styles.row}>
          {text}
          {picture}
        </View>
      ) : (
        <View style={[styles.row, containerStyle]}>
          {picture}
          {text}
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  touch: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 15 },
  picture: { width: 20, height: 20 },
  label: { marginHorizontal: 10 },
  labelText: { fontSize: 15, color: 'grey' },
});
