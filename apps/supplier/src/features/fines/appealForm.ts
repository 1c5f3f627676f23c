/*
 * Defines the draft of an appeal and the rules it must meet. `rulesOf` builds the list anew from a
 * draft; each rule holds a condition that is true when something is wrong, the message for it and
 * the field concerned.
 */
import type { Rule } from '../../ui/form/useForm';
import type { FineRecord } from './api';

export const longestReason = 200;
const tooLong = `申诉原因最多${longestReason}字`;
export const mostPictures = 15;

/**
 * `as const` keeps the keys literal, so `Outcome` and the draft's `outcome` follow from this list.
 */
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

export type Field = 'reason' | 'pictures' | 'money';

/**
 * Order matters for the money: an empty amount breaks both rules, and the request to fill it in
 * comes first. "12.5" breaks only the second. Under "revert" neither applies.
 */
export function rulesOf({ appealReason, pictures, outcome, modifyMoney }: AppealDraft): Rule<Field>[] {
  const isAdjusted = outcome === 'adjust';
  return [
    [!appealReason, '请填写申诉原因', 'reason'],
    [appealReason.length > longestReason, tooLong, 'reason'],
    [pictures.length === 0, '必须上传附件', 'pictures'],
    [isAdjusted && !modifyMoney, '请填写调整的扣款金额', 'money'],
    [isAdjusted && !/^\d+$/.test(modifyMoney), '扣款金额只能为正整数', 'money'],
  ];
}

/**
 * Looked up by the group as a string, so 1 and "1" find the same tip; other groups get undefined.
 */
const tips: Record<string, string> = {
  1: '支持电子签到功能的供应商，纸质签到不能作为晚点申诉证据。不可抗力原因晚点申诉（疫情、天灾，政府封路）需提供水印照片或者相关证明照片',
  2: '请提供本次罚单申诉所需的该批次送货单单据照片或其他证据',
};

/** What counts as evidence against a fine of this group. */
export const evidenceTips = ({ groupId }: FineRecord): string | undefined => tips[String(groupId)];
