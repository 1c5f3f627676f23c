import { StyleSheet } from 'react-native';

// The primitives that all components of the library are made of.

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

/** Like the platform's `StyleSheet`, but tokens are replaced only at the render. */
export const CStyleSheet = {
  create: <const Styles>(styles: Styles): Styles => styles,
  flatten: StyleSheet.flatten,
  hairlineWidth: StyleSheet.hairlineWidth,
  absoluteFillObject: StyleSheet.absoluteFill,
  absoluteFill: StyleSheet.absoluteFill,
};
