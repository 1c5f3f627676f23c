/*
 * Shows the kind, the text and the pictures of one complaint, for both the list card and the
 * details page. It returns a fragment, so the caller supplies the surrounding container.
 */
import { Thumbnail } from '@zv/pictures';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { pictureUrl } from '../../../core/config/addresses';
import { words } from '../../../core/format/words';
import { blocks } from '../../../ui/theme/blocks';
import type { ComplaintRecord } from '../api';

interface Props {
  complaint: ComplaintRecord;
  /** Shows only one line of the shop's text. */
  isBrief?: boolean;
}

/** What a shop complains about, in its words and pictures. */
export function ComplaintParts({ complaint, isBrief }: Props) {
  // The details page may pass an empty record, so `imgs` is checked before its length is read.
  const { lawClass2Name, lawClass3Name, content, imgs } = complaint;
  // A window 360 wide gives (360 - 60) / 4 = 75, so four pictures and three gaps of 8 take 324. A
  // fifth picture wraps.
  const size = (useWindowDimensions().width - 60) / 4;
  return (
    <>
      <Text style={blocks.text}>{words`问题类型：${lawClass2Name}-${lawClass3Name}`}</Text>
      <Text style={blocks.text} numberOfLines={isBrief ? 1 : undefined}>
        {words`用户描述：${content}`}
      </Text>
      {imgs && imgs.length > 0 && (
        <View style={styles.pictures}>
          {imgs.map((picture, at) => (
            <Thumbnail
              key={at}
              source={{ uri: pictureUrl(picture) }}
              style={[styles.picture, { width: size, height: size }]}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginHorizontal: -1 },
  picture: { borderRadius: 4, backgroundColor: '#F2F2F2' },
});
