/*
 * Draws a bar of three areas whose texts and icons are dark on white and light on any other
 * background. The sides lie absolutely over the ends of the row, so their width doesn't move the
 * title from the centre. The release's rules decide whether icons appear unasked and whose text
 * colour wins. In each area a slot comes before the texts and icons.
 */
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { PressArea } from '../foundation/PressArea';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon } from '../Icon/Icon';
import { navBarStyles } from './styles';

export interface NavBarProps {
  /** More than 11 characters are cut to 10. */
  title?: string;
  subTitle?: string;
  /**
   * Left out, the release decides; `false` hides the arrow in each of them.
   */
  leftArrow?: boolean;
  leftText?: string;
  rightText?: string;
  rightEllipsis?: boolean;
  /** An element that replaces the area's own content. */
  leftSlot?: ReactNode;
  /**
   * Replaces the title's press area too, so `onPressTitle` isn't called while it is set. The side
   * slots sit inside their press areas and keep the presses.
   */
  titleSlot?: ReactNode;
  rightSlot?: ReactNode;
  /** Also decides whether texts and icons are dark or light. */
  bgColor?: string;
  border?: boolean;
  /**
   * Spread over the default line of width 1, and without effect unless `border` is set.
   */
  borderStyle?: ViewStyle;
  /**
   * Left out, the icon takes the text colour chosen for `bgColor`.
   */
  leftIconColor?: string;
  rightIconColor?: string;
  onPressLeft?: () => void;
  onPressTitle?: () => void;
  onPressRight?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/**
 * Colours are compared in lower case and without spaces, so `RGB(255, 255, 255)` is found here. A
 * new entry has to be written in that form or it never matches.
 */
const whites = ['#fff', '#ffffff', 'white', 'rgb(255,255,255)', 'rgba(255,255,255,1)'];
const isWhite = (color: string) => whites.includes(color.toLowerCase().replaceAll(' ', ''));

/**
 * Gives null for a string, a number or an array, because React Native can't draw bare text inside
 * a view. The area then stays empty: its own content was already passed over when the slot was
 * found to be set.
 */
const onlyElement = (slot: ReactNode) => (isValidElement(slot) ? slot : null);

/** The bar at the top of a screen: the way back, the title, and one more press area. */
export function NavBar(props: NavBarProps) {
  const { iconsByDefault, ownColourWins } = useRelease().rules.navBar;
  const { leftArrow = iconsByDefault, rightEllipsis = iconsByDefault, bgColor = '#FFFFFF' } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(navBarStyles, props.styles);
  const white = isWhite(bgColor);
  const textColor = white ? tokens.text_color : tokens.text_color_revert;
  const subColor = white ? tokens.text_color_sub : tokens.text_color_sub_revert;
  // The later entry of a style array wins. With `ownColourWins` the bar's colour comes last, so a
  // caller's red `titleText` is drawn in the bar's colour; without it the red stays.
  const coloured = (look: TextStyle, color = textColor) =>
    ownColourWins ? [look, { color }] : [{ color }, look];

  // A side area gets a spoken label only when its icon stands alone, since a text or a slot can
  // speak for itself. The dots of a cut title don't go through `coloured`: there `titleEllipsis`
  // wins in each release.
  return (
    <View
      style={[
        styles.navBarWrapper,
        { backgroundColor: bgColor },
        props.border && {
          borderBottomWidth: 1,
          borderBottomColor: tokens.border_color,
          ...props.borderStyle,
        },
        props.style,
      ]}
    >
      <PressArea
        testID="left"
        accessibilityLabel={leftArrow && !props.leftSlot && !props.leftText ? '返回' : undefined}
        onPress={props.onPressLeft}
        style={[layout.side, { left: 0, paddingLeft: tokens.boundary_padding }]}
      >
        {props.leftSlot ? (
          onlyElement(props.leftSlot)
        ) : (
          <View style={styles.leftWrapper}>
            {leftArrow && (
              <Icon
                icon="icon_left_outlined"
                size={tokens.icon_size}
                color={props.leftIconColor ?? textColor}
                style={{ marginRight: tokens.icon_margin_right }}
              />
            )}
            {props.leftText ? <Text style={coloured(styles.leftTextStyle)}>{props.leftText}</Text> : null}
          </View>
        )}
      </PressArea>

      <View style={layout.title}>
        {props.titleSlot ? (
          onlyElement(props.titleSlot)
        ) : (
          <PressArea testID="title" onPress={props.onPressTitle} style={styles.titleWrapper}>
            <Title
              title={props.title}
              style={coloured(styles.titleText)}
              ellipsisStyle={[{ color: textColor }, styles.titleEllipsis]}
              wrapperStyle={styles.titleTextWrapper}
            />
            {props.subTitle ? (
              <View style={styles.subTitleTextWrapper}>
                <Text style={coloured(styles.subTitleText, subColor)}>{props.subTitle}</Text>
              </View>
            ) : null}
          </PressArea>
        )}
      </View>

      <PressArea
        testID="right"
        accessibilityLabel={rightEllipsis && !props.rightSlot && !props.rightText ? '更多' : undefined}
        onPress={props.onPressRight}
        style={[layout.side, layout.right]}
      >
        {props.rightSlot ? (
          onlyElement(props.rightSlot)
        ) : (
          <View style={[styles.rightWrapper, { paddingRight: tokens.boundary_padding }]}>
            {props.rightText ? <Text style={coloured(styles.rightTextStyle)}>{props.rightText}</Text> : null}
            {rightEllipsis && (
              <Icon
                icon="icon_ellipsis_outlined"
                size={tokens.icon_size}
                color={props.rightIconColor ?? textColor}
                style={{ marginLeft: tokens.icon_margin_right }}
              />
            )}
          </View>
        )}
      </PressArea>
    </View>
  );
}

/**
 * The sides are out of the row's flow and lifted by `zIndex`, so a long title runs beneath them
 * instead of pushing them away.
 */
const layout = StyleSheet.create({
  side: { position: 'absolute', top: 0, bottom: 0, zIndex: 10, justifyContent: 'center' },
  right: { right: 0, alignItems: 'flex-end' },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

interface TitleProps {
  title?: string;
  style: StyleProp<TextStyle>;
  ellipsisStyle: StyleProp<TextStyle>;
  wrapperStyle: StyleProp<ViewStyle>;
}

/**
 * The dots are a text of their own, which lets them have their own style. The spoken label keeps
 * the full title after a cut.
 */
function Title({ title = '', style, ellipsisStyle, wrapperStyle }: TitleProps) {
  // A title of 11 stays whole, while one of 12 becomes its first 10 and the dots.
  const cut = title.length > 11;
  return (
    <View style={wrapperStyle}>
      <Text accessibilityRole="header" accessibilityLabel={title} style={style}>
        {cut ? title.slice(0, 10) : title}
      </Text>
      {cut && <Text style={ellipsisStyle}>...</Text>}
    </View>
  );
}
