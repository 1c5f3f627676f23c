import { appTheme } from '@zv/app-theme';
import { history } from '@zv/host';
import { Header } from '@zv/legacy-kit';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderBackButton } from './HeaderBackButton';

export interface SCMHeaderProps extends ComponentProps<typeof Header> {
  /** The radius of the two lower corners; 0 for square ones. */
  roundedCornerRadius?: number;
  shadow?: boolean;
  /** The room under the children. */
  containerPaddingBottom?: number | null;
}

/**
 * The header of the newer pages: a white block with round lower corners, which can contain more of the page.
 */
export function SCMHeader({
  onPressLeft = () => history.goBack(),
  roundedCornerRadius = appTheme.$radius_lg,
  shadow = true,
  containerPaddingBottom,
  title,
  style,
  children,
  ...header
}: SCMHeaderProps) {
  const corners = {
    borderBottomLeftRadius: roundedCornerRadius,
    borderBottomRightRadius: roundedCornerRadius,
  };
  return (
    <View style={[styles.block, corners, shadow && styles.shadow]}>
      <Header
        onPressLeft={onPressLeft}
        left={<HeaderBackButton onPress={onPressLeft} />}
        // Without a title the kit draws no bar and no back arrow. Servers sometimes leave out a name.
        title={title || <View />}
        {...header}
        style={[styles.header, corners, style]}
      />
      {children ? <View style={{ paddingBottom: containerPaddingBottom ?? 12 }}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: '#fff', borderBottomWidth: 0, zIndex: 1 },
  shadow: { boxShadow: '2px 2px 4px rgba(0, 0, 0, 0.1)' },
  header: { backgroundColor: '#fff', borderBottomWidth: 0 },
});
