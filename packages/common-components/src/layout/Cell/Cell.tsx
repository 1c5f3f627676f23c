import { Cell as KitCell } from '@zvrn/sumac/newer';
import type { ComponentProps } from 'react';
import { useTheme } from '../../theme/context';
import { getTransFormedThemeValue } from '../../theme/resolve';
import { wrapKitControl } from '../../theme/wrapKitControl';

const Row = wrapKitControl(KitCell);

export type CellProps = ComponentProps<typeof Row>;

/** A row of a list: a title on the left, a value on the right. */
export function Cell({ rightIconColor, ...props }: CellProps) {
  const { theme } = useTheme();
  return <Row {...props} rightIconColor={getTransFormedThemeValue(theme, rightIconColor) as string} />;
}
