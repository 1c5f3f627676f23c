/*
 * Splits a joined string of picture paths into thumbnails and opens the tapped one in a dialog.
 * `shown` holds the address of the open picture, or undefined when none is open, so one dialog
 * serves the whole strip.
 */
import { Thumbnail } from '@zv/pictures';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pictureUrl } from '../../core/config/addresses';
import { PictureDialog } from '../../ui/pictures/PictureDialog';
import { blocks } from '../../ui/theme/blocks';

interface StripProps {
  /** Paths or addresses, joined by ";". */
  pictures?: string | null;
}

/** Small evidence pictures; a tap shows one large. */
export function EvidenceStrip({ pictures }: StripProps) {
  const [shown, setShown] = useState<string>();
  // Null or missing input gives an empty list. `filter(Boolean)` drops the empty pieces that a
  // doubled or trailing separator leaves: "a.jpg;b.jpg;" splits into three pieces but gives two
  // pictures, labelled 凭证1 and 凭证2.
  const addresses = (pictures ?? '').split(';').filter(Boolean).map(pictureUrl);
  return (
    <View style={styles.strip}>
      {addresses.map((uri, at) => (
        <Pressable
          key={at}
          accessibilityRole="imagebutton"
          accessibilityLabel={`凭证${at + 1}`}
          onPress={() => setShown(uri)}
        >
          <Thumbnail source={{ uri }} style={styles.picture} />
        </Pressable>
      ))}
      <PictureDialog uri={shown} onClose={() => setShown(undefined)} />
    </View>
  );
}

/** The same as a row among the facts of a card. */
export const Evidence = ({ label, pictures }: StripProps & { label: string }) => (
  <View style={styles.row}>
    <Text style={blocks.grey}>{label}</Text>
    <EvidenceStrip pictures={pictures} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  strip: { maxWidth: '80%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 5 },
  picture: { width: 52, height: 52, borderRadius: 2, backgroundColor: '#F2F2F2' },
});
