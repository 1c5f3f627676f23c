/*
 * Shows the app's upload fields: one document, one that can only be viewed, a list of up to 15
 * images and a single large picture. They wait for the sample session, and until it is ready only
 * a line of text appears. The licence is held by this demo, while the image list starts from
 * `initImageList` and reports its changes.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type HeldImage, ImageUploader } from '../../../../apps/supplier/src/ui/upload/ImageUploader';
import { Uploader } from '../../../../apps/supplier/src/ui/upload/Uploader';
import type { GalleryEntry } from '../entry';
import { useSampleSession } from '../sampleSession';

const hint = '文件大小2MB以内，支持JPG、BMP、JPEG、PNG格式';
/**
 * Full addresses on the page's own origin, so these images are there before anything is uploaded.
 */
const shownGoods = ['番茄', '黄瓜'].map(name => ({
  realPath: `${location.origin}/images/goods/${name}.svg`,
}));

function Demo() {
  const isReady = useSampleSession();
  const [licence, setLicence] = useState<string>();
  // Starts with the same two images as the list below, so the title reads 2/15 before the first
  // change.
  const [images, setImages] = useState<HeldImage[]>(shownGoods);
  // Must stay below the hooks, since React needs the same hooks in the same order at each render.
  if (!isReady) return <Text>正在登录示例供应商…</Text>;
  return (
    <View style={styles.page}>
      <View style={styles.card} testID="licence">
        <Text style={styles.title}>营业执照</Text>
        <Uploader
          value={licence}
          onChange={setLicence}
          width={311}
          placeholderText={hint}
          supportRule={['jpg', 'bmp', 'jpeg', 'png']}
        />
      </View>
      <View style={styles.card}>
        <Text style={styles.title}>只能查看</Text>
        <Uploader value="goods/番茄.svg" editable={false} width={120} />
      </View>
      <View style={styles.card} testID="evidence">
        <Text style={styles.title}>{`申诉图片 ${images.length}/15`}</Text>
        <ImageUploader
          multiple
          limit={15}
          maxSize={10240}
          initImageList={shownGoods}
          onChange={(_changed, all) => setImages(all)}
        />
      </View>
      <View style={styles.card}>
        <Text style={styles.title}>一张大图，只收PNG</Text>
        <ImageUploader type="single" singleWidth={160} singleHeight={100} accept={['PNG']} hint="上传封面" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  card: { backgroundColor: '#FFFFFF', borderRadius: 8, padding: 16 },
  title: { fontSize: 15, fontWeight: '600', marginBottom: 12 },
});

export default { name: 'Uploader, ImageUploader', kit: 'app', Demo } satisfies GalleryEntry;
