/*
 * Stacks the parts of one day's deliveries in a card: header, picture, shortage, progress,
 * statuses and tasks. Both the content and the press handlers come in one record, `data`, and each
 * part gets its share of it. The card holds no state; it turns missing or `null` fields into what
 * the parts expect. Looks flow in through `styles`, whose `itemStyles` is passed on to the status
 * row.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { Progress } from '../../display/Progress/Progress';
import { Header } from '../../layout/Header/Header';
import { CStyleSheet, FastImage, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { TaskTips } from '../tasks/TaskTips';
import type { TaskTypeRecord } from '../tasks/taskTypes';
import { DeliverLackItem } from './DeliverLackItem';
import { type DeliverStatus, DeliverStatusCard, type ItemStyles } from './DeliverStatusCard';

type HeaderProps = ComponentProps<typeof Header>;
type ProgressProps = ComponentProps<typeof Progress>;

/**
 * `Task` is the caller's own record type, so `onTaskPress` hands back the full record with any
 * fields the card doesn't know.
 */
interface DeliveryRecord<Task> extends Pick<HeaderProps, 'onIconPress' | 'onPress'> {
  title?: string | null;
  /** The header's icon. */
  outOfStock?: HeaderProps['icon'];
  iconAlign?: HeaderProps['iconAlign'] | null;
  uri?: string | null;
  lackInfo?: ComponentProps<typeof DeliverLackItem>['data'];
  onLackPress?: () => void;
  progress?: ProgressProps['data'] | null;
  renderTag?: ProgressProps['renderTag'];
  list?: readonly DeliverStatus[] | null;
  taskInfo?: readonly Task[] | null;
  onTaskPress?: (task: Task) => void;
  onTaskMorePress?: () => void;
  /**
   * How many tasks to show. `null` is turned into `undefined`, because only `undefined` lets a
   * default in `TaskTips` apply; three tasks are then shown.
   */
  showMoreCount?: number | null;
}

interface Props<Task> {
  /** The day's deliveries, and the handlers for presses. */
  data?: DeliveryRecord<Task> | null;
  /** Replaces all default settings at once. */
  headerConf?: Pick<HeaderProps, 'arrow' | 'arrowText'> & { showline?: boolean };
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * `itemStyles` sits beside the card's own parts but styles each entry of the status row.
   */
  styles?: NamedParts<typeof looks> & { itemStyles?: ItemStyles };
}

/**
 * Used only when `headerConf` is left out altogether. A caller who passes `{ arrow: true }` gets
 * no arrow text and no line, since the two objects are never merged. The key is `showline` here,
 * while the header's prop is `showLine`; the card maps one to the other.
 */
const defaultHeader = { showline: true, arrowText: '查看更多', arrow: true };

/** The day's deliveries: missing goods, progress and tasks. */
export function DeliverCard<Task extends TaskTypeRecord>(props: Props<Task>) {
  const { data, headerConf = defaultHeader, style } = props;
  // Must stay above the return for missing data, so that the hook runs on every render even if
  // `data` arrives later.
  const styles = useNamedParts(looks, props.styles);
  if (!data) return null;
  return (
    <View style={[styles.warp, style]}>
      <Header
        title={data.title || '今日配送'}
        icon={data.outOfStock}
        iconAlign={data.iconAlign ?? undefined}
        arrow={headerConf.arrow}
        arrowText={headerConf.arrowText}
        showLine={headerConf.showline}
        style={{ backgroundColor: 'transparent' }}
        onIconPress={data.onIconPress}
        onPress={data.onPress}
      />
      {data.uri ? <FastImage source={{ uri: data.uri }} resizeMode="contain" style={styles.image} /> : null}
      <DeliverLackItem data={data.lackInfo} onPress={data.onLackPress} />
      <Progress data={data.progress ?? []} renderTag={data.renderTag} style={styles.progress} />
      <DeliverStatusCard
        data={data.list}
        itemStyles={props.styles?.itemStyles}
        style={{ paddingHorizontal: 16 }}
      />
      <TaskTips
        data={data.taskInfo}
        showCount={data.showMoreCount ?? undefined}
        onPress={data.onTaskPress}
        onMorePress={data.onTaskMorePress}
      />
    </View>
  );
}

/**
 * `image` is positioned absolutely, so it takes up no room and the parts below the header keep
 * their places whether or not there is a `uri`. Those parts come later in the tree and are
 * therefore drawn over it.
 */
const looks = CStyleSheet.create({
  warp: { paddingBottom: 16, borderRadius: '$borderRadius_xl', backgroundColor: '$container_bg_color' },
  image: {
    position: 'absolute',
    top: 40,
    right: 0,
    width: 320,
    height: 110.3,
    borderRadius: '$borderRadius_xl',
  },
  progress: { height: 75, paddingTop: 45, paddingHorizontal: 16, paddingBottom: 16 },
});
