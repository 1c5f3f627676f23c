import { DialogView, Image } from '@zvrn/sumac';
import { ScrollView, useWindowDimensions } from 'react-native';

interface Props {
  /** Without it the dialog is closed. */
  uri?: string;
  onClose: () => void;
}

/** One picture over the dimmed page; a tap beside it closes it. */
export function PictureDialog({ uri, onClose }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <DialogView
      visible={uri !== undefined}
      showClose
      onClose={onClose}
      renderDialog={() => (
        <ScrollView style={{ flexGrow: 0, maxHeight: 0.7 * height }} bounces={false}>
          <Image source={{ uri }} style={{ width: 0.9 * width }} resizeMode="fitWidth" />
        </ScrollView>
      )}
    />
  );
}
