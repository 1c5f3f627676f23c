/*
 * Holds the props that category views share: the choice comes in as `activeSelect` and goes out
 * through `onChange`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Themed } from '../../theme/resolve';
import type { Category } from '../beans/types';

export interface CategoryProps<Data = Category, Active = unknown> {
  data: Data;
  activeSelect?: Active | null;
  onChange?(active: Active): void;
  style?: StyleProp<Themed<ViewStyle>>;
}
