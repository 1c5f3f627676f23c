// Ready-made parts for screens, with their own theme, based on the newer release of the sumac kit. Screens of
// the app import single entries instead, because a native bundle contains everything that is imported.

// Shows the kit's own pickers and toasts above every screen. An app mounts one at its root.
export { PortalHost as SumacPortalHost } from '@zvrn/sumac/newer';
export { AfterSale } from './cards/afterSale/AfterSale';
export { AfterSaleCardV2 } from './cards/afterSale/AfterSaleCardV2';
export { DeliverCard, DeliverLackItem } from './cards/delivery/deliverCardIndex';
export { DGridButtons } from './cards/distribution/DGridButtons';
export { DistributionCard } from './cards/distribution/DistributionCard';
export { Audio, DropMsg } from './cards/dropMsg/dropMsgIndex';
export { Good } from './cards/goods/Good';
export { InnovationStore } from './cards/innovation/InnovationStore';
export { KnowledgeItem } from './cards/knowledge/KnowledgeItem';
export {
  CommonTags,
  LoadStatusImage,
  Order,
  OrderDetail,
  OrderGood,
  OrderManageInfo,
} from './cards/order/orderCardIndex';
export { Profit, ProfitHeader } from './cards/profit/profitIndex';
export {
  DGridQuotas,
  GridAttentionQuotas,
  GridQuotas,
  GridStoreQuotas,
  QuotaHorizontal,
  Quotas,
  StoreQuota,
} from './cards/quotas/quotaIndex';
export { GMVRankCard } from './cards/rank/GMVRankCard';
export { BasicLink, BottomButtons, Store } from './cards/store/storeCardIndex';
export { TargetCard } from './cards/targets/TargetCard';
export { TargetSwiperCard } from './cards/targets/TargetSwiperCard';
export {
  CommonTask,
  TaskCard,
  TaskQuota,
  TaskStatus,
  TaskTip,
  TaskTips,
} from './cards/tasks/taskCardIndex';
export { DateChoseGradual, ToolItem, Tools, VisitRecordCard } from './cards/visit/visitIndex';
export { Device } from './device';
export { AreaProgress } from './display/AreaProgress/AreaProgress';
export { CommonIcon } from './display/CommonIcon/CommonIcon';
export { CountUp } from './display/CountUp/CountUp';
export { LinearGradientView } from './display/LinearGradientView/LinearGradientView';
export { NoticeBar } from './display/NoticeBar/NoticeBar';
export { PercentRing } from './display/PercentRing/PercentRing';
export { Progress } from './display/Progress/Progress';
export { RedDot } from './display/RedDot/RedDot';
export { RunningLamp } from './display/RunningLamp/RunningLamp';
export { Step, Steps } from './display/Steps/Steps';
export { Tag } from './display/Tag/Tag';
export { Tags } from './display/Tag/Tags';
export { TagText } from './display/Tag/TagText';
export { Tip } from './display/Tip/Tip';
export { WaterMark } from './display/WaterMark/WaterMark';
export { WordMix } from './display/WordMix/WordMix';
export { FilterBean } from './filter/beans/FilterBean';
export type { FilterChoices, FilterMap, FilterRecord } from './filter/beans/filterTypes';
export type { FilterSelection } from './filter/beans/selection';
export type {
  Category as FilterCategory,
  Group as FilterGroup,
  Item as FilterItem,
} from './filter/beans/types';
export { Filter } from './filter/Filter';
export { Form } from './form';
export { Button } from './forms/Button/Button';
export { CalendarList } from './forms/Calendar/CalendarList';
export { PopupCalendarList } from './forms/Calendar/PopupCalendarList';
export { popupCalendarList } from './forms/Calendar/popupCalendar';
export { CheckList } from './forms/CheckList/CheckList';
export { DatePicker } from './forms/DatePicker/DatePicker';
export { DatePickerView } from './forms/DatePicker/DatePickerView';
export { FlatPicker } from './forms/FlatPicker/FlatPicker';
export type { CascadeEntry } from './forms/FlatPicker/FlatPickerAdapter';
export { FlatPickerView } from './forms/FlatPicker/FlatPickerView';
export { MultiInput } from './forms/MultiInput/MultiInput';
export { MultiModal } from './forms/MultiInput/MultiModal';
export { popupConfig } from './forms/MultiInput/popupConfig';
export { Picker, type PickerItem } from './forms/Picker/Picker';
export { popupPicker } from './forms/Picker/popupPicker';
export { SearchBar } from './forms/SearchBar/SearchBar';
export { SeekBar } from './forms/SeekBar/SeekBar';
export { StepSeekBar } from './forms/SeekBar/StepSeekBar';
export { Stepper } from './forms/Stepper/Stepper';
export { TagInput } from './forms/TagInput/TagInput';
export { GUIDE_COMPONENTS_TYPES, GuideProvider, GuideWrapper, guideManager } from './guide/guideIndex';
export { Cell } from './layout/Cell/Cell';
export { CellGroup } from './layout/CellGroup/CellGroup';
export { Draggable } from './layout/Draggable/Draggable';
export { Grid } from './layout/Grid/Grid';
export { Header } from './layout/Header/Header';
export { ListItem } from './layout/ListItem/ListItem';
export { NavigationBar } from './layout/NavigationBar/NavigationBar';
export { PageView } from './layout/PageView/PageView';
export { WhiteSpace } from './layout/spacing/WhiteSpace';
export { WingBlank } from './layout/spacing/WingBlank';
export { DisableMask } from './lists/DisableMask/DisableMask';
export { CheckedFlatItem } from './lists/OptionList/CheckedFlatItem';
export { CheckedFlatList } from './lists/OptionList/CheckedFlatList';
export { DropDownList } from './lists/OptionList/DropDownList';
export { AutoUIListAdapter } from './lists/StateFlatList/AutoUIListAdapter';
export { ListAdapter, type LoadStatus } from './lists/StateFlatList/ListAdapter';
export { StateFlatList } from './lists/StateFlatList/StateFlatList';
export { SortableTable } from './lists/Table/SortableTable';
export { Table } from './lists/Table/Table';
export { Popup } from './overlays/Popup/Popup';
export type { PopupHandle } from './overlays/popups/usePopup';
export { SumacPopup } from './overlays/SumacPopup/SumacPopup';
export { Toast } from './overlays/Toast/Toast';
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
export { AnswerSheetContent } from './questionnaire/AnswerSheetContent';
export type { AnswerList, AnswerSheet, Question } from './questionnaire/questions';
export { Consumer, resolveProviderValue, useTheme, WithTheme, withTheme } from './theme/context';
export { Provider } from './theme/Provider';
export { getStyles, getTransFormedStyle, getTransformedStyles, mergeStyles } from './theme/resolve';
export { borderRadiusConfig, textFontConfig, themeSize } from './theme/sizes';
export { themes } from './theme/themes';
export {
  Countdown,
  Navigator,
  Portal,
  PushAlert,
  Stepper as StepperOld,
  Tabs,
  ZVModal,
} from './widgetsIndex';
