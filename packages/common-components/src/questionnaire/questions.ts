import type { ReactNode } from 'react';
import type { GoodRecord } from '../cards/goods/Good';

// The data that a host passes to an answer sheet and gets back. The names come from the survey's server.

export type OptionId = string | number;

export interface Option {
  id: OptionId;
  optionName: string;
  /**
   * The additional input for a chosen option: "input", "range", "calendar", "camera", or another one that the
   * host draws with `actionView`.
   */
  act?: string | null;
  optionExt?: {
    /** The answer can't be sent before the act is filled in. */
    whetherRequired?: boolean | number | null;
    /** 1: the option can only be chosen alone. */
    whetherExclusive?: number | null;
    /** 0: the option isn't shown. */
    whetherDisplay?: number | null;
    maxLength?: number | null;
    rangeDesc?: string | null;
    placeHolder?: string | null;
  } | null;
}

/** An option in the format of the `CheckBox` grid. Callbacks get it too. */
export interface OptionEntry extends Option {
  label: string;
  value: OptionId;
}

export interface Question {
  uniqueKey: string;
  question: string;
  tips?: string | null;
  showType: 'radio' | 'checkbox' | 'input' | 'goodsInfo' | (string & {});
  /** "({q1} contains 7)", joined by "and" and "or"; without it the question is always there. */
  visibleIf?: string | null;
  surveyId?: unknown;
  strategyId?: unknown;
  questionOptionResponse?: readonly Option[] | null;
  /** Shown above the question. */
  goodsInfo?: GoodRecord | null;
  /** The goods to choose among. */
  aggregation?: readonly GoodRecord[] | null;
  questionExt?: { maxLength?: number | null } | null;
}

/** The text for an option's act. A range has both bounds, separated by a comma. */
export interface ActEntry {
  optionId: OptionId;
  act: string;
  whetherRequired: boolean | number;
  actText: string;
}

export interface Answer {
  /** The chosen ids in the order of choosing. For goods, a flag for each. */
  questionOptionIds?: OptionId[] | boolean[];
  surveyId?: unknown;
  strategyId?: unknown;
  questionId: string;
  question: string;
  /** The typed text, or the acts of the chosen options. */
  answerText?: string | ActEntry[];
  /** JSON. */
  answerExt?: string;
}

/** The answers by the questions' keys. A question without an answer has no entry. */
export interface AnswerList {
  [uniqueKey: string]: Answer;
}

export interface AnswerSheet {
  questionList?: readonly Question[] | null;
  commitText?: string | null;
  onCommitAction?: (answers: AnswerList, close?: () => void) => void;
  /** Performs an option's act, or asks for a day. A text passed to `callback` becomes the text of the act. */
  onItemAction?: (option: OptionEntry, answers: AnswerList, callback: (text?: string) => void) => void;
  actionCamera?: (option: OptionEntry, callback: (text: string) => void) => ReactNode;
  actionView?: (option: OptionEntry, callback: (text: string) => void) => ReactNode;
  /** The name of a field that is copied from each question into its answer. */
  dynamicQuestionAdditionalInfoKey?: string | null;
  questionTips?: string | null;
  questionTipsImageUrl?: string | null;
}

export const isChoice = ({ showType }: Question) => showType === 'radio' || showType === 'checkbox';
