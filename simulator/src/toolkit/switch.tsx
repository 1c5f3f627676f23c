import type { SwitchProps } from 'react-native';
import { Switch as WebSwitch } from 'react-native-web';
import { Platform } from './platform';

const white = Platform.OS === 'ios' ? '#FFFFFF' : undefined;

/** The web toolkit's switch, with an iPhone's white knob, and dimmed like a phone's while it is disabled. */
export const Switch = ({ thumbColor = white, style, ...props }: SwitchProps) => (
  <WebSwitch {...props} thumbColor={thumbColor} style={[style, props.disabled && { opacity: 0.5 }]} />
);
