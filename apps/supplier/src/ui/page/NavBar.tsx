/*
 * Draws a navigation bar as a row with a button at each end and a title laid over the space
 * between them. `BaseNavBar` gets its colour from the theme context through `withTheme`. `NavBar`
 * wraps it with other defaults, namely a white ground, a dark title and an arrow that goes back in
 * `history`. Both put the status bar's height above the row as padding.
 */
import { iPhoneStatusBarHeight } from '@zv/app-theme';
import { history } from '@zv/host';
import { isValidElement, type ReactNode } from 'react';
import {
  type Insets,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { BackArrow } from '../pictures/BackArrow';
import { componentConstants } from './componentConstants';
import { type PageTheme, withTheme } from './theme';

const { ACTIVE_OPACITY, COLOR_BG_DARK, COLOR_THEME } = componentConstants;
const isAndroid = Platform.OS === 'android';

export interface NavBarProps {
  /** A text, cut to one line, or an element. */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** The space kept free at both sides of the title. */
  titleGap?: number;
  leftBtn?: ReactNode;
  rightBtn?: ReactNode;
  leftEvent?: () => void;
  rightEvent?: () => void;
  /**
   * Applies only when the button's content isn't an element, as an element is rendered untouched.
   */
  leftBtnStyle?: StyleProp<TextStyle>;
  rightBtnStyle?: StyleProp<TextStyle>;
  leftBtnDisabled?: boolean;
  rightBtnDisabled?: boolean;
  activeOpacity?: number;
  /**
   * Replaces the default of 10 on each side, for both buttons.
   */
  hitSlop?: Insets;
  statusBarHeight?: number;
  /**
   * The row alone, without the status bar: the iPhone defaults of `BaseNavBar` give 20 + 44 = 64
   * in all.
   */
  headerHeight?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes from the context, which overwrites a value passed by hand.
   */
  theme?: PageTheme;
}

interface BarButtonProps {
  content: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  disabled: boolean;
  activeOpacity: number;
  hitSlop: Insets;
}

/**
 * Without content the touchable is still rendered but hidden from screen readers. It has to stay,
 * because `space-between` needs two children in the row to keep the right button at the right
 * edge. A disabled button loses its handler and no longer dims when pressed.
 */
function BarButton({ content, textStyle, onPress, disabled, activeOpacity, hitSlop }: BarButtonProps) {
  return (
    <TouchableOpacity
      accessible={Boolean(content)}
      focusable={Boolean(content)}
      accessibilityRole={content ? 'button' : undefined}
      accessibilityState={{ disabled }}
      style={styles.button}
      activeOpacity={disabled ? 1 : activeOpacity}
      hitSlop={hitSlop}
      onPress={disabled ? undefined : onPress}
    >
      {isValidElement(content) ? content : <Text style={[styles.buttonText, textStyle]}>{content}</Text>}
    </TouchableOpacity>
  );
}

const slop = { top: 10, right: 10, bottom: 10, left: 10 };

/** A bar with two buttons and a title between them. Every part can be styled. */
export const BaseNavBar = withTheme(function BaseNavBar({
  title = '',
  titleStyle,
  titleGap = 50,
  leftBtn,
  rightBtn,
  leftEvent,
  rightEvent,
  leftBtnStyle,
  rightBtnStyle,
  leftBtnDisabled = false,
  rightBtnDisabled = false,
  activeOpacity = ACTIVE_OPACITY,
  hitSlop = slop,
  statusBarHeight = isAndroid ? 0 : 20,
  headerHeight = isAndroid ? 56 : 44,
  style,
  theme,
}: NavBarProps) {
  // Covers the dark colour of `styles.bar`, and `style` comes last, so a background set there wins
  // over the theme.
  const ground = { paddingTop: statusBarHeight, backgroundColor: theme?.primaryColor ?? COLOR_THEME };
  const shared = { activeOpacity, hitSlop };
  // The title is placed absolutely with equal gaps, so it stays centred however wide the buttons
  // are.
  return (
    <View style={[styles.bar, ground, style]}>
      <View style={[styles.row, { height: headerHeight }]}>
        <View style={[styles.title, { left: titleGap, right: titleGap }]} pointerEvents="box-none">
          {isValidElement(title) ? (
            title
          ) : (
            <Text accessibilityRole="header" style={[styles.titleText, titleStyle]} numberOfLines={1}>
              {title}
            </Text>
          )}
        </View>
        <BarButton
          {...shared}
          content={leftBtn}
          textStyle={leftBtnStyle}
          onPress={leftEvent}
          disabled={leftBtnDisabled}
        />
        <BarButton
          {...shared}
          content={rightBtn}
          textStyle={rightBtnStyle}
          onPress={rightEvent}
          disabled={rightBtnDisabled}
        />
      </View>
    </View>
  );
});

/**
 * The box of 30 is wider than the arrow's 12, which gives the finger more room.
 */
const back = (
  <View accessibilityLabel="返回" style={{ width: 30 }}>
    <BackArrow />
  </View>
);

/** The white bar of the older pages; its arrow goes back one screen. */
export function NavBar({
  leftBtn = back,
  leftEvent = () => history.goBack(),
  statusBarHeight = isAndroid ? 0 : iPhoneStatusBarHeight,
  style = styles.white,
  titleStyle = styles.darkTitle,
  ...props
}: Omit<NavBarProps, 'theme'>) {
  // These five replace the defaults of `BaseNavBar`. A caller's `style` replaces the white one
  // completely, so without a background of its own the bar takes the theme's colour.
  return <BaseNavBar {...props} {...{ leftBtn, leftEvent, statusBarHeight, style, titleStyle }} />;
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLOR_BG_DARK },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10 },
  title: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  titleText: { textAlign: 'center', fontWeight: 'bold', fontSize: 16, color: 'white' },
  button: { height: '100%', justifyContent: 'center' },
  buttonText: { color: 'white' },
  white: { backgroundColor: '#FFF', borderBottomWidth: 1, borderBottomColor: '#EFEFEF' },
  darkTitle: { color: '#333', fontSize: 18, fontWeight: '600' },
});
