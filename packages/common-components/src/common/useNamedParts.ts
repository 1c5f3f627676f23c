import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { Themed } from '../theme/resolve';
import { useDeepMerge } from './commonHooks';

/** A caller's styles for the parts of a component, by the names in its default styles. */
export type NamedParts<Defaults> = {
  [Part in keyof Defaults]?: Themed<ViewStyle & TextStyle & ImageStyle>;
};

/** The parts of a component as they are drawn: its own looks with the caller's over them. */
export const useNamedParts = <Defaults extends object>(defaults: Defaults, styles?: NamedParts<Defaults>) =>
  useDeepMerge<Required<NamedParts<Defaults>>>(defaults as Required<NamedParts<Defaults>>, styles);
