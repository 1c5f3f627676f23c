/*
 * A red 过期 that can also stand inside another Text.
 */
import { Text } from 'react-native';
import { color } from '../../ui/theme/color';

export const Expired = () => <Text style={{ color: color.statusTColorRed }}>过期</Text>;
