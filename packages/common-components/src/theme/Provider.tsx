import { PortalHost, WithTheme } from '@zvrn/sumac/newer';
import { memo, type ReactNode, useMemo } from 'react';
import { type ProviderValue, resolveProviderValue, ThemeContext, type ThemeContextValue } from './context';
import { getCommonTheme } from './resolve';

interface Props {
  value?: ProviderValue | null;
  children?: ReactNode;
}

/** Sets the theme for all library components inside it, and for the sumac kit's controls that they use. */
export const Provider = memo(function Provider({ value, children }: Props) {
  const resolved = useMemo(() => resolveProviderValue(value), [value]);
  const kitTheme = useMemo(() => getCommonTheme(resolved.theme), [resolved]);
  return (
    <ThemeContext value={resolved as ThemeContextValue}>
      <WithTheme value={kitTheme}>
        <PortalHost>{children}</PortalHost>
      </WithTheme>
    </ThemeContext>
  );
});
