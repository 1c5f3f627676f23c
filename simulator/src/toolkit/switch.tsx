import type { SwitchProps } from 'react-native';
import { Switch as WebSwitch } from 'react-native-web';
import { Platform } from './platform';

const iPhone = { thumbColor: '#FFFFFF', trackColor: { true: '#34C759', false: '#E9E9EB' } };
const look = Platform.OS === 'ios' ? iPhone : undefined;

/** The web toolkit's switch with the colours of an iPhone on iOS, and paler while it is disabled. */
export const Switch = ({
  thumbColor = look?.thumbColor,
  trackColor = look?.trackColor,
  style,
  ...props
}: SwitchProps) => (
  <WebSwitch
    {...props}
    thumbColor={thumbColor}
    trackColor={trackColor}
    style={[style, props.disabled && { opacity: 0.5 }]}
  />
);
