import { appTheme } from '@zv/app-theme';
import dayjs from 'dayjs';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../../ui/Arrow';
import type { HeldCertificate } from '../certificates';
import { DocumentHead, DocumentPicture } from '../documents/DocumentField';
import { DayPicker } from './DayPicker';
import { Group } from './StepPage';

interface Props extends HeldCertificate {
  /** Where the block stands, for `useForm`. */
  place: Ref<View>;
  title: string;
  /** At the right of the title. */
  link: ReactNode;
  onPic: (fileId: string) => void;
  /** The start of the day in milliseconds. */
  onEndTime: (endTime: number) => void;
  /** Between the picture and the last day. */
  children?: ReactNode;
}

/** One certificate: its picture and the day on which it ends. */
export const CertificateBlock = ({ place, title, link, pic, endTime, onPic, onEndTime, children }: Props) => {
  const day = endTime === undefined ? undefined : dayjs(endTime).format('YYYY-MM-DD');
  return (
    <Group ref={place}>
      <DocumentHead title={title}>{link}</DocumentHead>
      <DocumentPicture value={pic} onChange={onPic} />
      {children}
      <DayPicker day={day} onChange={chosen => onEndTime(dayjs(chosen).valueOf())}>
        <View style={styles.row}>
          <Text style={styles.text}>有效期</Text>
          <Text style={[styles.text, styles.day, !day && styles.open]}>{day ?? '请选择日期'}</Text>
          <Arrow size={8} color="#999999" />
        </View>
      </DayPicker>
    </Group>
  );
};

const styles = StyleSheet.create({
  row: { height: 49, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
  text: { fontSize: 15, lineHeight: 21, color: appTheme.$color_text_base },
  day: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  open: { color: '#999999' },
});
