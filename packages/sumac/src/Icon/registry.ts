/*
 * Builds the table from which Icon draws: each name maps to a list of SVG path strings. The
 * package's definitions go through `outlinesOf`, imported here as `of`, once when this module
 * loads, so a lookup at render time converts nothing. It keeps only the `d` of each path, and Icon
 * then gives the whole drawing one fill. Icon also sets the view box to `0 0 1024 1024`, so a
 * drawing on another grid would come out scaled or cropped. Names differ from the package's:
 * `icon_wrong_outlined` is Close, and `icon_up_filled` is CaretUp while `icon_up_outlined` is Up.
 */
import AppstoreFilled from '@ant-design/icons-svg/es/asn/AppstoreFilled';
import ArrowDownOutlined from '@ant-design/icons-svg/es/asn/ArrowDownOutlined';
import ArrowUpOutlined from '@ant-design/icons-svg/es/asn/ArrowUpOutlined';
import CalendarFilled from '@ant-design/icons-svg/es/asn/CalendarFilled';
import CalendarOutlined from '@ant-design/icons-svg/es/asn/CalendarOutlined';
import CameraFilled from '@ant-design/icons-svg/es/asn/CameraFilled';
import CameraOutlined from '@ant-design/icons-svg/es/asn/CameraOutlined';
import CaretDownFilled from '@ant-design/icons-svg/es/asn/CaretDownFilled';
import CaretLeftFilled from '@ant-design/icons-svg/es/asn/CaretLeftFilled';
import CaretRightFilled from '@ant-design/icons-svg/es/asn/CaretRightFilled';
import CaretUpFilled from '@ant-design/icons-svg/es/asn/CaretUpFilled';
import CheckCircleFilled from '@ant-design/icons-svg/es/asn/CheckCircleFilled';
import CheckCircleOutlined from '@ant-design/icons-svg/es/asn/CheckCircleOutlined';
import CheckOutlined from '@ant-design/icons-svg/es/asn/CheckOutlined';
import ClockCircleFilled from '@ant-design/icons-svg/es/asn/ClockCircleFilled';
import ClockCircleOutlined from '@ant-design/icons-svg/es/asn/ClockCircleOutlined';
import CloseCircleFilled from '@ant-design/icons-svg/es/asn/CloseCircleFilled';
import CloseCircleOutlined from '@ant-design/icons-svg/es/asn/CloseCircleOutlined';
import CloseOutlined from '@ant-design/icons-svg/es/asn/CloseOutlined';
import CreditCardFilled from '@ant-design/icons-svg/es/asn/CreditCardFilled';
import CreditCardOutlined from '@ant-design/icons-svg/es/asn/CreditCardOutlined';
import DeleteOutlined from '@ant-design/icons-svg/es/asn/DeleteOutlined';
import DownOutlined from '@ant-design/icons-svg/es/asn/DownOutlined';
import EllipsisOutlined from '@ant-design/icons-svg/es/asn/EllipsisOutlined';
import EnvironmentFilled from '@ant-design/icons-svg/es/asn/EnvironmentFilled';
import EnvironmentOutlined from '@ant-design/icons-svg/es/asn/EnvironmentOutlined';
import EyeFilled from '@ant-design/icons-svg/es/asn/EyeFilled';
import FileFilled from '@ant-design/icons-svg/es/asn/FileFilled';
import FileOutlined from '@ant-design/icons-svg/es/asn/FileOutlined';
import FormOutlined from '@ant-design/icons-svg/es/asn/FormOutlined';
import HomeFilled from '@ant-design/icons-svg/es/asn/HomeFilled';
import HomeOutlined from '@ant-design/icons-svg/es/asn/HomeOutlined';
import InfoCircleFilled from '@ant-design/icons-svg/es/asn/InfoCircleFilled';
import InfoCircleOutlined from '@ant-design/icons-svg/es/asn/InfoCircleOutlined';
import InfoOutlined from '@ant-design/icons-svg/es/asn/InfoOutlined';
import LeftOutlined from '@ant-design/icons-svg/es/asn/LeftOutlined';
import LikeFilled from '@ant-design/icons-svg/es/asn/LikeFilled';
import LikeOutlined from '@ant-design/icons-svg/es/asn/LikeOutlined';
import LoadingOutlined from '@ant-design/icons-svg/es/asn/LoadingOutlined';
import MailFilled from '@ant-design/icons-svg/es/asn/MailFilled';
import MailOutlined from '@ant-design/icons-svg/es/asn/MailOutlined';
import MessageFilled from '@ant-design/icons-svg/es/asn/MessageFilled';
import MessageOutlined from '@ant-design/icons-svg/es/asn/MessageOutlined';
import MinusCircleFilled from '@ant-design/icons-svg/es/asn/MinusCircleFilled';
import MinusCircleOutlined from '@ant-design/icons-svg/es/asn/MinusCircleOutlined';
import MinusOutlined from '@ant-design/icons-svg/es/asn/MinusOutlined';
import MinusSquareFilled from '@ant-design/icons-svg/es/asn/MinusSquareFilled';
import MinusSquareOutlined from '@ant-design/icons-svg/es/asn/MinusSquareOutlined';
import NotificationOutlined from '@ant-design/icons-svg/es/asn/NotificationOutlined';
import PictureFilled from '@ant-design/icons-svg/es/asn/PictureFilled';
import PictureOutlined from '@ant-design/icons-svg/es/asn/PictureOutlined';
import PlayCircleFilled from '@ant-design/icons-svg/es/asn/PlayCircleFilled';
import PlayCircleOutlined from '@ant-design/icons-svg/es/asn/PlayCircleOutlined';
import PlusCircleFilled from '@ant-design/icons-svg/es/asn/PlusCircleFilled';
import PlusCircleOutlined from '@ant-design/icons-svg/es/asn/PlusCircleOutlined';
import PlusOutlined from '@ant-design/icons-svg/es/asn/PlusOutlined';
import PlusSquareFilled from '@ant-design/icons-svg/es/asn/PlusSquareFilled';
import PlusSquareOutlined from '@ant-design/icons-svg/es/asn/PlusSquareOutlined';
import RightOutlined from '@ant-design/icons-svg/es/asn/RightOutlined';
import SearchOutlined from '@ant-design/icons-svg/es/asn/SearchOutlined';
import SettingFilled from '@ant-design/icons-svg/es/asn/SettingFilled';
import SettingOutlined from '@ant-design/icons-svg/es/asn/SettingOutlined';
import StarFilled from '@ant-design/icons-svg/es/asn/StarFilled';
import StarOutlined from '@ant-design/icons-svg/es/asn/StarOutlined';
import UpOutlined from '@ant-design/icons-svg/es/asn/UpOutlined';
import UserOutlined from '@ant-design/icons-svg/es/asn/UserOutlined';
import VideoCameraOutlined from '@ant-design/icons-svg/es/asn/VideoCameraOutlined';
import { outlinesOf as of } from './outlinesOf';

// Icons that the package lacks, drawn with the same grid and line width.
const disc = 'M512 64a448 448 0 100 896 448 448 0 000-896z';
/**
 * The hole comes from the direction of drawing. The disc goes from (512, 64) to (512, 960) and
 * back with sweep flag 0, the inner circle from (512, 140) to (512, 884) and back with sweep flag
 * 1. Under SVG's default nonzero fill rule the opposite directions cancel, so the middle stays
 * empty; with equal flags the ring would be solid. Both circles must stay in one string, since
 * they cancel only within one path. The line is 448 - 372 = 76 units wide, about 1.2 in a box of
 * 16. A new inner radius also changes 140 and 744.
 */
const ring = `${disc}M512 140a372 372 0 110 744 372 372 0 010-744z`;
/**
 * Two closed shapes that don't touch, a head and shoulders. The head is a circle of radius 208
 * around (512, 340), from y 132 to 548. The shoulders start at (512, 592), which leaves a gap of
 * 44, curve left to (136, 866), round the corner to (156, 888), go right by 712 to (868, 888) and
 * mirror the same curves back to the start. Both halves are 376 wide: 512 - 136 and 888 - 512.
 * After each `M` the steps are relative, so a shape moves by its `M` alone, but a changed curve
 * needs its mirrored one changed too.
 */
const userFilled =
  'M512 132a208 208 0 100 416 208 208 0 000-416zM512 592c-206 0-362 118-376 274-1 12 8 22 20 22h712c12 0 21-10 20-22-14-156-170-274-376-274z';

/** Every icon of the kit by name, on a grid of 1024. Callers use the misspelt names: keep them. */
export const IconRegistry = {
  icon_message_outlined: of(MessageOutlined),
  icon_ellipsis_outlined: of(EllipsisOutlined),
  icon_notice_outlined: of(NotificationOutlined),
  icon_time_outlined: of(ClockCircleOutlined),
  icon_home_outlined: of(HomeOutlined),
  icon_plus_outlined: of(PlusOutlined),
  icon_edit_square_outlined: of(FormOutlined),
  icon_plus_circle_filled: of(PlusCircleFilled),
  icon_mail_outlined: of(MailOutlined),
  icon_up_filled: of(CaretUpFilled),
  icon_minus_square_filled: of(MinusSquareFilled),
  icon_creditcard_filled: of(CreditCardFilled),
  icon_location_outlined: of(EnvironmentOutlined),
  icon_image_filled: of(PictureFilled),
  icon_calender_outlined: of(CalendarOutlined),
  icon_minus_circle_filled: of(MinusCircleFilled),
  icon_minus_circle_outlined: of(MinusCircleOutlined),
  icon_calendar_filled: of(CalendarFilled),
  icon_file_filled: of(FileFilled),
  icon_wrong_circle_outlined: of(CloseCircleOutlined),
  icon_plus_square_filled: of(PlusSquareFilled),
  icon_camera_outlined: of(CameraOutlined),
  icon_wrong_circle_filled: of(CloseCircleFilled),
  icon_like_outlined: of(LikeOutlined),
  icon_left_filled: of(CaretLeftFilled),
  icon_delete_outlined: of(DeleteOutlined),
  icon_file_outlined: of(FileOutlined),
  icon_check_outlined: of(CheckOutlined),
  icon_location_filled: of(EnvironmentFilled),
  icon_camera_filled: of(CameraFilled),
  icon_star_outlined: of(StarOutlined),
  icon_plus_square_outlined: of(PlusSquareOutlined),
  icon_down_filled: of(CaretDownFilled),
  icon_check_circle_filled: of(CheckCircleFilled),
  icon_setting_outlined: of(SettingOutlined),
  icon_wrong_outlined: of(CloseOutlined),
  icon_like_filled: of(LikeFilled),
  icon_user_outlined: of(UserOutlined),
  icon_eye_filled: of(EyeFilled),
  icon_plus_circle_outlined: of(PlusCircleOutlined),
  icon_setting_filled: of(SettingFilled),
  icon_video_play_filled: of(PlayCircleFilled),
  icon_time_filled: of(ClockCircleFilled),
  icon_minus_square_outlined: of(MinusSquareOutlined),
  icon_mail_filled: of(MailFilled),
  icon_home_filled: of(HomeFilled),
  icon_message_filled: of(MessageFilled),
  // "Right" as in correct: the tick beside icon_wrong_circle_outlined.
  icon_right_circle_outlined: of(CheckCircleOutlined),
  icon_minus_outlined: of(MinusOutlined),
  icon_search_outlined: of(SearchOutlined),
  icon_user_filled: [userFilled],
  icon_right_filled: of(CaretRightFilled),
  icon_circle_outlined: [ring],
  icon_circle_filled: [disc],
  icon_right_outlined: of(RightOutlined),
  icon_left_outlined: of(LeftOutlined),
  icon_up_outlined: of(UpOutlined),
  icon_down_outlined: of(DownOutlined),
  icon_default_filled: of(AppstoreFilled),
  icon_arrow_up_outlined: of(ArrowUpOutlined),
  icon_arrow_down_outlined: of(ArrowDownOutlined),
  icon_loading_outlined: of(LoadingOutlined),
  icon_video_outlined: of(VideoCameraOutlined),
  icon_video_play_outlined: of(PlayCircleOutlined),
  icon_information_circle_outlined: of(InfoCircleOutlined),
  icon_information_circle_filled: of(InfoCircleFilled),
  icon_star_filled: of(StarFilled),
  icon_image_outlined: of(PictureOutlined),
  icon_creditcard_outlined: of(CreditCardOutlined),
  icon_infomation_outlined: of(InfoOutlined),
} satisfies Record<string, string[]>;

/**
 * Holds exactly the names above, because `satisfies` checks the table without widening its type.
 * With an annotation of `Record<string, string[]>` this would be plain `string`, and a wrong name
 * would compile. So `icon_calender_outlined` is accepted and `icon_calendar_outlined` is rejected,
 * although `icon_calendar_filled` exists. A new entry extends the type by itself, and a renamed or
 * removed one breaks its typed callers at compile time. A cast gets past the check: the lookup in
 * Icon then gives `undefined`, which is drawn as an empty box. The icon test expects 70 entries,
 * so it has to change along with the table.
 */
export type IconName = keyof typeof IconRegistry;
