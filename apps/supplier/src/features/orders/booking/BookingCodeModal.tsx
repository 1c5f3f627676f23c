/*
 * Shows a booking's id as a QR code, a barcode and plain text in a layer over the screen. The
 * parent owns the state: passing a booking opens the layer, and `onClose` asks the parent to take
 * it away again.
 */
import { Modal } from '@zv/phone';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { words } from '../../../core/format/words';
import { color } from '../../../ui/theme/color';
import type { DeliveryBooking } from './api';
import { Barcode, QrCode } from './Codes';

interface Props {
  /**
   * Leaving it out hides the layer. There is no separate flag for visibility, so the two can't
   * disagree.
   */
  booking?: DeliveryBooking;
  onClose: () => void;
}

/** A booking's codes for the warehouse's scanner. A tap anywhere closes it. */
export const BookingCodeModal = ({ booking, onClose }: Props) => (
  <Modal
    visible={booking !== undefined}
    transparent
    statusBarTranslucent
    animationType="fade"
    onRequestClose={onClose}
  >
    <Pressable style={styles.layer} accessibilityHint="关闭" onPress={onClose}>
      {booking ? <Card {...booking} /> : null}
      <View style={styles.line} />
      <Svg width={36} height={36} viewBox="0 0 36 36">
        <Circle cx={18} cy={18} r={16.5} stroke="#FFFFFF" strokeWidth={1.5} fill="none" />
        <Path
          d="M12.5 12.5l11 11M23.5 12.5l-11 11"
          stroke="#FFFFFF"
          strokeWidth={1.8}
          strokeLinecap="round"
        />
      </Svg>
    </Pressable>
  </Modal>
);

/**
 * Drawn only while there is a booking, since it reads the booking's fields directly. Both codes
 * are made from the same text, so a scanner reads the same id from either.
 */
const Card = ({ receivingStartTimeStr, warehouseName, bookId }: DeliveryBooking) => (
  <View style={styles.card}>
    <Text style={styles.text}>{words`预约时间: ${receivingStartTimeStr}`}</Text>
    <Text style={styles.text}>{words`仓库名称: ${warehouseName}`}</Text>
    <View style={styles.code}>
      <QrCode value={String(bookId)} size={100} />
    </View>
    <Barcode value={String(bookId)} barWidth={2} height={40} />
    <Text style={styles.id}>{words`预约单ID:${bookId}`}</Text>
  </View>
);

/**
 * The card's width of 300 less 16 of padding on both sides leaves 268 for the codes. Keep this in
 * mind when raising `barWidth`, as the barcode grows with it. The texts stretch because the card
 * would otherwise centre them.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: {
    width: 300,
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    borderRadius: 8,
    paddingVertical: 20,
    paddingHorizontal: 16,
  },
  text: { alignSelf: 'stretch', fontSize: 14, lineHeight: 22, color: color.fontColor },
  code: { marginVertical: 24 },
  id: { marginTop: 8, fontSize: 15, color: color.fontColor },
  line: { width: 1, height: 28, backgroundColor: '#FFFFFF' },
});
