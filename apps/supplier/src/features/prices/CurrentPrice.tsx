import { history } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isFailure } from '../../core/server/envelope';
import { tracking } from '../../core/usage/tracking';
import { RefreshList, type RefreshListHandle, type RefreshListProps } from '../../ui/lists/RefreshList';
import { type CurrentPriceItem, fetchCurrentPrices, type Online } from './api';
import { CurrentItem } from './CurrentItem';
import { Header } from './Header';

/** The server no longer serves this version of the app. */
const updateNeeded = -10000;
const clickIds = { 1: 'n.4022.8629.0', 0: 'n.4022.8630.0' };

const askForUpdate = () =>
  Modal.alert('更新警告', '重启应用后请更新到最新版本,才可继续使用app', [
    { text: '确定', onPress: () => history.quit() },
  ]);

/** The purchase prices in force. The page that shows this list asks it to load. */
export function CurrentPrice({ ref }: { ref?: Ref<RefreshListHandle<CurrentPriceItem>> }) {
  const [isOnline, setIsOnline] = useState<Online>(1);

  const fetchPrices: RefreshListProps<CurrentPriceItem>['onFetch'] = async (_page, deliver, endFetch) => {
    loadingToast.show();
    try {
      const answer = await fetchCurrentPrices();
      if (Array.isArray(answer)) return deliver(answer);
      if (isFailure(answer) && Number(answer.error?.code) === updateNeeded) askForUpdate();
      endFetch();
    } catch {
      endFetch();
    }
  };
  function handleOnlineChange(chosen: Online) {
    tracking.click(clickIds[chosen]);
    setIsOnline(chosen);
  }

  return (
    <>
      <Header isOnline={isOnline} isOnlineChange={handleOnlineChange} />
      <RefreshList
        ref={ref}
        firstLoader={false}
        pagination={false}
        // The loading toast lies there.
        waitingSpinnerText=""
        contentContainerStyle={styles.rows}
        keyExtractor={(_row, index) => String(index)}
        onFetch={fetchPrices}
        item={row => (row.skuIsOnline === isOnline ? <CurrentItem item={row} /> : null)}
      />
    </>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: 10 } });
