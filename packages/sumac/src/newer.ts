import { makeDialog } from './Dialog/Dialog';
import { bindAll } from './foundation/release';
import * as own from './newerComponents';
import { newer } from './releases';
import * as shared from './sharedComponents';
import { makeToast } from './Toast/Toast';

// The newer release: every component bound to it once.

export { hexToRgba } from './foundation/hexToRgba';
export type * from './types';
export const { CalendarAlert, CalendarPanel, CalendarWeekHeader, Col, DefaultPage, Row, Step, Steps } =
  bindAll(newer, own);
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
} = bindAll(newer, shared);
export const Dialog = makeDialog(newer);
export const Toast = makeToast(newer);
