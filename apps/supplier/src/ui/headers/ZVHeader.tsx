import { history } from '@zv/host';
import { Header } from '@zv/legacy-kit';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

/** The header of most screens. Its arrow goes back, and on iOS it leaves room for the status bar. */
export function ZVHeader({ onPressLeft = () => history.goBack(), ...header }: ComponentProps<typeof Header>) {
  return <Header {...header} onPressLeft={onPressLeft} statusBar={Platform.OS === 'ios'} />;
}
