import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { CStyleSheet, Text, TextInput, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { lengthOf, roomFor, type TextRecord, typedBehind } from './labelRoom';

export interface LabelTextInputHandle {
  value: () => string;
}

interface Props extends Omit<ComponentProps<typeof TextInput>, 'style' | 'ref'> {
  label: string;
  /** The initial text. */
  value?: string;
  /** All texts that share the limit. This field's own text has `keyIndex`. */
  area: readonly TextRecord[];
  keyIndex?: string | number;
  maxTotal: number;
  /** Called when the user presses backspace in the empty field, which removes the field. */
  onDelete?: () => void;
  style?: StyleProp<Themed<TextStyle>>;
  styles?: NamedParts<typeof looks>;
  ref?: Ref<LabelTextInputHandle>;
}

/** A growing field whose label stands at the start of its first line. */
export function LabelTextInput(props: Props) {
  const { label, value = '', area, keyIndex, maxTotal, onChangeText, onDelete, ref, ...others } = props;
  const { style, styles, onBlur, ...rest } = others;
  const parts = useNamedParts(looks, styles);
  const [text, setText] = useState(value);
  /** An initial text may be longer than the limit. */
  const [begun] = useState(value.length);
  const [room, setRoom] = useState(' '.repeat(label.length));
  const [height, setHeight] = useState(40);
  const [isDeleted, setIsDeleted] = useState(false);
  /** Where the cursor goes when the user taps on the label. */
  const [cursor, setCursor] = useState<{ start: number; end: number }>();
  const onceDrawn = useOnceDrawn();
  useImperativeHandle(ref, () => ({ value: () => text }), [text]);

  const limit = Math.max(0, maxTotal - lengthOf(area.filter(({ key }) => key !== keyIndex)));
  function take(next: string) {
    setText(next);
    onChangeText?.(next);
  }
  function type(typed: string) {
    const next = typedBehind(room, typed);
    if (next.isErased) {
      setIsDeleted(true);
      onceDrawn(() => onDelete?.());
    }
    take(next.text);
  }
  /** Counts blurs. A phone reports the last word together with the blur. */
  const [left, setLeft] = useState(0);
  // Cuts a long text only after the blur, because unfinished Chinese input is longer in letters.
  useEffect(() => {
    const longest = Math.max(limit, begun);
    // Doesn't leave half an emoji at the end.
    if (text.length > longest) take(text.slice(0, longest).replace(/[\uD800-\uDBFF]$/, ''));
  }, [left]);

  if (isDeleted) return null;
  return (
    <View>
      <TextInput
        accessibilityLabel={label}
        {...rest}
        multiline
        scrollEnabled={false}
        underlineColorAndroid="transparent"
        value={room + text}
        selection={cursor}
        style={[levelWithLabel, parts.textInput, style, { height: Math.max(height, 30) }]}
        onChangeText={type}
        onBlur={event => {
          setLeft(left + 1);
          onBlur?.(event);
        }}
        onSelectionChange={({ nativeEvent: { selection } }) =>
          setCursor(
            selection.start < room.length
              ? { start: room.length, end: Math.max(selection.end, room.length) }
              : undefined,
          )
        }
        onContentSizeChange={({ nativeEvent: { contentSize } }) => {
          if (Math.abs(contentSize.height - height) > 5) setHeight(Math.ceil(contentSize.height + 5));
        }}
      />
      <View pointerEvents="none" style={parts.left}>
        <Text
          style={labelText}
          onLayout={({ nativeEvent }) => setRoom(roomFor(nativeEvent.layout.width))}
        >{`${label}:`}</Text>
      </View>
    </View>
  );
}

const looks = CStyleSheet.create({
  left: { position: 'absolute', top: 2, left: 0, height: 20 },
  textInput: { color: '$text_color', fontSize: 14, lineHeight: 20, paddingTop: 0 },
});
const levelWithLabel = { marginTop: 2 };
const labelText = { fontSize: 14, color: '$text_color_sub', lineHeight: 20 } as const;
