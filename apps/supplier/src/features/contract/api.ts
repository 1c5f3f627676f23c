import { api } from '../../core/server/api';
import { accepted, taken } from '../../core/server/envelope';

type Text = string | null;

/** A change of the company's account that the platform has prepared. Unchanged fields are null. */
export interface AccountEditInfo {
  modifyCityNames?: Text;
  accountName?: Text;
  accountNameNew?: Text;
  accountBankNo?: Text;
  accountBankNoNew?: Text;
  accountBankName?: Text;
  accountBankNameNew?: Text;
  account?: Text;
  accountNew?: Text;
  bankName?: Text;
  bankNameNew?: Text;
  /**
   * When the change was last edited. The supplier's answer sends it back, so it counts for this version only.
   */
  uT?: number | string | null;
}

export interface RuleDocument {
  fileName: string;
  url: string;
}

/** `null` if there is no change to answer, `undefined` after a refusal. */
export async function fetchAccountEdit(): Promise<AccountEditInfo | null | undefined> {
  const answer = await accepted(api.getAccountEditInfo<AccountEditInfo[]>());
  return answer && (answer[0] ?? null);
}
export const rejectAccountEdit = (fSupplier?: number) => taken(api.rejectAccountEdit({ fSupplier }));
export const confirmAccountEdit = (fSupplier: number | undefined, ut: AccountEditInfo['uT']) =>
  taken(api.confirmAccountEdit({ fSupplier, ut }));

export const fetchRules = () => accepted(api.getConractList<RuleDocument[]>());
