/*
 * Draws the entry fields of the new account and the uploads that go with it. It holds no state:
 * values come from the draft, edits go back through change or changeBankNo, and the form ties rows
 * to its checks. The bank number leads: when its field loses focus the draft looks up the bank,
 * and the rows for province, city, bank and branch are read-only.
 */
import { StyleSheet, View } from 'react-native';
import { halfWidth, withoutBlanks } from '../../../core/format/numbers';
import type { useForm } from '../../../ui/form/useForm';
import { fitted } from '../../../ui/theme/blocks';
import { AccountRow, DocumentField } from './AccountRows';
import { type Entered, type Field, needApprovalNotice } from './accountChange';
import { DocumentRequirements } from './DocumentRequirements';
import type { useAccountChange } from './useAccountChange';

interface Props {
  /**
   * Created by the parent and shared with it, so that its submit button works on what is typed
   * here.
   */
  draft: ReturnType<typeof useAccountChange>;
  form: ReturnType<typeof useForm<Field>>;
  /** The company that holds the account now. */
  loadedName: string;
}

/**
 * The intersection allows only names that Entered really has. Renaming one of them there fails to
 * compile here instead of leaving a blank row.
 */
const found: [title: string, field: keyof Entered & ('province' | 'city' | 'bankName' | 'bankBranch')][] = [
  ['省份', 'province'],
  ['城市', 'city'],
  ['银行', 'bankName'],
  ['开户行名称', 'bankBranch'],
];

/** The fields of the new account, and the documents that the change needs. */
export function AccountFields({ draft, form, loadedName }: Props) {
  // In the account number halfWidth runs before the non-digits are removed, because \D also
  // matches full-width digits and would drop them. The second step clears separators: 6222 01-3
  // becomes 6222013.
  const { entered, change } = draft;
  // The last upload depends on the name as typed, so it can come and go while the user edits. The
  // parent's rules get the same loadedName, so that display and check compare with the same
  // company.
  return (
    <>
      <View style={styles.ground}>
        <AccountRow
          place={form.place('bankNo')}
          errorText={draft.bankNoMistake}
          title="开户行行号"
          isRequired
          editable
          keyboardType="number-pad"
          value={entered.bankNo}
          onChange={text => draft.changeBankNo(withoutBlanks(text))}
          onBlur={() => void draft.getBankInfo()}
        />
        <AccountRow
          {...form.row('accountName', '请输入开户企业名称')}
          title="开户企业名称"
          isRequired
          editable
          value={entered.accountName}
          onChange={accountName => change({ accountName })}
        />
        <AccountRow
          {...form.row('account', '请输入账号')}
          title="账号"
          isRequired
          editable
          keyboardType="number-pad"
          value={entered.account}
          onChange={text => change({ account: halfWidth(text).replace(/\D/g, '') })}
        />
        {found.map(([title, field]) => (
          <AccountRow
            key={title}
            title={title}
            value={entered[field]}
            placeholder={draft.isAsking ? '加载中…' : undefined}
            unEditableStyle={styles.found}
          />
        ))}
      </View>
      <View style={styles.card}>
        <DocumentField
          title="开户许可证电子版"
          isRequired
          value={entered.accountPic}
          onChange={accountPic => change({ accountPic })}
        />
      </View>
      <View ref={form.place('changeLetterPic')} style={styles.card}>
        <DocumentField
          title="结算信息变更函"
          isRequired
          link={<DocumentRequirements />}
          value={entered.changeLetterPic}
          onChange={changeLetterPic => change({ changeLetterPic })}
        />
      </View>
      {needApprovalNotice(entered, loadedName) && (
        <View ref={form.place('changeApprovedPic')} style={styles.card}>
          <DocumentField
            title="企业名称变更核准通知书"
            isRequired
            value={entered.changeApprovedPic}
            onChange={changeApprovedPic => change({ changeApprovedPic })}
          />
        </View>
      )}
    </>
  );
}

/**
 * Grey sets the rows that can't be typed in apart from the others.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: '#FFFFFF' },
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
  found: { lineHeight: 21, ...fitted(15), color: '#757575' },
});
