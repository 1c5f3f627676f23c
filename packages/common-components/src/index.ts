// Ready-made parts for screens, with a theme of their own. What they take of the sumac kit is its newer release.
// Each name is handed on from its folder, so that a screen runs only the components that it uses. A native bundle
// holds whatever is imported, run or not: the app's screens take their components from entries of their own.

// The sumac kit's own overlays, opened from here, show in this host. The app mounts none: a screen that uses
// `SumacPopup` wraps itself in one.
export { PortalHost as SumacPortalHost } from '@zvrn/sumac/newer';

export { AreaProgress } from './AreaProgress/AreaProgress';
export { Button } from './Button/Button';
export { CalendarList } from './Calendar/CalendarList';
export { PopupCalendarList } from './Calendar/PopupCalendarList';
export { popupCalendarList } from './Calendar/popupCalendar';
export { Cell } from './Cell/Cell';
export { CellGroup } from './CellGroup/CellGroup';
export { CheckList } from './CheckList/CheckList';
export { CommonIcon } from './CommonIcon/CommonIcon';
export { CountUp } from './CountUp/CountUp';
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
export { DatePicker } from './DatePicker/DatePicker';
export { DatePickerView } from './DatePicker/DatePickerView';
export { DisableMask } from './DisableMask/DisableMask';
export { Draggable } from './Draggable/Draggable';
export { Device } from './device';
export { FlatPicker } from './FlatPicker/FlatPicker';
export { FlatPickerView } from './FlatPicker/FlatPickerView';
export { FilterBean } from './filter/beans/FilterBean';
export { Filter } from './filter/Filter';
export { Form } from './form';
export { Grid } from './Grid/Grid';
export { GUIDE_COMPONENTS_TYPES, GuideProvider, GuideWrapper, guideManager } from './guide/guideIndex';
export { Header } from './Header/Header';
export { LinearGradientView } from './LinearGradientView/LinearGradientView';
export { ListItem } from './ListItem/ListItem';
export { MultiInput } from './MultiInput/MultiInput';
export { MultiModal } from './MultiInput/MultiModal';
export { popupConfig } from './MultiInput/popupConfig';
export { NavigationBar } from './NavigationBar/NavigationBar';
export { NoticeBar } from './NoticeBar/NoticeBar';
export { CheckedFlatItem } from './OptionList/CheckedFlatItem';
export { CheckedFlatList } from './OptionList/CheckedFlatList';
export { DropDownList } from './OptionList/DropDownList';
export { PageView } from './PageView/PageView';
export { PercentRing } from './PercentRing/PercentRing';
export { Picker } from './Picker/Picker';
export { popupPicker } from './Picker/popupPicker';
export { Popup } from './Popup/Popup';
export { Progress } from './Progress/Progress';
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
export { RedDot } from './RedDot/RedDot';
export { RunningLamp } from './RunningLamp/RunningLamp';
export { SearchBar } from './SearchBar/SearchBar';
export { SeekBar } from './SeekBar/SeekBar';
export { StepSeekBar } from './SeekBar/StepSeekBar';
export { AutoUIListAdapter } from './StateFlatList/AutoUIListAdapter';
export { ListAdapter, type LoadStatus } from './StateFlatList/ListAdapter';
export { StateFlatList } from './StateFlatList/StateFlatList';
export { Stepper } from './Stepper/Stepper';
export { Step, Steps } from './Steps/Steps';
export { SumacPopup } from './SumacPopup/SumacPopup';
export { WhiteSpace } from './spacing/WhiteSpace';
export { WingBlank } from './spacing/WingBlank';
export { SortableTable } from './Table/SortableTable';
export { Table } from './Table/Table';
export { Tag } from './Tag/Tag';
export { Tags } from './Tag/Tags';
export { TagText } from './Tag/TagText';
export { TagInput } from './TagInput/TagInput';
export { Tip } from './Tip/Tip';
export { Toast } from './Toast/Toast';
export { Consumer, resolveProviderValue, useTheme, WithTheme, withTheme } from './theme/context';
export { Provider } from './theme/Provider';
export { getStyles, getTransFormedStyle, getTransformedStyles, mergeStyles } from './theme/resolve';
export { borderRadiusConfig, textFontConfig, themeSize } from './theme/sizes';
export { themes } from './theme/themes';
export { WaterMark } from './WaterMark/WaterMark';
export { WordMix } from './WordMix/WordMix';
export {
  Countdown,
  Navigator,
  Portal,
  PushAlert,
  Stepper as StepperOld,
  Tabs,
  ZVModal,
} from './widgetsIndex';
