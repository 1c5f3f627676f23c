import type { GestureResponderEvent, TouchableHighlightProps } from 'react-native';
import { TouchableHighlight } from 'react-native';
import { tracer } from './instance';
import type { Params } from './routes';

export interface TracerProxyProps extends TouchableHighlightProps {
  /** The click id to report; "0.0" reports nothing. */
  traceSpm?: string;
  traceParam?: Params;
  /** What later events repeat from the click: "spm", or names of its parameters. */
  traceMarked?: string[];
}

/** A touchable that reports a click when it is pressed. */
export function TracerProxy({
  traceSpm = '0.0',
  traceParam = {},
  traceMarked = [],
  onPress,
  children,
  ...touchable
}: TracerProxyProps) {
  const press = (event: GestureResponderEvent) => {
    onPress?.(event);
    if (traceSpm && traceSpm !== '0.0') tracer.click(traceSpm, traceParam, traceMarked);
  };
  return (
    <TouchableHighlight underlayColor="transparent" {...touchable} onPress={press}>
      {children}
    </TouchableHighlight>
  );
}
