import type { FineRecord } from './api';

export const longestReason = 200;
const tooLong = `申诉原因最多${longestReason}字`;
export const mostPictures = 15;

export const outcomes = [
  { key: 'revert', label: '撤销处罚', appealType: 1 },
  { key: 'adjust', label: '接受扣分但调整扣款', appealType: 2 },
] as const;
export type Outcome = (typeof outcomes)[number];

export interface AppealDraft {
  appealReason: string;
  /** File ids. */
  pictures: string[];
  outcome: Outcome['key'];
  /** As typed. */
  modifyMoney: string;
}

export const emptyAppeal: AppealDraft = {
  appealReason: '',
  pictures: [],
  outcome: 'revert',
  modifyMoney: '',
};

/** The first thing that keeps an appeal from being sent. */
export function appealMistake({ appealReason, pictures, outcome, modifyMoney }: AppealDraft) {
  if (!appealReason) return '请填写申诉原因';
  if (appealReason.length > longestReason) return tooLong;
  if (pictures.length === 0) return '必须上传附件';
  if (outcome !== 'adjust') return undefined;
  if (!modifyMoney) return '请填写调整的扣款金额';
  return /^\d+$/.test(modifyMoney) ? undefined : '扣款金额只能为正整数';
}

const tips: Record<string, string> = {
  1: '支持电子签到功能的供应商，纸质签到不能作为晚点申诉证据。不可抗力原因晚点申诉（疫情、天灾，政府封路）需提供水印照片或者相关证明照片',
  2: '请提供本次罚单申诉所需的该批次送货单单据照片或其他证据',
};

/** What counts as evidence against a fine of this group. */
export const evidenceTips = ({ groupId }: FineRecord): string | undefined => tips[String(groupId)];
