/*
 * Derives a fixed list of 29 plans from their states when the module loads. It is one list for all
 * suppliers, not a state of each.
 */
import { cents } from './directSales';
import { goods } from './goods';
import { dayText } from './wireOrders';

/** 2 and 3 in execution, 5 closed abnormally, 6 completed. */
const states = [2, 2, 3, 5, 3, 6, 5, ...Array<number>(22).fill(6)];

export const lockGoodsPlans = states.map((state, index) => {
  const { id, name, priceUnit, price } = goods[(index * 7) % goods.length]!;
  const totalNum = 1200 + index * 350;
  // Completed plans have sent everything, the others 40 percent: the first has sent 480 of 1200,
  // so 720 wait.
  const sent = state === 6 ? totalNum : Math.round(totalNum * 0.4);
  return {
    state,
    planId: 20_600 + index,
    supplierName: '北京绿源蔬菜配送有限公司',
    skuId: id,
    skuName: name,
    totalNum,
    priceUnit,
    price,
    totalAmount: cents(totalNum * price),
    totalDay: 15 + (index % 3) * 15,
    ctStr: `${dayText(new Date(Date.now() - (30 + index) * 86_400_000))} 10:2${index % 10}:08`,
    waitSendNumStr: `${totalNum - sent}${priceUnit}`,
    alreadySendNumStr: `${sent}${priceUnit}`,
  };
});
