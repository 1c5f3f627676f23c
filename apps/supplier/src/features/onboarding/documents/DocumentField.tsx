/*
 * Lays out one document of an application: a heading row with a link at its right end, and the
 * picture's uploader below. `DocumentField` joins the parts for the usual case; heading, link and
 * picture are also exported for other layouts. The picture is controlled: its file id comes in as
 * `value` and changes go out through `onChange`. The only state kept here is whether the
 * requirements are open.
 */
import { appTheme } from '@zv/app-theme';
import { type ReactNode, type Ref, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Uploader } from '../../../ui/upload/Uploader';
import type { Requirement } from './certificateRules';
import { ExamplePictureModal } from './ExamplePictureModal';

const sizeHint = '文件大小2MB以内，支持JPG、BMP、JPEG、PNG格式';

interface HeadProps {
  title: string;
  /**
   * Puts the red note inside the title's own text, so that it wraps along with a long title.
   */
  isMissing?: boolean;
  /** At the right end. */
  children: ReactNode;
}

export const DocumentHead = ({ title, isMissing, children }: HeadProps) => (
  <View style={styles.head}>
    <Text style={styles.title}>
      {title}
      {isMissing ? <Text style={styles.missing}> 请上传图片</Text> : null}
    </Text>
    {children}
  </View>
);

interface LinkProps {
  text: string;
  colour: string;
  onPress: () => void;
}

export const HeadLink = ({ text, colour, onPress }: LinkProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[styles.linkText, { color: colour }]}>{text}</Text>
  </Pressable>
);

/** Opens the requirements for the picture. */
export function RequirementLink({
  desc,
  img,
  colour = appTheme.$global_base,
}: Requirement & { colour?: string }) {
  // Each link has its own flag, so opening one document's requirements leaves the others closed.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <HeadLink text="证件要求" colour={colour} onPress={() => setOpen(true)} />
      <ExamplePictureModal
        visible={isOpen}
        title="证件要求"
        describe={desc}
        pic={img}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

interface PictureProps {
  /** The stored file's id; empty without a picture. */
  value?: string;
  hint?: string;
  /**
   * Gets an empty string, not `undefined`, when the uploader reports no file.
   */
  onChange: (fileId: string) => void;
}

/** As wide as the page, so that the user can read the document. */
export const DocumentPicture = ({ value = '', hint, onChange }: PictureProps) => (
  <Uploader
    style={styles.picture}
    placeholderText={hint}
    value={value}
    onChange={fileId => onChange(fileId ?? '')}
  />
);

/**
 * The field fills in both omitted props itself: the link as the heading's child and `sizeHint` as
 * the hint.
 */
interface FieldProps extends Omit<HeadProps, 'children'>, Omit<PictureProps, 'hint'> {
  requirement: Requirement;
  /** Where the field stands, for `useForm`. */
  place?: Ref<View>;
}

/** The photo of a document under its heading, with a link to what it must show. */
export const DocumentField = ({ title, isMissing, requirement, place, ...picture }: FieldProps) => (
  <View ref={place}>
    <DocumentHead title={title} isMissing={isMissing}>
      <RequirementLink {...requirement} />
    </DocumentHead>
    <DocumentPicture {...picture} hint={sizeHint} />
  </View>
);

/**
 * The title may shrink, so a long one wraps instead of pushing the link out of the row.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingLeft: 15,
  },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: appTheme.$color_text_base },
  missing: { fontSize: 12, fontWeight: '400', color: '#FE0E0E' },
  link: { height: 44, justifyContent: 'center', paddingHorizontal: 15 },
  linkText: { fontSize: 14 },
  pressed: { opacity: 0.6 },
  picture: { marginHorizontal: 20, marginBottom: 15 },
});
