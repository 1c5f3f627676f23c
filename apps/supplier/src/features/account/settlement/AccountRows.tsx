import { appTheme, pxToDp } from '@zv/app-theme';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ErrorInputItem } from '../../../ui/form/ErrorInputItem';
import { fitted } from '../../../ui/theme/blocks';
import { documentPicture } from '../../../ui/upload/documentPicture';
import { Uploader } from '../../../ui/upload/Uploader';

interface TitleProps {
  title: string;
  isRequired?: boolean;
}

const Title = ({ title, isRequired }: TitleProps) => (
  <Text style={styles.title}>
    {title}
    {isRequired && <Text style={styles.star}> *</Text>}
  </Text>
);

interface RowProps extends TitleProps, Omit<ComponentProps<typeof ErrorInputItem>, 'children'> {}

/** Smaller on small phones, so that the longest account number fits beside the clear button. */
const size = fitted(15);
const entry = { input: { ...size, fontVariant: ['tabular-nums' as const] } };

/** One field of an account. It is read-only by default, and then as high as its text. */
export const AccountRow = ({ title, isRequired, editable = false, ...row }: RowProps) => (
  <ErrorInputItem
    editable={editable}
    multiline={!editable}
    clear={editable}
    placeholder={editable ? '请输入' : undefined}
    accessibilityLabel={title}
    unEditableStyle={styles.given}
    styles={entry}
    {...row}
  >
    <Title title={title} isRequired={isRequired} />
  </ErrorInputItem>
);

interface DocumentProps extends TitleProps {
  value?: string | null;
  /** Without it the picture is read-only. */
  onChange?: (fileId: string) => void;
  /** At the right of the title. */
  link?: ReactNode;
}

/** A document's picture under its title. */
export const DocumentField = ({ title, isRequired, value, onChange, link }: DocumentProps) => (
  <View style={styles.document}>
    <View style={styles.documentHead}>
      <Title title={title} isRequired={isRequired} />
      {link}
    </View>
    {onChange || value ? (
      <Uploader
        {...documentPicture}
        value={value ?? ''}
        editable={Boolean(onChange)}
        onChange={fileId => onChange?.(fileId ?? '')}
      />
    ) : null}
    {onChange && (
      <Text style={styles.tip}>
        请上传扫描的电子版且必须加盖企业彩色公章,文件大小2MB以内，支持JPG、BMP、JPEG、PNG
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  // Narrower on small phones, to leave room for all digits of an account number.
  title: {
    width: Math.min(135, pxToDp(135)),
    ...size,
    lineHeight: 21,
    color: appTheme.$color_text_base,
  },
  star: { color: '#FE5151' },
  given: { lineHeight: 21, ...size, color: appTheme.$color_text_base, fontVariant: ['tabular-nums'] },
  document: { paddingHorizontal: 20, paddingVertical: 12, gap: 8 },
  documentHead: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -4 },
  tip: { fontSize: 12, lineHeight: 18, color: '#757575' },
});
