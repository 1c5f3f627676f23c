/*
 * Draws one pressable row with an optional title and description; the sheet uses it for its
 * actions and for the built-in footer. The row's own styles come last in each style list, so they
 * win over those of the release.
 */
import { type StyleProp, Text, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { stylesOf } from './styles';

/** One row of the sheet. */
export interface ActionSheetAction {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  desc?: string;
  descStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function ActionSheetCell(props: ActionSheetAction & { styles?: StyleOverrides }) {
  const { title, titleStyle, desc, descStyle, style, onPress } = props;
  const styles = useStyleNew(stylesOf[useRelease().name], props.styles);
  // The handler is called without the press event, and a row without one does nothing. Missing
  // texts become `null`, since a bare string outside a `Text` is an error in React Native.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress?.()}>
      <View style={[styles.cellWrapper, style]}>
        {title ? <Text style={[styles.cellTitleStyle, titleStyle]}>{title}</Text> : null}
        {desc ? <Text style={[styles.cellDescStyle, descStyle]}>{desc}</Text> : null}
      </View>
    </TouchableOpacity>
  );
}
