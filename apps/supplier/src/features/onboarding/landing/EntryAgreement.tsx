/*
 * Shows the agreement as scrolling text between a header and a button, and reports the applicant's
 * answer to the screen before it. Both ways out call `history.goBack`: the header passes nothing,
 * while the button passes `{ agreed: true }`. A caller therefore has to take a return without that
 * value as no consent.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { MainButton } from '../MainButton';
import { agreement } from './texts';

/** The agreement that an applicant has to accept. */
export const EntryAgreement = ({ history }: ScreenProps) => (
  <View style={styles.page}>
    <ZVHeader title="泽沃入驻协议" onPressLeft={() => history.goBack()} />
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={[styles.heading, styles.centred]}>商家基本资质提报须知</Text>
      <Text style={styles.heading}>资质提报要求：</Text>
      <Text style={styles.text}>{agreement}</Text>
    </ScrollView>
    <MainButton title="我同意" onPress={() => history.goBack({ agreed: true })} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { gap: 12, padding: 16 },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: appTheme.$color_text_base },
  centred: { textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 22, color: appTheme.$color_text_secondary },
});
