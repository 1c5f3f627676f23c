import { Toast } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import { useRef, useState } from 'react';
import { GetDateStr } from '../../core/format/dates';
import { isUnanswered } from '../../core/server/refusals';
import { tellFailure } from '../../core/server/telling';
import { usePages } from '../../ui/lists/usePages';
import { useAnswer } from '../../ui/useAnswer';
import { useDeviceEvent } from '../../ui/useDeviceEvent';
import { useSubmit } from '../../ui/useSubmit';
import { useToday } from '../../ui/useToday';
import { type VisitTask, visitNodeService } from './api';
import { all, visitRecorded } from './states';
import type { Outcome } from './useVisitRecord';

const limit = 6;
const sending = '请求中';
const unlessAll = (code: number) => (code === all ? undefined : code);
const isOf = (code: number, chosen: number) => chosen === all || code === chosen;

interface Filter {
  /** Undefined until the user chooses a day. The list then shows today. */
  selectDate?: string;
  visitStatus: number;
  dealStatus: number;
}

/** The visits of a day, its figures, and the days with visits. It sends no request before `start`. */
export function useVisits() {
  // Each choice makes a new object, so that choosing the same filter again reloads the list.
  const [filter, setFilter] = useState<Filter>({ visitStatus: all, dealStatus: all });
  const today = useToday();
  const selectDate = filter.selectDate ?? GetDateStr(0, today.now);
  const [daysTaskTags, setDaysTaskTags] = useState<string[]>([]);
  const taskId = useRef<VisitTask['id']>(undefined);
  const [isStarted, setStarted] = useState(false);

  async function fetchPage(page: number): Promise<VisitTask[] | null> {
    // If the day's figures have failed, they are loaded again together with the rows.
    if (summary.hasFailed) void summary.reload();
    const { visitStatus, dealStatus } = filter;
    // The server no longer lists visits that have left the filter since, so the next page begins earlier.
    const gone = list.pages.state.rows.filter(
      row => !isOf(row.visitStatus, visitStatus) || !isOf(row.dealStatus, dealStatus),
    ).length;
    return visitNodeService.getList({
      sortType: 1,
      visitDate: selectDate,
      visitStatus: unlessAll(visitStatus),
      dealStatus: unlessAll(dealStatus),
      limit,
      offset: page === 1 ? 0 : (page - 1) * limit - gone,
    });
  }
  const about = [filter, filter.selectDate ?? today];
  const { list, answer, reload } = usePages(fetchPage, about, { isEndless: true, waits: true });
  const summary = useAnswer(
    async () => (await visitNodeService.getInfo({ visitDate: selectDate })) ?? {},
    [selectDate],
    // If the rows have failed too, the list already shows it.
    { waits: true, showsFailure: answer === undefined },
  );
  const marks = useAnswer(() => visitNodeService.getDaysTask(GetDateStr()), [], {
    waits: true,
    onAnswer: days => days?.length && setDaysTaskTags(days),
  });

  function start() {
    setStarted(true);
    void reload();
    void summary.reload();
    void marks.reload();
  }

  /** When an answer arrives, the user may have chosen another day, which has a list of its own. */
  const latest = useRef(list);
  latest.current = list;

  /** The newest question about each visit. Answers to older ones don't know the user's last step. */
  const questions = useRef(new Map<VisitTask['id'], Promise<unknown>>());

  function changeRow(id: VisitTask['id'], change: Partial<VisitTask>) {
    questions.current.delete(id);
    latest.current.pages.change(row => (row.id === id ? { ...row, ...change } : row));
  }
  useDeviceEvent(visitRecorded, (outcome: Outcome) => changeRow(outcome.id, outcome));

  /** Loads the visit that the user last tapped, and updates its row. */
  async function refreshRow() {
    const id = taskId.current;
    if (id === undefined) return;
    const question = visitNodeService.getDetail(id).catch(() => undefined);
    questions.current.set(id, question);
    const now = await question;
    if (!now || questions.current.get(id) !== question) return;
    const { visitStatus, dealStatus, imageUrl, dealMoney, remark } = now;
    const recorded = Object.entries({ imageUrl, dealMoney, remark }).filter(([, value]) => value);
    changeRow(id, { visitStatus, dealStatus, ...Object.fromEntries(recorded) });
  }
  function returned() {
    if (!isStarted) return;
    void marks.reload();
    // After midnight, the new day's visits and figures load by themselves.
    if (!filter.selectDate && today.isOver()) return;
    void refreshRow();
    void summary.reload();
  }

  /** The row's next step doesn't wait for the day's figures. */
  function showOutcome() {
    void summary.reload();
    return refreshRow();
  }
  const [goOn] = useSubmit(
    async ({ id, visitStatus }: VisitTask) => {
      const step = visitStatus === 0 ? visitNodeService.signIn : visitNodeService.finish;
      try {
        const answer = await loadingToast.during(step(id), sending);
        Toast.success(answer || '提交成功', 1, null, false);
      } catch (failure) {
        // A refused step may already be done. `showOutcome` then shows the next step.
        if (isUnanswered(failure)) throw failure;
        tellFailure(failure, { awaits: true });
        return showOutcome();
      }
      changeRow(id, { visitStatus: visitStatus + 1 });
      void showOutcome();
    },
    { reload: showOutcome },
  );

  return {
    ...filter,
    selectDate,
    list,
    summary: summary.answer,
    daysTaskTags,
    isStarted,
    start,
    returned,
    /** Called when the list has stopped scrolling near its end. */
    reachEnd() {
      const { pages } = list;
      // Without the day's figures the number of visits is unknown, so there may be more.
      const isWhole = pages.state.rows.length >= (summary.answer?.sum ?? Number.POSITIVE_INFINITY);
      if (!isWhole && !pages.state.failed) pages.paginate();
    },
    chooseDay(day: string) {
      setFilter(before => ({ ...before, selectDate: day }));
      if (day === selectDate) void summary.reload();
    },
    chooseVisitStatus(visitStatus: number) {
      setFilter(before => ({ ...before, visitStatus }));
      void summary.reload();
    },
    chooseDealStatus: (dealStatus: number) => setFilter(before => ({ ...before, dealStatus })),
    /** Remembers the visit that the user has tapped, so that its row can be updated. */
    remember(id: VisitTask['id']) {
      taskId.current = id;
    },
    goOn,
  };
}
