import type { ComponentProps } from 'react';
import { BottomHeight } from '../../device';
import { View } from '../../primitivesIndex';

interface Props extends ComponentProps<typeof View> {
  /** Keeps the content above the home indicator. */
  safe?: boolean;
}

/** The background of a page. */
export const PageView = ({ safe, style, ...props }: Props) => (
  <View
    {...props}
    style={[{ flex: 1, backgroundColor: '$page_bg_color' }, safe && { paddingBottom: BottomHeight }, style]}
  />
);
