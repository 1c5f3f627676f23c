import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewProps, type ViewStyle } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { Item } from './Item';
import { listStyles } from './styles';

interface ListProps extends ViewProps {
  /** A text or an element above the rows. */
  renderHeader?: ReactNode;
  bodyStyle?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** Rows of settings or fields under an optional header. */
export function List({ renderHeader, bodyStyle, styles, children, ...view }: ListProps) {
  const parts = useThemedStyles(listStyles, styles);
  return (
    <View {...view}>
      {typeof renderHeader === 'string' ? <Text style={parts.header}>{renderHeader}</Text> : renderHeader}
      <View style={[parts.body, bodyStyle]}>{children}</View>
    </View>
  );
}

List.Item = Item;
