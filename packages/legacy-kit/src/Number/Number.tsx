import { Text, View } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { type Range, readFigure } from './figure';
import { numberStyles } from './styles';

interface NumberProps {
  /** A text is shown unchanged, without a unit. */
  value?: number | string | null;
  /** Number of decimals; by default as many as the value has. */
  bits?: number;
  /** The units, each for values above its `min`. */
  range?: Range[];
  /** True marks a rise, false a fall. */
  up?: boolean;
  styles?: StyleOverrides;
}

const tenThousands: Range[] = [{ min: 10000, unit: 'w' }];

/** A number with large integer digits and small decimals. Above a threshold it is shown in a larger unit. */
function Figure({ value, bits, range = tenThousands, up, styles }: NumberProps) {
  const parts = useThemedStyles(numberStyles, styles);
  if (value === undefined || value === null) return null;
  const { integer, decimals, unit } = readFigure(value, bits, range);
  const small = `${decimals && `.${decimals}`}${unit}`;
  const marked = typeof up === 'boolean';
  const colour = marked && (up ? parts.textUp : parts.textDown);
  return (
    <View style={parts.wrapper}>
      <Text style={[parts.integer, colour]}>{integer}</Text>
      {small !== '' && <Text style={[parts.decimal, colour]}>{small}</Text>}
      {marked && <View style={up ? parts.up : parts.down} />}
    </View>
  );
}

export { Figure as Number };
