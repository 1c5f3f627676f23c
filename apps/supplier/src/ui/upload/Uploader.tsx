import { appTheme, hasNotch } from '@zv/app-theme';
import { ActionSheet, ModalView, Toast } from '@zv/legacy-kit';
import { Thumbnail } from '@zv/pictures';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { pictureUrl } from '../../core/config/addresses';
import { tellMistake } from '../form/tellMistake';
import { BackArrow } from '../pictures/BackArrow';
import type { PhotoSource } from './getPhoto';
import { Placeholder, ReuploadMark } from './marks';
import { isAccepted, uploadImage } from './uploadImage';
import { usePicking } from './usePicking';

interface UploaderStyles {
  placeholderText?: TextStyle;
  reuploadBtn?: ViewStyle;
}

interface Props {
  /** A stored file id, or a whole address. */
  value?: string;
  /** Gets the new file id, or nothing after a failure. */
  onChange?: (fileId?: string) => void;
  editable?: boolean;
  width?: number;
  placeholder?: ReactElement;
  placeholderText?: string;
  imageProps?: SvgProps;
  /** Accepted file extensions; none accepts every picture. */
  supportRule?: string[];
  maxSize?: unknown;
  cropping?: unknown;
  limit?: number;
  style?: StyleProp<ViewStyle>;
  /** Replaces all default styles of the parts. */
  styles?: UploaderStyles;
}

const partStyles: UploaderStyles = {
  placeholderText: { fontSize: 12, color: appTheme.$color_text_third, marginTop: 14, textAlign: 'center' },
  reuploadBtn: { width: 40, height: 40, position: 'absolute', right: 5, bottom: 5 },
};

const sources: (PhotoSource | undefined)[] = ['camera', 'gallery'];

interface Shown {
  address: string;
  /** Height divided by width. */
  ratio: number;
}

const nothing: Shown = { address: '', ratio: 1 };

/** The picture to show. The last one stays until the size of the new one is known. */
function useShown(value: string | undefined): Shown {
  const address = pictureUrl(value);
  const [shown, setShown] = useState(nothing);
  useEffect(() => {
    if (!address) return setShown(nothing);
    let isCurrent = true;
    const show = (ratio: number) => isCurrent && setShown({ address, ratio });
    Image.getSize(
      address,
      (width, height) => show(width > 0 ? height / width : 1),
      () => show(1),
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return address ? shown : nothing;
}

/**
 * A form field for one picture of a document. The user takes or chooses it, and the field uploads and shows
 * it. A new `key` drops a running upload, for a field that can change its purpose.
 */
export function Uploader(props: Props) {
  const { value, onChange, editable = true, placeholder, placeholderText = '', imageProps, style } = props;
  const { supportRule = [], maxSize, cropping, limit = 2048, width, styles: parts = partStyles } = props;
  const { address, ratio } = useShown(value);
  const [previewVisible, setPreviewVisible] = useState(false);

  /** The picture that was handed over last. */
  const newest = useRef('');

  async function upload(path: string, isOpen: () => boolean) {
    if (!isAccepted(path, supportRule)) {
      tellMistake('不支持该图片格式，请重新上传', 1);
      return false;
    }
    newest.current = path;
    const fileId = await uploadImage(path).then(
      answer => answer.data?.data?.fid,
      () => undefined,
    );
    // After the field has closed, its picture must not fill the one that replaced it.
    if (!isOpen()) return false;
    // The field has a newer picture, or will have it soon.
    if (newest.current !== path) return true;
    onChange?.(fileId);
    // The toast leaves the form usable, so that the user can go on typing.
    if (fileId) Toast.success('上传成功', 1, null, false);
    else tellMistake('上传失败', 1);
    return Boolean(fileId);
  }
  const [pick, isUploading] = usePicking({
    options: { limit, ...(maxSize ? { maxSize: 2048 } : {}), ...(cropping ? { cropping } : {}) },
    upload,
    tellTooLarge: () => tellMistake('图片过大，请重新选择'),
  });

  function showPicker() {
    if (!editable || isUploading) return;
    ActionSheet.showActionSheetWithOptions(
      { title: '选择图片', options: ['拍照', '从相册选择', '取消'], cancelButtonIndex: 2 },
      index => {
        const source = sources[index];
        if (source) void pick(source);
      },
    );
  }

  if (!address) {
    const isComing = isUploading || Boolean(pictureUrl(value));
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={placeholderText || '上传图片'}
        accessibilityState={{ busy: isComing }}
        style={[styles.empty, style]}
        disabled={!editable}
        onPress={showPicker}
      >
        <View>
          {placeholder ?? <Placeholder />}
          {isComing && <OnItsWay isUploading={isUploading} />}
        </View>
        {placeholderText ? <Text style={parts.placeholderText}>{placeholderText}</Text> : null}
      </Pressable>
    );
  }
  return (
    <View style={[width ? { width } : undefined, style]}>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel="查看图片"
        onPress={() => setPreviewVisible(true)}
      >
        <Thumbnail source={{ uri: address }} style={[styles.picture, { aspectRatio: 1 / ratio }]} />
        {isUploading && <OnItsWay isUploading />}
      </Pressable>
      {editable && !isUploading ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="重新上传"
          style={parts.reuploadBtn}
          onPress={showPicker}
        >
          <ReuploadMark {...imageProps} />
        </Pressable>
      ) : null}
      <ModalView
        visible={previewVisible}
        animationType="none"
        onClose={() => setPreviewVisible(false)}
        style={styles.preview}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="返回"
          hitSlop={20}
          style={styles.back}
          onPress={() => setPreviewVisible(false)}
        >
          <BackArrow color="#FFFFFF" />
        </Pressable>
        <ScrollView>
          <Image source={{ uri: address }} style={[styles.picture, { aspectRatio: 1 / ratio }]} />
        </ScrollView>
      </ModalView>
    </View>
  );
}

/** Covers the field until the new picture is there. */
const OnItsWay = ({ isUploading }: { isUploading: boolean }) => (
  <View style={styles.uploading} accessibilityRole="progressbar" accessibilityLiveRegion="polite">
    <ActivityIndicator color={appTheme.$global_base} />
    {isUploading && <Text style={styles.uploadingText}>上传中</Text>}
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%' },
  uploading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  uploadingText: { fontSize: 12, color: appTheme.$color_text_secondary },
  preview: { flex: 1, width: '100%', backgroundColor: '#000000' },
  back: { marginTop: hasNotch ? 58 : 34, marginLeft: 20, marginBottom: 16, alignSelf: 'flex-start' },
});
