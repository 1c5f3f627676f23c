import type { ReactNode } from 'react';
import type { GoodRecord } from '../cards/goods/Good';

// What the host hands to an answer sheet, and what it receives. The names are those of the survey's server.

export type OptionId = string | number;

export interface Option {
  id: OptionId;
  optionName: string;
  /**
   * What the option asks for once it is chosen: "input", "range", "calendar", "camera", or whatever the host draws by
   * `actionView`.
   */
  act?: string | null;
  optionExt?: {
    /** The answer can't be sent before the act is filled in. */
    whetherRequired?: boolean | number | null;
    /** 1: can only be chosen alone. */
    whetherExclusive?: number | null;
    /** 0: is not offered. */
    whetherDisplay?: number | null;
    maxLength?: number | null;
    rangeDesc?: string | null;
    placeHolder?: string | null;
  } | null;
}

/** An option as the grid holds it, and as callbacks receive it. */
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

/** What an option's act has been filled with. Of a range: the bounds with a comma between them. */
export interface ActEntry {
  optionId: OptionId;
  act: string;
  whetherRequired: boolean | number;
  actText: string;
}

export interface Answer {
  /** In the order of choosing; of goods a flag for each. */
  questionOptionIds?: OptionId[] | boolean[];
  surveyId?: unknown;
  strategyId?: unknown;
  questionId: string;
  question: string;
  /** What was typed, or the acts of the chosen options. */
  answerText?: string | ActEntry[];
  /** JSON. */
  answerExt?: string;
}

/** By the questions' keys; a question without an answer has none here. */
export interface AnswerList {
  [uniqueKey: string]: Answer;
}

export interface AnswerSheet {
  questionList?: readonly Question[] | null;
  commitText?: string | null;
  onCommitAction?: (answers: AnswerList, close?: () => void) => void;
  /** Performs an option's act, or asks for a day. Called back with a text, that becomes the act's. */
  onItemAction?: (option: OptionEntry, answers: AnswerList, callback: (text?: string) => void) => void;
  actionCamera?: (option: OptionEntry, callback: (text: string) => void) => ReactNode;
  actionView?: (option: OptionEntry, callback: (text: string) => void) => ReactNode;
  /** A field of the questions that their answers bring along. */
  dynamicQuestionAdditionalInfoKey?: string | null;
  questionTips?: string | null;
  questionTipsImageUrl?: string | null;
}

export const isChoice = ({ showType }: Question) => showType === 'radio' || showType === 'checkbox';
