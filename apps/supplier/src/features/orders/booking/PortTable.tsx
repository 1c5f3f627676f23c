import { Resting } from '@zv/phone';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { words } from '../../../core/format/words';
import { ActionButton } from '../../../ui/ActionButton';
import { EmptyView } from '../../../ui/EmptyView';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { useSubmit } from '../../../ui/useSubmit';
import type { ReceivePort } from './api';
import { listEnd } from './rowStyles';

interface Props {
  ports: ReceivePort[];
  /** Until it has ended, the buttons of all other ports are disabled. */
  onBooking: (port: ReceivePort) => Promise<unknown>;
}

/** The free times at a warehouse's ports on one day, each with its button. */
export function PortTable({ ports, onBooking }: Props) {
  // Another day gets a new table, which doesn't wait for this one's booking.
  const [book, busy] = useSubmit(onBooking);
  const [tapped, setTapped] = useState<ReceivePort>();
  if (ports.length === 0) return <EmptyView style={styles.fill} />;
  return (
    <ScrollView style={styles.fill} contentContainerStyle={listEnd}>
      <View style={[styles.row, styles.head]}>
        {['收货口名称', '开始时间', '结束时间', ''].map(title => (
          <Text key={title} style={[styles.cell, styles.grey]}>
            {title}
          </Text>
        ))}
      </View>
      {/* After a refused booking other ports can stand where the user was about to tap. */}
      <Resting after={ports}>
        {ports.map(port => (
          <View
            key={`${port.receivePortId}/${port.beginStr}`}
            style={[styles.row, port === tapped && styles.tapped]}
          >
            <Text style={styles.cell}>{port.receivePortName}</Text>
            <Text style={styles.cell}>{port.beginStr}</Text>
            <Text style={styles.cell}>{port.endStr}</Text>
            <View style={[styles.cell, styles.button]}>
              <ActionButton
                title="预约"
                accessibilityLabel={words`预约 ${port.receivePortName} ${port.beginStr}`}
                look="outlined"
                disabled={busy && port !== tapped}
                style={styles.narrow}
                onPress={() => {
                  setTapped(port);
                  void book(port);
                }}
              />
            </View>
          </View>
        ))}
      </Resting>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 58,
    paddingRight: 15,
    backgroundColor: '#FFFFFF',
    ...blocks.ruleBelow,
  },
  tapped: { backgroundColor: '#EFFBF4' },
  head: { minHeight: 40 },
  cell: { flex: 1, textAlign: 'center', fontSize: 14, color: color.fontColor, paddingHorizontal: 4 },
  grey: { ...blocks.grey, fontSize: 13 },
  button: { alignItems: 'flex-end', paddingHorizontal: 0 },
  narrow: { minWidth: 68 },
});
