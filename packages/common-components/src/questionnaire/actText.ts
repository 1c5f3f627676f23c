import { validTextOnChange } from '../common/commonUtils';

/** The texts of a range's two fields. */
export function boundsOf(actText: string): [lower: string, upper: string] {
  const [lower = '', upper = ''] = actText.split(',');
  return [lower, upper];
}

/** The range after one of its fields has been typed into. */
export function changedRange(actText: string, field: 'lower' | 'upper', typed: string, maxLength: number) {
  const [lower, upper] = boundsOf(actText);
  const text = validTextOnChange({ inputType: 'amount', text: typed, maxLength });
  if (field === 'lower') return upper ? `${text},${upper}` : text;
  return lower || text ? `${lower},${text}` : '';
}
