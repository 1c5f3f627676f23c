/*
 * Draws a coloured strip with an optional press area at each end and the notice between them. The
 * middle measures itself, and its width goes to a marquee for horizontal notices or to a pager for
 * vertical ones. The marquee stands still until that width is known, while the pager starts with
 * the window's. Colours come from the type's token unless a prop replaces them.
 */
import { isValidElement, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { hexToRgba } from '../foundation/hexToRgba';
import { useWindowDimensions } from '../foundation/hooks';
import { PressArea } from '../foundation/PressArea';
import { type PartStyle, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon, type IconName } from '../Icon/Icon';
import { Marquee } from './Marquee';
import { noticeBarStyles, noticeColours } from './styles';
import { TurningTexts } from './TurningTexts';

export interface NoticeBarProps {
  type?: keyof typeof noticeColours;
  /** With a vertical direction several texts are shown in turn. */
  text?: string | string[];
  backgroundColor?: string;
  /** The opacity of the background when it has the type's colour. */
  opacity?: number;
  textColor?: string;
  leftIcon?: IconName;
  leftIconColor?: string;
  /** Replaces the icon. */
  leftSlot?: ReactNode;
  rightIcon?: IconName;
  rightIconColor?: string;
  rightSlot?: ReactNode;
  /** Replaces the text. */
  contentSlot?: ReactNode;
  /**
   * Horizontally, only the first of several texts is shown.
   */
  scrollDirection?: 'horizontal' | 'vertical';
  /** By default the text moves when it is too long. */
  scrollable?: boolean;
  /** Points a second. */
  speed?: number;
  /** Two lines in place of one. */
  wrapable?: boolean;
  onPressLeft?: () => void;
  onPressText?: () => void;
  onPressRight?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

interface EndProps {
  icon?: IconName;
  color: string;
  slot?: ReactNode;
  style: PartStyle;
  onPress?: () => void;
}

/**
 * Without icon and slot nothing is drawn, which leaves the room to the text. A slot that isn't an
 * element still displaces the icon: the area is then empty but takes presses.
 */
function End({ icon, color, slot, style, onPress }: EndProps) {
  const { notice_bar_icon_size } = useThemeNew();
  if (!icon && !slot) return null;
  const drawnIcon = icon && !slot && <Icon icon={icon} size={notice_bar_icon_size} color={color} />;
  return (
    <PressArea onPress={onPress}>
      <View style={style}>{isValidElement(slot) ? slot : drawnIcon}</View>
    </PressArea>
  );
}

/** A strip with a notice: long texts run through it, several take turns. */
export function NoticeBar(props: NoticeBarProps) {
  const { type = 'waiting', text = '', opacity = 0.15, contentSlot, scrollable, speed = 50 } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(noticeBarStyles, props.styles);
  const window = useWindowDimensions();
  const [width, setWidth] = useState(0);

  // A type that isn't in the table gets the colour of `waiting`.
  const color = tokens[noticeColours[type] ?? noticeColours.waiting];
  const vertical = (props.scrollDirection ?? 'horizontal') !== 'horizontal';
  // A single text becomes an array of one, so both directions work on the same form.
  const texts = [text].flat();
  const lines = props.wrapable ? 2 : 1;
  const textStyle = { fontSize: tokens.font_size_sm, color: props.textColor || color };
  // Kept out of `textStyle` because only the marquee sets it on the text; the pager uses it for
  // the height of a page.
  const lineHeight = tokens.font_size_sm_line_height;

  // A page includes the vertical padding: a line of 20 with a padding of 8 gives 36. That is why
  // the area's own padding is set to 0 below. The pager turns unless `scrollable` is false,
  // whereas the marquee receives an unset value and decides by the text's length.
  const content = vertical ? (
    <TurningTexts
      texts={texts}
      width={width || window.width}
      height={lineHeight + 2 * tokens.notice_bar_vertical_padding}
      turns={scrollable !== false}
      lines={lines}
      style={textStyle}
    />
  ) : (
    <Marquee
      text={texts[0] ?? ''}
      fontSize={tokens.font_size_sm}
      width={width}
      scrollable={scrollable}
      speed={speed}
      lines={lines}
      style={[textStyle, { lineHeight }]}
    />
  );

  // The middle takes what the ends leave, so adding an icon narrows the measured width and can
  // make a text run that fitted before. With an element as `contentSlot`, `content` is never
  // mounted and starts no animation or timer.
  return (
    <View
      style={[
        styles.wrapper,
        { backgroundColor: props.backgroundColor || hexToRgba(color, opacity) },
        props.style,
      ]}
    >
      <End
        icon={props.leftIcon}
        color={props.leftIconColor || color}
        slot={props.leftSlot}
        style={styles.leftWrapper}
        onPress={props.onPressLeft}
      />
      <PressArea onPress={props.onPressText} style={{ flex: 1 }}>
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[styles.contentWrapper, vertical && { paddingVertical: 0 }]}
        >
          {isValidElement(contentSlot) ? contentSlot : content}
        </View>
      </PressArea>
      <End
        icon={props.rightIcon}
        color={props.rightIconColor || color}
        slot={props.rightSlot}
        style={styles.rightWrapper}
        onPress={props.onPressRight}
      />
    </View>
  );
}
