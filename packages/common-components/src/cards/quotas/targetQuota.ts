import type { StyleProp, TextStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import type { NamedParts } from '../../common/useNamedParts';
import type { Themed } from '../../theme/resolve';

/** An indicator with its target, as servers send it. */
export interface TargetQuota {
  name?: string;
  current?: number | string | null;
  current_color?: string | null;
  current_style?: StyleProp<Themed<TextStyle>>;
  total?: number | string | null;
  total_color?: string | null;
  total_style?: StyleProp<Themed<TextStyle>>;
  unit?: string | null;
  /** "page", in upper or lower case: a press opens a page. */
  action_type?: string | null;
  /** The colour of the progress bar. */
  progress_color?: string | null;
}

export interface LayoutProps<Quota, Looks> {
  quota: Quota;
  onQuotaPress?: (quota: Quota) => void;
  style?: StyleProp<Themed<TextStyle>>;
  styles?: NamedParts<Looks>;
}

export const getValueSeparator = ({ current, total }: TargetQuota) =>
  isEmpty(current) || isEmpty(total) ? '' : '/';

export const leadsToPage = ({ action_type }: TargetQuota) => action_type?.toLowerCase() === 'page';

/** How a quota's own colour and style change its values. */
export const currentLook = ({ current_color, current_style }: TargetQuota) => [
  current_color ? { color: current_color } : null,
  current_style,
];
export const totalLook = ({ total_color, total_style }: TargetQuota) => [
  total_color ? { color: total_color } : null,
  total_style,
];
