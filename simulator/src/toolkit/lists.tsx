/*
 * Makes the web toolkit's lists scroll through this toolkit's own ScrollView. Each exported list
 * hands the web list a render function for its scroll component. The web list calls it with the
 * scroll props, and the list's refresh props become a refresh control on the way.
 */
import type { ComponentType, ReactElement } from 'react';
import type { RefreshControlProps, ScrollViewProps } from 'react-native';
import {
  FlatList as WebFlatList,
  VirtualizedList as WebList,
  SectionList as WebSectionList,
} from 'react-native-web';
import { RefreshControl } from './refreshControl';
import { ScrollView } from './scroll/ScrollView';

interface ListScrollProps extends ScrollViewProps {
  refreshing?: boolean | null;
  onRefresh?: (() => void) | null;
  progressViewOffset?: number;
}

/** The scroll view of a list. It has a refresh control if the list has `onRefresh`. */
function ListScroll(props: ListScrollProps): ReactElement {
  const { refreshing, onRefresh, progressViewOffset, ...rest } = props;
  // A control that the caller supplies wins; the list's own refresh props are then dropped.
  const refreshControl: ReactElement<RefreshControlProps> | undefined =
    rest.refreshControl ??
    (onRefresh ? (
      <RefreshControl
        refreshing={refreshing ?? false}
        onRefresh={onRefresh}
        progressViewOffset={progressViewOffset}
      />
    ) : undefined);
  return <ScrollView {...rest} refreshControl={refreshControl} />;
}

/**
 * Shared by all lists, so its identity stays the same from render to render.
 */
const renderScrollComponent = (props: ListScrollProps) => <ListScroll {...props} />;

function scrollingLikeAPhone<List>(WebComponent: List): List {
  const Component = WebComponent as ComponentType<{ renderScrollComponent: typeof renderScrollComponent }>;
  // The list's props are spread last, so a caller's own renderScrollComponent replaces this one.
  const PhoneList = (props: object) => <Component renderScrollComponent={renderScrollComponent} {...props} />;
  return PhoneList as List;
}

export const FlatList = scrollingLikeAPhone(WebFlatList);
export const SectionList = scrollingLikeAPhone(WebSectionList);
export const VirtualizedList = scrollingLikeAPhone(WebList);
