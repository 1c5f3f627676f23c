import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PlatformPage } from '../../../../apps/supplier/src/ui/web/PlatformPage';
import { WebPage } from '../../../../apps/supplier/src/ui/web/WebPage';
import { WebScene } from '../../../../apps/supplier/src/ui/web/WebScene';
import { WebViewLite } from '../../../../apps/supplier/src/ui/web/WebViewLite';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

const guide = `${location.origin}/richText/1000902`;
/**
 * The three cases are an address with a title, one without, and one whose scheme isn't that of a
 * web page. The keys serve as test ids.
 */
const pages = {
  有标题: { url: guide, title: '供应商操作指南' },
  没有标题: { url: guide },
  不是网页: { url: 'javascript:alert(1)', title: '活动' },
};

function Demo() {
  const [left, setLeft] = useState(0);
  // Has only `goBack`; the cast hides that the rest is absent. The updater form counts each call,
  // even several before a render.
  const history = { goBack: () => setLeft(times => times + 1) } as ScreenProps['history'];
  return (
    <View style={styles.page}>
      <Text testID="left">{`返回了${left}次`}</Text>
      {Object.entries(pages).map(([name, params]) => (
        <View key={name} testID={name} style={styles.screen}>
          <WebViewLite history={history} params={params} />
        </View>
      ))}
      <Piece name="WebScene" about="under the page's own title" style={styles.screen}>
        <WebScene history={history} params={{ url: guide }} />
      </Piece>
      <Piece name="WebPage" about="alone, under a header of the screen's own" style={styles.screen}>
        <WebPage url={guide} />
      </Piece>
      <Piece name="PlatformPage" about="its messages close the screen" style={styles.screen}>
        <PlatformPage history={history} url={guide} title="供应商调研" />
      </Piece>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 }, screen: { height: 260 } });

/**
 * Names the four components together, as one entry of the gallery covers them all.
 */
export default {
  name: 'WebViewLite, WebScene, WebPage, PlatformPage',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
