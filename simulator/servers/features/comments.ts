/*
 * Shows the ratings of a purchase order and accepts one complete set of them. The ratings are kept
 * per supplier by order id, while the order itself carries the mark that it has been rated.
 */
import { type Call, type Handlers, list, Refusal } from '../call';
import { purchaseOrders } from '../state/purchaseOrders';
import { supplierState } from '../World';

interface Rating {
  id: number;
  system_type: number;
  name: string;
  star_score: number;
  content: string;
}

const sides = ['服务态度', '收货效率', '作业专业度', '收货标准公示'];
const ratings = supplierState(() => new Map<number, Rating[]>());

function orderOf(call: Call) {
  const order = purchaseOrders(call).find(({ id }) => id === Number(call.body.id));
  if (!order) throw new Refusal('订单不存在');
  return order;
}

/** An order's ratings. The sample orders have none at first. */
function ratingsOf(call: Call): Rating[] {
  const { id } = orderOf(call);
  // Blank ratings, one per side, with ids made from the order's: order 12 gets 120 to 123 and the
  // system types 22 to 25.
  const fresh = sides.map((name, at) => ({
    id: id * 10 + at,
    system_type: 22 + at,
    name,
    star_score: 0,
    content: '',
  }));
  return ratings(call).get(id) ?? fresh;
}

export const second: Handlers = {
  'GET /orders/:id/comments': ratingsOf,

  'POST /orders/:id/comments': call => {
    const order = orderOf(call);
    const asked = ratingsOf(call);
    const given = list<Rating>(call.body.comments);
    if (order.isRated) throw new Refusal('该订单已评价');
    // Each rating asked for needs an answer with the same id, 1 to 5 stars and some text. A blank
    // one sent back unchanged fails, as its score is 0.
    const isComplete = asked.every(({ id }) =>
      given.some(
        rating => rating.id === id && rating.star_score >= 1 && rating.star_score <= 5 && rating.content,
      ),
    );
    if (!isComplete) throw new Refusal('评价内容不完整');
    ratings(call).set(order.id, given);
    // From here on a second set is refused.
    order.isRated = true;
    return { count: given.length };
  },
};
