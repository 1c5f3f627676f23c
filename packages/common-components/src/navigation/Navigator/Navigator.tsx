import { NavigatorBase } from './NavigatorBase';
import { NavigatorItem } from './NavigatorItem';
import { OpacityNavigator } from './OpacityNavigator';
import { ScrollNavigator, type ScrollNavigatorProps } from './ScrollNavigator';

/** A long page of `Navigator.Item`s with a bar that leads to each of them and follows the page. */
export function Navigator(props: ScrollNavigatorProps) {
  if (props.animationType === 'opacity') return <OpacityNavigator {...props} />;
  if (props.animationType === 'scroll') return <ScrollNavigator {...props} />;
  return <NavigatorBase {...props} />;
}

Navigator.Item = NavigatorItem;
