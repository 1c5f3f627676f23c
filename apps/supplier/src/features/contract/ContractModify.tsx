/*
 * Shows a prepared account change and sends the supplier's answer to it. An answer passes through
 * a question, then a check that the change is still the one shown, then the request, and ends with
 * a reload. The loaded `edit` is the shared state: it fills the page, disables the buttons while
 * it is waiting, and is what the check compares with.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { Alert } from '@zv/phone';
import { loadingToast, shortToast } from '@zv/toasts';
import { compareStructural } from 'mobx';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sessionStores } from '../../core/session/sessionStores';
import { Answered } from '../../ui/Answered';
import { ChangeAnswers } from '../../ui/change/ChangeAnswers';
import { ChangeBlock } from '../../ui/change/ChangeBlock';
import { tellAnswered } from '../../ui/change/tellAnswered';
import { EmptyView } from '../../ui/EmptyView';
import { NavBar } from '../../ui/headers/NavBar';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { useSubmit } from '../../ui/useSubmit';
import { isPending, linesOf } from './accountEdit';
import { type AccountEditInfo, confirmAccountEdit, fetchAccountEdit, rejectAccountEdit } from './api';

/**
 * Cancel has no handler, so it sends nothing. The tests confirm through the second button, so the
 * order matters to them.
 */
const ask = (question: string, onPress: () => void) =>
  Alert.alert(question, undefined, [{ text: '取消' }, { text: '确认', onPress }]);

/** A change of the company's account that the platform has prepared. The supplier accepts or refuses it. */
export function ContractModify({ history, ref }: ScreenProps) {
  const edit = useAnswer(fetchAccountEdit, [], { onFailure: 'clear' });
  // `useAnswer` already loads when the screen opens, so this reloads just on a return to it.
  useLifeCycle(ref, { componentDidAppear: params => void (params?.wasAway && edit.reload()) });

  // `info` is the change the question was asked about. The comparison goes by content, because a
  // reload brings a new object even when nothing has changed.
  const [decide, busy] = useSubmit(
    async (isAgreed: boolean, info: AccountEditInfo) => {
      // The question doesn't name the change, and another one may have been loaded meanwhile.
      if (edit.isWaiting || !compareStructural(info, edit.answer))
        return shortToast('请核对最新的变更后再操作');
      const { id } = sessionStores.userInfo.userInfo;
      // Accepting sends `uT` along, which ties the answer to one version of the change; refusing
      // sends just the id.
      const request = isAgreed ? confirmAccountEdit(id, info.uT) : rejectAccountEdit(id);
      if (await loadingToast.during(request)) tellAnswered(isAgreed);
      // Reloads after a refusal too, to show the present state.
      await edit.reload();
    },
    { reload: edit.reload },
  );
  const refuse = (info: AccountEditInfo) => ask('确认拒绝修改？', () => void decide(false, info));
  const agree = (info: AccountEditInfo) =>
    ask('确认同意修改？', () => {
      // Without `uT` the accepted version can't be named, so no request is sent.
      if (info.uT) void decide(true, info);
    });

  // A row without values gives `false` in place of a block, which React leaves out. Lines may
  // appear without buttons: an `account` of '1' with a null `accountNew` has a line but is not
  // pending.
  return (
    <View style={blocks.page}>
      <NavBar navTitle="合同信息" onLeftPress={() => history.goBack({ doRefresh: true })} />
      <Answered asked={edit}>
        {info =>
          info ? (
            <>
              <ScrollView contentContainerStyle={styles.content}>
                {linesOf(info).map((lines, at) => lines.length > 0 && <ChangeBlock key={at} lines={lines} />)}
              </ScrollView>
              {isPending(info) && (
                <ChangeAnswers
                  change={info}
                  refusal={{ style: styles.refusal }}
                  disabled={busy || edit.isWaiting}
                  onRefuse={() => refuse(info)}
                  onAgree={() => agree(info)}
                />
              )}
            </>
          ) : (
            <EmptyView text="没有待确认的变更" style={styles.empty} />
          )
        }
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, paddingVertical: 10 },
  refusal: { borderColor: '#FE8831', backgroundColor: '#FE8831' },
  empty: { marginTop: 120 },
});
