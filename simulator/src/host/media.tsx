/*
 * Stands in for the phone's camera and gallery. A sheet offers drawn samples or a file from the
 * computer; the chosen picture is loaded, checked against the size limit and posted to the server,
 * and the caller receives its path. Cancelling or a failure at any of these steps rejects the
 * caller's promise.
 */
import type { ZVRNMedia } from '@zv/host';
import { setOverlay } from './overlays';
import { Sheet, SheetRow } from './Sheet';

/** Draws a sample photograph of the given size. */
function sampleBlob(label: string, colour: string): Promise<Blob> {
  const canvas = Object.assign(document.createElement('canvas'), { width: 900, height: 640 });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = colour;
  pen.fillRect(0, 0, 900, 640);
  pen.fillStyle = '#FFFFFF';
  pen.font = '600 64px sans-serif';
  pen.textAlign = 'center';
  pen.fillText(label, 450, 340);
  return new Promise(resolve => canvas.toBlob(blob => resolve(blob!), 'image/jpeg', 0.9));
}

/**
 * Cancelling the dialog gives undefined instead of an error, and the caller turns that into its
 * own rejection.
 */
function fileFromComputer(): Promise<File | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
  return new Promise(resolve => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}

/** Puts a picture on the phone and gives its path, which ends in its file name. */
async function keep(name: string, picture: Blob): Promise<string> {
  // The timestamp keeps two pictures of the same name apart, and the encoding keeps a slash in a
  // name from adding a path segment.
  const path = `/host/photos/${Date.now()}/${encodeURIComponent(name)}`;
  await fetch(path, { method: 'POST', body: picture, headers: { 'Content-Type': picture.type } });
  return path;
}

const failure = (code: string, message: string) => Object.assign(new Error(message), { code });

const samples = [
  { name: 'IMG_营业执照.jpg', label: '营业执照', colour: '#2E7D32' },
  { name: 'IMG_到货照片.png', label: '到货照片', colour: '#EF6C00' },
];

/** The phone's camera and gallery: a few sample pictures, or any picture of the computer. */
export const media: ZVRNMedia = {
  getPhoto: (source, options) =>
    new Promise((resolve, reject) => {
      // Options may come as a JSON string or as an object. The limit is in units of 1024 bytes, so
      // the default of 2048 accepts pictures up to and including 2,097,152 bytes.
      const { limit = 2048 } = (typeof options === 'string' ? JSON.parse(options) : options) as {
        limit?: number;
      };
      const close = () => setOverlay('media', null);
      // Closes the sheet before loading, and checks for a missing or oversized picture before
      // anything is posted.
      const take = async (name: string, load: () => Promise<Blob | undefined>) => {
        close();
        const picture = await load();
        if (!picture) throw failure('1', '用户取消');
        if (picture.size > limit * 1024) throw failure('1000', '图片过大');
        const path = await keep(name, picture);
        // Real hosts return both formats.
        return source === 'camera' ? path : `file://${path}`;
      };
      // Passes the outcome of take, good or bad, on to the promise that getPhoto returned.
      const choose = (name: string, load: () => Promise<Blob | undefined>) =>
        take(name, load).then(resolve, reject);
      setOverlay(
        'media',
        <Sheet
          title={source === 'camera' ? '相机' : '相册'}
          onClose={() => {
            close();
            reject(failure('1', '用户取消'));
          }}
        >
          {samples.map(({ name, label, colour }) => (
            <SheetRow
              key={name}
              title={label}
              note={name}
              onPress={() => choose(name, () => sampleBlob(label, colour))}
            />
          ))}
          <SheetRow
            title="电脑中的图片"
            onPress={() => {
              // The dialog opens directly within the press, as browsers require a user action for
              // it. The sheet stays until a file is picked or the dialog is cancelled; the empty
              // name used after a cancel goes nowhere, because take throws first.
              const file = fileFromComputer();
              void file.then(found => choose(found?.name ?? '', async () => found));
            }}
          />
        </Sheet>,
      );
    }),
};
