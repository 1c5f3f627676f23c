import { View } from '../../primitivesIndex';
import { menuShadow } from './shadow';

interface Props {
  pointsDown: boolean;
  /** The position along the menu's side. */
  place?: 'left' | 'right' | 'center';
  color: string;
}

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** Points from the menu to its trigger, and overlaps the menu by a point so that no line shows between them. */
export const Triangle = ({ pointsDown, place = 'center', color }: Props) => (
  <View
    style={{
      flexDirection: 'row',
      justifyContent: sides[place],
      paddingHorizontal: place === 'center' ? 0 : 12,
    }}
  >
    <View
      style={[
        {
          width: 0,
          height: 0,
          borderLeftWidth: 10,
          borderRightWidth: 10,
          borderLeftColor: 'transparent',
          borderRightColor: 'transparent',
        },
        pointsDown
          ? { borderTopWidth: 10, borderTopColor: color, marginTop: -1 }
          : { borderBottomWidth: 10, borderBottomColor: color, marginBottom: -1 },
        menuShadow,
      ]}
    />
  </View>
);
