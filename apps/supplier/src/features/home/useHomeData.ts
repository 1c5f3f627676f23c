import { host } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import { tellFailure } from '../../core/server/telling';
import { useLatest } from '../../ui/useLatest';
import { useGuarded, useSubmit } from '../../ui/useSubmit';
import {
  answerFirstNotice,
  fetchFirstNotice,
  fetchForcedMessages,
  fetchHome,
  fetchLoanSwitch,
  type HomeData,
  markMessagesRead,
  type PlatformMessage,
  type WeekTotal,
} from './api';

interface HomeState {
  refreshing: boolean;
  /** The last load was refused or failed. */
  hasFailed: boolean;
  /** At least one load has succeeded. */
  isKnown: boolean;
  home: HomeData;
  /** The latest week's total and its change, and the totals of all weeks, oldest first. */
  week: {
    headerDef: number | string;
    headerCircleRatio: number | string;
    xListData?: string[];
    yListData?: WeekTotal['def1'][];
  };
  msgList: PlatformMessage[];
  noticeVisible: boolean;
  msgNum: number;
  agreementVisible: boolean;
  /** Undefined until the server has answered. */
  isShowZehengLoan?: boolean;
}

const start: HomeState = {
  refreshing: false,
  hasFailed: false,
  isKnown: false,
  home: {},
  week: { headerDef: '', headerCircleRatio: '' },
  msgList: [],
  noticeVisible: false,
  msgNum: 0,
  agreementVisible: false,
};

/** The figures for the page. Undefined if the server sends no weeks: the page then keeps the old figures. */
function weekFigures(weeks?: WeekTotal[] | null): HomeState['week'] | undefined {
  const newest = weeks?.[0];
  if (!weeks || !newest) return undefined;
  const oldestFirst = [...weeks].reverse();
  return {
    headerDef: newest.def1,
    headerCircleRatio: newest.circleRatio,
    xListData: oldestFirst.map(({ weekStart }) => weekStart),
    yListData: oldestFirst.map(({ def1 }) => def1),
  };
}

/** The data of the home tab. Its requests run in parallel, and each answer is shown as soon as it arrives. */
export function useHomeData() {
  const [state, setState] = useState(start);
  const change = (part: Partial<HomeState>) => setState(current => ({ ...current, ...part }));
  const justStarted = useRef(false);
  // Only the newest request counts. An older one doesn't know what the supplier has answered since.
  const latestHome = useLatest();
  const latestMessages = useLatest();
  const latestFirstNotice = useLatest();
  const latestLoanSwitch = useLatest();

  async function loadHome() {
    change({ refreshing: true });
    try {
      await latestHome(fetchHome(), answer => {
        if (answer === undefined) return change({ refreshing: false, hasFailed: true });
        const home = answer ?? {};
        setState(current => ({
          ...current,
          refreshing: false,
          home,
          hasFailed: false,
          isKnown: true,
          week: weekFigures(home.supplierStatistics?.statisticsData) ?? current.week,
        }));
      });
    } catch (failure) {
      // Without figures, the page shows 加载失败，点击重试 in their place.
      if (state.week.xListData) tellFailure(failure);
      change({ refreshing: false, hasFailed: true });
    } finally {
      setTimeout(() => host.SplashScreen?.hide(), 0);
    }
  }

  /** The notices wait until the request for the contract has ended, since its dialog comes first. */
  const loadMessages = (firstNotice: Promise<void>) =>
    latestMessages(fetchForcedMessages(), answer => {
      const msgList = answer?.forceMsgList ?? [];
      change({ msgList, msgNum: answer?.redPointSize ?? 0 });
      const show = () => change({ noticeVisible: msgList.length > 0 });
      void latestMessages(
        firstNotice.catch(() => {}),
        show,
      );
    });

  const loadFirstNotice = () =>
    latestFirstNotice(fetchFirstNotice(), answer => {
      if (answer !== undefined) change({ agreementVisible: Boolean(answer?.isFirstNotice) });
    });

  /** Only iOS asks the server whether to show the loan. Android always shows it. */
  async function loadLoanSwitch() {
    if (Platform.OS !== 'ios') return change({ isShowZehengLoan: true });
    await latestLoanSwitch(
      fetchLoanSwitch().catch(() => null),
      answer => change({ isShowZehengLoan: answer?.ZEHENG_SHOW === 'yes' }),
    );
  }

  /** A new page calls it twice, when it is mounted and when it appears. The second call does nothing. */
  function loadAll() {
    if (justStarted.current) return;
    justStarted.current = true;
    queueMicrotask(() => {
      justStarted.current = false;
    });
    const firstNotice = loadFirstNotice();
    // `loadHome` shows its own failures. The page works without the others until the next load.
    for (const load of [loadHome(), firstNotice, loadMessages(firstNotice), loadLoanSwitch()])
      load.catch(() => {});
  }

  /** If the notices can't be marked as read, the dialog closes anyway. The next load opens it again. */
  const [readNotices, isMarking] = useGuarded(async () => {
    const ids = state.msgList.map(({ id }) => id);
    const areRead = await loadingToast.during(markMessagesRead(ids)).finally(() => {
      latestMessages.drop();
      change({ noticeVisible: false });
    });
    if (areRead) setState(current => ({ ...current, msgNum: Math.max(0, current.msgNum - ids.length) }));
  });
  const [answerAgreement, isAnswering] = useSubmit(
    async (isAgree: 0 | 1) => {
      if (!(await loadingToast.during(answerFirstNotice(isAgree)))) return false;
      latestFirstNotice.drop();
      change({ agreementVisible: false });
    },
    { reload: loadFirstNotice },
  );

  return {
    ...state,
    refresh: () => void loadHome(),
    loadAll,
    hideNotices: () => change({ noticeVisible: false }),
    readNotices,
    answerAgreement,
    isMarking,
    isAnswering,
  };
}
