/*
 * Draws a centred column of picture, message and button, in which each part is left out when its
 * props do not ask for it. The outer view reports its height after layout, and a tenth of it is
 * kept in state as the bottom margin of the inner box. The first drawing therefore has no margin,
 * and the box moves up once the height is known.
 */
import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '../Button/Button';
import { type PartStyles, type StyleOverrides, useStyleNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Image } from '../Image/Image';

export interface DefaultPageProps {
  /** Replaces the picture of `imgSource`. */
  img?: ReactNode;
  imgSource?: ImageSourcePropType;
  /** Shown until the picture has loaded. */
  defaultImgSource?: ImageSourcePropType;
  /**
   * Both width and height of the `imgSource` picture, 120 by default. It has no effect on `img`.
   */
  imgSize?: number;
  message?: string;
  /**
   * The most lines the message may take, 1 by default; longer text is cut off.
   */
  messageLine?: number;
  /**
   * The button depends on this alone: giving `buttonText` or `onButtonPress` does not bring it up.
   */
  showButton?: boolean;
  buttonText?: string;
  buttonType?: ButtonProps['type'];
  onButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const defaultPageStyles = (tokens: Tokens) =>
  ({
    wrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    innerWrapper: { width: 280, alignItems: 'center' },
    messageStyle: {
      fontSize: tokens.font_size,
      lineHeight: tokens.font_size_line_height,
      color: tokens.text_color_sub,
      marginTop: 30,
    },
    btnStyle: { marginTop: 30 },
  }) satisfies PartStyles;

/** What a list or a screen shows when it has nothing to show. */
export function DefaultPage({
  img,
  imgSource,
  defaultImgSource,
  imgSize = 120,
  message,
  messageLine = 1,
  showButton = false,
  buttonText,
  buttonType = 'primary',
  onButtonPress,
  style,
  styles: overrides,
}: DefaultPageProps) {
  const styles = useStyleNew(defaultPageStyles, overrides);
  // Content looks centred when it is a little above the middle.
  const [lift, setLift] = useState(0);
  // Null without a source, so no empty square takes up room. Below, `img` wins over it unless
  // `img` is null or undefined.
  const picture = imgSource ? (
    <Image source={imgSource} defaultSource={defaultImgSource} style={{ width: imgSize, height: imgSize }} />
  ) : null;
  // At a height of 600 the margin is 60. As the box is centred together with its margin, its
  // content rises by half of that, 30. `collapsable={false}` keeps React Native from dropping the
  // outer view from the native tree.
  return (
    <View
      collapsable={false}
      onLayout={({ nativeEvent }) => setLift(0.1 * nativeEvent.layout.height)}
      style={[styles.wrapper, style]}
    >
      <View style={[styles.innerWrapper, { marginBottom: lift }]}>
        {img ?? picture}
        {message ? (
          <Text numberOfLines={messageLine} style={styles.messageStyle}>
            {message}
          </Text>
        ) : null}
        {showButton ? (
          <Button type={buttonType} size="md" style={styles.btnStyle} onPress={() => onButtonPress?.()}>
            {buttonText}
          </Button>
        ) : null}
      </View>
    </View>
  );
}
