/*
 * Draws one breach record as a read-only page and sends no request: what it shows comes from the
 * record handed over as `params`. The upper block gives the cost, the circumstances and the result
 * of an appeal, which `appealResult` turns into text. The card below it lists the goods through
 * `goodsFacts` and then the pictures that `evidenceOf` picks from the record. Rows and sections
 * without content are left out case by case, so two breaches can give pages of different length.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { words } from '../../../core/format/words';
import { type Fact, Facts } from '../../../ui/Facts';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { SCMImage } from '../../../ui/SCMImage';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import type { BreachRecord } from './api';
import { appealResult, evidenceOf } from './breaches';

const Important = ({ children }: { children: string }) => <Text style={styles.important}>{children}</Text>;

/** The known facts of the goods. A quality breach always shows its findings, even empty ones. */
function goodsFacts(breach: BreachRecord): Fact[] {
  const { class1Name, class2Name } = breach;
  // These two rows don't pass through `known`, so a missing description still keeps its row.
  // `isReject` may be the number 1 or the text "1"; any other value, also a missing one, reads
  // 没有拒收.
  const quality: Fact[] = [
    ['是否拒收：', Number(breach.isReject) === 1 ? '拒收' : '没有拒收'],
    ['品质状况描述：', breach.qualityDesc],
  ];
  // Drops a fact whose value is null, undefined, an empty string or the number 0.
  const known = (facts: Fact[]) => facts.filter(([, value]) => value);
  // The order here is the order on the page: goods, findings, times. A breach of type 4 that has
  // just a `skuName` gives three facts: the name and the two findings. Without `class1Name` the
  // row 分类 goes, even if `class2Name` is there.
  return [
    ...known([
      ['SKU名称：', breach.skuName],
      ['SKUID：', breach.skuId],
      ['分类：', class1Name && words`${class1Name}${class2Name}`],
    ]),
    ...(Number(breach.type) === 4 ? quality : []),
    ...known([
      ['预计送货时间：', breach.appointmentTime],
      ['实际收货时间：', breach.actualTime],
      ['迟到时长：', breach.timeLagStr],
    ]),
  ];
}

/**
 * Adds this page's parameter type to the host's own interface, which lets
 * `ScreenProps<'StatisticalFineOrder'>` type `params` as a breach.
 */
declare module '@zv/host' {
  interface ScreenParams {
    StatisticalFineOrder: BreachRecord;
  }
}

/** 单据明细: one breach with the goods that it is about. */
export function StatisticalFineOrder({ history, params: breach }: ScreenProps<'StatisticalFineOrder'>) {
  // An empty string means that there is no result to show, and the row 申诉结果 is left out.
  const result = appealResult(breach);
  // At most five. With none, the caption 图片： goes too.
  const pictures = evidenceOf(breach);
  return (
    <View style={blocks.page}>
      <SCMHeader
        title="单据明细"
        roundedCornerRadius={0}
        shadow={false}
        onPressLeft={() => history.goBack()}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Facts
            isApart
            facts={[
              ['违约金额', <Important key="money">{words`¥${breach.deductionMoney}`}</Important>],
              ['扣分', <Important key="points">{words`${breach.deductionNum}`}</Important>],
            ]}
          />
          <View style={blocks.ruleBelow} />
          <Facts
            isApart
            facts={[
              ['违约时间', breach.deductionDateStr],
              ['违约仓库', breach.globalWareName],
              ['违约类型', breach.typeName],
            ]}
          />
          <View style={blocks.ruleBelow} />
          <Facts isApart facts={[['处理意见', breach.deductionDesc]]} />
          {result !== '' && <Facts isApart facts={[['申诉结果', result]]} />}
        </View>
        <SectionCard title="违约商品">
          <Facts isLong facts={goodsFacts(breach)} />
          {pictures.length > 0 && (
            <>
              <Text style={blocks.grey}>图片：</Text>
              <View style={styles.pictures}>
                {pictures.map((picture, at) => (
                  <SCMImage key={at} imageURL={picture} style={styles.picture} />
                ))}
              </View>
            </>
          )}
        </SectionCard>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  head: {
    gap: 10,
    paddingHorizontal: 15,
    paddingTop: 4,
    paddingBottom: 14,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  important: { fontSize: 16, fontWeight: '600', color: appTheme.$global_important },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  picture: { width: 100, height: 100, marginRight: 12 },
});
