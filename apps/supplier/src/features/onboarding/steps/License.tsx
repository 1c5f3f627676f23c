/*
 * Collects the business licence, the taxpayer's proof and the legal person's document in one local
 * draft. The same draft feeds the rules of the form, the test for completeness and the fields,
 * including those drawn by `LegalPerson`. Nothing reaches the `entry` store while the applicant
 * types. Moving on checks the draft, splits it into three parts for the store and then opens the
 * next step.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { useStore } from '../../../core/session/useStore';
import { useForm } from '../../../ui/form/useForm';
import { useLeaving } from '../../../ui/form/useLeaving';
import { certificateRules } from '../documents/certificateRules';
import { DocumentField } from '../documents/DocumentField';
import { stepParams } from '../stepParams';
import { FormRow } from './FormRow';
import { LegalPerson } from './LegalPerson';
import {
  businessLicenseOf,
  emptyLicence,
  isLicenceComplete,
  type LicenceDraft,
  legalPersonOf,
  licenceRules,
  termMistakes,
  withIdCardType,
} from './licence';
import { tellStepMistake } from './mistakes';
import { Group, StepPage } from './StepPage';
import { Validity } from './Validity';

/**
 * `as const` keeps this a pair of fixed length and order in the type, where a plain array would be
 * a list of unknown length.
 */
const validityNotes = ['执照上没有经营期限', '请选择营业执照上显示的有效期'] as const;

/** Step 2: the business licence, the taxpayer's proof and the legal person. */
export function License({ history }: ScreenProps) {
  const entry = useStore('entry');
  // Clears the three parts that `nextStep` writes and nothing else, so the basic information of
  // the step before stays in the store. A part added to `nextStep` needs its reset here as well.
  const step = useLeaving(history, {
    clear() {
      entry.resetBusinessLicense();
      entry.resetTaxpayerQualificationInfo();
      entry.resetLegalPersonInfo();
    },
  });
  const [draft, setDraft] = useState(emptyLicence);
  const form = useForm(licenceRules(draft));
  // Works on the latest draft because changes can arrive from uploads that were started in an
  // earlier render. If two pictures finish close together, the second merge still contains the
  // first.
  const change = (part: Partial<LicenceDraft>) => setDraft(before => ({ ...before, ...part }));

  function nextStep() {
    const mistake = form.check();
    // Leaves before the first write, so a draft with a mistake does not reach the store even in
    // part.
    if (mistake) return tellStepMistake(mistake);
    // `businessLicenseOf` and `legalPersonOf` turn the draft into the store's shape; the
    // taxpayer's picture is passed as it is. All three parts come from the same draft that was
    // just checked.
    entry.syncBusinessLicenseInfo(businessLicenseOf(draft));
    entry.syncLegalPersonInfo(legalPersonOf(draft));
    entry.syncTaxpayerQualificationInfo({ taxPic: draft.taxPic });
    // Opened after the writes, so the next step finds this one's data in the store.
    history.push('OpeningPremit', stepParams);
  }

  // Text fields and pictures merge one field at a time, while the licence's term replaces its
  // three fields together. A new kind of identity document goes through `withIdCardType` in the
  // updater form of `setDraft`, so it too starts from the latest draft.
  return (
    <StepPage
      step={step}
      number={2}
      title="营业执照"
      notice="请上传清晰的证件照，以便自动获取证件上的关键信息"
      page={form.page}
      isComplete={isLicenceComplete(draft)}
      onNext={nextStep}
    >
      <Group>
        <DocumentField
          title="营业执照"
          isMissing={form.isWrong('bizPic')}
          requirement={certificateRules[1]}
          place={form.place('bizPic')}
          value={draft.bizPic}
          onChange={bizPic => change({ bizPic })}
        />
        <FormRow
          {...form.row('bizName', '公司名称不能为空')}
          label="公司名称"
          placeholder="请输入公司名称"
          maxLength={40}
          value={draft.bizName}
          onChange={bizName => change({ bizName })}
        />
        <FormRow
          {...form.row('bizCode', '执照编号不能为空且必须为18位')}
          label="执照编号"
          placeholder="请输入执照编号"
          isCode
          maxLength={20}
          autoCapitalize="characters"
          value={draft.bizCode}
          onChange={bizCode => change({ bizCode })}
        />
        <FormRow
          {...form.row('bizAddress', '注册地址不能为空')}
          label="注册地址"
          placeholder="请输入注册地址"
          maxLength={40}
          value={draft.bizAddress}
          onChange={bizAddress => change({ bizAddress })}
        />
        <FormRow
          {...form.row('registFunds', '请输入正确的注册资本')}
          label="注册资本"
          type="number"
          placeholder="请输入注册资本"
          maxLength={20}
          extra="万"
          value={draft.registFunds}
          onChange={registFunds => change({ registFunds })}
        />
        <Validity
          place={form.place('bizTerm')}
          errorText={form.isWrong('bizTerm') ? termMistakes.biz : undefined}
          notes={validityNotes}
          isEffective={draft.bizIsEffective}
          startTime={draft.bizStartTime}
          endTime={draft.bizEndTime}
          onChange={(bizIsEffective, bizStartTime, bizEndTime) =>
            change({ bizIsEffective, bizStartTime, bizEndTime })
          }
        />
      </Group>
      <Group>
        <DocumentField
          title="一般纳税人资格信息"
          isMissing={form.isWrong('taxPic')}
          requirement={certificateRules[2]}
          place={form.place('taxPic')}
          value={draft.taxPic}
          onChange={taxPic => change({ taxPic })}
        />
      </Group>
      <LegalPerson
        draft={draft}
        form={form}
        change={change}
        onIdentityChanged={type => setDraft(before => withIdCardType(before, type))}
      />
    </StepPage>
  );
}
