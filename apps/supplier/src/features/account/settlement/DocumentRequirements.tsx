/*
 * Shows a text button that opens a box with the requirements and a drawn sample. One local flag
 * says whether the box is open, so each use of the link has its own box and passes nothing in.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Button } from '../../../ui/Button';
import { EntryBox } from '../../../ui/overlays/EntryBox';
import { blocks } from '../../../ui/theme/blocks';

/** A link that explains what a document must look like. */
export function DocumentRequirements() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        title="证件要求"
        style={[blocks.text, styles.link]}
        containerStyle={styles.touch}
        onPress={() => setOpen(true)}
      />
      <EntryBox visible={isOpen} title="证件要求" onClose={() => setOpen(false)}>
        <View style={styles.body}>
          <Text style={blocks.text}>1. 文字清晰,边框完整</Text>
          <Text style={blocks.text}>2. 需加盖公章</Text>
          <StampedDocument />
        </View>
      </EntryBox>
    </>
  );
}

/**
 * Drawn on a grid of 260 by 154 units. The width follows the box but the height is fixed, and SVG
 * by default keeps the proportions and centres the drawing instead of stretching it.
 */
const StampedDocument = () => (
  <Svg width="100%" height={154} viewBox="0 0 260 154">
    <Rect x={1} y={1} width={258} height={152} rx={4} fill="#FAFBFC" stroke="#CBD3D8" />
    <Rect x={90} y={16} width={80} height={9} rx={2} fill="#8A949B" />
    <Path
      d="M24 44h212M24 60h212M24 76h190M24 92h204M24 108h120"
      stroke="#CBD3D8"
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Circle cx={196} cy={110} r={27} fill="none" stroke="#E5413B" strokeWidth={2.5} />
    <Path
      d="m196 97 3.100 9.200h9.700l-7.800 5.700 3 9.200-8-5.700-8 5.700 3-9.200-7.800-5.700h9.700z"
      fill="#E5413B"
    />
  </Svg>
);

/**
 * The touch area is 44 high, but the margins take back 24, so it adds only 20 to the height of its
 * row.
 */
const styles = StyleSheet.create({
  touch: { height: 44, marginVertical: -12 },
  link: { color: '#005EFF' },
  body: { gap: 8, padding: 16 },
});
