/*
 * Wraps the web toolkit's touchable with `withHitSlop` before exporting it.
 */
import { TouchableOpacity as web } from 'react-native-web';
import { withHitSlop } from './pressable';

export const TouchableOpacity = withHitSlop(web);
