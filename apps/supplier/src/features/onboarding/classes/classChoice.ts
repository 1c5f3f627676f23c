import dayjs from 'dayjs';
import type { BusinessClass, ClassRequirement } from '../api';
import type { ClassSelection } from '../certificates';

/** First-level class → second-level class → whether it is chosen. */
export type SelectedState = Record<string, Record<string, { selected: boolean }>>;

export const selectedStateOf = (selections: readonly ClassSelection[]): SelectedState =>
  Object.fromEntries(
    selections.map(({ class1Id, class2Ids }) => [
      class1Id,
      Object.fromEntries(class2Ids.map(id => [id, { selected: true }])),
    ]),
  );

export const isSelected = (state: SelectedState, class1Id: number | string, class2Id: number | string) =>
  state[class1Id]?.[class2Id]?.selected === true;

export const toggled = (
  state: SelectedState,
  class1Id: number | string,
  class2Id: number | string,
): SelectedState => ({
  ...state,
  [class1Id]: { ...state[class1Id], [class2Id]: { selected: !isSelected(state, class1Id, class2Id) } },
});

/** The chosen second-level classes that the server still lists under a first-level class. */
export const chosenIn = (state: SelectedState, { id, class2List }: BusinessClass): string[] => {
  const listed = new Set(class2List?.map(class2 => String(class2.id)));
  return Object.keys(state[id] ?? {}).filter(
    class2Id => listed.has(class2Id) && isSelected(state, id, class2Id),
  );
};

export const selectionsOf = (classes: readonly BusinessClass[], state: SelectedState): ClassSelection[] =>
  classes
    .map(class1 => ({ class1Id: class1.id, class1Name: class1.name, class2Ids: chosenIn(state, class1) }))
    .filter(({ class2Ids }) => class2Ids.length > 0);

/** The business line of the chosen classes; empty when none of them has one. */
export const currentLinesType = (classes: readonly BusinessClass[], state: SelectedState): string =>
  classes.find(one => one.type && chosenIn(state, one).length > 0)?.type ?? '';

export interface Company {
  /** In units of 10,000 yuan, as typed. */
  registeredCapital: string;
  registrationDate: string;
  /** Whether its licence has an end date. Only then does the company's age count. */
  isFixedTerm: boolean;
}

const usual: ClassRequirement = { registeredCapital: 50, registrationTime: 6 };

/** Why a company can't supply a class; `undefined` if it can. */
export function checkQualification(
  className: string,
  requirement: ClassRequirement | null | undefined,
  company: Company,
): string | undefined {
  const { registeredCapital, registrationTime } = requirement ?? usual;
  if (Number(company.registeredCapital) < registeredCapital)
    return `${className}注册资金需要大于${registeredCapital}万`;
  const oldEnough = dayjs(company.registrationDate).add(registrationTime, 'month').startOf('day');
  if (company.isFixedTerm && dayjs().isBefore(oldEnough))
    return `${className}注册时长需要大于${registrationTime}个月`;
}
