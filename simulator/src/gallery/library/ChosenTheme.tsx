import { Provider, Text, themes, View } from 'common-components';
import type { ReactNode } from 'react';

const address = new URLSearchParams(location.search);
const chosen = (address.get('theme') ?? 'default') as keyof typeof themes;

/** Sets the theme that the address names, for everything that opens above the page. */
export default function ChosenTheme({ children }: { children: ReactNode }) {
  return <Provider value={{ theme: themes[chosen] }}>{children}</Provider>;
}

function choose(theme: string) {
  address.set('theme', theme);
  location.search = address.toString();
}

/** Reloads the page in another theme. */
export const ThemeLinks = () => (
  <View style={{ flexDirection: 'row', gap: 16 }}>
    {Object.keys(themes).map(name => (
      <Text
        key={name}
        accessibilityRole="link"
        style={{ paddingVertical: 12, color: name === chosen ? '#666666' : '#3072F6' }}
        onPress={() => choose(name)}
      >
        {name}
      </Text>
    ))}
  </View>
);
