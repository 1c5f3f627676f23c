import { TextInput as KitTextInput } from '@zvrn/sumac/single/newer/TextInput';
import { type ComponentProps, useMemo } from 'react';
import type { TextInput as PlatformField, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { validTextOnChange } from '../../common/commonUtils';
import { CStyleSheet, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import { useKeyboardImperativeHandleRef } from '../../theme/keyboardHooks';
import { getTransFormedStyle, getTransformedStyles, mergeStyles, type Themed } from '../../theme/resolve';

type KitProps = ComponentProps<typeof KitTextInput>;
type Parts = { [part: string]: Themed<TextStyle> | undefined };

interface Props
  extends Omit<KitProps, 'style' | 'styles' | 'inputInnerStyles' | 'inputWrapperStyle' | 'maxLength'> {
  /** The label, where there is no `title`. */
  prefix?: string;
  required?: KitProps['require'];
  /** The kind of text that the input accepts: "integer", "chinese", "bankCard", "phone" or "amount". */
  inputType?: string;
  /** 0: no limit. */
  maxLength?: number;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: Parts;
  inputInnerStyles?: Parts;
  inputWrapperStyle?: StyleProp<Themed<ViewStyle>>;
  lineStyle?: StyleProp<Themed<ViewStyle>>;
}

/** A labelled row to type in, with a line under it. */
export function TextInput(props: Props) {
  const { prefix, title = prefix, require, required, inputType, maxLength, ...others } = props;
  const { onChange, style, lineStyle, inputWrapperStyle, ref, ...rest } = others;
  const { styles, inputInnerStyles, inputHeight, type } = rest;
  const { theme } = useTheme();
  const input = useKeyboardImperativeHandleRef<PlatformField>(ref);
  // The kit merges the same overrides only once.
  const looks = useMemo(() => {
    const inner = mergeStyles(innerLooks, {
      inputInnerContent: {
        height: typeof inputHeight === 'number' ? inputHeight : 'auto',
        ...(type === 'textarea' && { textAlignVertical: 'top' }),
      },
    });
    return {
      styles: getTransformedStyles(theme, mergeStyles(labelLooks, styles)),
      inputInnerStyles: getTransformedStyles(theme, mergeStyles(inner, inputInnerStyles)),
    };
  }, [theme, styles, inputInnerStyles, inputHeight, type]);

  return (
    <View style={[boxLooks.box, style]}>
      <KitTextInput
        {...rest}
        {...looks}
        title={title}
        require={require || required}
        ref={input}
        inputWrapperStyle={getTransFormedStyle(theme, inputWrapperStyle)}
        onChange={text => onChange?.(validTextOnChange({ inputType, text, maxLength }))}
      />
      <View style={[boxLooks.line, lineStyle]} />
    </View>
  );
}

const labelLooks = { titleStyle: { fontWeight: 'bold', fontSize: '$font_size' } };
const innerLooks = { inputInnerContent: { fontSize: '$font_size', marginRight: 4, color: '$text_color' } };
const boxLooks = CStyleSheet.create({
  box: { backgroundColor: '$container_bg_color' },
  line: { height: CStyleSheet.hairlineWidth, marginLeft: 16, backgroundColor: '$border_color' },
});
