/*
 * Compares the two ways of theming in both releases: one provider wraps a button and switches, the
 * other a list.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * The two providers get differently written keys: plain names here for WithTheme, names with a
 * leading $ below for ThemeProvider.
 */
const orange = { primary_color: '#FF5C00', btn_md_width: 160 };
const olderOrange = { $text_color: '#FF5C00', $font_size_sm: 18 };

const Demo = bothReleases(({ WithTheme, ThemeProvider, Button, Switch, List, ListItem }) => (
  <View style={{ gap: 12 }}>
    <WithTheme value={orange}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <Button>WithTheme</Button>
        <Switch status />
        {/* Starts from the defaults again, not from the theme around it. */}
        <WithTheme>
          <Switch status />
        </WithTheme>
      </View>
    </WithTheme>
    <ThemeProvider value={olderOrange}>
      <List>
        <ListItem prefix="ThemeProvider" content="$" />
      </List>
    </ThemeProvider>
  </View>
));

export default { name: 'WithTheme, ThemeProvider', kit: 'sumac', Demo } satisfies GalleryEntry;
