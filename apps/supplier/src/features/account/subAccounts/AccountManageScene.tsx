/*
 * Lists the company's accounts and lets the user add or remove them. `usePages` holds the rows,
 * which are reloaded when the user returns with a result and after a removal. Removing takes three
 * steps: a swipe reveals the button, a dialogue asks, and the request runs. Only then does the row
 * leave the list.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { SwipeAction } from '@zv/legacy-kit';
import { Alert } from '@zv/phone';
import { loadingToast, shortToast } from '@zv/toasts';
import { StyleSheet, Text, View } from 'react-native';
import { sessionStores } from '../../../core/session/sessionStores';
import { tracking } from '../../../core/usage/tracking';
import { NavBar } from '../../../ui/headers/NavBar';
import { RefreshList } from '../../../ui/lists/RefreshList';
import { usePages } from '../../../ui/lists/usePages';
import { blocks } from '../../../ui/theme/blocks';
import { useSubmit } from '../../../ui/useSubmit';
import { fetchAccounts, type PassportAccount, removeAccount, removed } from './api';

const mainAccount = 1;

/** The company's main account and the user's own account can't be removed. */
function canBeRemoved({ accountType, phone, cityId }: PassportAccount): boolean {
  // Read on each call, so a row is judged by the user who is signed in when it is drawn.
  const { userInfo } = sessionStores.userInfo;
  // Phone and city must both match to make it the user's own account. One with the same phone in
  // another city can be removed.
  return accountType !== mainAccount && !(phone === userInfo.phone && cityId === userInfo.cityId);
}

/** The accounts that may act for the company. */
export function AccountManageScene({ ref, history }: ScreenProps) {
  const { list, reload } = usePages(fetchAccounts, [], { whole: true });

  // Runs when the screen becomes active again, and reloads only if the screen that was left handed
  // something back.
  useLifeCycle(ref, {
    // Reloads without a result too: the server may have added an account although no answer came.
    componentDidActive: (_route, returned) => void (returned && reload()),
  });

  const [remove] = useSubmit(
    async (id: number) => {
      // A removal that was not accepted ends here: no message, and the row stays.
      if (!(await loadingToast.during(removeAccount(id)))) return false;
      shortToast(removed, { position: 'center', duration: 1400 });
      // The row goes at once; the reload then brings the server's list without holding up the
      // screen.
      list.pages.takeAway(account => account.id === id);
      void reload();
    },
    { reload },
  );
  // The cancel button has no handler, so the request starts from 确定 alone.
  const askToRemove = (id: number) =>
    Alert.alert('是否删除', undefined, [{ text: '取消' }, { text: '确定', onPress: () => void remove(id) }]);

  function drawRow(account: PassportAccount) {
    const row = (
      <View style={[styles.row, blocks.ruleBelow]}>
        <Text style={[blocks.text, styles.side]}>{account.cityName}</Text>
        <Text style={[blocks.text, styles.phone]}>{account.phone}</Text>
        <Text style={[blocks.text, styles.side, styles.role]}>{account.roleIdName}</Text>
      </View>
    );
    // Without the swipe wrapper the row offers no way to remove the account.
    if (!canBeRemoved(account)) return row;
    const button = { text: '删除', style: styles.remove, onPress: () => askToRemove(account.id) };
    return <SwipeAction right={[button]}>{row}</SwipeAction>;
  }

  return (
    <View style={blocks.page}>
      <NavBar
        navTitle="账号管理"
        onLeftPress={() => history.goBack()}
        rightTitle="添加账号"
        onRightPress={() => {
          tracking.click('n.4080.8328.0');
          history.push('AddAccount');
        }}
      />
      <View style={[styles.row, styles.head, blocks.ruleBelow]}>
        <Text style={[blocks.grey, styles.side]}>城市</Text>
        <Text style={[blocks.grey, styles.phone]}>账号</Text>
        <Text style={[blocks.grey, styles.side, styles.role]}>角色</Text>
      </View>
      <RefreshList {...list} pagination={false} keyExtractor={({ id }) => String(id)} item={drawRow} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    paddingVertical: 8,
    backgroundColor: '#FFFFFF',
  },
  head: { minHeight: 44, marginTop: 10 },
  side: { flex: 1 },
  phone: { flex: 2, textAlign: 'center' },
  role: { textAlign: 'right' },
  remove: { backgroundColor: '#F54235' },
});
