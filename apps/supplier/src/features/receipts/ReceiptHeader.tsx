import type { History } from '@zv/host';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SCMHeader } from '../../ui/headers/SCMHeader';

interface Props {
  title: string;
  history: History;
  children?: ReactNode;
}

/** Heads a receipt's own page with what matters most of it. On Android these pages begin under the status bar. */
export const ReceiptHeader = ({ title, history, children }: Props) => (
  <SCMHeader title={title} statusBar={Platform.OS === 'ios'} onPressLeft={() => history.goBack()}>
    {children}
  </SCMHeader>
);
