import { supplierState } from '../World';
import { goods } from './goods';
import { dayText } from './wireOrders';

/** One line of a direct sale, as the app receives it. */
export interface SaleLine {
  omcOrderItemId: number;
  orderId: string;
  /** 21 waiting to leave the store, 23 in delivery, 24 completed, 22 cancelled. */
  orderStatus: number;
  /** Not empty once a verification code has been sent. */
  status: '' | '1';
  source: number;
  mallContractId: number;
  skuId: number;
  skuName: string;
  companyId: number;
  companyName: string;
  receiverPhone: string;
  receiverAddress: string;
  skuUnit: string;
  skuPriceUnit: string;
  expectNum: number;
  expectWeight: number;
  unitPriceNum: number;
  distributeWeight: number | '';
  deliveryDateStr: string;
  poId: string;
  poiId: string;
  purchaseWeightPrice: number;
  totalPrice: number;
  arriveAmount: number;
}

/** The lines of a customer who got one code for all of them. */
export interface SentCode {
  code: string;
  lines: SaleLine[];
}

const merchants = [
  {
    companyId: 5501,
    companyName: '老灶台家常菜（望京店）',
    receiverPhone: '13911082201',
    receiverAddress: '北京市朝阳区望京街9号院2号楼底商106',
  },
  {
    companyId: 5502,
    companyName: '小满面馆',
    receiverPhone: '13718845532',
    receiverAddress: '北京市海淀区学院路甲5号',
  },
  {
    companyId: 5503,
    companyName: '京华国际大酒店餐饮管理有限公司中央厨房采购部',
    receiverPhone: '13601239078',
    receiverAddress: '北京市丰台区南四环西路128号院3号楼地下一层收货区，从西侧货运通道进入',
  },
  {
    companyId: 5504,
    companyName: '拾味火锅',
    receiverPhone: '15810027643',
    receiverAddress: '北京市东城区东直门内大街221号',
  },
];

const deliveryTimes = ['05:30', '06:00', '07:30'];

export const cents = (value: number) => Math.round(value * 100) / 100;

function saleLine(number: number, orderStatus: number): SaleLine {
  const { id, name, unit, priceUnit, content, price } = goods[(number * 5) % goods.length]!;
  const expectNum = unit === priceUnit ? 2.5 + (number % 7) * 2.5 : 1 + (number % 4);
  const expectWeight = cents(expectNum * content);
  return {
    omcOrderItemId: 880_000 + number,
    orderId: `${20_417_300 + number * 13}`,
    orderStatus,
    status: '',
    source: number % 11 === 5 ? 22 : 1,
    mallContractId: number % 5 === 2 ? 640 + number : 0,
    skuId: id,
    skuName: name,
    ...merchants[Math.floor(number / 2) % merchants.length]!,
    skuUnit: unit,
    skuPriceUnit: priceUnit,
    expectNum,
    expectWeight,
    unitPriceNum: content * 1000,
    distributeWeight: '',
    deliveryDateStr: `${dayText(new Date())} ${deliveryTimes[number % deliveryTimes.length]}`,
    poId: `${7_310_000 + number}`,
    poiId: `${91_200_400 + number}`,
    purchaseWeightPrice: price,
    totalPrice: cents(expectWeight * price),
    arriveAmount: 0,
  };
}

const saleLines = (from: number, count: number, orderStatus: number) =>
  Array.from({ length: count }, (_, index) => saleLine(from + index, orderStatus));

export function arrive(line: SaleLine): void {
  line.orderStatus = 24;
  line.arriveAmount = cents(Number(line.distributeWeight) * line.purchaseWeightPrice);
}

/** The code that a merchant gets: the last six digits of its phone number. */
export const codeFor = ({ receiverPhone }: SaleLine) => receiverPhone.slice(-6);

/** A morning's direct sales: most wait in the store, some are on the road, two of these with a code. */
export const directSales = supplierState(() => {
  const verifying = saleLines(42, 2, 23);
  const delivered = saleLines(60, 23, 24);
  for (const line of [...verifying, ...delivered]) {
    line.status = '1';
    line.distributeWeight = line.expectWeight;
  }
  delivered.forEach(arrive);
  const codes: SentCode[] = [{ code: codeFor(verifying[0]!), lines: verifying }];
  const lines = [
    ...saleLines(0, 24, 21),
    ...saleLines(30, 9, 23),
    ...verifying,
    ...delivered,
    ...saleLines(90, 3, 22),
  ];
  return { lines, codes };
});
