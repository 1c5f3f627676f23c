/*
 * Draws a card whose parts share one set of styles. `Card` merges the caller's overrides into its
 * themed parts and clones them, with `full`, into its element children. Header and body then use
 * these parts as their own overrides, which is why they also work with plain `styles`.
 */
import { Children, cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewProps, type ViewStyle } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { cardStyles } from './styles';

interface CardShared {
  /** The body draws without padding. */
  full?: boolean;
  styles?: StyleOverrides;
}

interface CardProps extends ViewProps, CardShared {}

/** A white block with an optional header row and a body. It passes its styles to each of its children. */
export function Card({ full = false, style, styles, children, ...view }: CardProps) {
  const parts = useThemedStyles(cardStyles, styles);
  return (
    <View {...view} style={[parts.card, style]}>
      {Children.map(children, child =>
        isValidElement(child) && child.type !== Fragment
          ? cloneElement(child as ReactElement<CardShared>, { styles: parts, full })
          : child,
      )}
    </View>
  );
}

interface CardHeaderProps extends ViewProps, CardShared {
  title?: ReactNode;
  /**
   * An element is drawn as it is and other truthy values as text. Zero and the empty string draw
   * nothing.
   */
  extra?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * `full` is taken out here so that it does not reach the `View` with the remaining props.
 */
function Header({ title, extra, style, styles, full: _, ...view }: CardHeaderProps) {
  const parts = useThemedStyles(cardStyles, styles);
  // A plain truth test would also drop a title of 0, which is to be drawn.
  const hasTitle = title !== undefined && title !== null && title !== '';
  return (
    <View {...view} style={[parts.headerWrap, style]}>
      <View style={parts.headerTitle}>
        {isValidElement(title) && <View style={{ flex: 1 }}>{title}</View>}
        {hasTitle && !isValidElement(title) && <Text style={parts.headerContent}>{title}</Text>}
      </View>
      {isValidElement(extra) && <View>{extra}</View>}
      {extra && !isValidElement(extra) ? <Text style={parts.headerExtra}>{extra}</Text> : null}
    </View>
  );
}

interface CardBodyProps extends ViewProps, CardShared {}

function Body({ style, styles, full, ...view }: CardBodyProps) {
  const parts = useThemedStyles(cardStyles, styles);
  // Later styles win: `full` overrides the padding of `body`, and the caller's `style` overrides
  // both.
  return <View {...view} style={[parts.body, full && parts.full, style]} />;
}

Card.Header = Header;
Card.Body = Body;
