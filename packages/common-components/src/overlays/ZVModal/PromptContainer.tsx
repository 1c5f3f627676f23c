/*
 * Turns an alert into a prompt by giving it text fields as content and wrapping the caller's
 * buttons. The fields write what the user types into one shared array, and a pressed button reads
 * that array at that moment, so a callback gets the current texts without any render in between.
 * Closing, the back key and the end of the animation are left to `AlertContainer`, which receives
 * those props unchanged.
 */
import { useRef } from 'react';
import { CStyleSheet, Text, TextInput, View } from '../../primitivesIndex';
import { AlertContainer, type AlertContainerProps } from './AlertContainer';
import type { Action } from './Footer';

/** The fields, as in the platform's own prompt: a text, a password, or a name and a password. */
export type PromptType = 'default' | 'secure-text' | 'login-password';

/** The typed text, or the name and the password. */
export type Typed = string | { login: string; password: string };

export interface PromptAction extends Omit<Action, 'onPress'> {
  /**
   * The result is handed back to the dialog, so a promise keeps the prompt open until it is
   * fulfilled.
   */
  onPress?: (typed: Typed) => unknown;
}

export interface PromptContainerProps
  extends Pick<AlertContainerProps, 'title' | 'closable' | 'onBackHandler' | 'onAnimationEnd'> {
  message?: string;
  /** A single callback is called by 确定. */
  actions: readonly PromptAction[] | ((typed: Typed) => unknown);
  type?: PromptType;
  /** The initial text of the first field. */
  defaultValue?: string;
  /**
   * The first belongs to the first field, the second to the password of a "login-password" prompt.
   * A missing entry leaves that field without a placeholder.
   */
  placeholders?: readonly string[];
}

/** Asks the user for one or two texts. */
export function PromptContainer(props: PromptContainerProps) {
  const { message, actions, type = 'default', defaultValue = '', placeholders = [], ...rest } = props;
  // These numbers are indexes into `texts` and `placeholders` as well as the keys of the fields.
  const lines = type === 'login-password' ? [0, 1] : [0];
  /** The current texts, updated before the next render. */
  const texts = useRef([defaultValue, '']).current;
  function typed(): Typed {
    // A single field gives a plain string. With "login-password", the texts ['a', 'b'] become {
    // login: 'a', password: 'b' }.
    const [first = '', second = ''] = texts;
    return lines.length > 1 ? { login: first, password: second } : first;
  }
  const buttons =
    typeof actions === 'function' ? [{ text: '取消' }, { text: '确定', onPress: actions }] : actions;
  // The wrapped `onPress` calls `typed()` at the press and not during the render, since typing
  // doesn't render this component again.
  return (
    <AlertContainer
      {...rest}
      actions={buttons.map(({ onPress, ...action }) => ({ ...action, onPress: () => onPress?.(typed()) }))}
      content={
        <View style={promptStyles.content}>
          {message ? <Text style={promptStyles.message}>{message}</Text> : null}
          <View style={promptStyles.inputGroup}>
            {lines.map(line => (
              <TextInput
                key={line}
                autoFocus={line === 0}
                autoCapitalize="none"
                secureTextEntry={type === 'secure-text' || line === 1}
                placeholder={placeholders[line]}
                placeholderTextColor="$text_color_hint"
                defaultValue={line === 0 ? defaultValue : undefined}
                style={[
                  promptStyles.input,
                  line === 0 && promptStyles.firstInput,
                  line === lines.length - 1 && promptStyles.lastInput,
                ]}
                onChangeText={text => {
                  texts[line] = text;
                }}
              />
            ))}
          </View>
        </View>
      }
    />
  );
}

/**
 * Fields draw no top border except the first, so two stacked fields share one line. A single field
 * is first and last at once and gets all four rounded corners.
 */
const hairline = CStyleSheet.hairlineWidth;

export const promptStyles = CStyleSheet.create({
  content: { alignSelf: 'stretch' },
  message: { marginTop: 16, color: '$text_color_sub', fontSize: '$font_size', textAlign: 'center' },
  inputGroup: { flexDirection: 'column', marginTop: 12 },
  input: {
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: 8,
    fontSize: '$font_size',
    color: '$text_color',
    borderColor: '$border_color',
    borderWidth: hairline,
    borderTopWidth: 0,
  },
  firstInput: { borderTopWidth: hairline, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  lastInput: { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
});
