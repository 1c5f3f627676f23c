import type { ComponentProps } from 'react';
import type { Grid } from '../../layout/Grid/Grid';

/** What a grid of tiles takes: the grid's own props, and some of its tiles'. */
export type TileGridProps<Quota, Tile> = Omit<ComponentProps<typeof Grid<Quota>>, 'renderItem'> &
  Pick<Tile, Extract<keyof Tile, 'styles' | 'numberOfLines' | 'numberOfDescLines'>>;

/** The grid is the lowest part of a card. */
export const tileGridLook = {
  paddingVertical: 12,
  borderBottomLeftRadius: 8,
  borderBottomRightRadius: 8,
  backgroundColor: '$container_bg_color',
} as const;
