/** Goods of the sample suppliers. */
export interface Goods {
  id: number;
  name: string;
  /** The unit in which they are sold. */
  unit: string;
  /** The unit to which the price applies. */
  priceUnit: string;
  /** How many price units are in one unit. */
  content: number;
  /** In yuan for each price unit. */
  price: number;
  /** 0 standard goods, 1 fresh goods. */
  isWeight: 0 | 1;
}

const table: [
  name: string,
  unit: string,
  priceUnit: string,
  content: number,
  price: number,
  isWeight: 0 | 1,
][] = [
  ['番茄（沙瓤，直径6-8厘米）', '箱', '斤', 20, 3.25, 1],
  ['黄瓜', '箱', '斤', 30, 2.1, 1],
  ['上海青', '筐', '斤', 16, 2.45, 1],
  ['大白菜', '袋', '斤', 40, 0.78, 1],
  ['土豆（黄心，免洗）', '袋', '斤', 50, 1.36, 1],
  ['胡萝卜', '箱', '斤', 25, 1.55, 1],
  ['西兰花', '箱', '斤', 18, 4.9, 1],
  ['娃娃菜（三颗装，每袋约500克）', '箱', '袋', 24, 3.6, 0],
  ['圆生菜', '筐', '斤', 12, 3.333, 1],
  ['紫甘蓝', '袋', '斤', 30, 1.2, 1],
  ['青椒', '箱', '斤', 20, 3.8, 1],
  ['小米椒', '斤', '斤', 1, 9.5, 1],
  ['大葱', '捆', '斤', 10, 2.2, 1],
  ['生姜', '斤', '斤', 1, 7.8, 1],
  ['大蒜（去皮，真空包装）', '箱', '袋', 20, 11.5, 0],
  ['香菜', '斤', '斤', 1, 6.4, 1],
  ['红富士苹果（山东栖霞，80毫米以上，一级果）', '箱', '斤', 18, 4.65, 1],
  ['砂糖橘', '箱', '斤', 10, 5.2, 1],
  ['香蕉', '箱', '斤', 27, 2.95, 1],
  ['巨峰葡萄', '箱', '斤', 8, 8.8, 1],
  ['麒麟西瓜', '个', '斤', 9, 2.6, 1],
  ['柠檬（安岳，单果100克以上）', '箱', '个', 60, 1.1, 0],
  ['牛油果', '箱', '个', 24, 5.5, 0],
  ['鸡蛋（30枚）', '箱', '板', 12, 21.8, 0],
];

export const goods: Goods[] = table.map(([name, unit, priceUnit, content, price, isWeight], at) => ({
  id: 20_100 + at,
  name,
  unit,
  priceUnit,
  content,
  price,
  isWeight,
}));

/** Where the picture of goods lies on the image server. */
export const pictureOf = ({ name }: Goods) => `goods/${name}.svg`;
