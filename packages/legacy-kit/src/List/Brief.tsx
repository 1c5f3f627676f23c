import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { listStyles } from './styles';

interface BriefProps {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  /** False keeps the text to one line. */
  wrap?: boolean;
  styles?: StyleOverrides;
}

/** The small grey note under a row's label. */
export function Brief({ children, style, wrap, styles }: BriefProps) {
  const parts = useThemedStyles(listStyles, styles);
  return (
    <View style={parts.brief}>
      <Text style={[parts.briefText, style]} numberOfLines={wrap === false ? 1 : undefined}>
        {children}
      </Text>
    </View>
  );
}
