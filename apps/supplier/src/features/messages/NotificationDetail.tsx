/*
 * Shows the web page whose address the previous screen passes in the params, under a bar that goes
 * back.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { View } from 'react-native';
import { NavBar } from '../../ui/page/NavBar';
import { blocks } from '../../ui/theme/blocks';
import { untilLoaded, WebPage } from '../../ui/web/WebPage';

/**
 * Adds this screen's params to the host's types, so that ScreenProps<'NotificationDetail'> knows
 * the url.
 */
declare module '@zv/host' {
  interface ScreenParams {
    NotificationDetail: { url?: string | null };
  }
}

/** The web page with a message's details. */
export function NotificationDetail({ history, params }: ScreenProps<'NotificationDetail'>) {
  // Keeps the params of the first render; later params don't change the page that is open.
  const [{ url }] = useState(params);
  return (
    <View style={blocks.page}>
      <NavBar title="通知详情" leftEvent={() => history.goBack()} />
      <WebPage {...untilLoaded} url={url} />
    </View>
  );
}
