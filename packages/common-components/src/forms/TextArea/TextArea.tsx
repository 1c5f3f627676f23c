import type { Ref } from 'react';
import type { TextInput as PlatformField, StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon, type CommonIconProps } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TextInput, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  /** The caller keeps the text and passes back what it gets from `onGetText`. */
  value?: string | null;
  placeholder?: string;
  maxLength?: number | null;
  /** Passed to each callback, so that several text boxes can share their callbacks. */
  textKey?: string;
  onGetText?: (text: string, textKey?: string) => void;
  onMic?: (textKey?: string) => void;
  icon?: CommonIconProps['name'];
  showIcon?: boolean;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof stylesDefault>;
  ref?: Ref<PlatformField>;
}

/** A box for a longer text, with a counter and a button for dictation. */
export function TextArea(props: Props) {
  const { placeholder = '', textKey, onGetText, onMic, ref } = props;
  // Servers send null where nothing has been written yet.
  const value = props.value ?? '';
  const maxLength = props.maxLength ?? 99;
  const { icon = 'ic_mic', showIcon = true } = props;
  const parts = useNamedParts(stylesDefault, props.styles);
  return (
    <View style={[parts.outBox, props.style]}>
      <TextInput
        ref={ref}
        multiline
        textAlignVertical="top"
        placeholderTextColor="$text_color_hint"
        {...{ value, placeholder, maxLength }}
        style={parts.textInput}
        onChangeText={text => onGetText?.(text, textKey)}
      />
      <View style={parts.bottom}>
        <Text style={parts.textCount}>{`${value.length}/${maxLength}`}</Text>
        {showIcon && icon !== '' && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="语音输入"
            hitSlop={{ left: 20, right: 20, top: 5, bottom: 5 }}
            onPress={() => onMic?.(textKey)}
          >
            <CommonIcon name={icon} size={16} color="$text_color_secondary" style={parts.icon} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

export const stylesDefault = CStyleSheet.create({
  outBox: {
    height: 112,
    paddingTop: 12,
    paddingHorizontal: 12,
    paddingBottom: 32,
    borderRadius: '$borderRadius_l',
    borderWidth: 0,
    borderColor: '$border_color',
    backgroundColor: '$crm_content_bg_color',
  },
  textInput: { height: 68, color: '$text_color', fontSize: '$font_size_hint' },
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  textCount: { color: '$text_color_sub', fontSize: '$font_size_hint', marginRight: 8 },
  icon: { marginRight: 16 },
});
