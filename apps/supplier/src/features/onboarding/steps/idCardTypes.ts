/*
 * Describes each identity document as data: its pictures, the rows to fill in and the place of its
 * term. Small builders make the slots, so each document has the name and number rows under its
 * first picture and the term under exactly one picture. A document without a negative slot needs a
 * single picture.
 */
import { certificatePicTypes as kinds, type PictureKind } from '../documents/certificateRules';

interface Slot {
  title: string;
  /** The field that holds its picture. */
  pic: 'idCardPositive' | 'idNegative';
  picType: PictureKind;
  /** The rows under the picture. */
  input?: readonly { title: string; field: 'idCardName' | 'idCardNumber' }[];
  /** The document's term is asked for after this picture. */
  date?: boolean;
}

/**
 * The chosen entry is compared by reference elsewhere, so pass on the object from the list, not a
 * copy.
 */
export interface IdCardType {
  title: string;
  /**
   * The code that is sent, not the position in the list: the entry at index 4 has the value 5.
   */
  value: number;
  positive: Slot;
  negative?: Slot;
}

const input = [
  { title: '法人姓名', field: 'idCardName' },
  { title: '证件号码', field: 'idCardNumber' },
] as const;

const first = (title: string, picType: PictureKind): Slot => ({
  title,
  pic: 'idCardPositive',
  picType,
  input,
});
const second = (title: string, picType: PictureKind): Slot => ({ title, pic: 'idNegative', picType });
/**
 * Returns a copy with the date flag, leaving the slot it was given unchanged.
 */
const withDate = (slot: Slot): Slot => ({ ...slot, date: true });

/** The documents that a legal person can choose from. */
export const idCardTypes: readonly [IdCardType, ...IdCardType[]] = [
  {
    title: '居民身份证',
    value: 0,
    positive: first('身份证正面照(照片页)', kinds.shenfenzhengzhengmian),
    negative: withDate(second('身份证反面照(国徽页)', kinds.shenfenzhengfanmian)),
  },
  { title: '护照', value: 1, positive: withDate(first('护照(个人照片页)', kinds.huzhaozhaopian)) },
  {
    title: '港澳居民来往内地通行证',
    value: 2,
    positive: withDate(first('通行证正面(照片页)', kinds.gangaotongxingzhengzhengmian)),
    negative: second('通行正反面(国徽页)', kinds.gangaotongxingzhengfanmian),
  },
  {
    title: '台湾居民来往内地通行证',
    value: 3,
    positive: withDate(first('通行证正面(照片页)', kinds.taiwantongxingzhengzhengmian)),
    negative: second('通行正反面(国徽页)', kinds.taiwangtongxingzhengfanmian),
  },
  { title: '户口簿', value: 5, positive: withDate(first('户口簿(本人页)', kinds.hukoubenbenrenye)) },
  {
    title: '临时身份证',
    value: 6,
    positive: first('身份证正面照', kinds.linshishenfenzhengzhengmian),
    negative: withDate(second('身份证反面照', kinds.linshishenfenzhengfanmian)),
  },
];
