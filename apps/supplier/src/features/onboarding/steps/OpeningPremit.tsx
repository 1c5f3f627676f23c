/*
 * Collects the account name, account number, bank number and permit picture of step 3. Edits stay
 * in local state, and the rules are rebuilt from that state at each render and handed to the form.
 * Tapping the button runs the check; a licence without a mistake goes to the entry store, and then
 * the next screen is pushed.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { useStore } from '../../../core/session/useStore';
import { type Rule, useForm } from '../../../ui/form/useForm';
import { useLeaving } from '../../../ui/form/useLeaving';
import { validators } from '../../../ui/form/validators';
import { certificateRules } from '../documents/certificateRules';
import { DocumentField } from '../documents/DocumentField';
import { stepParams } from '../stepParams';
import { FormRow } from './FormRow';
import { characterRule, tellStepMistake } from './mistakes';
import { Group, StepPage } from './StepPage';

/**
 * The keys give Field its names. Each value must be a string that is blank while unset, because
 * isComplete tests them all with Boolean.
 */
const empty = { account: '', accountBankName: '', accountBankNo: '', accountBankUrl: '' };
type Field = keyof typeof empty;

/**
 * Numbers stay strings, so leading zeros survive: "00622" passes, while "6222-0000" fails on its
 * hyphen. The character rule stands last, so a missing field is named before an emoji. The texts
 * of the three rows are repeated in the form.row calls below and have to be changed in both
 * places.
 */
export const accountRules = (licence: typeof empty): Rule<Field>[] => [
  [!licence.accountBankUrl, '请上传开户许可证', 'accountBankUrl'],
  [!licence.accountBankName, '账户名称不能为空', 'accountBankName'],
  [!validators.pureDigital(licence.account), '请输入正确的账户号码', 'account'],
  [!validators.pureDigital(licence.accountBankNo), '请输入正确的开户行号', 'accountBankNo'],
  characterRule(licence),
];

/** Step 3: the bank account, with its permit. */
export function OpeningPremit({ history }: ScreenProps) {
  const entry = useStore('entry');
  const step = useLeaving(history, { clear: entry.resetEstablishAccountLicence });
  const [licence, setLicence] = useState(empty);
  const form = useForm(accountRules(licence));
  // Merges into the latest state through the updater, so two changes made before the next render
  // both survive.
  const change = (part: Partial<typeof empty>) => setLicence(before => ({ ...before, ...part }));

  function next() {
    const mistake = form.check();
    // Returning here leaves the store and the history untouched until no rule is broken.
    if (mistake) return tellStepMistake(mistake);
    entry.syncEstablishAccountLicence(licence);
    history.push('ManageCertificate', stepParams);
  }

  return (
    <StepPage
      step={step}
      number={3}
      title="开户许可证"
      notice="请上传清晰的开户许可证件照"
      page={form.page}
      isComplete={Object.values(licence).every(Boolean)}
      onNext={next}
    >
      <Group>
        <DocumentField
          title="开户许可证"
          isMissing={form.isWrong('accountBankUrl')}
          requirement={certificateRules[5]}
          place={form.place('accountBankUrl')}
          value={licence.accountBankUrl}
          onChange={accountBankUrl => change({ accountBankUrl })}
        />
        <FormRow
          {...form.row('accountBankName', '账户名称不能为空')}
          label="账户名称"
          placeholder="开户企业名称"
          maxLength={50}
          value={licence.accountBankName}
          onChange={accountBankName => change({ accountBankName })}
        />
        <FormRow
          {...form.row('account', '请输入正确的账户号码')}
          label="账户号码"
          type="number-pad"
          placeholder="开户银行结算账号"
          maxLength={30}
          value={licence.account}
          onChange={account => change({ account })}
        />
        <FormRow
          {...form.row('accountBankNo', '请输入正确的开户行号')}
          label="开户行号"
          type="number-pad"
          placeholder="开户银行联行号"
          maxLength={50}
          value={licence.accountBankNo}
          onChange={accountBankNo => change({ accountBankNo })}
        />
      </Group>
    </StepPage>
  );
}
