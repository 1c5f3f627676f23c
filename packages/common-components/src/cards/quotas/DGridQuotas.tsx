/*
 * Lays out indicators in a grid and draws each cell with the layout that `showType` names. An
 * entry of `data` carries the indicator together with the styles for its own cell, and both are
 * spread into the layout. Entries without a quota are filtered out before Grid sees them, so they
 * take up no cell.
 */
import type { ComponentProps } from 'react';
import { entriesOf } from '../../common/commonUtils';
import type { NamedParts } from '../../common/useNamedParts';
import { Grid } from '../../layout/Grid/Grid';
import type { progressQuotaStyles } from './ProgressQuota';
import { ProgressQuota, QuotaHorizontal, QuotaVertical1, QuotaVertical2 } from './quotaLayoutsIndex';
import type { cStyles } from './TextQuota';
import type { LayoutProps, TargetQuota } from './targetQuota';

export { QuotaHorizontal, QuotaVertical1, QuotaVertical2 };

const layouts = {
  horizontal: QuotaHorizontal,
  vertical_1: QuotaVertical1,
  vertical_2: QuotaVertical2,
  progress: ProgressQuota,
};

interface Item<Quota> extends Pick<LayoutProps<Quota, unknown>, 'style'> {
  quota: Quota;
  /**
   * The parts of both style sheets are allowed, since the text layouts use one and the progress
   * layout the other.
   */
  styles?: NamedParts<typeof cStyles & typeof progressQuotaStyles>;
}

interface Props<Quota> extends Omit<ComponentProps<typeof Grid>, 'data' | 'renderItem'> {
  data?: readonly Item<Quota>[] | null;
  /** An unknown layout leaves the cells empty. */
  showType?: keyof typeof layouts | (string & {});
  onQuotaPress?: (quota: Quota) => void;
}

/** Indicators with their targets, in one of four layouts. */
export function DGridQuotas<Quota extends TargetQuota>(props: Props<Quota>) {
  const { data, showType = 'horizontal', onQuotaPress, style, ...grid } = props;
  // Asking for own keys matters because `showType` can be any string: "toString" would otherwise
  // find the method that objects inherit and render it as a component.
  const Layout = Object.hasOwn(layouts, showType) && layouts[showType as keyof typeof layouts];
  return (
    <Grid
      horizontalSpace={5}
      verticalSpace={8}
      {...grid}
      data={entriesOf(data).filter(({ quota }) => quota)}
      style={[style, unpadded]}
      renderItem={item => Layout && <Layout {...item} onQuotaPress={onQuotaPress} />}
    />
  );
}

// These win over any padding that the caller sets.
const unpadded = { paddingTop: 0, paddingBottom: 0, paddingLeft: 0, paddingRight: 0 };
