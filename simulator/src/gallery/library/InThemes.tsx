import { Provider, Text, themes, View } from 'common-components';
import type { ReactNode } from 'react';

const names = { default: 'light', dark: 'dark', driver: 'driver' } as const;

/** Shows the same content in each theme of the library, one below the other. */
export const InThemes = ({ children }: { children: ReactNode }) =>
  Object.entries(names).map(([key, name]) => (
    <Provider key={key} value={{ theme: themes[key as keyof typeof names] }}>
      <View style={{ backgroundColor: '$page_bg_color', padding: 12, marginVertical: 4, gap: 8 }}>
        <Text style={{ color: '$text_color_secondary', fontSize: '$font_size_hint' }}>{name}</Text>
        {children}
      </View>
    </Provider>
  ));
