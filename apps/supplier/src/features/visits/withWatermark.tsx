/*
 * Wraps a screen in a layer of slanted text lines. The options are merged with the defaults once,
 * when the wrapper is created. On each render the canvas size and the text go through
 * `watermarkLines` and `watermarkText`, and the results are drawn in an SVG group that is rotated
 * as a whole.
 */
import { storage } from '@zv/host';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { G, Text } from 'react-native-svg';
import { type Geometry, watermarkLines, watermarkText } from './watermark';

export interface WatermarkOptions extends Geometry {
  txtInlineSpace: number;
  txtLines: number;
  txtColor: string;
  /** If empty, the watermark shows the logged-in supplier's name and phone number. */
  text: string;
}

/**
 * There is no canvas size here, because it defaults to the current window.
 */
const usual = {
  rotate: 335,
  txtSpace: 100,
  txtInlineSpace: 16,
  txtLines: 3,
  txtOriginY: 0,
  txtFont: 13,
  txtColor: 'rgba(217, 217, 217, 0.2)',
  text: '',
};

interface Supplier {
  name?: string;
  passportPhone?: string;
}

function useOwnText(given: string): string {
  const [text, setText] = useState(given);
  // Storage is read once after mounting, so the supplier's text appears only in a later render. If
  // nothing is stored or the read fails, the text stays as given.
  useEffect(() => {
    if (given) return;
    storage
      .getItem<Supplier | null>('supplier')
      .then(supplier => supplier && setText(`${supplier.name ?? ''}${supplier.passportPhone ?? ''}`))
      .catch(() => {});
  }, []);
  return text;
}

/** Covers a screen with the supplier's name, so that a photo of it shows who took it. Touches go through. */
export function withWatermark(options: Partial<WatermarkOptions> = {}) {
  // An option passed explicitly as undefined still replaces its default, so leave it out instead.
  const { rotate, txtFont, txtColor, ...rest } = { ...usual, ...options };
  return <Props extends object>(Screen: ComponentType<Props>) =>
    function Watermarked(props: Props) {
      // This hook renders again when the window's size changes, for example after a turn of the
      // phone, and the lines are then recalculated.
      const window = useWindowDimensions();
      const { canvasWidth = window.width, canvasHeight = window.height } = options;
      const lines = watermarkLines({ ...rest, canvasWidth, canvasHeight, rotate, txtFont });
      const text = watermarkText(useOwnText(rest.text), rest.txtInlineSpace, rest.txtLines);
      return (
        <View style={styles.screen}>
          <Screen {...props} />
          <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
            <Svg width={canvasWidth} height={canvasHeight}>
              <G rotation={rotate}>
                {lines.map(({ x, y }) => (
                  <Text
                    key={y}
                    x={x}
                    y={y}
                    textAnchor="middle"
                    fontSize={txtFont}
                    fill={txtColor}
                    stroke="none"
                  >
                    {text}
                  </Text>
                ))}
              </G>
            </Svg>
          </View>
        </View>
      );
    };
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
