/*
 * Collects the first part of an application and puts it into the `entry` store when the applicant
 * moves on. Typed values live in a local draft, but the cities come from the store, where the city
 * screen leaves them; being an observer, this page redraws when they change. Draft, cities and
 * passport phone are merged on each render into the info that the form checks. Moving on runs the
 * check, then the lookup of the purchaser, then the write to the store, and opens the licence step
 * last.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useStore } from '../../../core/session/useStore';
import { useForm } from '../../../ui/form/useForm';
import { useLeaving } from '../../../ui/form/useLeaving';
import { useAnswer } from '../../../ui/useAnswer';
import { supplierNodeService } from '../api';
import { stepParams } from '../stepParams';
import {
  type BasicInfoDraft,
  basicInfoOf,
  basicInfoRules,
  emptyBasicInfo,
  isBasicInfoComplete,
} from './basicInfo';
import { CompanyTypeSheet } from './CompanyTypeSheet';
import { FormRow } from './FormRow';
import { tellStepMistake } from './mistakes';
import { findPurchaser } from './purchaser';
import { Group, StepPage } from './StepPage';

/**
 * `supplierType` holds the id of a chosen option, not text, so it must not be wired to a text
 * input through `typed`.
 */
type TextField = Exclude<keyof BasicInfoDraft, 'supplierType'>;

/**
 * Merges this screen's parameters into the host's own interface, which is what gives
 * `ScreenProps<'BasicMessage'>` its type. The phone is optional, so the page has to work without
 * it.
 */
declare module '@zv/host' {
  interface ScreenParams {
    BasicMessage: { passportPhone?: string };
  }
}

/** Step 1: the applicant, the cities, and the applicant's contact at the platform. */
export const BasicMessage = observer(function BasicMessage({ history, params }: ScreenProps<'BasicMessage'>) {
  const entry = useStore('entry');
  const { selectedCities } = entry;
  // `reset` is handed over without its object, so it must not rely on being called as
  // `entry.reset()`. It empties the whole entry, where later steps clear their own part.
  const step = useLeaving(history, { clear: entry.reset });
  const [draft, setDraft] = useState(emptyBasicInfo);
  // Derived on each render and not kept as state, so what the rules check and what `next` stores
  // come from the same values.
  const info = basicInfoOf(draft, selectedCities, params.passportPhone);
  const form = useForm(basicInfoRules(info, draft));
  // Merges into the latest draft, not the one of this render, so two changes made before a redraw
  // are both kept.
  const change = (part: Partial<BasicInfoDraft>) => setDraft(before => ({ ...before, ...part }));
  const [modalVisible, setModalVisible] = useState(false);
  // A missing answer becomes an empty list, which the sheet shows as empty.
  const types = useAnswer(async () => (await supplierNodeService.getSupplierTypes({ status: 1 })) ?? [], []);

  // Every application starts empty.
  useEffect(() => entry.reset(), []);

  function openTypes() {
    setModalVisible(true);
    // Asks again when there is no list yet or the list came back empty, unless a request is still
    // running. A list of three types is kept as it is. The sheet is already open by then and
    // follows the state of `types`.
    if (!types.answer?.length && !types.isWaiting) void types.reload();
  }

  async function next() {
    const mistake = form.check();
    if (mistake) return tellStepMistake(mistake);
    const purchaser = await loadingToast.during(findPurchaser(draft));
    // Without a purchaser the step ends here: nothing is stored, no page opens, and the draft
    // stays for another try.
    if (!purchaser) return;
    // Later spreads win: fields found by the lookup replace those of the same name in `info`, and
    // the phone as typed replaces one that the lookup may bring.
    entry.syncBasicInfo({ ...info, ...purchaser, purchaserPhone: draft.purchaserPhone });
    history.push('License', stepParams);
  }

  // Gives a row its value and its change handler for one field of the draft. The field's name
  // becomes the key of the change, so typing in `address` yields `{ address: text }` and leaves
  // the rest alone.
  const typed = (field: TextField) => ({
    value: draft[field],
    onChange: (text: string) => change({ [field]: text }),
  });

  return (
    <StepPage
      step={step}
      number={1}
      title="基本信息"
      notice="请先确定泽沃对接人再填写，若无对接人请前往官网/微信公众号填写基本信息，将会有对应采购人员与您联系"
      page={form.page}
      isComplete={isBasicInfoComplete(draft, selectedCities)}
      onNext={next}
    >
      <Group>
        <FormRow
          {...form.row('supplierType', '公司类型不能为空')}
          label="公司类型"
          editable={false}
          arrow="right"
          value={draft.supplierTypeName}
          placeholder="请选择公司类型"
          onPress={openTypes}
        />
      </Group>
      <Group>
        <FormRow
          {...form.row('cityIds', '意向城市不能为空')}
          label="意向城市"
          editable={false}
          value={selectedCities.map(({ name }) => name).join(',')}
          placeholder="请选择您计划开展业务的城市"
          onPress={() => history.push('City', stepParams)}
        />
      </Group>
      <Group>
        <FormRow
          {...form.row('contractPerson', '联系人不能为空')}
          {...typed('contractPerson')}
          label="联系人"
          placeholder="请填写联系人姓名"
          maxLength={50}
        />
        <FormRow
          {...form.row('contractPhone', '请填写正确的联系人电话')}
          {...typed('contractPhone')}
          label="联系电话"
          type="phone-pad"
          placeholder="请填写联系电话"
          maxLength={11}
        />
        <FormRow
          {...form.row('address', '地址不能为空')}
          {...typed('address')}
          label="地址"
          placeholder="便于后续泽沃精确货源管理"
          maxLength={40}
        />
        <FormRow
          {...form.row('email', '请填写正确的邮箱')}
          {...typed('email')}
          label="邮箱"
          note="非必填"
          type="email-address"
          autoCapitalize="none"
          placeholder="请填写邮箱"
          maxLength={40}
        />
      </Group>
      <Group>
        <FormRow
          {...typed('purchaserName')}
          label="泽沃对接人"
          labelNumber={7}
          placeholder="请填写对接人姓名"
          maxLength={50}
        />
        <FormRow
          {...typed('jobNumber')}
          label="泽沃对接人工号"
          labelNumber={7}
          placeholder="泽沃对接人工号"
          maxLength={50}
        />
        <FormRow
          {...form.row('purchaserPhone', '请填写正确的对接人电话')}
          {...typed('purchaserPhone')}
          label="对接人电话"
          labelNumber={7}
          type="phone-pad"
          placeholder="请填写对接人手机号码"
          maxLength={11}
        />
      </Group>
      <CompanyTypeSheet
        visible={modalVisible}
        types={types}
        chosen={draft.supplierType}
        onClose={() => setModalVisible(false)}
        onChoose={({ id, value }) => {
          // Id and name change together, because the row shows the name while the sheet marks the
          // option by the id.
          change({ supplierType: id, supplierTypeName: value });
          setModalVisible(false);
        }}
      />
    </StepPage>
  );
});
