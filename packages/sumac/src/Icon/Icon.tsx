import type { SvgProps } from 'react-native-svg';
import { Drawing, type IconSize, sideOf } from './Drawing';
import { type IconName, IconRegistry } from './registry';

export type { IconName, IconSize };

export interface IconProps extends Omit<SvgProps, 'color'> {
  icon?: IconName;
  size?: IconSize;
  color?: string;
}

/** One of the kit's icons in one colour. Other props are passed to the SVG and override these. */
export function Icon({ icon, size, color = '#333333', ...props }: IconProps) {
  return (
    <Drawing
      outlines={icon && IconRegistry[icon]}
      side={sideOf(size)}
      viewBox="0 0 1024 1024"
      fill={color}
      {...props}
    />
  );
}
