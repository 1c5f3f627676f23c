import type { SwitchProps } from 'react-native';
import { Switch as WebSwitch } from 'react-native-web';
import { Platform } from './platform';

/** The web toolkit's switch, whose knob would be green on an iPhone too. */
export const Switch = (props: SwitchProps) => (
  <WebSwitch {...props} thumbColor={props.thumbColor ?? (Platform.OS === 'ios' ? '#FFFFFF' : undefined)} />
);
