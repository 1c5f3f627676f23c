import type { ReactNode } from 'react';
import { StatusBar, type StatusBarStyle, type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The status bar's background colour, on Android. */
  statusBarBgColor?: string;
  statusBarStyle?: StatusBarStyle;
}

/** The root view of a screen, which also sets the status bar. */
export function BasePage({
  children,
  style,
  statusBarBgColor = 'transparent',
  statusBarStyle = 'light-content',
}: Props) {
  return (
    <View style={[{ flex: 1, backgroundColor: '#f3f6fc' }, style]}>
      <StatusBar backgroundColor={statusBarBgColor} barStyle={statusBarStyle} />
      {children}
    </View>
  );
}

export const Page = ({ statusBarBgColor = '#000', statusBarStyle = 'dark-content', ...props }: Props) => (
  <BasePage {...props} statusBarBgColor={statusBarBgColor} statusBarStyle={statusBarStyle} />
);
