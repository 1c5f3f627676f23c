/*
 * Lays out a top bar as three pressable parts in one row, with the title in the middle. The
 * defaults supply the back arrow and the step back, so a screen that passes just `navTitle`
 * already has a working back button. What the left part holds is worked out first, because the
 * same answer decides what is drawn and whether screen readers stop there. The press handlers are
 * wrapped, so a screen's callbacks get no press event. The bar's height is chosen once by
 * `barHeight`, when the module loads.
 */
import { history } from '@zv/host';
import type { ReactNode } from 'react';
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { BackArrow } from '../pictures/BackArrow';
import { Picture, type PictureSource } from '../pictures/Picture';
import { colors } from '../theme/colors';
import { barHeight } from './barHeights';

interface Props {
  navTitle?: string;
  navTitleStyle?: StyleProp<TextStyle>;
  titlePress?: () => void;
  showLeftIcon?: boolean;
  /**
   * Left out or undefined, it becomes the back arrow, so a bar without a picture needs
   * `showLeftIcon={false}`.
   */
  leftIcon?: PictureSource;
  leftIconStyle?: StyleProp<ImageStyle>;
  /**
   * `false` and `null` let a screen write `condition && text`. Like an empty string, they draw no
   * text. A text given here is also what screen readers say in place of 返回.
   */
  leftTitle?: string | false | null;
  leftTitleStyle?: StyleProp<TextStyle>;
  /** Puts the picture before the text. */
  LeftExchange?: boolean;
  /** Goes back one screen by default. */
  onLeftPress?: () => void;
  leftContainerStyle?: StyleProp<ViewStyle>;
  rightTitle?: string | false | null;
  rightTitleStyle?: StyleProp<TextStyle>;
  rightIcon?: PictureSource;
  rightIconStyle?: StyleProp<ImageStyle>;
  /** Drawn in place of the right text and picture. */
  rightPart?: ReactNode;
  onRightPress?: () => void;
  navBarStyle?: StyleProp<ViewStyle>;
}

const backArrow = <BackArrow width={10} height={18} />;

/** Screen readers stop only at the parts of the bar that can be pressed. */
const asButton = (canBePressed: boolean) =>
  ({
    accessible: canBePressed,
    focusable: canBePressed,
    accessibilityRole: canBePressed ? 'button' : undefined,
  }) as const;

/** The header of most older screens: a back arrow, a title of one line and a place at the right. */
export function NavBar({
  navTitle,
  navTitleStyle,
  titlePress,
  showLeftIcon = true,
  leftIcon = backArrow,
  leftIconStyle,
  leftTitle,
  leftTitleStyle,
  LeftExchange = false,
  onLeftPress = () => history.goBack(),
  leftContainerStyle,
  rightTitle,
  rightTitleStyle,
  rightIcon,
  rightIconStyle,
  rightPart,
  onRightPress,
  navBarStyle,
}: Props) {
  const leftText = leftTitle ? <Text style={[styles.sideText, leftTitleStyle]}>{leftTitle}</Text> : null;
  const leftPicture = showLeftIcon && leftIcon && <Picture source={leftIcon} style={leftIconStyle} />;
  // An empty left part still keeps its place in the row, because the title is centred only while
  // both sides are equally wide. Just its button role and its label go away.
  const hasLeft = Boolean(leftText || leftPicture);
  return (
    <View style={[styles.bar, navBarStyle]}>
      <Pressable
        {...asButton(hasLeft)}
        accessibilityLabel={hasLeft ? leftTitle || '返回' : undefined}
        style={[styles.side, styles.left, leftContainerStyle]}
        onPress={() => onLeftPress()}
      >
        <View style={[styles.content, styles.leftContent]}>
          {LeftExchange ? leftPicture : leftText}
          {LeftExchange ? leftText : leftPicture}
        </View>
      </Pressable>
      <Pressable
        {...asButton(Boolean(titlePress))}
        style={styles.middle}
        disabled={!titlePress}
        onPress={() => titlePress?.()}
      >
        <Text accessibilityRole="header" style={[styles.title, navTitleStyle]} numberOfLines={1}>
          {navTitle}
        </Text>
      </Pressable>
      <Pressable
        {...asButton(Boolean(onRightPress))}
        style={[styles.side, styles.right]}
        onPress={() => onRightPress?.()}
      >
        {rightPart || (
          <View style={[styles.content, styles.rightContent]}>
            {rightTitle ? <Text style={[styles.sideText, rightTitleStyle]}>{rightTitle}</Text> : null}
            {rightIcon && <Picture source={rightIcon} style={rightIconStyle} />}
          </View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * In a bar 375 wide the flex values 1, 2 and 1 give parts of 93.75, 187.5 and 93.75. The heights
 * include the top padding: 85 - 40, 65 - 20 and 45 - 0 each leave 45 for the content.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.$bgCorF,
    ...barHeight(
      { paddingTop: 40, height: 85 },
      { paddingTop: 20, height: 65 },
      { paddingTop: 0, height: 45 },
    ),
  },
  side: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  left: { justifyContent: 'flex-start' },
  right: { justifyContent: 'flex-end' },
  middle: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  leftContent: { paddingLeft: 15 },
  // Leaves room for five characters in one line on the narrowest phone.
  rightContent: { paddingRight: 12 },
  sideText: { fontSize: 13, color: colors.$TColor },
  title: { fontSize: 18, color: colors.$TColor, fontWeight: '600', textAlignVertical: 'center' },
});
