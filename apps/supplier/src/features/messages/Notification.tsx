import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { View } from 'react-native';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { NavBar } from '../../ui/page/NavBar';
import { blocks } from '../../ui/theme/blocks';
import { fetchMessages, markRead, type PlatformMessage } from './api';
import { MessageCard } from './MessageCard';

/** The platform's messages to its suppliers. One message at a time is unfolded. */
export function Notification({ history }: ScreenProps) {
  const { list } = usePages(fetchMessages, []);
  const [openId, setOpenId] = useState<number>();

  function readMsg({ id, passportId }: PlatformMessage) {
    setOpenId(id === openId ? undefined : id);
    // A failure needs no message: the next load of the list shows which messages have been read.
    if (!passportId) markRead(id).catch(() => {});
  }

  return (
    <View style={blocks.page}>
      <NavBar title="通知" leftEvent={() => history.goBack()} />
      <RefreshList
        {...list}
        keyExtractor={({ id }) => String(id)}
        item={message => (
          <MessageCard
            message={message}
            isOpen={message.id === openId}
            onPress={() => readMsg(message)}
            onDetail={url => history.push('NotificationDetail', { url })}
          />
        )}
      />
    </View>
  );
}
