/*
 * Draws an address with a pin as a link, and on a tap passes the place's coordinates, name and
 * address to the host's map.
 */
import { host } from '@zv/host';
import { Pressable, StyleSheet, Text } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { words } from '../../../core/format/words';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import type { WarehousePlace } from './api';

/**
 * One element shared by all links, as it depends on no props. It must not shrink, or a long
 * address would squeeze it.
 */
const pin = (
  <Svg width={12} height={14} viewBox="0 0 12 14" style={{ flexShrink: 0, marginTop: 2 }}>
    <Path d="M6 13.2C3 9.9 1.3 7.5 1.3 5.5a4.7 4.7 0 0 1 9.4 0c0 2-1.7 4.4-4.7 7.7z" fill={color.theme} />
    <Circle cx={6} cy={5.5} r={1.7} fill="#FFFFFF" />
  </Svg>
);

interface Props {
  place?: WarehousePlace | null;
  /** Called before the map opens. */
  onPress?: () => void;
}

/** A warehouse's address, which opens the host's map. */
export function AddressLink({ place, onPress }: Props) {
  // Callers may pass a place that isn't known yet; nothing is drawn then, not even the pin.
  if (!place) return null;
  const { lat, lng, name, address } = place;
  // `onPress` runs first, while this screen is still in front. The coordinates go through text, so
  // 31.2 and '31.2' both reach the map as the number 31.2.
  const open = () => {
    onPress?.();
    host.SCMMapMarker.markLocation(
      Number.parseFloat(String(lat)),
      Number.parseFloat(String(lng)),
      name,
      address,
      null,
      'off',
    );
  };
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={words`地图：${address}`}
      hitSlop={{ top: 8, bottom: 8, right: 12 }}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      onPress={open}
    >
      {pin}
      <Text style={styles.address}>{address}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Its touch area reaches over the texts around it.
  link: { flexDirection: 'row', alignSelf: 'flex-start', gap: 4, paddingVertical: 5, zIndex: 1 },
  pressed: { opacity: 0.6 },
  address: { ...blocks.grey, flexShrink: 1, fontSize: 13, lineHeight: 18 },
});
