// Ready-made parts for screens, with a theme of their own. What they take of the sumac kit is its newer release.
// Each name is handed on from its folder, so that a screen runs only the components that it uses.

import * as Form from './form';

export { Button } from './Button/Button';
export { CommonIcon } from './CommonIcon/CommonIcon';
export { Device } from './device';
export { Grid } from './Grid/Grid';
export { Header } from './Header/Header';
export { NavigationBar } from './NavigationBar/NavigationBar';
export { CheckedFlatItem } from './OptionList/CheckedFlatItem';
export { CheckedFlatList } from './OptionList/CheckedFlatList';
export { DropDownList } from './OptionList/DropDownList';
export { PageView } from './PageView/PageView';
export { Popup } from './Popup/Popup';
export {
  ActivityIndicator,
  Clipboard,
  CStyleSheet,
  DeviceEventEmitter,
  Dimensions,
  FastImage,
  FlatList,
  GHScrollView,
  Image,
  ImageBackground,
  Modal,
  Platform,
  RefreshControl,
  ScrollView,
  SectionList,
  StatusBar,
  StyleSheet,
  Text,
  TextInput,
  TouchableHighlight,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from './primitivesIndex';
export { RedDot } from './RedDot/RedDot';
export { AutoUIListAdapter } from './StateFlatList/AutoUIListAdapter';
export { ListAdapter, type LoadStatus } from './StateFlatList/ListAdapter';
export { StateFlatList } from './StateFlatList/StateFlatList';
export { WhiteSpace } from './spacing/WhiteSpace';
export { WingBlank } from './spacing/WingBlank';
export { Tip } from './Tip/Tip';
export { Consumer, resolveProviderValue, useTheme, WithTheme, withTheme } from './theme/context';
export { Provider } from './theme/Provider';
export { getStyles, getTransFormedStyle, getTransformedStyles, mergeStyles } from './theme/resolve';
export { borderRadiusConfig, textFontConfig, themeSize } from './theme/sizes';
export { themes } from './theme/themes';
export { Form };
