/*
 * Lets the user pick, upload, preview and delete pictures, and reports each change to the parent.
 * A tap on the add tile goes straight to a source or through the action sheet, then `usePicking`
 * hands the chosen file to `upload`, which stores the answer and calls `onChange`. Two parallel
 * lists are held: tiles to draw and values for the parent. Both change together through `hold`,
 * and the same index means the same picture in each.
 */
import { ActionSheet, Uploader as KitUploader, Toast } from '@zvrn/sumac';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import type { FileAnswer } from '../../core/server/clients';
import { PictureDialog } from '../pictures/PictureDialog';
import { AddTile, type AddTileLook } from './AddTile';
import type { PhotoSource } from './getPhoto';
import { isAccepted, type UploadBody, uploadImage } from './uploadImage';
import { usePicking } from './usePicking';

/** An uploaded picture: the upload server's answer, and the path to show the picture. */
export interface HeldImage {
  path?: string;
  [field: string]: unknown;
}

interface Tile {
  path: string;
}

type KitProps = ComponentProps<typeof KitUploader>;

interface Props extends AddTileLook, Pick<KitProps, 'hintIcon' | 'deleteHitSlop' | 'style' | 'styles'> {
  multiple?: boolean;
  /**
   * Counts only with `multiple`; otherwise the limit is one picture.
   */
  limit?: number;
  accept?: string[];
  maxSize?: number;
  cropping?: boolean;
  aspectRatio?: Record<string, unknown>;
  /** Opens this source without asking. */
  pickMediaType?: PhotoSource;
  editable?: boolean;
  initImageList?: HeldImage[];
  /**
   * Must give one tile for each picture, in the same order, because `remove` drops the same index
   * from both lists.
   */
  uploaderValueRefact?: (images: HeldImage[]) => Tile[];
  /**
   * The `path` of the result is what the new tile shows.
   */
  rsRefactor?: (body: UploadBody) => HeldImage;
  /**
   * If it returns false, the user sees the same message as after a failed upload, and nothing is
   * added.
   */
  resSuccessJudge?: (answer: FileAnswer<UploadBody>) => boolean;
  /**
   * Gets the added or deleted picture and the list after the change. Pictures from `initImageList`
   * don't cause a call.
   */
  onChange?: (changed: HeldImage | undefined, all: HeldImage[]) => void;
  beforeDelete?: () => boolean | Promise<boolean>;
  /**
   * Called after `onChange`, with the index that the picture had before it was removed.
   */
  onDelete?: (deleted: HeldImage | undefined, index: number) => void;
  size?: number;
  singleWidth?: number;
  singleHeight?: number;
  /** Callers may pass these, but they have no effect: there is only one upload server. */
  apiName?: string;
  fileParamName?: string;
  customerUploadData?: Record<string, unknown>;
}

const toTiles = (images: HeldImage[]) =>
  images.map(({ realPath, path }) => ({ path: String(realPath ?? path) }));
const toHeld = (body: UploadBody): HeldImage => ({ ...body, path: body.data?.furl });
/**
 * Both fields are needed: `furl` becomes the path of the picture in `toHeld`. An answer without a
 * body counts as not stored instead of throwing.
 */
const isStored = ({ data: body }: FileAnswer<UploadBody>) => Boolean(body?.data?.fid && body.data.furl);
const defaultTypes = ['PNG', 'JPG', 'JPEG'];

/** Tiles of uploaded pictures with one to add more; each is uploaded as soon as it is chosen. */
export function ImageUploader(props: Props) {
  const {
    multiple = false,
    limit,
    accept = defaultTypes,
    maxSize = 1024,
    cropping,
    aspectRatio,
    pickMediaType,
    editable = true,
    initImageList,
    uploaderValueRefact = toTiles,
    rsRefactor = toHeld,
    resSuccessJudge = isStored,
    onChange,
    beforeDelete = () => true,
    onDelete,
    type = 'normal',
  } = props;

  const isNormal = type === 'normal';
  const {
    size = 76,
    singleWidth = 76,
    singleHeight = 76,
    hintIcon,
    deleteHitSlop,
    style,
    styles: parts,
  } = props;
  const [sheetVisible, setSheetVisible] = useState(false);
  const [preview, setPreview] = useState<string>();
  const [tiles, setTiles] = useState<Tile[]>([]);
  // Uploads and deletions may end in any order, so each changes the newest lists.
  const held = useRef<{ tiles: Tile[]; values: HeldImage[] }>({ tiles: [], values: [] });

  // The ref changes at once and the state only at the next render. Callers can therefore pass
  // `held.current.values` to `onChange` right after this.
  function hold(nextTiles: Tile[], values: HeldImage[]) {
    held.current = { tiles: nextTiles, values };
    setTiles(nextTiles);
  }

  // The parent may create an equal list on every render. Only a list with other contents replaces the held
  // one.
  const given = JSON.stringify(initImageList ?? []);
  // Runs on mount and when the contents differ. An empty or absent list leaves the held pictures
  // in place. The copy keeps the parent's array apart from the held one.
  useEffect(() => {
    if (initImageList?.length) hold(uploaderValueRefact(initImageList), [...initImageList]);
  }, [given]);

  // Tells `usePicking` whether the picture was stored. Once `isOpen` gives false, a late answer is
  // dropped without a message or a call to the parent.
  async function upload(path: string, isOpen: () => boolean) {
    // Checked before the request, so a file of the wrong type is never sent.
    if (!isAccepted(path, accept)) {
      void Toast.fail(`仅支持${accept.join(',')}图片`, 1000);
      return false;
    }
    try {
      const answer = await uploadImage(path);
      if (!isOpen()) return false;
      // Caught below, so a refused picture and a broken connection end in the same message.
      if (!resSuccessJudge(answer)) throw new Error('No picture was stored');
      void Toast.success('上传图片成功');
      const value = rsRefactor(answer.data);
      hold([...held.current.tiles, { path: String(value.path) }], [...held.current.values, value]);
      onChange?.(value, held.current.values);
      return true;
    } catch {
      if (isOpen()) void Toast.fail('上传图片失败');
      return false;
    }
  }
  const [pick, isUploading] = usePicking({
    options: { cropping, aspectRatio, maxSize, limit: 20480 },
    upload,
    tellTooLarge: () => Toast.fail('图片过大，请重新选择'),
  });

  // Also called without the sheet when `pickMediaType` is set; closing it then changes nothing.
  function pickFrom(source: PhotoSource) {
    setSheetVisible(false);
    void pick(source);
  }

  async function remove(tile: Tile) {
    if (!(await beforeDelete())) return;
    // Read after the wait, because an upload may have added a picture while `beforeDelete` was
    // asking.
    const { tiles: current, values } = held.current;
    // Compares the objects, not their paths, so two tiles of the same picture stay distinct. A
    // second deletion of a tile that is already gone finds -1 and reports nothing.
    const index = current.indexOf(tile);
    if (index < 0) return;
    const deleted = values.find(({ path, realPath }) => (path ?? realPath) === tile.path);
    // Drops one position from either list: index 1 of three leaves the first and third in both, so
    // they still match. The comma in `<T,>` stops the TSX parser from reading a tag.
    const without = <T,>(list: T[]) => list.filter((_, at) => at !== index);
    hold(without(current), without(values));
    onChange?.(deleted, held.current.values);
    onDelete?.(deleted, index);
  }

  const tileSize = isNormal ? { width: size, height: size } : { width: singleWidth, height: singleHeight };
  return (
    <>
      <KitUploader
        hintIcon={hintIcon}
        deleteHitSlop={deleteHitSlop}
        style={style}
        styles={parts}
        type={isNormal ? 'normal' : 'single'}
        size={size}
        singleWidth={singleWidth}
        singleHeight={singleHeight}
        limit={multiple ? limit : 1}
        fileList={tiles}
        onUpload={() => {
          // A tap during an upload is ignored, so no second choice starts before the first has
          // ended.
          if (!editable || isUploading) return;
          if (pickMediaType) pickFrom(pickMediaType);
          else setSheetVisible(true);
        }}
        onDelete={(_rest, file) => void remove(file as Tile)}
        onPreview={file => setPreview(file.path)}
        renderUploader={() => <AddTile {...props} isUploading={isUploading} size={tileSize} />}
      />
      <ActionSheet
        visible={sheetVisible}
        onClose={() => setSheetVisible(false)}
        actions={[
          { title: '拍照', onPress: () => pickFrom('camera') },
          { title: '从相册选择', onPress: () => pickFrom('gallery') },
          { title: '取消', onPress: () => setSheetVisible(false) },
        ]}
      />
      <PictureDialog uri={preview} onClose={() => setPreview(undefined)} />
    </>
  );
}
