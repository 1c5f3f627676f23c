import { deviceMetrics } from '@zv/app-theme';
import { DialogView, Image } from '@zvrn/sumac';
import { ScrollView, StyleSheet } from 'react-native';

interface Props {
  /** None: the dialog is closed. */
  uri?: string;
  onClose: () => void;
}

/** One picture over the dimmed page; a tap beside it closes it. */
export const PictureDialog = ({ uri, onClose }: Props) => (
  <DialogView
    visible={uri !== undefined}
    showClose
    onClose={onClose}
    renderDialog={() => (
      <ScrollView style={styles.frame} bounces={false}>
        <Image source={{ uri }} style={{ width: deviceMetrics.DEVICE_WIDTH * 0.9 }} resizeMode="fitWidth" />
      </ScrollView>
    )}
  />
);

const styles = StyleSheet.create({
  frame: { flexGrow: 0, maxHeight: deviceMetrics.DEVICE_HEIGHT * 0.7 },
});
