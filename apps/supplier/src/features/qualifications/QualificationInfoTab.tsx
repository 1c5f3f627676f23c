/*
 * Lets a supplier fill in a sample licence form and then shows a summary in its place. The outer
 * component holds just the step; the form keeps the licence type and the switch, and the rows come
 * from the constant tables. Pressing 提交 shows a toast, which is given the callback that moves on
 * to the summary.
 */
import { Toast } from '@zv/legacy-kit';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../ui/ActionButton';
import { Field } from '../../ui/Field';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { colors } from '../../ui/theme/colors';
import { FormCard } from './FormCard';
import type { Row } from './FormRow';

/**
 * as const keeps the two literal texts, from which LicenceType is derived. A type added here
 * appears as a further choice by itself.
 */
const licenceTypes = ['三证合一', '普通执照'] as const;
type LicenceType = (typeof licenceTypes)[number];

const term = '开始日期-结束日期';

/**
 * 是否源头 is the only switch in the card. A second one would move together with it, since FormCard
 * hands the same isOn and onSwitch to each row.
 */
const licenceRows: Row[] = [
  { label: '公司名称', input: '请输入' },
  { label: '公司类型', choice: '请选择' },
  { label: '法人姓名', input: '请输入' },
  { label: '法人身份证', input: '请输入' },
  { label: '所属企业', input: '请输入' },
  { label: '身份证电子版', value: '图片' },
  { label: '是否源头', isSwitch: true },
  { label: '纳税性质', choice: '请选择' },
  { label: '营业执照(信用代码)', input: '请输入统一信用代码' },
  { label: '证件性质', choice: '请选择' },
  { label: '注册地址', input: '请按营业执照上填写' },
  { label: '有效日期', choice: term },
  { label: '营业执照', value: '图片' },
];
/**
 * This table and the next are drawn only for 普通执照.
 */
const organisationRows: Row[] = [
  { label: '组织机构代码', input: '请输入' },
  { label: '营业执照电子版', value: '图片' },
  { label: '营业执照有效日期', choice: term },
];
const taxRows: Row[] = [
  { label: '纳税性质', input: '请输入' },
  { label: '纳税人识别号', input: '请输入纳税人识别号' },
  { label: '有效日期', choice: term },
];

/**
 * The keys are the labels on the screen, and Object.entries returns them in the order written, so
 * moving a line here moves it in the summary.
 */
const submittedCompany = {
  公司名称: '北京鲜达农产品有限公司(蔬果)',
  公司类型: '内部供应商',
  法人姓名: '王芳',
  法人身份证: '110106800101123',
  所属企业: '鲜达农产品',
  身份证电子版: '',
  是否源头: '否',
  纳税性质: '一般纳税人',
};
const submittedLicence = {
  '营业执照(信用代码)': '91110106',
  证件性质: '护照',
  注册地址: '丰台区',
  有效日期: '2019/2/23-2019/6/30',
  营业执照: '',
};

/** The form, and after 提交 a summary with fixed figures. Nothing is sent. */
export function QualificationInfoTab() {
  // Form and Summary replace each other, so the form is unmounted on submitting and its state is
  // gone with it.
  const [isSubmitted, setSubmitted] = useState(false);
  return isSubmitted ? <Summary /> : <Form onSubmitted={() => setSubmitted(true)} />;
}

/**
 * With keyboardShouldPersistTaps set to handled, a tap on a choice or on 提交 works at once while
 * the keyboard is open; otherwise the first tap would only close the keyboard.
 */
function Form({ onSubmitted }: { onSubmitted: () => void }) {
  // Starts with the first type, so the organisation and tax cards are hidden until 普通执照 is
  // pressed. Going back to 三证合一 unmounts them.
  const [licenceType, setLicenceType] = useState<LicenceType>('三证合一');
  const [isSource, setSource] = useState(true);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.content}
    >
      <SectionCard title="执照类型">
        <View style={styles.choices}>
          {licenceTypes.map(type => {
            // Derived from the one state, so exactly one of the two is marked as checked.
            const isChosen = type === licenceType;
            return (
              <Pressable
                key={type}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                style={[styles.choice, isChosen && styles.chosen]}
                onPress={() => setLicenceType(type)}
              >
                <Text style={[blocks.grey, isChosen && styles.chosenText]}>{type}</Text>
              </Pressable>
            );
          })}
        </View>
      </SectionCard>
      <FormCard title="营业执照信息" rows={licenceRows} isOn={isSource} onSwitch={setSource} />
      {licenceType === '普通执照' && (
        <>
          <FormCard title="组织机构信息" rows={organisationRows} />
          <FormCard title="税务登记信息" rows={taxRows} />
        </>
      )}
      <ActionButton
        title="提交"
        style={styles.submit}
        onPress={() => Toast.success('提交成功', 1, onSubmitted)}
      />
    </ScrollView>
  );
}

/**
 * Adds the colon to each key, so 公司类型 reads 公司类型：. An empty text still gets its line with the
 * label.
 */
const Lines = ({ texts }: { texts: Record<string, string> }) =>
  Object.entries(texts).map(([label, text]) => (
    <Field key={label} label={`${label}：`} isLong>
      {text}
    </Field>
  ));

/**
 * The figures come in two tables because a rule is drawn between them inside the same card.
 */
const Summary = () => (
  <ScrollView contentContainerStyle={styles.content}>
    <SectionCard title="执照类型">
      <Text style={blocks.text}>三证合一</Text>
    </SectionCard>
    <SectionCard title="营业执照信息">
      <Lines texts={submittedCompany} />
      <View style={blocks.ruleAbove} />
      <Lines texts={submittedLicence} />
    </SectionCard>
    <ActionButton title="修改" style={styles.submit} onPress={() => {}} />
  </ScrollView>
);

/**
 * chosen follows choice in the style array and replaces only the border colour, so the size stays
 * the same when another type is pressed.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  choices: { flexDirection: 'row', gap: 12 },
  choice: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.$borderC,
    borderRadius: 4,
  },
  chosen: { borderColor: color.theme },
  chosenText: { color: color.theme },
  submit: { marginHorizontal: 15, marginTop: 16 },
});
