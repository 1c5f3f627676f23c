/*
 * Turns the head record of a store into a flat list of coloured texts, leaving out those that are
 * empty. The store's type first settles which people are named and whether the owner label and the
 * place belong in the line; the texts are then put together in a fixed order. It is pure: no
 * state, and nothing is drawn here.
 */
import { entriesOf, isEmpty } from '../../common/commonUtils';
import type { Token } from '../../theme/resolve';
import type { AssistRecord, HeadRecord } from './storeTypes';

export interface InfoText {
  text: string;
  color: Token;
  /** Shrinks first when there is little room. */
  isLong?: boolean;
  /**
   * Marks the distance, so that a caller can tell it from the other texts.
   */
  isDistance?: boolean;
}

interface PersonLine {
  /**
   * Left out for types that don't show the owner label; infoLine tests for its presence.
   */
  color?: Token;
  persons: InfoText[];
  /**
   * Governs the address and the distance together.
   */
  hasPlace: boolean;
}

const person = (role: string, name: string | null | undefined, color: Token): InfoText[] =>
  isEmpty(name) ? [] : [{ text: `${role} ${name}`, color }];

/**
 * The length is checked along with this string, because includes would also accept an empty type
 * or a run such as "AB".
 */
const merchantTypes = 'ABIKLMN';

/** The people who are named on a store of this type. */
function personLine(type: string | null | undefined, assist: AssistRecord): PersonLine {
  const { person_name, driver_name, bd_name } = assist;
  const ofMerchant = '$supplementary_colorThree';
  const ofDriver = '$supplementary_colorOne';
  const ofSales = '$primary_color';
  const sales = person('销售', bd_name, ofSales);
  const driver = person('司机', driver_name, ofDriver);
  // A merchant's name outranks the type: an "E" store with person_name 王店长 shows the merchant and
  // the place, and no longer its driver. A merchant type without a name still gets the colour, and
  // so keeps its owner label.
  if (!isEmpty(person_name) || (type?.length === 1 && merchantTypes.includes(type)))
    return { color: ofMerchant, persons: person('商家', person_name, ofMerchant), hasPlace: true };
  switch (type) {
    case 'E':
      return { color: ofDriver, persons: driver, hasPlace: false };
    case 'F':
      return { persons: [], hasPlace: false };
    case 'D':
      return { color: ofSales, persons: sales, hasPlace: false };
    case 'H':
      return { color: ofSales, persons: sales, hasPlace: true };
    case 'O':
      return { color: ofSales, persons: [...sales, ...driver], hasPlace: true };
    default:
      return { persons: [], hasPlace: true };
  }
}

/** The texts under a store's name, in their order. */
export function infoLine(
  type: string | null | undefined,
  { assist_info, assist_info_list }: HeadRecord,
): InfoText[] {
  const assist = assist_info ?? {};
  const { color, persons, hasPlace } = personLine(type, assist);
  const { label, owner_type } = assist.owner ?? {};
  const grey = '$text_color_sub';
  // The extra fields are spread last, so a colour in them replaces the grey.
  const plain = (text: unknown, more?: Partial<InfoText>): InfoText[] =>
    isEmpty(text) ? [] : [{ text: String(text), color: grey, ...more }];
  // The order here is the order on screen. The id falls back to poi_id when company_id is empty,
  // so a null company_id with poi_id 7 gives "7".
  return [
    ...(color ? plain(label, { color: Number(owner_type) === 1 ? '$important_color' : grey }) : []),
    ...persons,
    ...plain(isEmpty(assist.company_id) ? assist.poi_id : assist.company_id),
    ...(hasPlace ? plain(assist.address, { isLong: true }) : []),
    ...(hasPlace ? plain(assist.distance, { isDistance: true }) : []),
    ...entriesOf(assist_info_list).flatMap(text => plain(text)),
  ];
}
