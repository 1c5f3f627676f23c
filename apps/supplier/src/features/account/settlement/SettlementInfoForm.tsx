import type { History } from '@zv/host';
import type { SettlementAccountInfo } from './api';
import { SettlementEdit } from './SettlementEdit';
import { SettlementView } from './SettlementView';

interface Props {
  history: History;
  isEdit: boolean;
  editData: SettlementAccountInfo;
  /** Called after a change has been submitted. */
  reloadData: () => void;
}

/** How the supplier is paid, to read or to change. */
export const SettlementInfoForm = ({ history, isEdit, editData, reloadData }: Props) =>
  isEdit ? (
    <SettlementEdit history={history} payWay={editData.basicInfo?.payWay} reloadData={reloadData} />
  ) : (
    <SettlementView history={history} info={editData} />
  );
