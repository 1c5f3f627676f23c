import type { ComponentProps } from 'react';
import { View } from '../../primitivesIndex';

export interface NavigatorItemProps extends ComponentProps<typeof View> {
  /** The section's tab. */
  label?: string;
  value?: unknown;
}

/** A section of a `Navigator`. */
export const NavigatorItem = ({ label: _label, value: _value, ...props }: NavigatorItemProps) => (
  <View {...props} />
);
