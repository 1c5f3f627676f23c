import { nodeRequest } from '../../core/server/clients';

type Id = number | string;

/** A merchant to visit on a day, and the outcome of the visit. */
export interface VisitTask {
  id: Id;
  merchantName?: string;
  merchantAddress?: string;
  merchantTypeName?: string;
  registerContactPerson?: string;
  /** What to talk about. */
  visitSkill?: string;
  /** 0 not visited, 1 signed in, 2 done. */
  visitStatus: number;
  /** 0 not recorded yet, 1 a deal, 2 no deal. */
  dealStatus: number;
  dealMoney?: Id | null;
  /** The file id of the merchant's order page. */
  imageUrl?: string | null;
  remark?: string | null;
}

/** The figures of a day. */
export interface VisitSummary {
  /** The number of planned visits. */
  sum?: number | null;
  finishedSum?: number | null;
  complateRate?: Id | null;
  dealAmount?: Id | null;
  orderCount?: number | null;
}

export interface VisitQuery {
  sortType: number;
  visitDate: string;
  visitStatus?: number;
  dealStatus?: number;
  limit: number;
  offset: number;
}

export interface Deal {
  id: Id;
  dealMoney: number;
  imageUrl: string;
  remark: string;
}

const visit = (id: Id) => `/visit/${encodeURIComponent(id)}`;

/** The second server's calls for visits of the supplier's staff to the platform's merchants. */
export const visitNodeService = {
  getList: (data: VisitQuery) =>
    nodeRequest<VisitTask[] | null>({ url: '/visits', method: 'POST', data: { ...data } }),
  getInfo: (data: { visitDate: string }) =>
    nodeRequest<VisitSummary | null>({ url: '/visit/info', method: 'POST', data }),
  signIn: (id: Id) => nodeRequest<string>({ url: `${visit(id)}/signIn`, method: 'PUT' }),
  finish: (id: Id) => nodeRequest<string>({ url: `${visit(id)}/finish`, method: 'PUT' }),
  submitDeal: (deal: Deal) => nodeRequest({ url: '/visit', method: 'POST', data: { ...deal } }),
  unDeal: ({ taskId, remark }: { taskId: Id; remark: string }) =>
    nodeRequest({ url: `${visit(taskId)}/unDeal`, method: 'PUT', data: { remark } }),
  getUnfinishedSum: () => nodeRequest<{ sum: number }>({ url: '/visit/taskSum' }),
  getDetail: (id: Id) => nodeRequest<VisitTask | null>({ url: visit(id) }),
  /** The days around the given one that have visits. */
  getDaysTask: (time: string) => nodeRequest<string[] | null>({ url: '/visitDaysTask', params: { time } }),
};
