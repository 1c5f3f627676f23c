import { appTheme } from '@zv/app-theme';
import { Button } from '@zv/legacy-kit';
import { type ComponentProps, useMemo } from 'react';
import { StyleSheet } from 'react-native';

interface Props extends ComponentProps<typeof Button> {
  /** Colours the body, or the border and the label of a "default" button. */
  tintColor?: string;
}

const theme = appTheme;

function looks(tint?: string) {
  const quiet = tint ?? theme.$color_text_third;
  return {
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 14,
    },
    radius: {},
    largeRaw: { height: 44, borderRadius: 22 },
    normalRaw: { height: 36, borderRadius: 18 },
    smallRaw: { height: 32, borderRadius: 16 },
    largeRawText: { fontSize: theme.$font_size_md },
    normalRawText: { fontSize: theme.$font_size_base },
    smallRawText: { fontSize: theme.$font_size_sm },
    defaultRaw: {
      backgroundColor: theme.$fill_base,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: quiet,
    },
    defaultRawText: { color: quiet },
    primaryRaw: { backgroundColor: tint ?? theme.$global_base },
    primaryRawText: { color: theme.$fill_base },
    importantRaw: { backgroundColor: tint ?? theme.$global_important },
    importantRawText: { color: theme.$fill_base },
  } as const;
}

/** The kit's button in the sizes and colours of the newer pages. `radius={false}` gives it round ends. */
export function ThemedButton({ tintColor, styles, ...button }: Props) {
  const own = useMemo(() => looks(tintColor), [tintColor]);
  return <Button {...button} styles={styles ?? own} />;
}
