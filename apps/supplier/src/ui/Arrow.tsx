import { appTheme } from '@zv/app-theme';
import { Arrow as KitArrow } from '@zv/legacy-kit';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof KitArrow>, 'styles'>;

/** The kit's chevron. Its default colour is the app's blue in every theme. */
export function Arrow({ color = appTheme.$global_base, ...props }: Props) {
  return <KitArrow {...props} color={color} />;
}
