import type { Option } from '../../ui/DropDownSelectList';

/** 1: a gift with the goods. 2: a coupon. */
export type PromotionType = 1 | 2;

/** What is typed and chosen on one page of the application. */
export interface Entered {
  cities: Option[];
  /** At most one. */
  classes: Option[];
  contactTel: string;
  promotion1Purpose: string;
  promotion1Num: string;
  promotion2Budget: string;
  promotion2Num: string;
}

export const nothingEntered: Entered = {
  cities: [],
  classes: [],
  contactTel: '',
  promotion1Purpose: '',
  promotion1Num: '',
  promotion2Budget: '',
  promotion2Num: '',
};

/** The first thing that is missing or wrong. */
export function mistakeIn({ cities, classes, contactTel }: Entered): string | undefined {
  if (cities.length === 0) return '请选择活动城市';
  if (classes.length === 0) return '请选择推广品类';
  if (!/^\d{11}$/.test(contactTel)) return '请输入正确的电话号码';
  return undefined;
}

const ids = (options: Option[]) => options.map(({ id }) => id).join(',');

/** All fields, also the empty ones of the other type. */
export const applicationOf = (promotionType: PromotionType, { cities, classes, ...texts }: Entered) => ({
  promotionType,
  cityIds: ids(cities),
  class1Id: ids(classes),
  ...texts,
});

export type MarketApplication = ReturnType<typeof applicationOf>;
