/*
 * Shows the deliveries that wait for a sign-in and those already signed in, as two tabs with one
 * code dialog between them. A list passes a booking up through `onShowQRCode`, and the dialog gets
 * it until it is closed. The visible list loads again after a change of tab and when the screen
 * reappears after the user was away.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { NavBar } from '../../../ui/headers/NavBar';
import { ScrollableTabView } from '../../../ui/tabs/ScrollableTabView';
import { blocks } from '../../../ui/theme/blocks';
import type { DeliveryBooking } from './api';
import { BookingCodeModal } from './BookingCodeModal';
import { AlreadyConfirmList, type SignInListHandle, WaitSignInList } from './SignInList';

/** Where the driver signs a booked delivery in at the warehouse. */
export function DeliverySignIn({ history, ref }: ScreenProps) {
  const lists = useRef<(SignInListHandle | null)[]>([]);
  // A ref and not a state, because only `load` reads it and nothing is drawn from it.
  const shown = useRef(0);
  const load = () => lists.current[shown.current]?.loadData();
  useLifeCycle(ref, { componentDidAppear: params => void (params?.wasAway && load()) });
  const [shownCode, setShownCode] = useState<DeliveryBooking>();

  const pages = [
    { label: '未签到', List: WaitSignInList },
    { label: '已签到', List: AlreadyConfirmList },
  ].map(({ label, List }, index) => ({
    label,
    content: (
      <List
        ref={list => {
          lists.current[index] = list;
        }}
        onShowQRCode={setShownCode}
      />
    ),
  }));
  return (
    <View style={blocks.page}>
      <NavBar navTitle="送货签到" onLeftPress={() => history.goBack()} />
      <ScrollableTabView
        drawnAhead={1}
        pages={pages}
        onChangeTab={index => {
          // Must come before `load`, which reads it to choose the list.
          shown.current = index;
          load();
        }}
      />
      <BookingCodeModal booking={shownCode} onClose={() => setShownCode(undefined)} />
    </View>
  );
}
