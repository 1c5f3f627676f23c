/*
 * Shows the widgets of the figures pages with fixed sample data, and below them the whole older
 * statistics screen. The widgets render at once, while the screen waits for the sample session.
 * Count then mounts the screen in a box of fixed height and starts it by hand through its ref.
 */
import { type History, history, type LifeCycle } from '@zv/host';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NewCount } from '../../../../apps/supplier/src/features/figures/count/NewCount';
import { DiagnosticForm } from '../../../../apps/supplier/src/features/figures/widgets/DiagnosticForm';
import { DiagnosticResult } from '../../../../apps/supplier/src/features/figures/widgets/DiagnosticResult';
import {
  ClassicRealTimeItem,
  RealTimeItem,
} from '../../../../apps/supplier/src/features/figures/widgets/RealTimeItem';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { useSampleSession } from '../sampleSession';

/**
 * def1 and def2 take numbers as well as finished text such as '99%'; '-' fills the place of a
 * figure.
 */
const diagnosis = [
  { reportTypeName: '销售金额', def1: 98.2, def2: 91 },
  { reportTypeName: '满足率', def1: '99%', def2: '97%' },
  { reportTypeName: '晚点率', def1: '1%', def2: '-' },
  { reportTypeName: '投诉率', def1: '0.2%', def2: '0.4%' },
];
const today = { title: '下单商户数', value: 128, percent: 12.5 };
const noYesterday = { title: '下单数量', value: 1608, percent: '-' };

/** The older statistics screen has no tab and no route. */
function Count() {
  const screen = useRef<LifeCycle>(null);
  // Nothing navigates to this screen here, so its appear hook is called by hand. React sets the
  // ref before effects run, and the empty dependency list makes it one call per mount.
  useEffect(() => screen.current?.componentDidAppear?.(), []);
  return (
    <View style={styles.phone}>
      <NewCount ref={screen} history={history as History} />
    </View>
  );
}

/**
 * The hook is called on every render, whatever its result; just the mounting of Count depends on
 * it, so the screen's appear hook runs after the session is there.
 */
const Demo = () => (
  <>
    <Piece name="DiagnosticResult">
      <DiagnosticResult score={72} />
    </Piece>
    <Piece name="DiagnosticForm">
      <DiagnosticForm month={1} data={diagnosis} classList={[{ name: '蔬菜' }, { name: '水果' }]} />
    </Piece>
    <Piece name="RealTimeItem" style={styles.row}>
      <RealTimeItem item={today} selected left style={styles.third} onClick={() => {}} />
      <ClassicRealTimeItem item={noYesterday} style={styles.third} />
    </Piece>
    {useSampleSession() ? <Count /> : null}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  third: { width: '45%' },
  phone: { height: 720, marginHorizontal: -16 },
});

export default { name: 'NewCount', kit: 'app', Demo } satisfies GalleryEntry;
