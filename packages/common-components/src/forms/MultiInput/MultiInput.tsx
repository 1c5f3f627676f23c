/*
 * Draws a row for each key of a record and converts the edits back with `resultOf`. `editable`
 * makes the texts, the rows write their changes to `latest` and `edited`, and `onBlur` and
 * `onConfirmPress` get the whole converted record. While one text can't be read, neither of them
 * is called. Unless `type` is "view", the rows lie in a sheet with buttons to reset and confirm.
 */
import { Modal } from '@zv/phone';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { useGivenState } from '../../common/useGivenState';
import { Device } from '../../device';
import { CStyleSheet, ScrollView, TouchableOpacity, View } from '../../primitivesIndex';
import { Button } from '../Button/Button';
import { TextInput } from '../TextInput/TextInput';
import {
  type Config,
  editable,
  isOn,
  isReadable,
  type KeyConfig,
  resultOf,
  rowKind,
  type Values,
} from './record';
import { ChoseView, SwitchView } from './rows';

type Result = Record<string, unknown>;

interface Props extends Omit<ComponentProps<typeof View>, 'onBlur'> {
  /** The record to edit, without nested records. A new one resets the rows. */
  value: Values;
  config?: Config;
  /** "view" draws only the rows, without a sheet and buttons. */
  type?: 'view' | (string & {});
  /** A press on it opens the sheet. */
  children?: ReactNode;
  /** Opens and closes the sheet, too. */
  isModalAlert?: boolean;
  /** A new value applies `isModalAlert` again, even if that hasn't changed. */
  opening?: unknown;
  onDisplay?: () => void;
  /**
   * Called when the user closes the sheet in any way, also by confirming, and then before
   * `onConfirmPress`.
   */
  onDismiss?: () => void;
  onResetPress?: () => void;
  onConfirmPress?: (result: Result) => void;
  /** Called when the user has changed a row and left it. */
  onBlur?: (result: Result, key: string) => void;
}

/** Edits the values of a record in a bottom sheet, with a row for each key. */
export function MultiInput(props: Props) {
  const {
    value,
    config = {},
    type,
    children,
    isModalAlert = false,
    opening = isModalAlert,
    ...others
  } = props;
  const { onDisplay, onDismiss, onResetPress, onConfirmPress, onBlur, ...box } = others;
  const [edited, setEdited] = useGivenState(value, () => editable(value));
  // Follows `opening` rather than the flag, so `MultiModal` can pass its new state object and open
  // the sheet again for another call.
  const [isOpen, setIsOpen] = useGivenState(opening, () => isModalAlert);
  /** Updated before the next render, because a phone may report the last letters together with the press. */
  const latest = useRef(edited);
  // Each render brings the ref back in line with the state, so a reset or a new record also
  // replaces what `confirm` reads.
  latest.current = edited;

  function report(record: Values, key: string) {
    const result = resultOf(record, value, config);
    if (result) onBlur?.(result, key);
  }
  // Starts from the ref, not from `edited`: two changes before the next render would otherwise
  // build on the same old record, and the second would undo the first. Returns the new record so
  // that a choice can be reported at once.
  function change(key: string, next: unknown) {
    latest.current = { ...latest.current, [key]: next };
    setEdited(latest.current);
    return latest.current;
  }
  // A sheet that slides out still takes presses.
  function close() {
    // Once the closing has been rendered, further presses end here and don't repeat `onDismiss`.
    if (!isOpen) return;
    setIsOpen(false);
    onDismiss?.();
  }
  function confirm() {
    const result = resultOf(latest.current, value, config);
    if (!result || !isOpen) return;
    // Must come before the report, because the callback may open the next editor in the same
    // `MultiModal`. Closing afterwards would set its `isModalAlert` back to false and hide that
    // editor.
    close();
    onConfirmPress?.(result);
  }

  // The rows follow the keys of the record, so a key that only the config has gets no row. A text
  // is reported when its field is left, a choice or a switch as soon as it changes.
  const rows = Object.keys(value).map(key => (
    <EditorRow
      key={key}
      {...{ keyLabel: key, given: value[key], value: edited[key], config: config[key] }}
      onType={text => change(key, text)}
      onChoose={choice => report(change(key, choice), key)}
      onBlur={() => report(latest.current, key)}
    />
  ));
  // There is no confirm button here, so results leave only through `onBlur`.
  if (type === 'view') return rows;

  return (
    <View {...box}>
      {children !== undefined && (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => {
            setIsOpen(true);
            onDisplay?.();
          }}
        >
          {children}
        </TouchableOpacity>
      )}
      <Modal transparent animationType="slide" visible={isOpen} onRequestClose={close}>
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          style={styles.layer}
        >
          <View style={{ minHeight: Device.DEVICE_HEIGHT - Device.BottomHeight }}>
            <TouchableOpacity accessibilityLabel="关闭" style={{ flex: 1 }} onPress={close} />
            {rows}
            <View style={styles.buttons}>
              <Button
                type="ghost-primary"
                style={styles.button}
                onPress={() => {
                  setEdited(editable(value));
                  onResetPress?.();
                }}
              >
                重置
              </Button>
              <Button style={styles.button} onPress={confirm}>
                确认
              </Button>
            </View>
          </View>
          <View style={styles.foot} />
        </ScrollView>
      </Modal>
    </View>
  );
}

interface EditorRowProps {
  keyLabel: string;
  /**
   * The original value. Its type and the config decide which control is drawn and how `value` is
   * read back.
   */
  given: unknown;
  value: unknown;
  config?: KeyConfig;
  onType: (text: string) => void;
  onChoose: (choice: string | boolean) => void;
  onBlur: () => void;
}

/**
 * The kind of row doesn't depend on the edited value, so the control stays the same while the user
 * types. For a given `[5]` the field shows "[5]", and it takes the warning colour while the text
 * is "[5".
 */
function EditorRow({ given, value, onType, onChoose, onBlur, ...row }: EditorRowProps) {
  const { keyLabel, config } = row;
  const kind = rowKind(given, config);
  if (kind === 'choice') return <ChoseView {...row} value={value as string} onChangeValue={onChoose} />;
  if (kind === 'switch') return <SwitchView {...row} value={isOn(value)} onChangeValue={onChoose} />;
  return (
    <TextInput
      value={value as string}
      title={config?.title ?? keyLabel}
      placeholder={config?.hint ?? keyLabel}
      textAlign="right"
      inputInnerStyles={isReadable(value, given, config) ? undefined : unreadable}
      onChange={onType}
      onBlur={onBlur}
    />
  );
}

const unreadable = { inputInnerContent: { color: '$warning_color' } } as const;

const styles = CStyleSheet.create({
  layer: { width: '100%', backgroundColor: '$mask_color' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    width: '100%',
    height: 64,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderTopWidth: 1,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  button: { flex: 1 },
  foot: { height: Math.max(30, Device.BottomHeight), backgroundColor: '$container_bg_color' },
});
