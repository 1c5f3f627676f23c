import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CStyleSheet, DeviceEventEmitter, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Card } from '../Card/Card';
import { TextArea } from '../TextArea/TextArea';
import { Selector } from './Selector';

interface Entry {
  key?: string | number;
  label?: string;
  value?: unknown;
  /** Shows a text box while the entry is picked. */
  inputEnabled?: boolean;
  textValue?: string | null;
  placeHolder?: string;
  maxLength?: number | null;
}

/** A picked entry with its text. */
interface Result extends Pick<Entry, 'key' | 'label' | 'value'> {
  desc?: string | null;
  index: number;
}

interface Props {
  /** Only the first value is used, as with `defaultSelIndexs`. */
  data?: readonly Entry[] | null;
  defaultSelIndexs?: readonly number[];
  multiEnabled?: boolean;
  onSelected?: (picked: Result[]) => void;
  /**
   * Called when the user wants to dictate the text for this key. The host answers with the event
   * `MicEmitter`.
   */
  onMic?: (key?: string) => void;
  title?: string;
  showTag?: boolean;
  desc?: string;
  style?: StyleProp<Themed<ViewStyle>>;
}

interface Row extends Entry {
  selected: boolean;
}

const resultsOf = (rows: readonly Row[]): Result[] =>
  rows.flatMap(({ selected, key, label, textValue, value }, index) =>
    selected ? [{ key, label, desc: textValue, value, index }] : [],
  );

/** A section of a form with chips to pick, and a text box for each picked chip with `inputEnabled`. */
export function SelectorInput(props: Props) {
  const { defaultSelIndexs = [], multiEnabled = false, onSelected, onMic, style } = props;
  const data = props.data ?? [];
  const [rows, setRows] = useState<readonly Row[]>(() =>
    data.map((entry, index) => ({ ...entry, selected: defaultSelIndexs.includes(index) })),
  );

  // Two dictated texts may arrive before the first one is rendered.
  const known = useRef(rows);
  function change(update: (row: Row, index: number) => Row) {
    known.current = known.current.map(update);
    setRows(known.current);
    onSelected?.(resultsOf(known.current));
  }
  const write = (textValue: string, isMeant: (row: Row, index: number) => boolean) =>
    change((row, index) => (isMeant(row, index) ? { ...row, textValue } : row));

  const latest = useRef({ write });
  latest.current = { write };
  useEffect(() => {
    onSelected?.(resultsOf(rows));
    // The host may return a numeric key as a text.
    const spoken = DeviceEventEmitter.addListener('MicEmitter', ({ key, text }) =>
      latest.current.write(text, row => String(row.key) === String(key)),
    );
    return () => spoken.remove();
  }, []);

  if (isEmpty(data)) return null;
  return (
    <Card title={props.title} showTag={props.showTag} desc={props.desc} style={[styles.card, style]}>
      <Selector
        data={rows}
        labelKey="label"
        multi={multiEnabled}
        defaultSelIndexs={defaultSelIndexs}
        style={styles.chips}
        onPress={picked => change((row, index) => ({ ...row, selected: picked.includes(index) }))}
      />
      {rows.map(
        ({ selected, inputEnabled, key, label, textValue, maxLength, placeHolder }, index) =>
          selected &&
          inputEnabled && (
            <View key={index} style={styles.text}>
              <Text style={styles.label}>{label}</Text>
              <TextArea
                textKey={String(key)}
                value={textValue}
                maxLength={maxLength}
                placeholder={placeHolder}
                onGetText={text => write(text, (_, at) => at === index)}
                onMic={onMic}
              />
            </View>
          ),
      )}
    </Card>
  );
}

const styles = CStyleSheet.create({
  card: { paddingRight: 16 },
  chips: { marginTop: 16, marginBottom: 8 },
  text: { marginBottom: 16 },
  label: { fontWeight: 'bold', fontSize: '$font_size_hint', color: '$text_color', marginBottom: 16 },
});
