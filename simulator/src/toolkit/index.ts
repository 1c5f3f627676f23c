// The module that our own code gets as `react-native` in the browser: the web toolkit, with the parts that it
// lacks or that differ from a phone.
export * from 'react-native-web';
export { AccessibilityInfo } from './accessibilityInfo';
export { ActionSheetIOS } from './actionSheet';
export { Alert } from './alert';
export { Animated } from './animated';
export { BackHandler } from './backHandler';
export { Dimensions } from './dimensions';
export { InteractionManager } from './interactionManager';
export { Keyboard } from './keyboard';
export { KeyboardAvoidingView } from './keyboardAvoidingView';
export { Linking } from './linking';
export { FlatList, SectionList, VirtualizedList } from './lists';
export { Modal } from './modal';
export {
  NativeModules,
  registerNativeModule,
  requireNativeComponent,
  TurboModuleRegistry,
} from './nativeModules';
export { PermissionsAndroid } from './permissionsAndroid';
export { Platform } from './platform';
export { Pressable } from './pressable';
export { RefreshControl } from './refreshControl';
export { ScrollView } from './scroll/ScrollView';
export { Share } from './share';
export { StatusBar } from './statusBar';
export { Switch } from './switch';
export { TextInput } from './textInput';
export { ToastAndroid } from './toastAndroid';
export { TouchableOpacity } from './touchableOpacity';
export { View } from './view';

import './fileParts';
import './layoutEvents';
import './setNativeProps';
