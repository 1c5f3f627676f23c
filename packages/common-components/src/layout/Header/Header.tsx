import { isValidElement, type ReactNode } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, FastImage, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { TouchBox } from '../TouchBox/TouchBox';

type Part = keyof typeof looks | 'icon';

interface Props {
  title?: ReactNode;
  /** The name of an icon, a picture's address, or an element. */
  icon?: ReactNode;
  iconColor?: string;
  iconSize?: number;
  iconAlign?: 'left' | 'right';
  /** An arrow at the row's end, with "left" directly after the title, or an element instead. */
  arrow?: ReactNode;
  arrowText?: string;
  showLine?: boolean;
  onPress?: () => void;
  onIconPress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: { [Name in Part]?: Themed<ViewStyle & TextStyle & ImageStyle> };
}

const arrowSize = 12;

/** The row at the head of a section. */
export function Header(props: Props) {
  const { title, icon, iconAlign = 'left', arrow, arrowText, showLine, onPress, onIconPress, style } = props;
  const styles = useDeepMerge<NonNullable<Props['styles']>>(looks, props.styles);
  const iconArea = icon ? (
    <TouchBox accessibilityRole="button" hitSlop={5} onPress={onIconPress}>
      {typeof icon === 'string' ? <HeaderIcon {...props} icon={icon} style={styles.icon} /> : icon}
    </TouchBox>
  ) : null;

  return (
    <TouchBox
      accessibilityRole="button"
      activeOpacity={1}
      onPress={onPress}
      style={[styles.wrap, style, { borderBottomWidth: showLine ? CStyleSheet.hairlineWidth : 0 }]}
    >
      {iconAlign === 'left' && iconArea}
      {isValidElement(title) ? (
        title
      ) : (
        <Text numberOfLines={2} style={[arrowText ? { maxWidth: '60%' } : null, styles.title]}>
          {title}
        </Text>
      )}
      {iconAlign === 'right' && iconArea}
      {isValidElement(arrow) ? (
        <View style={styles.arrowWrap}>{arrow}</View>
      ) : (
        <View
          style={[
            styles.arrowWrap,
            // Keeps room for the arrow beside a long title.
            { minWidth: arrow ? arrowSize : 0, justifyContent: arrow === 'left' ? 'flex-start' : 'flex-end' },
          ]}
        >
          {arrowText ? (
            <Text numberOfLines={1} style={styles.arrowText}>
              {arrowText}
            </Text>
          ) : null}
          {arrow ? <CommonIcon name="ic_arrow_right" size={arrowSize} color="$text_color_hint" /> : null}
        </View>
      )}
    </TouchBox>
  );
}

function HeaderIcon(props: Omit<Props, 'style'> & { icon: string; style?: object }) {
  const { icon, iconColor = '$text_color', iconAlign = 'left', style } = props;
  const isPicture = icon.startsWith('http');
  const side = props.iconSize ?? (isPicture ? 18 : 14);
  const box = { width: side, height: side, [iconAlign === 'left' ? 'marginRight' : 'marginLeft']: 5 };
  return isPicture ? (
    <FastImage source={{ uri: icon }} style={[box, style]} />
  ) : (
    <CommonIcon name={icon} size={side} color={iconColor} style={[box, style]} />
  );
}

const looks = CStyleSheet.create({
  wrap: {
    height: 40,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
    borderColor: '$border_color',
  },
  title: { flexShrink: 1, marginRight: 4, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  arrowText: { flexShrink: 1, fontSize: '$font_size_hint', color: '$text_color_hint' },
  /** Only for callers that draw their own title. */
  titleRight: { marginRight: 4 },
  arrowWrap: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});
