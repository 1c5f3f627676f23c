import { iPhoneStatusBarHeight } from '@zv/app-theme';
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { Platform, View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { LightList } from './LightList';

/** One of the lists as a page of its own. It has no header, so it leaves room for the status bar itself. */
const pageOf = (kind: 'yellow' | 'red', eventName: string) =>
  function LightView({ ref }: ScreenProps) {
    useLifeCycle(ref, { componentDidAppear: () => tracking.page(eventName) });
    return (
      <View style={{ flex: 1, paddingTop: Platform.OS === 'ios' ? iPhoneStatusBarHeight : 0 }}>
        <LightList kind={kind} />
      </View>
    );
  };

export const YellowView = pageOf('yellow', 'YellowView');
export const RedView = pageOf('red', 'RedView');
