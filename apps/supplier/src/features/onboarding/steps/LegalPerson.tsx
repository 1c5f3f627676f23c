/*
 * Shows the part of the licence step that deals with the legal person, laid out by the kind of
 * document. The draft and the form belong to the caller; the one state kept here is whether the
 * sheet of kinds is open. The chosen kind's configuration says which pictures, text rows and term
 * to show and which draft fields they fill. Edits go back as partial changes, while a new kind
 * goes back through its own callback.
 */
import { appTheme } from '@zv/app-theme';
import { useState } from 'react';
import type { useForm } from '../../../ui/form/useForm';
import { ChoiceSheet } from '../../../ui/overlays/ChoiceSheet';
import { certificateRules } from '../documents/certificateRules';
import { DocumentField } from '../documents/DocumentField';
import { FormRow } from './FormRow';
import { type IdCardType, idCardTypes } from './idCardTypes';
import { type LicenceDraft, type LicenceField, termMistakes } from './licence';
import { Group } from './StepPage';
import { Validity } from './Validity';

interface Props {
  draft: LicenceDraft;
  /**
   * The caller's form, not a new one, so that its single check covers these fields together with
   * those of the business licence.
   */
  form: ReturnType<typeof useForm<LicenceField>>;
  change: (part: Partial<LicenceDraft>) => void;
  /**
   * Kept apart from `change` because a new kind is more than a field to merge: the caller works
   * out the next draft from the whole current one.
   */
  onIdentityChanged: (type: IdCardType) => void;
}

/**
 * The sheet works with `id` and `name`; `type` rides along so that the choice brings the full
 * configuration and needs no lookup by id.
 */
const options = idCardTypes.map(type => ({ id: type.value, name: type.title, type }));

/** The legal person's document: its kind, its pictures and its data. */
export function LegalPerson({ draft, form, change, onIdentityChanged }: Props) {
  const [modalVisible, setModalVisible] = useState(false);
  const { idCardConfig, idCardIsEffective, idCardStartTime, idCardEndTime } = draft;
  // A kind may lack one of the two sides. With just a positive side one group is drawn, with both
  // there are two, in this order. A slot's `pic` is the name of the draft field that holds its
  // picture, so the same code reads, checks and changes either side.
  const slots = [idCardConfig.positive, idCardConfig.negative].filter(slot => slot !== undefined);
  // The term is drawn inside the slot that has `date`. Its mark, start and end are passed on in
  // one change, so the draft does not pair a new start with an old end.
  return (
    <>
      <Group>
        <FormRow
          label="法人证件"
          editable={false}
          arrow="right"
          value={idCardConfig.title}
          onPress={() => setModalVisible(true)}
        />
      </Group>
      {slots.map(({ title, pic, picType, input = [], date }) => (
        // The key keeps a running upload for another kind of document out of this field.
        <Group key={picType}>
          <DocumentField
            title={title}
            isMissing={form.isWrong(pic)}
            requirement={certificateRules[picType]}
            place={form.place(pic)}
            value={draft[pic]}
            onChange={fileId => change({ [pic]: fileId })}
          />
          {input.map(row => (
            <FormRow
              key={row.field}
              {...form.row(row.field, '此项不能为空')}
              label={row.title}
              placeholder="请输入"
              isCode={row.field === 'idCardNumber'}
              maxLength={40}
              value={draft[row.field]}
              onChange={text => change({ [row.field]: text })}
            />
          ))}
          {date ? (
            <Validity
              place={form.place('idCardTerm')}
              errorText={form.isWrong('idCardTerm') ? termMistakes.idCard : undefined}
              isEffective={idCardIsEffective}
              startTime={idCardStartTime}
              endTime={idCardEndTime}
              onChange={(isEffective, startTime, endTime) =>
                change({
                  idCardIsEffective: isEffective,
                  idCardStartTime: startTime,
                  idCardEndTime: endTime,
                })
              }
            />
          ) : null}
        </Group>
      ))}
      <ChoiceSheet
        visible={modalVisible}
        title="证件类型"
        options={options}
        chosen={idCardConfig.value}
        colour={appTheme.$global_base}
        onClose={() => setModalVisible(false)}
        onChoose={({ type }) => {
          setModalVisible(false);
          // Passes the configuration itself, not its id, as the draft keeps it whole in
          // `idCardConfig`.
          onIdentityChanged(type);
        }}
      />
    </>
  );
}
