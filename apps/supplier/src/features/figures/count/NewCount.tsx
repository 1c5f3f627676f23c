/*
 * Lays out the older statistics page from what `useCount` returns and keeps no state of its own.
 * Choices made in the pickers and the period row go back to the hook, which stores them and starts
 * the requests; the cards then redraw from the new answers. The city is chosen on another screen
 * and comes back as that screen's result. The target card and the sales task card each have a
 * class choice, independent of the other.
 */
import { appTheme } from '@zv/app-theme';
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { wholePercent } from '../../../core/format/decimals';
import { figure } from '../../../core/format/words';
import { Answered } from '../../../ui/Answered';
import { Button } from '../../../ui/Button';
import { NavBar } from '../../../ui/page/NavBar';
import { Page } from '../../../ui/page/Page';
import { SegmentedControl } from '../../../ui/SegmentedControl';
import { blocks } from '../../../ui/theme/blocks';
import type { Id, IndicatorItem, StatCity } from '../api';
import { ClassPicker, Opener } from '../ClassPicker';
import { classTitle, withWholeClasses } from '../classes';
import { PeriodRow } from '../PeriodRow';
import { type Period, periodTitles } from '../periods';
import { ClassicCard } from '../widgets/Card';
import { LeftNavItem } from '../widgets/LeftNavItem';
import { ClassicProgress } from '../widgets/Progress';
import { IndicatorGroups } from './IndicatorGroups';
import { TaskBlocks } from './TaskBlocks';
import { useCount, wholeClass } from './useCount';

const green = appTheme.$old_global_base;

/** The older statistics screen: indicators, the month's target, sales tasks and fines on one page. */
export function NewCount({ history, ref }: Pick<ScreenProps, 'history' | 'ref'>) {
  const count = useCount();
  const { city, period, dateKey, targetClass, taskClass } = count;
  // The first load also comes from appearing, since the hook skips its reload effect on mount.
  // Without this call the cards that wait for a reload would stay without data.
  useLifeCycle(ref, {
    componentDidAppear: count.loadAll,
    // A return without a result keeps the present city. `chooseCity` stores the city but does not
    // call `loadAll` itself.
    componentReceiveResult: (result?: StatCity) => result && count.chooseCity(result),
  });

  // Empty until the classes have been answered, so the lookups below need no check for undefined.
  const classes = count.classes.answer ?? [];
  // The entry for all classes has no second level of its own; `withWholeClasses` gives it one, so
  // choosing it yields [-1, -1]. `classTitle` can do without this entry, because it returns 全部分类
  // for a first id of -1 before it searches the list.
  const targetClasses = [{ id: wholeClass, name: '全部分类', class2List: [] }, ...classes];
  // Passes on the chosen day itself, not the key that the summary request derives from it,
  // together with the period. The detail screen has to work out its own key.
  const showIndicator = (item: IndicatorItem) =>
    history.push('StatisticalDetail', {
      item,
      cityId: city.cityId,
      supplierId: city.supplierId,
      datekeyStr: dateKey,
      periodType: period,
    });

  // The segments count from 0 and the periods from 1, hence `index + 1`. The month in the target's
  // heading is cut from the date key, so '2026-03-09' gives '03' and then 3月; this relies on the
  // YYYY-MM-DD form that the hook keeps. While no task class is chosen, the task card follows the
  // state of the classes request instead, and loaded classes stand in as an empty task list. A
  // supplier without classes thus gets the empty text of `TaskBlocks`.
  return (
    <Page style={blocks.page}>
      <NavBar
        title="统计"
        leftBtn={<LeftNavItem cityName={city.cityName} />}
        leftEvent={() => history.push('CityDistribution', { cityId: city.cityId })}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <ClassicCard titleView="数据概览">
          <View style={styles.period}>
            <PeriodRow period={period} dateKey={dateKey} color={green} onChoose={count.chooseDate}>
              <SegmentedControl
                titles={periodTitles}
                color={green}
                onValueChanged={index => count.choosePeriod((index + 1) as Period)}
              />
            </PeriodRow>
          </View>
          <Answered asked={count.indicators}>
            {groups => <IndicatorGroups groups={groups} period={period} onPress={showIndicator} />}
          </Answered>
        </ClassicCard>

        <ClassicCard
          titleView={`${Number(dateKey.slice(5, 7))}月目标达成`}
          extraView={
            <View style={styles.chooser}>
              <ClassPicker
                classes={withWholeClasses(targetClasses, wholeClass)}
                value={targetClass}
                title={classTitle(withWholeClasses(classes, wholeClass), ...targetClass, wholeClass)}
                onChoose={(...chosen) => count.setTargetClass(chosen)}
              />
            </View>
          }
        >
          <Answered asked={{ ...count.target, answer: count.target.answer ?? undefined }}>
            {({ saleMoney, realSaleMoney }) => (
              <ClassicProgress progress={wholePercent(realSaleMoney, saleMoney)} saleMoney={saleMoney} />
            )}
          </Answered>
        </ClassicCard>

        <ClassicCard
          titleView="供应商销售目标"
          extraView={
            taskClass ? (
              <Picker
                data={[classes]}
                fieldNames={{ label: 'name', value: 'id' }}
                value={[taskClass.id]}
                hitSlop={0}
                style={styles.chooser}
                onOk={([chosen]: unknown[]) =>
                  count.setTaskClass(classes.find(({ id }) => id === (chosen as Id)))
                }
              >
                <Opener>{taskClass.name}</Opener>
              </Picker>
            ) : null
          }
        >
          <Answered
            asked={taskClass ? count.tasks : { ...count.classes, answer: count.classes.answer && [] }}
          >
            {tasks => <TaskBlocks tasks={tasks} />}
          </Answered>
        </ClassicCard>

        <ClassicCard titleView="奖惩记录(近半年)" style={styles.fines}>
          <Text style={styles.fineLine}>
            罚款 <Text style={styles.fine}>{figure(count.fines.answer)}</Text>
          </Text>
          <Button
            title="查看详情"
            containerStyle={styles.button}
            style={styles.buttonText}
            onPress={() => history.push('StatisticalFine')}
          />
        </ClassicCard>
      </ScrollView>
    </Page>
  );
}

/**
 * The button's border has a fixed colour, while its text takes `green` from the theme. A change of
 * the theme colour therefore reaches only the text.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 5, paddingBottom: 30 },
  period: { paddingHorizontal: 16 },
  chooser: { maxWidth: 160, paddingHorizontal: 14 },
  fines: { paddingBottom: 32 },
  fineLine: { marginTop: 32, textAlign: 'center', fontSize: 14, color: '#333333' },
  fine: { fontSize: 24, color: '#F05353', fontVariant: ['tabular-nums'] },
  button: {
    alignSelf: 'center',
    width: 120,
    height: 44,
    marginTop: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#21B661',
    borderRadius: 22,
    backgroundColor: '#FFFFFF',
  },
  buttonText: { fontSize: 14, color: green },
});
