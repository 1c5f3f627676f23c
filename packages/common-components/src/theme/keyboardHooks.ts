import { type DependencyList, type Ref, type RefObject, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

/** Blurs the input when the keyboard is hidden. Otherwise the next tap on it wouldn't open the keyboard. */
export function useInputBlurWhenKeyboardDidHide(input: RefObject<Pick<TextInput, 'blur'> | null>) {
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => listener.remove();
  }, [input]);
}

/** The same for an input that the caller has a reference to as well. */
export function useKeyboardImperativeHandleRef<Input extends Pick<TextInput, 'blur'> = TextInput>(
  ref?: Ref<Input>,
  dependencies?: DependencyList,
): RefObject<Input | null> {
  const input = useRef<Input>(null);
  useImperativeHandle(ref, () => input.current as Input, dependencies);
  useInputBlurWhenKeyboardDidHide(input);
  return input;
}
