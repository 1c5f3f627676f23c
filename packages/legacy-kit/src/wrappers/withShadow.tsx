/*
 * Wraps a component in a view that gives it a shadow, either through the platform's shadow styles
 * or through a picture drawn before it. The options are read once, when the wrapper is made, and
 * not on each render.
 */
import type { ComponentType } from 'react';
import { Platform, View } from 'react-native';
import { ShadowPicture, shadowPadding } from '../pictures/ShadowPicture';

interface ShadowOptions {
  shadowColor?: string;
  shadowOffset?: { width: number; height: number };
  shadowOpacity?: number;
  shadowRadius?: number;
  disabled?: boolean;
  /** A stretched picture in place of the platform's shadow. */
  useImg?: boolean;
}

/** Gives a component a soft shadow. */
export function withShadow({
  shadowColor = '#000000',
  shadowOffset = { width: 0, height: 2 },
  shadowOpacity = 0.1,
  shadowRadius = 8,
  disabled = false,
  useImg = Platform.OS === 'android',
}: ShadowOptions = {}) {
  return <Props extends object>(Component: ComponentType<Props>): ComponentType<Props> => {
    // The same component comes back, so nothing is added to the tree.
    if (disabled) return Component;
    // The picture receives none of the four shadow values, so they have no effect here.
    if (useImg) {
      return props => (
        <View style={shadowPadding}>
          <ShadowPicture />
          <Component {...props} />
        </View>
      );
    }
    const shadow = { shadowColor, shadowOffset, shadowOpacity, shadowRadius };
    return props => (
      <View style={shadow}>
        <Component {...props} />
      </View>
    );
  };
}
