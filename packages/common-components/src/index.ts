// Ready-made parts for screens, with a theme of their own. What they take of the sumac kit is its newer release.
// Each name is handed on from its folder, so that a screen runs only the components that it uses.

import * as Form from './form';

export { AutoUIListAdapter } from './StateFlatList/AutoUIListAdapter';
export { ListAdapter, type LoadStatus } from './StateFlatList/ListAdapter';
export { StateFlatList } from './StateFlatList/StateFlatList';
export { Form };
