/*
 * Shows QuotaTile cells in a grid with tighter looks than a tile has by itself. The caller's
 * styles are merged with these looks once for the whole grid, and each tile then merges the result
 * with its own. A press reaches the caller with the quota and its index.
 */
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { Grid } from '../../layout/Grid/Grid';
import { CStyleSheet } from '../../primitivesIndex';
import { QuotaTile, type QuotaTileProps, type TrendQuota } from './QuotaTile';
import { type TileGridProps, tileGridLook } from './tileGrid';

/** Indicators and how they changed, in a grid. */
export function GridQuotas<Quota extends TrendQuota>(props: TileGridProps<Quota, QuotaTileProps<Quota>>) {
  const { style, numberOfLines, onPress, ...grid } = props;
  const styles = useNamedParts(looks, props.styles as NamedParts<typeof looks>);
  return (
    <Grid
      horizontalSpace={5}
      verticalSpace={12}
      {...grid}
      style={[tileGridLook, style]}
      renderItem={(quota, index) => (
        <QuotaTile
          data={quota}
          numberOfLines={numberOfLines}
          styles={styles}
          onPress={() => onPress?.(quota, index)}
        />
      )}
    />
  );
}

/**
 * Only parts that differ from the tile's own are listed. The value, for instance, takes
 * `$font_size_md` in place of `$font_size`, and the names must match those in QuotaTile to have an
 * effect.
 */
const looks = CStyleSheet.create({
  compareWrap: { marginTop: 3 },
  labelWrap: { marginTop: 2 },
  valueText: { fontSize: '$font_size_md' },
  labelText: { fontSize: '$font_size_hint', lineHeight: 17 },
});
