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
  /** The last load brought nothing. */
  hasFailed: boolean;
  /** Some load has brought an answer. */
  isKnown: boolean;
  home: HomeData;
  /** The latest week's total and its change, and all weeks with the oldest first. */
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
  isShowZehengLoan: boolean;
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
  isShowZehengLoan: false,
};

/** The weekly figures of the home data; without any week the earlier ones stay. */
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

/** All that the home tab shows. Each load applies its own answer when it comes. */
export function useHomeData() {
  const [state, setState] = useState(start);
  const change = (part: Partial<HomeState>) => setState(current => ({ ...current, ...part }));
  const justStarted = useRef(false);
  // What was asked for before the supplier answered a dialog would bring it back.
  const latestMessages = useLatest();
  const latestFirstNotice = useLatest();

  async function loadHome() {
    change({ refreshing: true });
    try {
      const answer = await fetchHome();
      const home = answer ?? {};
      setState(current => ({
        ...current,
        home,
        hasFailed: answer === undefined,
        isKnown: current.isKnown || answer !== undefined,
        week: weekFigures(home.supplierStatistics?.statisticsData) ?? current.week,
      }));
    } catch (failure) {
      // Without any figures their place offers another try.
      if (state.week.xListData) tellFailure(failure);
      change({ hasFailed: true });
    } finally {
      change({ refreshing: false });
      setTimeout(() => host.SplashScreen?.hide(), 0);
    }
  }

  /** One dialog at a time: the notices wait until it is known whether the contract comes first. */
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

  /** Android shows the loan entries without asking. */
  async function loadLoanSwitch() {
    const answer = Platform.OS === 'ios' ? await fetchLoanSwitch().catch(() => null) : { ZEHENG_SHOW: 'yes' };
    change({ isShowZehengLoan: answer?.ZEHENG_SHOW === 'yes' });
  }

  /** The tab bar reports the appearance of a page that it has just built: the loads are under way then. */
  function loadAll() {
    if (justStarted.current) return;
    justStarted.current = true;
    queueMicrotask(() => {
      justStarted.current = false;
    });
    const firstNotice = loadFirstNotice();
    // What else belongs to the page comes with the next load.
    for (const load of [loadHome(), firstNotice, loadMessages(firstNotice), loadLoanSwitch()])
      load.catch(() => {});
  }

  /** They close also when they can't be marked, and come back with the next load then. */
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
