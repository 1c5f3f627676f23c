/*
 * Draws an icon by name from one of two sources, inside a view that can turn it. `render` looks in
 * `xmlIcons` first, and any other name goes to the glyph component of the chosen font family. Both
 * ways get the theme from `WithTheme`, so that a colour token is resolved before it reaches the
 * SVG.
 */
import { Component, type ComponentType, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { View } from '../../primitivesIndex';
import { WithTheme } from '../../theme/context';
import { getTransFormedThemeValue, type Theme, type Themed } from '../../theme/resolve';
import { type GlyphName, IconFontName } from './commonIconfont';
import { commonIcon, IconFontFamily } from './glyphs';
import { type XmlIconName, xmlIcons } from './xmlIcons';

export interface CommonIconProps {
  name: GlyphName | XmlIconName | (string & {});
  /**
   * An XML icon needs a number here: both "16" and no size at all make it throw. Glyphs also take
   * text, and have a default.
   */
  size?: number | string;
  /** Also a token of the theme. */
  color?: string;
  style?: StyleProp<Themed<ViewStyle>>;
  /** Where the icon points. It must be drawn pointing up. */
  arrow?: 'top' | 'left' | 'bottom' | 'right';
  fontFamily?: string;
}

type Glyph = ComponentType<{ name: string; size?: number | string; color?: string }>;

const families: Record<string, Glyph> = { [IconFontFamily]: commonIcon };
/**
 * Turns from an icon that points up. `top` has no entry, since it needs no turn.
 */
const turns: Partial<Record<string, string>> = { left: '-90deg', bottom: '-180deg', right: '-270deg' };
const colourIn = (theme: Theme, color?: string) =>
  getTransFormedThemeValue(theme, color) as string | undefined;

/** One of the library's icons, by name. */
export class CommonIcon extends Component<CommonIconProps> {
  static IconFontName = IconFontName;

  renderXmlIcon(theme: Theme): ReactNode {
    const { name, size, color } = this.props;
    if (typeof size !== 'number') throw new Error('xml icon size请使用数字');
    return (
      <SvgXml xml={xmlIcons[name as XmlIconName]} width={size} height={size} fill={colourIn(theme, color)} />
    );
  }

  renderIconFontIcon(theme: Theme): ReactNode {
    const { name, size, color, fontFamily = IconFontFamily } = this.props;
    // Own keys only, so that an inherited name such as "toString" isn't taken for a family.
    const Glyph = Object.hasOwn(families, fontFamily) && families[fontFamily];
    if (!Glyph) throw new Error('不存在此TTF文件或TTF引入失败，请查看代码！');
    return <Glyph name={name} size={size} color={colourIn(theme, color)} />;
  }

  render() {
    const { name, style } = this.props;
    if (!name) throw new Error('name 解析错误！');
    return (
      <WithTheme>
        {({ theme }) => (
          <View style={[this._transformStyle, StyleSheet.flatten(style)]}>
            {Object.hasOwn(xmlIcons, name) ? this.renderXmlIcon(theme) : this.renderIconFontIcon(theme)}
          </View>
        )}
      </WithTheme>
    );
  }

  /**
   * The caller's style comes after this one in `render`, so a `transform` there replaces the turn
   * and isn't added to it.
   */
  get _transformStyle(): ViewStyle {
    const rotateZ = turns[this.props.arrow ?? 'top'];
    return { transform: rotateZ ? [{ rotateZ }] : [] };
  }
}
