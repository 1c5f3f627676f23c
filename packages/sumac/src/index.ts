import { makeDialog } from './Dialog/Dialog';
import { bindAll } from './foundation/release';
import * as own from './olderComponents';
import { older } from './releases';
import * as shared from './sharedComponents';
import { makeToast } from './Toast/Toast';

// The older release: every component bound to it once.

export { hexToRgba } from './foundation/hexToRgba';
export type * from './types';
export const { CalendarAlert, Steps } = bindAll(older, own);
export const {
  Accordion,
  ActionSheet,
  Badge,
  Button,
  CalendarDateView,
  Carousel,
  CarouselItem,
  Cell,
  CellGroup,
  Checkbox,
  CheckboxGroup,
  CountDown,
  DatePicker,
  DialogView,
  DropMenu,
  DropMenuGroup,
  Grid,
  GridItem,
  Icon,
  Image,
  List,
  ListItem,
  Loading,
  Mask,
  NavBar,
  NoticeBar,
  Picker,
  Popover,
  PopoverItem,
  Popup,
  PortalHost,
  PullRefresh,
  Radio,
  RadioGroup,
  RefreshView,
  SearchBar,
  SegmentedControl,
  Stepper,
  SuspensionButton,
  SwipeAction,
  Switch,
  Tab,
  Tabbar,
  TabbarItem,
  Tabs,
  Tag,
  TextInput,
  ThemeProvider,
  Uploader,
  ViewPager,
  WithTheme,
} = bindAll(older, shared);
export const Dialog = makeDialog(older);
export const Toast = makeToast(older);
