/*
 * Shows the form parts of the supplier app, foremost a small contact and bank form that checks
 * itself. Typing updates one object of values, from which the rules are built anew on each render
 * and given to useForm. A tap on NextButton runs the check: a mistake is told to the user,
 * otherwise a success toast appears. The pieces below the form show single inputs apart from those
 * rules.
 */
import { Toast } from '@zv/legacy-kit';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CountedInput } from '../../../../apps/supplier/src/ui/form/CountedInput';
import { ErrorInputItem } from '../../../../apps/supplier/src/ui/form/ErrorInputItem';
import { FieldTitle } from '../../../../apps/supplier/src/ui/form/FieldTitle';
import { tellMistake } from '../../../../apps/supplier/src/ui/form/tellMistake';
import { type Rule, useForm } from '../../../../apps/supplier/src/ui/form/useForm';
import { validators } from '../../../../apps/supplier/src/ui/form/validators';
import { NextButton } from '../../../../apps/supplier/src/ui/NextButton';
import { ZVTextInput } from '../../../../apps/supplier/src/ui/page/ZVTextInput';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

type Field = 'name' | 'phone' | 'address' | 'account' | 'bank';

/**
 * Drives the rendering: one ErrorInputItem per tuple, in this order. The texts repeat the messages
 * in rulesOf, so change both together.
 */
const rows: [field: Field, label: string, errorText: string][] = [
  ['name', '联系人', '联系人不能为空'],
  ['phone', '联系电话', '请填写正确的联系人电话'],
  ['address', '地址', '地址不能为空'],
  ['account', '账户号码', '请输入正确的账户号码'],
  ['bank', '开户行号', '请输入正确的开户行号'],
];

/**
 * A rule is a condition that is true when the field is wrong, then the message and the field. The
 * rules follow the order of the rows on screen, so the first mistake is also the topmost one. For
 * phone the length is tested first: '123' has length 3, which differs from 11, so the rule holds
 * without pureDigital being asked.
 */
const rulesOf = ({ name, phone, address, account, bank }: Record<Field, string>): Rule<Field>[] => [
  [!name, '联系人不能为空', 'name'],
  [phone.length !== 11 || !validators.pureDigital(phone), '请填写正确的联系人电话', 'phone'],
  [!address, '地址不能为空', 'address'],
  [!validators.pureDigital(account), '请输入正确的账户号码', 'account'],
  [!validators.pureDigital(bank), '请输入正确的开户行号', 'bank'],
];

function Demo() {
  // One object for the five fields. An edit spreads the old values and replaces a single key,
  // since setValues swaps the whole object and would otherwise drop the other four.
  const [values, setValues] = useState({ name: '', phone: '', address: '', account: '', bank: '' });
  // May grow past the 50 given as longest, because CountedInput doesn't cut the text.
  const [note, setNote] = useState('');
  // Takes conditions already worked out from the current values, so form.check() judges what is in
  // the inputs as of this render.
  const form = useForm(rulesOf(values));

  function next() {
    const mistake = form.check();
    // Returning here keeps the success toast from showing after a mistake.
    if (mistake) return tellMistake(mistake, 1);
    Toast.success('下一步', 1);
  }

  return (
    <>
      <Piece name="useForm" about="marks and shows the first mistake" style={styles.form}>
        <ScrollView {...form.page}>
          {rows.map(([field, label, errorText]) => (
            <ErrorInputItem
              key={field}
              {...form.row(field, errorText)}
              errorTextStyle={styles.error}
              placeholder="请填写"
              value={values[field]}
              onChange={text => setValues({ ...values, [field]: text })}
            >
              {label}
            </ErrorInputItem>
          ))}
        </ScrollView>
        <NextButton onPress={next} />
      </Piece>
      <Piece name="ErrorInputItem" style={styles.rows}>
        <ErrorInputItem value="北京鲜达农产品有限公司">公司名称</ErrorInputItem>
        <ErrorInputItem
          value=""
          placeholder="请选择"
          editable={false}
          arrow="right"
          errorText="公司类型不能为空"
        >
          公司类型
        </ErrorInputItem>
        <Text style={styles.line}>下一行</Text>
      </Piece>
      <Piece name="FieldTitle" style={styles.rows}>
        <View style={styles.line}>
          <FieldTitle errorText="请填写申诉原因">申诉原因</FieldTitle>
        </View>
      </Piece>
      <Piece name="CountedInput" about="lets a longer text stand, in red" style={styles.rows}>
        <View style={styles.line}>
          <CountedInput longest={50} value={note} onChange={setNote} />
        </View>
      </Piece>
      <Piece name="ZVTextInput" style={styles.rows}>
        <View style={styles.line}>
          <ZVTextInput placeholder="请输入" />
        </View>
      </Piece>
    </>
  );
}

/**
 * `form` has a fixed height, so its five rows scroll inside the ScrollView that gets form.page,
 * with NextButton below them.
 */
const styles = StyleSheet.create({
  form: { height: 190, marginHorizontal: -16, backgroundColor: '#FFFFFF' },
  error: { paddingLeft: 90 },
  rows: { marginHorizontal: -16, backgroundColor: '#FFFFFF' },
  line: { padding: 16 },
});

export default {
  name: 'useForm, ErrorInputItem, FieldTitle, CountedInput, ZVTextInput',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
