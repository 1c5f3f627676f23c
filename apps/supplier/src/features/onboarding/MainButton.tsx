import { appTheme } from '@zv/app-theme';
import type { ComponentProps } from 'react';
import { FootButton } from '../../ui/FootButton';

interface Props extends Omit<ComponentProps<typeof FootButton>, 'style' | 'textStyle' | 'look'> {
  /** Colours the button, which can also be tapped when it is grey. */
  isReady?: boolean;
}

/** The button to the next page of the application, in the application's colour. */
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
