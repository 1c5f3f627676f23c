/*
 * Describes the record of a task type and turns its two counts into text; a count that is null,
 * empty or missing reads 0, so {} gives "0/0".
 */
import type { ButtonType } from '../../forms/Button/types';

/** The tasks of one type, as the server counts them. */
export interface TaskTypeRecord {
  task_type_name_cn?: string | null;
  complete_count?: number | string | null;
  total_count?: number | string | null;
  must_done?: boolean | number | null;
  task_type?: string | null;
  custom_desc?: string | null;
  button_type?: ButtonType | null;
  button_desc?: string | null;
}

/** "2/5" */
export const doneOf = ({ complete_count, total_count }: TaskTypeRecord) =>
  `${complete_count || 0}/${total_count || 0}`;
