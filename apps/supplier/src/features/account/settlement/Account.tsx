/*
 * Loads the settlement account and shows it in a form that switches between reading and editing.
 * The answer decides the body: a loading sign, a retry view or the form. The review state of the
 * last change decides whether the edit button appears, and the role stored on the device decides
 * what a press on it does. The form and the retry view share reloadData, which returns to reading
 * and fetches the account again.
 */
import { type ScreenProps, storage } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { SupplierSession } from '../../../core/session/SupplierSession';
import { tracking } from '../../../core/usage/tracking';
import { EmptyView } from '../../../ui/EmptyView';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { Loading } from '../../../ui/Loading';
import { showModal } from '../../../ui/overlays/showModal';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import { fetchAccountInfo } from './api';
import { SettlementInfoForm } from './SettlementInfoForm';

/**
 * The roleId that may edit. Any other value, the initial -1 included, gets the refusal.
 */
const administrator = 1;
/** While a change is under review, the user can't request another one. */
const inReview = [3, 5];

/**
 * JSX folds the line breaks of the source into spaces, so each break that should show is written
 * out.
 */
function explainDocuments() {
  Modal.alert(
    '结算信息变更说明',
    <Text style={styles.explanation}>
      尊敬的泽沃供应商：{'\n'}
      变更结算信息需要提供《结算信息变更函》；如变更开户企业名称，还需要提供《企业名称变更核准通知书》。
      {'\n\n'}
      注：{'\n'}
      1、《结算信息变更函》是加盖企业公章的变更说明；{'\n'}
      2、《企业名称变更核准通知书》是加盖当地市场监督管理局公章的企业名称变更登记表。
    </Text>,
  );
}

const refuseEditing = () =>
  showModal({
    title: '温馨提示',
    content: '您暂无权限编辑结算信息，请联系管理员进行修改。\r\n',
    modalStyle: {
      styles: {
        innerContainer: { width: 285, borderRadius: 12 },
        header: { fontSize: 16, textAlign: 'center', marginTop: 12 },
        body: { paddingHorizontal: 6 },
      },
    },
    btns: [{ text: '知道了' }],
  });

/** The settlement account. An administrator can edit it. */
export function Account({ history }: ScreenProps) {
  const info = useAnswer(fetchAccountInfo, [], { onFailure: 'clear' });
  const { answer, isWaiting, reload, change } = info;
  const [isEdit, setEdit] = useState(false);
  // -1 until the stored session has been read, and also when it holds no role.
  const [roleId, setRoleId] = useState(-1);

  // A failed read is ignored. The role then stays -1, so the user is treated as one who may not
  // edit.
  useEffect(() => {
    storage
      .getItem<SupplierSession>('supplier')
      .then(supplier => setRoleId(supplier?.roleId ?? -1))
      .catch(() => {});
  }, []);

  // Waits a second, so that the user sees the form first.
  useEffect(() => {
    // The cleanup stops the timer when editing ends or the screen goes. A user who leaves after
    // 400 ms doesn't get the explanation over another screen.
    if (!isEdit) return;
    const timer = setTimeout(explainDocuments, 1000);
    return () => clearTimeout(timer);
  }, [isEdit]);

  // Also the retry after a failed load. Then there is no answer to change, and only the fetch
  // matters.
  function reloadData() {
    setEdit(false);
    // The banner is about the change before this one. It goes until the state of the new one has loaded.
    if (answer) change(account => ({ ...account, approveStatus: undefined }));
    void reload();
  }
  function onPressEdit() {
    // The refusal comes before the tracking, so the click is counted only when editing really
    // starts.
    if (roleId !== administrator) return refuseEditing();
    tracking.click('n.4079.8326.0');
    setEdit(true);
  }

  const record = answer ?? {};
  // Status 3 or 5 hides the button. A missing status becomes -1, which isn't in the list, so
  // during a reload it is isWaiting that has to hide it.
  const canEdit = answer !== undefined && !isWaiting && !inReview.includes(record.approveStatus ?? -1);
  const editButton = (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
      onPress={onPressEdit}
    >
      <Text style={styles.editText}>编辑</Text>
    </Pressable>
  );

  return (
    <View style={blocks.page}>
      {/* The form has its own header, which asks before it discards changes. */}
      {!isEdit && (
        <SCMHeader
          title="结算信息"
          onPressLeft={() => history.goBack()}
          right={canEdit ? editButton : null}
        />
      )}
      {answer === undefined ? (
        isWaiting ? (
          <View style={styles.middle}>
            <Loading />
          </View>
        ) : (
          <LoadFailedView onPress={reloadData} />
        )
      ) : (
        <SettlementInfoForm history={history} isEdit={isEdit} editData={record} reloadData={reloadData} />
      )}
    </View>
  );
}

/**
 * Fills the whole body, so a press anywhere on it retries.
 */
const LoadFailedView = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.middle} onPress={onPress}>
    <EmptyView text="网络繁忙,请点击重新加载" />
  </Pressable>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  explanation: { fontSize: 14, lineHeight: 22, textAlign: 'left', color: '#515254' },
  edit: { paddingVertical: 11, paddingLeft: 15 },
  pressed: { opacity: 0.6 },
  editText: { fontSize: 15, color: '#1F2023' },
});
