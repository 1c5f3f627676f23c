import { NavigatorBase } from './NavigatorBase';
import { NavigatorItem } from './NavigatorItem';
import { OpacityNavigator } from './OpacityNavigator';
import { ScrollNavigator, type ScrollNavigatorProps } from './ScrollNavigator';

/** A long page of `Navigator.Item`s, with a tab bar that scrolls to them and follows the scrolling. */
export function Navigator(props: ScrollNavigatorProps) {
  if (props.animationType === 'opacity') return <OpacityNavigator {...props} />;
  if (props.animationType === 'scroll') return <ScrollNavigator {...props} />;
  return <NavigatorBase {...props} />;
}

Navigator.Item = NavigatorItem;
