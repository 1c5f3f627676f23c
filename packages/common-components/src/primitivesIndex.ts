import { StyleSheet } from 'react-native';

// What the library's components draw with.

export {
  Clipboard,
  DeviceEventEmitter,
  Dimensions,
  Modal,
  Platform,
  StatusBar,
  StyleSheet,
  TouchableWithoutFeedback,
} from 'react-native';
export {
  ActivityIndicator,
  FastImage,
  FlatList,
  GHScrollView,
  Image,
  ImageBackground,
  RefreshControl,
  ScrollView,
  SectionList,
  SideScroll,
  Text,
  TextInput,
  TouchableHighlight,
  TouchableOpacity,
  View,
} from './theme/themedPrimitives';

/** As the platform's, but styles keep their tokens until something is drawn in them. */
export const CStyleSheet = {
  create: <const Styles>(styles: Styles): Styles => styles,
  flatten: StyleSheet.flatten,
  hairlineWidth: StyleSheet.hairlineWidth,
  absoluteFillObject: StyleSheet.absoluteFill,
  absoluteFill: StyleSheet.absoluteFill,
};
