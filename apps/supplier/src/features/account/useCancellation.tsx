/*
 * Keeps the state of a confirmation dialog and, once the user agrees, asks the server to delete
 * the account and then ends the session. The caller gets a function that opens the dialog, and the
 * dialog element, which it must render itself. An undefined answer changes nothing and the session
 * lives on, whereas an empty text still counts as success.
 */
import type { History } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { DialogView } from '@zvrn/sumac';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { thisSession } from '../../core/server/thisSession';
import { color } from '../../ui/theme/color';
import { useSubmit } from '../../ui/useSubmit';
import { openRichText } from '../../ui/web/openRichText';
import { cancelPassport } from './api';

/** Milliseconds to read the server's message before the session ends. */
const farewell = 1000;

/** Deletes the user's account, after a dialog that explains what this means. */
export function useCancellation(history: History, isShown: boolean) {
  // Separate from isShown, since the dialog needs both. If isShown turns false while the user
  // reads the agreement, the dialog hides, and it returns afterwards because this flag is still
  // set.
  const [isAsked, setAsked] = useState(false);

  const [cancellationAccount] = useSubmit(async () => {
    // Taken before the request, so the timer below ends the session under which it was sent.
    const session = thisSession();
    const words = await loadingToast.during(cancelPassport());
    if (words === undefined) return;
    // With a message, the toast and the wait both last 1000 ms. Without one there is no toast and
    // the delay is 0.
    if (words) shortToast(words, { position: 'center', duration: farewell });
    // Not cleared when the tab unmounts: the account is gone, so the session must end in any case.
    setTimeout(() => session.end(), words ? farewell : 0);
  });

  const cancellationDialog = (
    <DialogView
      visible={isAsked && isShown}
      title="账号注销须知"
      renderContent={() => (
        <Text style={styles.text}>
          尊敬的泽沃供应商用户：{'\n'}
          在您注销供应商账号之前，为保障您的账号安全，我们将核实以下三项：{'\n'}
          1、您已完成平台的退场流程；{'\n'}
          2、平台三十天的退场公示期已结束；{'\n'}
          3、没有正在处理中的售后、投诉、举报、纠纷或诉讼。{'\n'}
          点击“继续注销”即表示您同意
          <Text
            accessibilityRole="link"
            style={styles.link}
            onPress={() => openRichText(history, 'cancellationRules')}
          >
            《泽沃注销协议》
          </Text>
          。注销账号不代表账号注销前的行为和相关责任得到豁免或减轻。
        </Text>
      )}
      options={[
        {
          title: '继续注销',
          titleStyle: styles.goOn,
          onPress: () => {
            // The dialog closes before the request starts, so the loading toast isn't shown along
            // with it.
            setAsked(false);
            void cancellationAccount();
          },
        },
        {
          title: '取消',
          style: styles.cancel,
          titleStyle: styles.cancelText,
          onPress: () => setAsked(false),
        },
      ]}
    />
  );
  return { askToCancel: () => setAsked(true), cancellationDialog };
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 22, color: color.fontColor },
  link: { color: '#1779DC' },
  goOn: { color: '#666666' },
  cancel: { backgroundColor: '#15BB5C' },
  cancelText: { color: '#FFFFFF' },
});
