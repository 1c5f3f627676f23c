import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { changeable, entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CStyleSheet, Text, TextInput, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { LabelTextInput } from '../LabelTextInput/LabelTextInput';
import { lengthOf } from '../LabelTextInput/labelRoom';
import { type TagEntry, TagSelect } from '../TagSelect/TagSelect';

interface Props {
  data?: TagEntry[] | null;
  /**
   * Entries with `selected` are picked at first. A single one with the key "single_key" holds a text without
   * a tag.
   */
  defaultData?: readonly TagEntry[];
  /** The limit for all texts together. */
  maxLength?: number;
  placeholder?: string;
  canAdd?: boolean;
  /** Called with the picked tags and their texts, or with the text that the user typed without a tag. */
  onAreaChange?: (area: TagEntry[]) => void;
  /** The caller removes the tag from `data` and calls `done`. `rest` is the list without the tag. */
  onTagDelete?: (tag: TagEntry, place: number, rest: TagEntry[], done: () => void) => void;
  onTagAdd?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof cStyles>;
}

const freeKey = 'single_key';
const freeEntry = (value: string): TagEntry => ({ default: false, label: '', value, key: freeKey });

/** Tags to pick, and a text to write for each picked one. */
export function TagInput(props: Props) {
  const { maxLength = 100, placeholder = '', onAreaChange, styles } = props;
  const parts = useNamedParts(cStyles, styles);
  const data = props.data ?? [];
  const defaultData = entriesOf(props.defaultData);
  /** The picked tags in the order of picking, with their texts. */
  const [area, setArea] = useState(() => defaultData.filter(({ selected }) => selected).map(changeable));
  const [freeText, setFreeText] = useState(() =>
    defaultData.length === 1 && defaultData[0]!.key === freeKey ? (defaultData[0]!.value ?? '') : '',
  );
  const isPicked = (tag: TagEntry) => area.some(({ key }) => key === tag.key);
  const without = (tag: TagEntry) => area.filter(({ key }) => key !== tag.key);

  function change(next: TagEntry[]) {
    setArea(next);
    setFreeText('');
    onAreaChange?.(next);
  }

  function press(tag: TagEntry) {
    if (isPicked(tag)) return change(without(tag));
    // The first tag takes over the text that the user typed before picking it.
    const value = area.length === 0 ? freeText : '';
    change([...area, Object.assign(changeable(tag), { value })]);
  }

  return (
    <View style={[{ marginHorizontal: 12 }, props.style]}>
      <View style={parts.tagWrap}>
        <TagSelect
          multi
          data={data}
          labelKey="label"
          selectedIndexs={data.flatMap((tag, place) => (tag && isPicked(tag) ? [place] : []))}
          canAdd={props.canAdd}
          style={parts.tagSelectStyle}
          onPress={(_, place) => press(data[place]!)}
          onDelete={(tag, place) => {
            const rest = entriesOf(data)
              .filter(other => other !== tag)
              .map(other => ({ ...other }));
            props.onTagDelete?.(tag, place, rest, () =>
              setArea(known => known.filter(({ key }) => key !== tag.key)),
            );
          }}
          onAdd={props.onTagAdd}
        />
        <View style={parts.tagLineStyle} />
      </View>
      {area.length === 0 && (
        <TextInput
          multiline
          {...{ maxLength, placeholder }}
          placeholderTextColor="$text_color_hint"
          value={freeText}
          style={parts.textInputStyle}
          onChangeText={text => {
            setFreeText(text);
            onAreaChange?.([freeEntry(text)]);
          }}
        />
      )}
      <View style={parts.labelTextInputWrap}>
        {area.map(tag => (
          <LabelTextInput
            key={tag.key}
            label={tag.label ?? ''}
            value={tag.value}
            keyIndex={tag.key}
            area={area}
            maxTotal={maxLength}
            style={styles?.textInputStyle}
            onChangeText={text => {
              tag.value = text;
              change([...area]);
            }}
            onDelete={() => change(without(tag))}
          />
        ))}
      </View>
      <Text style={parts.numberText}>
        {`${area.length > 0 ? lengthOf(area) : freeText.length}/${maxLength}`}
      </Text>
    </View>
  );
}

export const cStyles = CStyleSheet.create({
  tagWrap: {},
  tagSelectStyle: { paddingHorizontal: 16, paddingTop: 16 },
  tagLineStyle: {
    height: 0.5,
    width: 319,
    maxWidth: '100%',
    marginTop: 10,
    alignSelf: 'center',
    backgroundColor: '$border_color',
  },
  textInputStyle: { marginTop: 7, paddingTop: 0, color: '$text_color', lineHeight: 20, fontSize: 14 },
  labelTextInputWrap: { marginTop: 13 },
  numberText: {
    alignSelf: 'flex-end',
    marginRight: 8,
    color: '$text_color_sub',
    fontSize: '$font_size_hint',
  },
});
