interface SlipState {
  tag: string;
  colour: string;
  /** The amount to pay stands on top; otherwise the paid amount. */
  isUnpaid?: boolean;
  /** The amount to pay has a line of its own. */
  tellsPayable?: boolean;
  canConfirm?: boolean;
  /** If the slip itself allows it. */
  canDispute?: boolean;
}

const inDispute: SlipState = { tag: '异议处理中', colour: '#ff8c40' };

const states: Record<number, SlipState> = {
  1: { tag: '待确认', colour: '#ff954e', isUnpaid: true, canConfirm: true, canDispute: true },
  4: { ...inDispute, canConfirm: true },
  5: { tag: '申诉结束', colour: '#ff8c40', tellsPayable: true },
  6: { tag: '已失效', colour: '#ff8c40' },
};

/** What the state of a compensation slip shows and allows. */
export const slipState = (itemStatus?: number): SlipState => states[Number(itemStatus)] ?? inDispute;
