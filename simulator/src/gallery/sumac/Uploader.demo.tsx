/*
 * Shows a multiple and a single uploader working on one shared list, and a third one without files
 * that has its own size and hint.
 */
import type { UploaderFile } from '@zvrn/sumac';
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * The encoding is needed because a raw # in the colour would end the data URL and start a
 * fragment.
 */
const picture = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${colour}"/></svg>`,
  )}`;

const colours = ['#15BB5C', '#FF9D21', '#55A6EB', '#F45E33'];

const Demo = bothReleases(({ Uploader }) => {
  const [files, setFiles] = useState<UploaderFile[]>([
    { path: picture(colours[0]!) },
    { path: picture(colours[1]!), mime: 'video/mp4' },
  ]);
  // Colours repeat by list length: with two files the next is colours[2], with four it is
  // colours[0] again.
  const add = () => setFiles([...files, { path: picture(colours[files.length % 4]!) }]);
  return (
    <View style={{ gap: 16 }}>
      <Uploader fileList={files} limit={5} onUpload={add} onDelete={setFiles} />
      <Uploader type="single" fileList={files} onUpload={add} onDelete={setFiles} />
      <Uploader type="single" singleWidth={160} singleHeight={90} hint="上传营业执照" />
    </View>
  );
});

export default { name: 'Uploader', kit: 'sumac', Demo } satisfies GalleryEntry;
