import { tellMistake } from '../../../ui/form/tellMistake';
import type { Rule } from '../../../ui/form/useForm';
import { validators } from '../../../ui/form/validators';

const refusedCharacters = '输入包含非法字符';

/** The servers refuse emoji. The message can't name the field, so it stays long enough to look for it. */
export const characterRule = (record: unknown): Rule<never> => [
  validators.specialChar(record),
  refusedCharacters,
];

export const tellStepMistake = (mistake: string) =>
  tellMistake(mistake, mistake === refusedCharacters ? 3 : 1);
