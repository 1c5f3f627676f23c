import { host } from '@zv/host';
import { useState } from 'react';
import { Platform } from 'react-native';
import type { SupplierLoan } from '../menus/loanRoute';
import {
  answerFirstNotice,
  fetchFirstNotice,
  fetchForcedMessages,
  fetchHome,
  fetchLoanSwitch,
  type HomeData,
  markMessagesRead,
  type PendingTask,
  type PlatformMessage,
  type WeekTotal,
} from './api';

interface HomeState {
  refreshing: boolean;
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
  home: {},
  week: { headerDef: '', headerCircleRatio: '' },
  msgList: [],
  noticeVisible: false,
  msgNum: 0,
  agreementVisible: false,
  isShowZehengLoan: false,
};

/** The weekly figures of the home data; without any week the earlier ones stay. */
function weekFigures(weeks: WeekTotal[] | undefined): HomeState['week'] | undefined {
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

/** `postMethod` has told the user of a transport failure; nothing else changes. */
const quietly = (work: Promise<unknown>) => void work.catch(() => {});

/** All that the home tab shows. Each load applies its own answer when it comes. */
export function useHomeData() {
  const [state, setState] = useState(start);
  const change = (part: Partial<HomeState>) => setState(current => ({ ...current, ...part }));

  async function loadHome() {
    change({ refreshing: true });
    try {
      const home = (await fetchHome()) ?? {};
      setState(current => ({
        ...current,
        home,
        week: weekFigures(home.supplierStatistics?.statisticsData) ?? current.week,
      }));
    } finally {
      change({ refreshing: false });
      setTimeout(() => host.SplashScreen?.hide(), 0);
    }
  }

  async function loadMessages() {
    const { forceMsgList = [], redPointSize = 0 } = (await fetchForcedMessages()) ?? {};
    change({ msgList: forceMsgList, noticeVisible: forceMsgList.length > 0, msgNum: redPointSize });
  }

  async function loadFirstNotice() {
    change({ agreementVisible: Boolean((await fetchFirstNotice())?.isFirstNotice) });
  }

  /** Android shows the loan entries without asking. */
  async function loadLoanSwitch() {
    const answer = Platform.OS === 'ios' ? await fetchLoanSwitch().catch(() => null) : { ZEHENG_SHOW: 'yes' };
    change({ isShowZehengLoan: answer?.ZEHENG_SHOW === 'yes' });
  }

  return {
    ...state,
    tasks: state.home.waitTaskList ?? ([] as PendingTask[]),
    supplierLoan: state.home.supplierLoan as SupplierLoan | undefined,
    refresh: () => quietly(loadHome()),
    loadAll() {
      for (const load of [loadHome, loadMessages, loadFirstNotice, loadLoanSwitch]) quietly(load());
    },
    hideNotices: () => change({ noticeVisible: false }),
    /** The server may refuse to mark them: they come back with the next load then. */
    readNotices: () =>
      quietly(
        markMessagesRead(state.msgList.map(({ id }) => id)).then(() => change({ noticeVisible: false })),
      ),
    answerAgreement: (isAgree: 0 | 1) =>
      quietly(answerFirstNotice(isAgree).then(answer => answer?.code && change({ agreementVisible: false }))),
  };
}
