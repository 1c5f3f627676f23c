import type { Option } from '../../../ui/DropDownSelectList';
import type { ComplaintFilter, Id } from '../api';
import { periods } from '../periods';

/** No choice is the same as the server's option for all, whose id is 0. */
export const isChosen = (option: Option, id: Id) => String(option.id || 0) === String(id || 0);

export const chosenName = (options: Option[], id: Id, everything: string) =>
  options.find(option => isChosen(option, id))?.name ?? everything;

export const periodName = ({ dateType }: ComplaintFilter) =>
  periods.find(({ code }) => code === dateType)?.title ?? '自定义';

/** The message for chosen dates that can't be used. */
export function datesMistake({ startTime, endTime }: ComplaintFilter) {
  if (startTime === '' || endTime === '') return '请选择起止时间';
  return endTime < startTime ? '请选择正确的结束时间' : undefined;
}
