import { Platform, Switch as PlatformSwitch, type StyleProp, type ViewStyle } from 'react-native';
import { useTokens } from '../theme';

interface SwitchProps {
  checked?: boolean;
  disabled?: boolean;
  onChange?: (checked: boolean) => void;
  /** The track while on; the theme's base colour by default. */
  color?: string;
  /** The track while off; the platform's own by default. */
  closedColor?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export function Switch({
  checked = false,
  disabled = false,
  onChange,
  color,
  closedColor,
  style,
  accessibilityLabel,
}: SwitchProps) {
  const { $global_base } = useTokens();
  return (
    <PlatformSwitch
      value={checked}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ true: color ?? $global_base, false: closedColor }}
      thumbColor={Platform.OS === 'android' ? '#FFFFFF' : undefined}
      style={style}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
