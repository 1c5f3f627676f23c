/*
 * Gathers the certificates that the chosen classes require, along with others that the applicant
 * adds, and sends the application. The classes and the required certificates live in the `entry`
 * store, where the category page and the blocks change them; the added ones live in local state
 * until submission. Both kinds are checked by one form and drawn by the same block. Submitting
 * copies the certificates into the store, sends the entry, opens the closing page and empties the
 * store, in that order.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { isUnanswered } from '../../../core/server/refusals';
import { useStore } from '../../../core/session/useStore';
import { tracking } from '../../../core/usage/tracking';
import { useForm } from '../../../ui/form/useForm';
import { useLeaving } from '../../../ui/form/useLeaving';
import { classCertificateRule } from '../documents/certificateRules';
import { HeadLink, RequirementLink } from '../documents/DocumentField';
import { stepParams } from '../stepParams';
import { tellFailure } from '../tellFailure';
import { CertificateBlock } from './CertificateBlock';
import { certificateFieldsOf, certificateRules, type OtherCertificate, placeOfOther } from './certificates';
import { FormRow } from './FormRow';
import { tellStepMistake } from './mistakes';
import { Group, StepPage } from './StepPage';

/** Step 4: the company's classes and their certificates. Its button sends the whole application. */
export const ManageCertificate = observer(function ManageCertificate({ history }: ScreenProps) {
  const entry = useStore('entry');
  const step = useLeaving(history, { clear: entry.resetCertificateInfo });
  const [otherCertificate, setOtherCertificate] = useState<OtherCertificate[]>([]);
  // Counts up and is not lowered by a removal: after adding 1 and 2 and removing 2, the next one
  // is 3. With a reused id, an upload still running for the removed block could land in the new
  // one. A ref suffices, as the number itself is not shown.
  const lastId = useRef(0);
  // Stands in for a missing list, so that the rules and the drawing below can treat it as no
  // requirements.
  const required = entry.requiredQualifications ?? [];
  // The same three values, in the same order, go to the rules and to `certificateFieldsOf`, so
  // what is checked is what gets stored.
  const certificates = [entry.classSelectionState, otherCertificate, required] as const;
  const form = useForm(certificateRules(...certificates));

  function add() {
    lastId.current += 1;
    // The end day is left out, and the block shows its prompt for a date until one is chosen.
    setOtherCertificate([...otherCertificate, { id: lastId.current, name: '', pic: '' }]);
  }
  const remove = (id: number) => setOtherCertificate(others => others.filter(other => other.id !== id));
  // Replaces the matching certificate and keeps the others as they are. If the id has been removed
  // meanwhile, nothing matches and the late change has no effect.
  const change = (id: number, part: Partial<OtherCertificate>) =>
    setOtherCertificate(others => others.map(other => (other.id === id ? { ...other, ...part } : other)));

  async function submit() {
    // Comes before the check, so attempts stopped by a mistake are counted too.
    tracking.click('n.4183.8471.0');
    const mistake = form.check();
    if (mistake) return tellStepMistake(mistake);
    // `submission` gets no arguments, so the certificates have to be in the store before it is
    // called.
    entry.syncCertificateInfo(certificateFieldsOf(...certificates));
    try {
      await loadingToast.during(entry.submission(), '提交中');
    } catch (failure) {
      // A failure without an answer is passed on to whoever called `submit`, while a refusal is
      // told to the applicant here. Either way the code below is skipped, so the entry stays in
      // the store and can be sent again.
      if (isUnanswered(failure)) throw failure;
      return tellFailure(failure);
    }
    // Taken out before `reset` empties the store, as the closing page receives the phone as a
    // parameter.
    const { passportPhone } = entry.basicInfo;
    history.push('SubmitComplete', { passportPhone, ...stepParams });
    // Reached after a successful submission alone. Earlier it would throw away what a second
    // attempt needs.
    entry.reset();
  }

  // Required blocks write to the store by `type`, added ones to local state by `id`. The class
  // text separates its entries with carriage returns, which are turned into line feeds so that
  // they break the lines in the row.
  return (
    <StepPage
      step={step}
      number={4}
      title="经营分类"
      notice="请选择经营分类，并上传相应的资质"
      page={form.page}
      buttonText="我已填写完成 确认提交"
      onNext={submit}
    >
      <Group>
        <FormRow
          place={form.place('classes')}
          label="经营分类"
          editable={false}
          arrow="right"
          value={entry.selectedClassString.replaceAll('\r', '\n')}
          placeholder="请选择经营分类"
          onPress={() => history.push('ManageCategory', stepParams)}
        />
      </Group>
      {required.map(({ type, name, pic, endTime }) => (
        <CertificateBlock
          key={type}
          place={form.place(type)}
          title={name}
          link={<RequirementLink {...classCertificateRule} colour={appTheme.$color_text_third} />}
          pic={pic}
          endTime={endTime}
          onPic={fileId => entry.syncClassCertificatePic(type, fileId)}
          onEndTime={time => entry.syncClassCertificateEndTime(type, time)}
        />
      ))}
      {otherCertificate.map(({ id, name, pic, endTime }) => (
        <CertificateBlock
          key={placeOfOther(id)}
          place={form.place(placeOfOther(id))}
          title="其他"
          link={<HeadLink text="删除" colour="#E02020" onPress={() => remove(id)} />}
          pic={pic}
          endTime={endTime}
          onPic={fileId => change(id, { pic: fileId })}
          onEndTime={time => change(id, { endTime: time })}
        >
          <FormRow
            label="证件名称"
            placeholder="请输入"
            maxLength={40}
            value={name}
            onChange={text => change(id, { name: text })}
          />
        </CertificateBlock>
      ))}
      <Group>
        <Pressable accessibilityRole="button" style={styles.add} onPress={add}>
          <Svg width={18} height={18} viewBox="0 0 18 18">
            <Circle cx={9} cy={9} r={8} fill="none" stroke={appTheme.$global_base} strokeWidth={1.4} />
            <Path
              d="M9 5.500v7M5.500 9h7"
              stroke={appTheme.$global_base}
              strokeWidth={1.4}
              strokeLinecap="round"
            />
          </Svg>
          <Text style={styles.addText}>添加其他证件</Text>
        </Pressable>
      </Group>
    </StepPage>
  );
});

const styles = StyleSheet.create({
  add: { height: 49, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  addText: { fontSize: 15, color: appTheme.$global_base },
});
