/*
 * Draws the pictures it is given and reports presses on them. It holds no state, so the screen
 * follows `fileList`. The 'normal' type draws wrapping rows of thumbnails, each with a delete
 * button, and then the add tile while there is room. The 'single' type draws the first file, or
 * the add tile when there is none. Both use the same `picture`, `addTile` and `remove`, with sizes
 * taken from `box`.
 */
import type { ReactNode } from 'react';
import { type Insets, type StyleProp, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon, type IconName } from '../Icon/Icon';
import { Image } from '../Image/Image';
import { DeleteMark, PlayMark } from './marks';
import { uploaderStyles } from './styles';

export interface UploaderFile {
  path: string;
  /** A type with "video" in it gets a play mark. */
  mime?: string;
}

/**
 * Generic over the file, so callers get their own extra fields back in `onDelete` and `onPreview`.
 */
export interface UploaderProps<File extends UploaderFile = UploaderFile> {
  fileList?: File[];
  /** Square thumbnails in rows, or one large picture. */
  type?: 'normal' | 'single';
  size?: number;
  singleWidth?: number;
  singleHeight?: number;
  hintIcon?: IconName;
  /**
   * Also sets the size of the play mark on videos.
   */
  hintIconSize?: number;
  hint?: string;
  /** The add tile disappears when there are this many files. 0 means no limit. */
  limit?: number;
  /**
   * Extra touch area around a delete button, 4 on each side when left out.
   */
  deleteHitSlop?: Insets;
  onUpload?: () => void;
  /** Gets the list without the file. The picture stays until the caller passes that list back. */
  onDelete?: (rest: File[], file: File, index: number) => void;
  onPreview?: (file: File, index: number) => void;
  /** Replaces what the add tile shows. */
  renderUploader?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const around: Insets = { top: 4, bottom: 4, left: 4, right: 4 };
const pictureBackground = '#f5f5f5';

/** Shows a field's pictures and a tile to add one. The caller picks and uploads the files. */
export function Uploader<File extends UploaderFile = UploaderFile>(props: UploaderProps<File>) {
  const { fileList = [], type = 'normal', limit = 0, deleteHitSlop = around, onDelete, onPreview } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(uploaderStyles, props.styles);
  const single = type === 'single';
  // `||` makes a size of 0 fall back to the default, here and in the sizes below.
  const markSize = props.hintIconSize || (single ? 34 : 28);
  const side = props.size || tokens.uploader_normal_size;
  const box = single
    ? {
        width: props.singleWidth || tokens.uploader_single_width,
        height: props.singleHeight || tokens.uploader_single_height,
      }
    : { width: side, height: side };

  // Builds a new array and leaves `fileList` as it is. The file is picked by index and not by
  // path, so of two files with equal paths only the pressed one goes. Index 1 of [a, b, c] reports
  // [a, c], b and 1. The index must lie within the list, which the `!` takes for granted.
  function remove(index: number) {
    onDelete?.(
      fileList.filter((_, at) => at !== index),
      fileList[index]!,
      index,
    );
  }

  // 'contain' shows a thumbnail whole, with the background filling what is left of the square,
  // while 'cover' fills the large box and may crop. On Android, `resizeMethod` 'resize' scales the
  // picture down before it is decoded, which saves memory with large photos.
  const picture = (file: File, index: number) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`图片${index + 1}`}
      onPress={() => onPreview?.(file, index)}
    >
      <Image
        source={{ uri: file.path }}
        resizeMode={single ? 'cover' : 'contain'}
        resizeMethod="resize"
        style={{
          ...box,
          borderRadius: single ? tokens.uploader_single_radius : tokens.uploader_radius,
          backgroundColor: pictureBackground,
        }}
      />
    </TouchableOpacity>
  );

  // Whatever `renderUploader` returns stays pressable, but it is not given `box` and has to bring
  // its own size.
  const addTile = (
    <TouchableOpacity accessibilityRole="button" onPress={() => props.onUpload?.()}>
      {props.renderUploader ? (
        props.renderUploader()
      ) : (
        <View style={[single ? styles.singleUploaderWrapper : styles.uploaderWrapper, box]}>
          <Icon
            icon={props.hintIcon ?? 'icon_camera_outlined'}
            size={markSize}
            color={tokens.text_color_secondary}
          />
          <Text style={single ? styles.singleHintText : styles.hintText}>{props.hint ?? '添加图片'}</Text>
        </View>
      )}
    </TouchableOpacity>
  );

  // Neither `limit` nor the video mark plays a part here. Files after the first are not drawn, yet
  // `onDelete` still reports them: deleting from [a, b, c] gives [b, c]. The delete button stands
  // before the picture in the tree, so its `zIndex` is what keeps it on top.
  if (single) {
    const file = fileList[0];
    return (
      <View style={props.style}>
        {file ? (
          <View style={box}>
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.singleDeleteButton}
              hitSlop={deleteHitSlop}
              onPress={() => remove(0)}
            >
              <Text style={styles.singleDeleteButtonText}>删除</Text>
            </TouchableOpacity>
            {picture(file, 0)}
          </View>
        ) : (
          addTile
        )}
      </View>
    );
  }

  const deleteSize = tokens.uploader_delete_button_size;
  const margins = { marginRight: tokens.uploader_margin, marginBottom: tokens.uploader_margin };
  // Moving out by half its size puts the button's centre on the thumbnail's corner: a size of 16
  // gives offsets of -8. The video overlay has the same `zIndex`, so the button lies above it
  // because it is drawn later.
  const corner: ViewStyle = {
    position: 'absolute',
    top: -deleteSize / 2,
    right: -deleteSize / 2,
    zIndex: 2,
  };
  // A list that is already longer than the limit has no room either.
  const hasRoom = limit === 0 || fileList.length < limit;
  // The index in the key keeps two files with the same path apart. The video overlay lets touches
  // through, so a press on it still reaches the picture and its preview.
  return (
    <View style={[styles.wrapper, props.style]}>
      {type === 'normal' &&
        fileList.map((file, index) => (
          <View key={`${index}-${file.path}`} style={[margins, styles.thumbnailWrapper]}>
            {picture(file, index)}
            {file.mime?.includes('video') && (
              <View style={[styles.videoPreview, box]} pointerEvents="none">
                <PlayMark size={markSize} />
              </View>
            )}
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`删除图片${index + 1}`}
              style={corner}
              hitSlop={deleteHitSlop}
              onPress={() => remove(index)}
            >
              <DeleteMark size={deleteSize} />
            </TouchableOpacity>
          </View>
        ))}
      {type === 'normal' && hasRoom && addTile}
    </View>
  );
}
