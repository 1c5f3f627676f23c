import { appTheme } from '@zv/app-theme';
import type { ComponentProps } from 'react';
import { FootButton } from '../../ui/FootButton';

interface Props extends Omit<ComponentProps<typeof FootButton>, 'style' | 'textStyle' | 'look'> {
  /** Grey otherwise; it can be tapped in either case. */
  isReady?: boolean;
}

/** The way on from each page of the application, in its colour. */
export function MainButton({ isReady = true, ...button }: Props) {
  const colour = isReady ? appTheme.$global_base : '#D7D8D9';
  return (
    <FootButton
      {...button}
      style={{ borderColor: colour, backgroundColor: colour }}
      textStyle={isReady ? undefined : { color: appTheme.$color_text_secondary }}
    />
  );
}
