/*
 * Puts the kit's header over a drawn blue gradient. The backdrop comes before the header in the
 * same clipped view, so it lies behind the title, while the children follow below that view and
 * stay off the picture. Props of the caller are spread after the defaults, so an own `left` or
 * `styles` replaces the white one, but `style` is merged.
 */
import { appTheme } from '@zv/app-theme';
import { history } from '@zv/host';
import { Header } from '@zv/legacy-kit';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { HeaderBackButton } from './HeaderBackButton';
import type { SCMHeaderProps } from './SCMHeader';

/** The header of the newer pages on a blue picture, with white text and icons. */
export function SCMImageHeader({
  onPressLeft = () => history.goBack(),
  roundedCornerRadius = appTheme.$radius_lg,
  shadow = true,
  style,
  children,
  ...header
}: Omit<SCMHeaderProps, 'containerPaddingBottom'>) {
  // The outer view needs the radius for its shadow, the inner one to clip the picture.
  const corners = {
    borderBottomLeftRadius: roundedCornerRadius,
    borderBottomRightRadius: roundedCornerRadius,
  };
  return (
    <View style={[corners, shadow && styles.shadow]}>
      <View style={[styles.picture, corners]}>
        <Backdrop />
        <Header
          onPressLeft={onPressLeft}
          left={<HeaderBackButton color={appTheme.$color_reverse} onPress={onPressLeft} />}
          styles={whiteTitle}
          {...header}
          style={[styles.header, corners, style]}
        />
      </View>
      {children ? <View style={styles.children}>{children}</View> : null}
    </View>
  );
}

/**
 * A caller's `styles` replaces this object as a whole, so it must set the white text colour
 * itself.
 */
const whiteTitle = {
  headerContent: {
    fontWeight: 'bold',
    textAlign: 'center',
    color: appTheme.$color_reverse,
    fontSize: appTheme.$font_size_lg,
  },
} as const;

/** The picture behind the header, stretched to its size. */
function Backdrop() {
  // The fill finds its gradient by id, so two headers mounted at once must not share one.
  const id = `header-backdrop-${useId()}`;
  // Without a kept aspect ratio the drawing fills any size: at 750 by 88 the circles become
  // ellipses twice as wide as high.
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <Svg width="100%" height="100%" viewBox="0 0 375 88" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#007DEB" />
            <Stop offset="1" stopColor="#1FA0FF" />
          </LinearGradient>
        </Defs>
        <Rect width={375} height={88} fill={`url(#${id})`} />
        <Circle cx={330} cy={8} r={70} fill="#FFFFFF" fillOpacity={0.06} />
        <Circle cx={250} cy={96} r={48} fill="#FFFFFF" fillOpacity={0.05} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: '4px 4px 4px rgba(0, 0, 0, 0.1)' },
  picture: { overflow: 'hidden', backgroundColor: 'transparent' },
  header: { backgroundColor: 'transparent', borderBottomWidth: 0 },
  children: { paddingBottom: 12 },
});
