import { isEmpty } from '../common/commonUtils';
import { Triangle } from '../overlays/Popup/Triangle';
import { CStyleSheet, ScrollView, Text, TouchableOpacity, View } from '../primitivesIndex';
import { useTheme } from '../theme/context';
import type { GuideText } from './guideNode';
import { type PositionInfo, placeCard } from './placement';

interface Props extends Pick<GuideText, 'title' | 'desc' | 'btnName'> {
  /** The box that the card explains. */
  positionInfo: PositionInfo;
  /** The height of the view that contains the card and the box. */
  layerHeight?: number;
  onConfirmPress?: () => void;
}

export const hasCard = ({ title, desc }: GuideText) => !isEmpty(title) || !isEmpty(desc);

/** A card beside the element that it explains, with a button to go on. */
export function CommonDesc(props: Props) {
  const { title, desc = [], btnName = '知道了', positionInfo, layerHeight, onConfirmPress } = props;
  const { theme } = useTheme();
  if (!hasCard({ title, desc })) return null;
  const { isAbove, card, triangle } = placeCard(positionInfo, layerHeight);
  return (
    <>
      <View style={[styles.placed, triangle]}>
        <Triangle pointsDown={isAbove} color={theme.$container_bg_color as string} />
      </View>
      <View style={[styles.placed, styles.card, card]}>
        {!isEmpty(title) && <Text style={styles.title}>{title}</Text>}
        {!isEmpty(desc) && (
          <ScrollView style={styles.desc}>
            <Text style={styles.descText}>{typeof desc === 'string' ? desc : desc.join(', ')}</Text>
          </ScrollView>
        )}
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={16}
          style={styles.button}
          onPress={onConfirmPress}
        >
          <Text style={styles.buttonText}>{btnName}</Text>
        </TouchableOpacity>
      </View>
    </>
  );
}

const styles = CStyleSheet.create({
  placed: { position: 'absolute' },
  card: { padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  title: { fontWeight: 'bold', fontSize: '$font_size', color: '$text_color' },
  // A long text scrolls, so that the button stays visible.
  desc: { flexGrow: 0, flexShrink: 1, marginTop: 4 },
  descText: { fontSize: '$font_size', color: '$text_color_secondary' },
  button: { marginTop: 12, alignSelf: 'flex-end' },
  buttonText: { fontSize: 12, fontWeight: 'bold', color: '$primary_color' },
});
