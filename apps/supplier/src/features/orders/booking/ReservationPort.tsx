import type { ScreenProps } from '@zv/host';
import { List, Modal, Picker, Toast, withModal } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { DeviceEventEmitter, StyleSheet, Text, View } from 'react-native';
import { plus } from '../../../core/format/decimals';
import { words } from '../../../core/format/words';
import { inTime } from '../../../core/inTime';
import { reasonOf } from '../../../core/server/refusals';
import { Answered } from '../../../ui/Answered';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { colors } from '../../../ui/theme/colors';
import { useAnswer } from '../../../ui/useAnswer';
import { type BookingSku, bookPort, preOccupyPorts, type ReceivePort, type ReservationParams } from './api';
import { linesBooked } from './bookedLines';
import { DayIcon, DepartureIcon, UnloadIcon } from './icons';
import { PortTable } from './PortTable';

const unloading = [
  { label: '不需要', value: 0 },
  { label: '需要', value: 1 },
];
/** A delivery that is booked again comes without its total. */
const sumOf = (goods: BookingSku[] = []) => Number(plus(...goods.map(({ amount }) => amount)));
const successSeconds = 2;
const pass = (seconds: number) => new Promise<void>(resolve => setTimeout(resolve, seconds * 1000));

/** When the port opens on the delivery's day. */
function openingOf({ beginStr }: ReceivePort, day: Dayjs): Dayjs {
  const [hour, minute] = (beginStr ?? '').split(':').map(Number);
  return day.hour(hour ?? 0).minute(minute ?? 0);
}

/**
 * When no answer came, the booking may have been made: the user is told to check before booking again.
 * Resolves when the user stays on the page.
 */
const tellFailure = (failure: unknown, showBooked?: () => void) =>
  new Promise<void>(resolve => {
    const stay = () => resolve();
    const serversWord = reasonOf(failure);
    if (serversWord) return Modal.alert('预约失败', serversWord, [{ text: '确定', onPress: stay }]);
    const wayOut = showBooked ? [{ text: '查看已预约', onPress: showBooked }] : [];
    Modal.alert('预约结果未知', '网络中断，预约可能已经成功。请先到“已预约”中核对，以免重复预约。', [
      { text: '取消', onPress: stay },
      ...wayOut,
    ]);
  });

declare module '@zv/host' {
  interface ScreenParams {
    ReservationPort: ReservationParams;
  }
}

/** The choice of a receiving port, and of the time there, for one delivery. */
function Screen({ history, params }: ScreenProps<'ReservationPort'>) {
  const { skuList, globalWarehouseId, warehouseName, amount, callback, showBooked } = params;
  // Read once, so that `day` and `setOut` are equal: a port that opens this very minute can be booked.
  const [now] = useState(() => dayjs());
  const [latestDay] = useState(() => now.add(3, 'day'));
  const [day, setDay] = useState(() => now.add(1, 'day'));
  const [setOut, setSetOut] = useState(day);
  const [unloadType, setUnloadType] = useState(1);
  const delivery = { globalWarehouseId, skuList };
  const usable = useAnswer(() => preOccupyPorts({ ...delivery, date: day.unix() }), [day], {
    onFailure: 'clear',
  });

  async function onBooking(port: ReceivePort) {
    if (setOut.isAfter(openingOf(port, day))) {
      Modal.alert('', '预计发车时间不能超过预约送货时间，请重新选择');
      return;
    }
    const booking = bookPort(port, {
      ...delivery,
      date: day.unix(),
      preBookingUUId: usable.answer?.token ?? '',
      unloadType,
      setOutTime: setOut.unix(),
    });
    const isBooked = await loadingToast
      .during(booking)
      .catch(failure => tellFailure(failure, showBooked && (() => showBooked(history))));
    // This request ends the token of the old ports: until its answer no port can be booked.
    if (!isBooked) return inTime(usable.reload()).catch(() => {});
    DeviceEventEmitter.emit(linesBooked, skuList);
    const time = words`${day.format('YYYY-MM-DD')} ${port.beginStr}`;
    Toast.success(`预约成功\n${time}`, successSeconds, null, true);
    await pass(successSeconds);
    history.goBack();
    callback?.();
  }

  return (
    <View style={blocks.page}>
      <SCMHeader title={warehouseName} styles={wideTitle} roundedCornerRadius={0} />
      <View style={styles.band}>
        <Text style={styles.half}>{words`送货量：${amount ?? sumOf(skuList)}`}</Text>
        <View style={styles.divider} />
        <Picker.DatePicker
          hitSlop={0}
          mode="date"
          minDate={now}
          maxDate={latestDay}
          value={day}
          onOk={(date: Date) => setDay(dayjs(date))}
          style={styles.main}
        >
          <View style={styles.day}>
            <DayIcon />
            <Text style={styles.dayText}>{day.format('YYYY-MM-DD')}</Text>
          </View>
        </Picker.DatePicker>
      </View>
      <List style={styles.list}>
        {/* Without `hitSlop`, a row doesn't take touches that are meant for the next one. */}
        <Picker
          hitSlop={0}
          data={[unloading]}
          value={unloadType}
          onOk={([chosen]) => setUnloadType(Number(chosen))}
        >
          <List.Item thumb={<UnloadIcon />} extra={unloading[unloadType]!.label} arrow="right" styles={white}>
            泽沃卸货
          </List.Item>
        </Picker>
        <Picker.DatePicker
          hitSlop={0}
          mode="date-minute"
          minDate={now}
          maxDate={latestDay}
          value={setOut}
          onOk={setSetOut}
        >
          <List.Item
            thumb={<DepartureIcon />}
            extra={setOut.format('YYYY-MM-DD HH:mm')}
            arrow="right"
            styles={white}
          >
            发车时间
          </List.Item>
        </Picker.DatePicker>
      </List>
      <Answered asked={usable}>{({ ports }) => <PortTable ports={ports} onBooking={onBooking} />}</Answered>
    </View>
  );
}

/** `withModal` draws its pickers and alerts. */
export const ReservationPort = withModal(Screen);

/** Wide enough for the end of a warehouse's name, where the names differ. */
const wideTitle = { headerTitle: { flex: 6 } };
const white = { item: { backgroundColor: '#FFFFFF' } };

const styles = StyleSheet.create({
  main: { flex: 1 },
  band: { flexDirection: 'row', alignItems: 'center', height: 52, backgroundColor: '#FFFFFF' },
  half: { flex: 1, textAlign: 'center', fontSize: 15, color: color.fontColor },
  divider: { width: 1, height: 20, backgroundColor: colors.$borderC },
  day: { height: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dayText: { fontSize: 15, color: color.theme },
  list: { marginVertical: 10 },
});
