/*
 * Shows the purchase prices in force, filtered by whether the goods are on sale. One request
 * brings both kinds and the switch only changes the filter, so switching asks nothing of the
 * server. The page starts a load through `refresh` on the ref, and the list draws whatever
 * `useAnswer` holds.
 */
import { history } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { isFailure } from '../../core/server/envelope';
import { tracking } from '../../core/usage/tracking';
import { useListStates } from '../../ui/lists/useListStates';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { useToday } from '../../ui/useToday';
import { fetchCurrentPrices, type Online } from './api';
import { CurrentItem } from './CurrentItem';
import { Header } from './Header';

/** The server no longer serves this version of the app. */
const updateNeeded = -10000;
/**
 * The keys are the values of `Online`, so a choice finds its click id directly.
 */
const clickIds = { 1: 'n.4022.8629.0', 0: 'n.4022.8630.0' };

const askForUpdate = () =>
  Modal.alert('更新警告', '重启应用后请更新到最新版本,才可继续使用app', [
    { text: '确定', onPress: () => history.quit() },
  ]);

/** The purchase prices in force. The page that shows this list asks it to load. */
export function CurrentPrice({ ref }: { ref?: Ref<{ refresh: () => void }> }) {
  const [isOnline, setIsOnline] = useState<Online>(1);
  // On a new day, yesterday's prices go at once.
  const asked = useAnswer(fetchPrices, [useToday()], { waits: true });
  useImperativeHandle(ref, () => ({ refresh: asked.reload }), []);

  // Keeps two results apart: a successful answer that isn't an array, such as null, becomes an
  // empty list, while a failure gives undefined.
  async function fetchPrices() {
    const answer = await fetchCurrentPrices();
    if (!isFailure(answer)) return Array.isArray(answer) ? answer : [];
    // `Number` lets a code sent as the text "-10000" match as well.
    if (Number(answer.error?.code) === updateNeeded) askForUpdate();
  }
  function handleOnlineChange(chosen: Online) {
    tracking.click(clickIds[chosen]);
    setIsOnline(chosen);
  }

  return (
    <>
      <Header isOnline={isOnline} isOnlineChange={handleOnlineChange} />
      <FlatList
        {...useListStates(asked, { contentContainerStyle: styles.rows })}
        style={blocks.page}
        data={asked.answer?.filter(row => row.skuIsOnline === isOnline)}
        keyExtractor={(_row, index) => String(index)}
        renderItem={({ item }) => <CurrentItem item={item} />}
      />
    </>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: 10 } });
