import { Animated as web } from 'react-native-web';
import { FlatList, SectionList } from './lists';
import { ScrollView } from './scroll/ScrollView';
import { View } from './view';

/** The web toolkit's animations on our own views and lists. */
export const Animated = {
  ...web,
  View: web.createAnimatedComponent(View),
  ScrollView: web.createAnimatedComponent(ScrollView),
  FlatList: web.createAnimatedComponent(FlatList),
  SectionList: web.createAnimatedComponent(SectionList),
};
