import { useState } from 'react';
import { ScrollView, Text, TextInput, View } from 'react-native';
import type { GalleryEntry } from './entry';

const modules = import.meta.glob<{ default: GalleryEntry }>('./**/*.demo.tsx', { eager: true });
const entries = Object.values(modules)
  .map(module => module.default)
  .sort((a, b) => a.kit.localeCompare(b.kit) || a.name.localeCompare(b.name));

/** Every component of the kits on one page, found by name; `?name=Button` shows one alone. */
export function Gallery() {
  const [search, setSearch] = useState(new URLSearchParams(location.search).get('name') ?? '');
  const shown = entries.filter(entry => entry.name.toLowerCase().includes(search.toLowerCase()));
  return (
    <ScrollView style={{ flex: 1, backgroundColor: '#f5f5f5' }} contentContainerStyle={{ padding: 16 }}>
      <TextInput
        value={search}
        onChangeText={setSearch}
        placeholder="Search by name"
        accessibilityLabel="Search"
      />
      {shown.map(({ kit, name, Demo }) => (
        <View key={`${kit} ${name}`} testID={`gallery-${name}`} style={{ marginTop: 24 }}>
          <Text style={{ fontWeight: '600', marginBottom: 8 }}>{`${name} · ${kit}`}</Text>
          <Demo />
        </View>
      ))}
    </ScrollView>
  );
}
