/*
 * Shows the requirements for a document's photo as a card over the page, text first and the
 * example below. It holds no state: the close button and a tap on the mask both lead to `onClose`,
 * and the card stays until the caller sets `visible` to false.
 */
import { appTheme } from '@zv/app-theme';
import { ModalView } from '@zv/legacy-kit';
import { StyleSheet, Text, View } from 'react-native';
import { CloseButton } from '../../../ui/overlays/CloseButton';
import { Picture, type PictureSource } from '../../../ui/pictures/Picture';
import { sampleSize } from './drawing';

interface Props {
  visible: boolean;
  title: string;
  /** One requirement per line. */
  describe: string;
  pic: PictureSource;
  onClose: () => void;
}

/** What the photo of a document must show, with an example. */
export const ExamplePictureModal = ({ visible, title, describe, pic, onClose }: Props) => (
  <ModalView visible={visible} maskClosable onClose={onClose} wrapStyle={styles.middle} style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <CloseButton onPress={onClose} />
    </View>
    <View style={styles.body}>
      <Text style={styles.describe}>{describe}</Text>
      <Picture source={pic} style={styles.picture} />
    </View>
  </ModalView>
);

/**
 * The card is 295 wide with 17 of padding on either side, which leaves 261 for the sample's 260. A
 * wider sample or more padding would no longer fit.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  card: { width: 295, borderRadius: 12, backgroundColor: '#FFFFFF' },
  head: { height: 52, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: '600', color: appTheme.$color_text_base },
  body: { gap: 12, paddingHorizontal: 17, paddingBottom: 20 },
  describe: { fontSize: 14, lineHeight: 22, color: appTheme.$color_text_third },
  picture: {
    ...sampleSize,
    resizeMode: 'contain',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#D7D8D9',
    borderRadius: 6,
    overflow: 'hidden',
  },
});
