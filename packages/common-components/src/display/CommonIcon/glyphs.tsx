/*
 * Draws the icons of the font as SVG outlines, without loading a font file. A name is looked up in
 * two steps: `commonIconfont` gives its code point, and `outlines` gives the shapes for that
 * number. The first table writes the codes in hexadecimal and the second in decimal: `ic_add` is
 * 0xe62a, which is 58922 and leads to `PlusOutlined`. A new glyph therefore needs an entry in
 * both, under the same number. The outlines are collected once, when the module loads, and every
 * icon drawn later shares them.
 */
import AudioOutlined from '@ant-design/icons-svg/es/asn/AudioOutlined';
import BellOutlined from '@ant-design/icons-svg/es/asn/BellOutlined';
import BorderOutlined from '@ant-design/icons-svg/es/asn/BorderOutlined';
import CalendarOutlined from '@ant-design/icons-svg/es/asn/CalendarOutlined';
import CameraOutlined from '@ant-design/icons-svg/es/asn/CameraOutlined';
import CaretDownFilled from '@ant-design/icons-svg/es/asn/CaretDownFilled';
import CaretUpFilled from '@ant-design/icons-svg/es/asn/CaretUpFilled';
import CheckCircleFilled from '@ant-design/icons-svg/es/asn/CheckCircleFilled';
import CheckOutlined from '@ant-design/icons-svg/es/asn/CheckOutlined';
import CheckSquareFilled from '@ant-design/icons-svg/es/asn/CheckSquareFilled';
import CloseCircleFilled from '@ant-design/icons-svg/es/asn/CloseCircleFilled';
import CloseOutlined from '@ant-design/icons-svg/es/asn/CloseOutlined';
import ClusterOutlined from '@ant-design/icons-svg/es/asn/ClusterOutlined';
import DownOutlined from '@ant-design/icons-svg/es/asn/DownOutlined';
import EditOutlined from '@ant-design/icons-svg/es/asn/EditOutlined';
import EllipsisOutlined from '@ant-design/icons-svg/es/asn/EllipsisOutlined';
import EnvironmentFilled from '@ant-design/icons-svg/es/asn/EnvironmentFilled';
import EnvironmentOutlined from '@ant-design/icons-svg/es/asn/EnvironmentOutlined';
import ExclamationCircleOutlined from '@ant-design/icons-svg/es/asn/ExclamationCircleOutlined';
import HistoryOutlined from '@ant-design/icons-svg/es/asn/HistoryOutlined';
import InfoCircleOutlined from '@ant-design/icons-svg/es/asn/InfoCircleOutlined';
import LeftOutlined from '@ant-design/icons-svg/es/asn/LeftOutlined';
import MobileFilled from '@ant-design/icons-svg/es/asn/MobileFilled';
import MoreOutlined from '@ant-design/icons-svg/es/asn/MoreOutlined';
import PhoneFilled from '@ant-design/icons-svg/es/asn/PhoneFilled';
import PhoneOutlined from '@ant-design/icons-svg/es/asn/PhoneOutlined';
import PlusOutlined from '@ant-design/icons-svg/es/asn/PlusOutlined';
import PoweroffOutlined from '@ant-design/icons-svg/es/asn/PoweroffOutlined';
import QuestionCircleOutlined from '@ant-design/icons-svg/es/asn/QuestionCircleOutlined';
import RightOutlined from '@ant-design/icons-svg/es/asn/RightOutlined';
import SafetyCertificateFilled from '@ant-design/icons-svg/es/asn/SafetyCertificateFilled';
import SearchOutlined from '@ant-design/icons-svg/es/asn/SearchOutlined';
import ShareAltOutlined from '@ant-design/icons-svg/es/asn/ShareAltOutlined';
import SwapOutlined from '@ant-design/icons-svg/es/asn/SwapOutlined';
import UnorderedListOutlined from '@ant-design/icons-svg/es/asn/UnorderedListOutlined';
import UpOutlined from '@ant-design/icons-svg/es/asn/UpOutlined';
import { Drawing } from '@zvrn/sumac/Drawing';
import { outlinesOf } from '@zvrn/sumac/outlinesOf';
import { commonIconfont, type GlyphName } from './commonIconfont';

/**
 * Two circles around the centre, with radii of 448 and 372, leave a ring 76 wide. They run in
 * opposite directions, so the middle stays open under either of SVG's fill rules. It stands for
 * 58935, which is 0xe637 or `ic_radio_unchecked`.
 */
const ring = 'M512 64a448 448 0 100 896 448 448 0 000-896zM512 140a372 372 0 110 744 372 372 0 010-744z';

/** The font's glyphs as outlines on a grid of 1024, by code point. They look the same on every system. */
const outlines: Record<number, string[]> = {
  58901: outlinesOf(EllipsisOutlined),
  58902: outlinesOf(CloseCircleFilled),
  58903: outlinesOf(AudioOutlined),
  58904: outlinesOf(RightOutlined),
  58905: outlinesOf(QuestionCircleOutlined),
  58906: outlinesOf(CameraOutlined),
  58908: outlinesOf(EditOutlined),
  58910: outlinesOf(InfoCircleOutlined),
  58915: outlinesOf(UnorderedListOutlined),
  58917: outlinesOf(CalendarOutlined),
  58918: outlinesOf(BellOutlined),
  58919: outlinesOf(UpOutlined),
  58920: outlinesOf(DownOutlined),
  58921: outlinesOf(LeftOutlined),
  58922: outlinesOf(PlusOutlined),
  58923: outlinesOf(CloseOutlined),
  58924: outlinesOf(ExclamationCircleOutlined),
  58925: outlinesOf(CheckSquareFilled),
  58926: outlinesOf(SearchOutlined),
  58927: outlinesOf(ShareAltOutlined),
  58928: outlinesOf(MoreOutlined),
  58929: outlinesOf(BorderOutlined),
  58930: outlinesOf(EnvironmentOutlined),
  58931: outlinesOf(EnvironmentFilled),
  58932: outlinesOf(PhoneFilled),
  58933: outlinesOf(PhoneOutlined),
  58934: outlinesOf(CheckCircleFilled),
  58935: [ring],
  58936: outlinesOf(HistoryOutlined),
  58942: outlinesOf(CheckOutlined),
  58943: outlinesOf(MobileFilled),
  58944: outlinesOf(SafetyCertificateFilled),
  58945: outlinesOf(ClusterOutlined),
  58946: outlinesOf(SwapOutlined),
  58947: outlinesOf(PoweroffOutlined),
  58951: outlinesOf(CaretUpFilled),
  58952: outlinesOf(CaretDownFilled),
};

/**
 * The key under which `CommonIcon` registers this component, and also its default family. Callers
 * who pass `fontFamily` must give exactly this text.
 */
export const IconFontFamily = 'commonIcon';

interface Props {
  /** An unknown name is an empty box of the same size. */
  name: string;
  /**
   * Text must be a plain number such as "16", because `Number` turns "16px" into NaN.
   */
  size?: number | string;
  /**
   * Must be a colour that SVG understands. Tokens of the theme are resolved before, in
   * `CommonIcon`.
   */
  color?: string;
}

/**
 * The cast lets any text through as a name. One that isn't in the table gives no code point, and
 * so `undefined` instead of outlines, which `Drawing` has to accept. The defaults also hold when
 * `CommonIcon` passes `undefined` on, so an icon without a size is 12 wide.
 */
export const commonIcon = ({ name, size = 12, color = 'black' }: Props) => (
  <Drawing
    outlines={outlines[commonIconfont[name as GlyphName]]}
    side={Number(size)}
    viewBox="0 0 1024 1024"
    fill={color}
  />
);
