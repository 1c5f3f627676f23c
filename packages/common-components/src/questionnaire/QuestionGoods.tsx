import { Good, type GoodRecord } from '../cards/goods/Good';

const besideQuestion = { image: { marginLeft: 0 }, contentBox: { marginTop: 0 } };

/** The goods that a question asks about. */
export const QuestionGoods = ({ data }: { data?: GoodRecord | null }) =>
  data ? <Good data={data} styles={besideQuestion} /> : null;
