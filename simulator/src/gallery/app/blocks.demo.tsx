/*
 * Lays out the small building blocks of the app's pages, each in a `Piece` under its name, with
 * sample values in place of answers from a server. Nothing here keeps state and the buttons do
 * nothing when pressed. The blocks are shown in the settings they are meant for: fields inside a
 * card, bars across the full width, badges on a box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../../apps/supplier/src/ui/ActionButton';
import { Answered } from '../../../../apps/supplier/src/ui/Answered';
import { BarButton, BottomBar } from '../../../../apps/supplier/src/ui/BottomBar';
import { CornerBadge } from '../../../../apps/supplier/src/ui/CornerBadge';
import { CountdownText } from '../../../../apps/supplier/src/ui/CountdownText';
import { DeadlineText } from '../../../../apps/supplier/src/ui/DeadlineText';
import { EmptyView } from '../../../../apps/supplier/src/ui/EmptyView';
import { Facts } from '../../../../apps/supplier/src/ui/Facts';
import { Field } from '../../../../apps/supplier/src/ui/Field';
import { FigureRow } from '../../../../apps/supplier/src/ui/FigureRow';
import { Loading } from '../../../../apps/supplier/src/ui/Loading';
import { SectionCard } from '../../../../apps/supplier/src/ui/SectionCard';
import { SpacingView } from '../../../../apps/supplier/src/ui/SpacingView';
import { StatusTag } from '../../../../apps/supplier/src/ui/StatusTag';
import { StepBar } from '../../../../apps/supplier/src/ui/StepBar';
import { ThemedCard } from '../../../../apps/supplier/src/ui/ThemedCard';
import { blocks } from '../../../../apps/supplier/src/ui/theme/blocks';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * In whole seconds, as `Date.now()` gives milliseconds. 93,900 seconds are 1 day, 2 hours and 5
 * minutes, so the deadline has days as well as hours to show. It is fixed when the module loads,
 * so the time left shrinks while the page stays open and starts again after a reload.
 */
const tomorrow = Math.floor(Date.now() / 1000) + 93_900;
/**
 * The values are finished text, with commas and two decimals already in place. They add up as on a
 * real bill: 24,118.90 less a rebate of 100.00 leaves 24,018.90, the figure marked as the main
 * one.
 */
const figures = [
  { label: '订单金额', value: '24,118.90' },
  { label: '返利金额', value: '100.00' },
  { label: '账单金额', value: '24,018.90', isMain: true },
];
/**
 * A request that has ended without an answer: it no longer waits, has failed and was never loaded.
 * `reload` resolves at once and changes nothing, so `Answered` keeps showing the failure however
 * often it is asked to try again.
 */
const failed = { isWaiting: false, hasFailed: true, loads: 0, reload: async () => {} };

/**
 * Something for `CornerBadge` to sit on, since a badge wraps its children.
 */
const Box = () => <View style={styles.box} />;

/**
 * The name of a `Piece` must equal the name in the address, apart from case, for the page to
 * scroll there and colour the heading. The same amounts and dates recur in several pieces, which
 * makes the looks of `Field`, with and without `isApart`, easy to compare. The badges cover a
 * number, zero, text that isn't a number, and a dot without text; the texts serve as keys, so they
 * must differ.
 */
const Demo = () => (
  <>
    <Piece name="Field" about="in a list, and isApart on the page of one bill">
      <View style={[blocks.block, styles.block]}>
        <Text style={[blocks.title, blocks.ruleBelow, styles.title]}>20417521 番茄（沙瓤）</Text>
        <Field label="下单量:">12箱 / 240斤</Field>
        <Field label="商家名称:">老灶台家常菜（望京店）</Field>
        <View style={styles.columns}>
          <Field label="税率：" style={styles.half}>
            9%
          </Field>
          <Field label="税额：" style={styles.half}>
            103.50
          </Field>
        </View>
      </View>
      <View style={[blocks.block, styles.block]}>
        <Field isApart label="订单总额">
          <Text style={blocks.money}>￥24,018.90</Text>
        </Field>
        <Field isApart label="账单日期">
          2026-12-20
        </Field>
      </View>
    </Piece>
    <Piece name="Facts" about="several fields at once">
      <View style={[blocks.block, styles.block]}>
        <Facts
          isApart
          facts={[
            ['处罚单号', 'FK20261203'],
            ['发生日期', '2026/12/03'],
          ]}
        />
      </View>
    </Piece>
    <Piece name="SectionCard" about="title and state, facts, and the steps at the foot">
      <SectionCard
        title="普通账单 202612001"
        state={<StatusTag colour="#1779DC">待确认</StatusTag>}
        foot={
          <>
            <ActionButton title="有异议" look="outlined" onPress={() => {}} />
            <ActionButton title="确认" onPress={() => {}} />
          </>
        }
      >
        <Field isApart label="订单总额">
          24018.90
        </Field>
        <Field isApart label="账单日期">
          2026-12-20
        </Field>
      </SectionCard>
      <SectionCard title="只有标题" state="2026-12-20" />
    </Piece>
    <Piece name="StatusTag" style={styles.tags}>
      <StatusTag colour="#1779DC">待确认</StatusTag>
      <StatusTag colour="#F54235">已驳回</StatusTag>
      <StatusTag isFilled colour="#0DAF52">
        已收款
      </StatusTag>
    </Piece>
    <Piece name="CountdownText">
      <CountdownText time={3725} />
      <CountdownText time={3725} isUrgent />
    </Piece>
    <Piece name="DeadlineText">
      <DeadlineText deadline={tomorrow} />
    </Piece>
    <Piece name="FigureRow" about="sums under each other" style={styles.row}>
      <FigureRow figures={figures} />
    </Piece>
    <Piece name="BottomBar" about="at the foot of a page" style={styles.wide}>
      <BottomBar>
        <Text style={styles.total}>账单金额：24,018.90</Text>
        <BarButton title="有异议" colour="#FC700A" onPress={() => {}} />
        <BarButton title="确认" onPress={() => {}} />
      </BottomBar>
    </Piece>
    <Piece name="StepBar" about="steps of one width at the foot of a page" style={styles.wide}>
      <StepBar>
        <ActionButton title="申诉" look="outlined" onPress={() => {}} />
        <ActionButton title="确认" onPress={() => {}} />
      </StepBar>
    </Piece>
    <Piece name="EmptyView">
      <EmptyView />
    </Piece>
    <Piece name="Loading">
      <Loading />
    </Piece>
    <Piece name="Answered" about="what useAnswer asked for, here in vain">
      <Answered asked={failed}>{() => null}</Answered>
    </Piece>
    <Piece name="ThemedCard" about="of the newer pages">
      <ThemedCard>
        <ThemedCard.Header title="卡片" extra="更多" />
        <ThemedCard.Body>
          <Text>圆角和阴影</Text>
        </ThemedCard.Body>
      </ThemedCard>
    </Piece>
    <Piece name="CornerBadge" style={styles.badges}>
      {[3, 0, '99+'].map(text => (
        <CornerBadge key={text} text={text}>
          <Box />
        </CornerBadge>
      ))}
      <CornerBadge dot>
        <Box />
      </CornerBadge>
    </Piece>
    <Piece name="SpacingView">
      <SpacingView />
    </Piece>
  </>
);

/**
 * `wide` undoes the page's padding of 16 on both sides, so that the bars reach the edges as they
 * do at the foot of a screen. `half` lets two fields share a row equally, and `total` takes the
 * width that the buttons leave, which pushes them to the right end.
 */
const styles = StyleSheet.create({
  block: { gap: 6, paddingVertical: 12 },
  title: { paddingBottom: 10 },
  columns: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  tags: { flexDirection: 'row', gap: 8 },
  row: { padding: 12, backgroundColor: '#FFFFFF' },
  wide: { marginHorizontal: -16 },
  total: { flex: 1, padding: 16 },
  badges: { flexDirection: 'row', gap: 32, padding: 12 },
  box: { width: 32, height: 32, borderRadius: 4, backgroundColor: '#DDDDDD' },
});

/**
 * One entry for all blocks, so each component added above needs its name here as well. `BarButton`
 * has no piece of its own; it is seen inside that of `BottomBar`.
 */
export default {
  name: 'Field, Facts, SectionCard, StatusTag, CountdownText, DeadlineText, FigureRow, BottomBar, BarButton, StepBar, EmptyView, Loading, Answered, ThemedCard, CornerBadge, SpacingView',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
