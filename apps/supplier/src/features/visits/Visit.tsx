/*
 * Shows one day's visits with the day's figures on top, and leads from a task to the form or the
 * record that fits its state. The data, filters and paging live in useVisits; this screen passes
 * user actions to it and draws what it returns. Nothing is started until a commitment has been
 * agreed to, now or on an earlier run. Until then, and on a day whose sum is 0, only the head is
 * drawn in a plain scroll view, without filters or list.
 */
import { type ScreenProps, storage, useLifeCycle } from '@zv/host';
import { Menu, type MenuBuilder } from '@zv/legacy-kit';
import { useEffect } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  ScrollView,
  View,
} from 'react-native';
import { CalendarPopup } from '../../ui/calendar/CalendarPopup';
import { tellMistake } from '../../ui/form/tellMistake';
import { SCMImageHeader } from '../../ui/headers/SCMImageHeader';
import { RefreshList } from '../../ui/lists/RefreshList';
import { blocks } from '../../ui/theme/blocks';
import type { VisitTask } from './api';
import { askForCommitment, showHelp } from './letter';
import { HelpIcon } from './pictures';
import { dayStateOf, unDealText } from './states';
import { useVisits } from './useVisits';
import { VisitCard } from './VisitCard';
import { VisitFilters } from './VisitFilters';
import { VisitHead } from './VisitHead';
import { withWatermark } from './withWatermark';

/**
 * The storage key of the user's consent. Under another key, everybody would be asked again.
 */
const agreement = 'agreeLaw';
/** In points. When the list stops scrolling this close to its end, it loads the next page. */
const nearEnd = 50;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

declare module '@zv/host' {
  interface ScreenParams {
    /**
     * Runs after the header's back button has called goBack. Refusing the commitment also goes
     * back, but without this call.
     */
    Visit: { callback?: () => void };
  }
}

interface Props extends ScreenProps<'Visit'> {
  menu: MenuBuilder;
}

function VisitList({ ref, history, params, menu }: Props) {
  const visits = useVisits();
  const { selectDate, summary, list } = visits;
  const day = dayStateOf(selectDate);

  // The empty dependency list makes this run once per mount, so a new render never asks for the
  // commitment again.
  useEffect(() => {
    async function checkLawInfo() {
      // A failed read counts as no consent, so the question is asked again rather than skipped.
      // When the user agrees, the visits start without waiting for the write; if that fails, the
      // question returns next time.
      if (await storage.getItem(agreement).catch(() => null)) return visits.start();
      askForCommitment({
        onRefuse: () => history.goBack(),
        onAgree() {
          storage.setItem(agreement, true).catch(() => {});
          visits.start();
        },
      });
    }
    void checkLawInfo();
  }, []);
  useLifeCycle(ref, { componentDidAppear: visits.returned });

  // Moves a visit one step on. The step is the text of the pressed button, and it matters only at
  // visitStatus 2, where the card offers two buttons.
  function changeVisitStatus(task: VisitTask, step: string) {
    const { id: taskID, visitStatus } = task;
    // Comes before the checks, so the id is noted for a refused day and for the steps that open no
    // form too.
    visits.remember(taskID);
    if (day.refusal) return tellMistake(day.refusal);
    if (visitStatus !== 2) return void visits.goOn(task);
    // Compares with the same constant that VisitCard passes as the button's text; a separate
    // literal there would open the wrong form.
    history.push(step === unDealText ? 'VisitUnDeal' : 'VisitDeal', { taskID });
  }

  function openDetail({ dealStatus, dealMoney, imageUrl, remark }: VisitTask) {
    // The detail screen gets no status and tells a deal by its dealMoney alone. The amount is
    // therefore passed on for dealStatus 1 only, or a visit without a deal could show as one.
    const record = dealStatus === 1 ? { dealMoney, imageUrl, remark } : { remark };
    history.push('VisitDealDetail', record, { nativeConfig: { fullScreen: true, isTextBlack: true } });
  }

  const openCalendar = () =>
    CalendarPopup.popup({
      value: selectDate,
      tagDays: visits.daysTaskTags,
      onPress: chosen => visits.chooseDay(String(chosen)),
    });

  function rest({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }: ScrollEvent) {
    // With content 2000 points high in a window of 700, the next page is asked for from an offset
    // of 1250: 1250 + 700 = 2000 - 50. Content shorter than the window meets the condition at
    // once.
    if (contentOffset.y + layoutMeasurement.height >= contentSize.height - nearEnd) visits.reachEnd();
  }

  // Built once for both layouts below. Without loaded rows the day's state is left out, and the
  // head shows no tag.
  const head = (
    <VisitHead
      date={selectDate}
      day={list.pages.state.rows.length > 0 ? day : undefined}
      summary={summary}
      onPressDate={openCalendar}
    />
  );
  return (
    <View style={blocks.page}>
      <SCMImageHeader
        title="我的拜访"
        roundedCornerRadius={0}
        shadow={false}
        statusBar={Platform.OS === 'ios'}
        onPressLeft={() => {
          history.goBack();
          params.callback?.();
        }}
        right={
          <Pressable accessibilityRole="button" accessibilityLabel="帮助" hitSlop={14} onPress={showHelp}>
            <HelpIcon />
          </Pressable>
        }
      />
      {summary?.sum === 0 || !visits.isStarted ? (
        <ScrollView>{head}</ScrollView>
      ) : (
        <RefreshList
          {...list}
          refreshable={false}
          autoPagination={false}
          keyExtractor={({ id }) => String(id)}
          header={() => (
            <>
              {head}
              <VisitFilters menu={menu} {...visits} />
            </>
          )}
          item={task => (
            <VisitCard
              task={task}
              onStep={step => changeVisitStatus(task, step)}
              onDetail={() => openDetail(task)}
            />
          )}
          onMomentumScrollEnd={rest}
          onScrollEndDrag={event => {
            // On Android the event has no target offset, so the end is checked as soon as the
            // finger lifts, and again when momentum stops.
            const { contentOffset, targetContentOffset } = event.nativeEvent;
            // iOS reports no momentum if the list doesn't move on after the finger lifts.
            if (!targetContentOffset || targetContentOffset.y === contentOffset.y) rest(event);
          }}
        />
      )}
    </View>
  );
}

/** The merchants that the supplier's staff visit on one day, and the outcome of each visit. */
export const Visit = withWatermark()(Menu(VisitList));
