/**
 * Defines the classes of goods and derives lookup tables from one list. class2Of numbers the
 * second-level classes; classTree lists them by name, license maps each one to its certificates by
 * type of supplier, and requirement keeps the conditions of those first-level classes that have
 * some. The tables are computed once, when the module loads.
 */
interface Requirement {
  /** In units of 10,000 yuan, and in months. */
  registeredCapital: number;
  registrationTime: number;
}

interface Class1 {
  id: number;
  name: string;
  /** Its business line; some belong to none. */
  type: string | null;
  requirement?: Requirement;
  /** Second-level classes, each with the types of the certificates that it requires. */
  classes: [name: string, ...certificates: number[]][];
}

const certificateNames: Record<number, string> = {
  1: '食品经营许可证',
  2: '食品生产许可证',
  3: '动物防疫条件合格证',
  4: '食盐批发许可证',
  5: '商标注册证或品牌授权书',
};

/**
 * That is 100,000 yuan of capital and three months.
 */
const fresh = { registeredCapital: 10, registrationTime: 3 };
const meat = { registeredCapital: 100, registrationTime: 6 };

const class1List: Class1[] = [
  {
    id: 1,
    name: '蔬菜',
    type: '生鲜',
    requirement: fresh,
    classes: [['叶菜类'], ['根茎类'], ['茄果瓜豆类'], ['菌菇类'], ['净菜与预制配菜', 1, 2]],
  },
  {
    id: 2,
    name: '水果',
    type: '生鲜',
    requirement: fresh,
    classes: [['时令鲜果'], ['进口水果', 1], ['鲜切水果', 1, 2]],
  },
  {
    id: 3,
    name: '肉禽蛋',
    type: '肉类',
    requirement: meat,
    classes: [
      ['鲜猪肉', 1, 3],
      ['牛羊肉', 1, 3],
      ['禽类', 1, 3],
      ['鲜蛋', 1],
    ],
  },
  { id: 4, name: '水产冻货', type: '肉类', classes: [['鲜活水产'], ['冷冻水产', 1], ['速冻面点', 1, 2]] },
  {
    id: 5,
    name: '米面粮油',
    type: '标品',
    classes: [
      ['大米', 1],
      ['食用油', 1, 2],
      ['面粉及面制品', 1, 2],
    ],
  },
  {
    id: 6,
    name: '调料干货',
    type: '标品',
    classes: [
      ['食盐', 1, 4],
      ['酱油醋及复合调味料', 1, 5],
      ['干货', 1],
    ],
  },
  { id: 7, name: '餐厨用品', type: null, classes: [['一次性餐具'], ['清洁用品']] },
];

/**
 * Ids come from the position: the fifth entry of class 1 is 105. Inserting an entry shifts the ids
 * after it, in classTree and license alike.
 */
const class2Of = ({ id, classes }: Class1) =>
  classes.map(([name, ...types], at) => ({ id: id * 100 + at + 1, name, types }));

export const classTree = class1List.map(class1 => ({
  id: class1.id,
  name: class1.name,
  type: class1.type,
  class2List: class2Of(class1).map(({ id, name }) => ({ id, name })),
}));

export const supplierTypes = [
  { id: 7, key: 'wholesalers', value: '批发商', desc: '在批发市场或仓库经营，向餐饮商户批量供货的企业' },
  { id: 21, key: 'brands', value: '品牌商', desc: '拥有自有品牌与工厂的生产企业' },
  { id: 23, key: 'agent', value: '代理商', desc: '持有品牌授权的代理、经销企业' },
  { id: 22, key: 'personal', value: '个体工商户', desc: '以个体工商户营业执照经营的商户' },
  { id: 30, key: '', value: '农民专业合作社', desc: '' },
];

/** The owner of a brand also needs its certificate. */
const certificatesFor = (key: string, types: number[]) =>
  [...types, ...(key === 'brands' && types.length > 0 ? [5] : [])].map(type => ({
    type,
    name: certificateNames[type]!,
  }));

/**
 * license[105].brands lists the types 1, 2 and 5, and license[105].agent just 1 and 2, while the
 * lists of license[101] are empty. The supplier type with the empty key gets no entry.
 */
export const license = Object.fromEntries(
  class1List
    .flatMap(class2Of)
    .map(({ id, types }) => [
      id,
      Object.fromEntries(
        supplierTypes.filter(({ key }) => key).map(({ key }) => [key, certificatesFor(key, types)]),
      ),
    ]),
);

/**
 * The empty array makes flatMap drop a class without a requirement, so only 1, 2 and 3 have a key
 * here, and a lookup of another class gives undefined.
 */
export const requirement = Object.fromEntries(
  class1List.flatMap(class1 => (class1.requirement ? [[class1.id, class1.requirement]] : [])),
);
