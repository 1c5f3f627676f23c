import type { ComponentProps, ReactNode } from 'react';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../../device';
import { CStyleSheet, View } from '../../primitivesIndex';

interface Props extends ComponentProps<typeof View> {
  open?: boolean;
  renderItem?: (row: number, column: number) => ReactNode;
  lineCount?: number;
  columnCount?: number;
  /** In degrees. */
  rotate?: number;
  opacity?: number;
}

/** As large as the window's diagonal, so that it covers the window however it is turned. */
const side = Math.hypot(DEVICE_WIDTH, DEVICE_HEIGHT);

/** The same mark again and again over the whole window. It takes no touches. */
export function WaterMark(props: Props) {
  const {
    open = false,
    renderItem,
    lineCount = 15,
    columnCount = 5,
    rotate,
    opacity,
    style,
    ...rest
  } = props;
  if (!open || !renderItem) return null;
  return (
    <View
      {...rest}
      pointerEvents="none"
      style={[
        styles.square,
        { transform: [{ rotate: `${rotate || -30}deg` }], opacity: opacity || 0.2 },
        style,
      ]}
    >
      {Array.from({ length: lineCount }, (_, row) => (
        <View key={row} style={{ flexDirection: 'row' }}>
          {Array.from({ length: columnCount }, (_, column) => (
            <View key={column}>{renderItem(row, column)}</View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = CStyleSheet.create({
  square: {
    position: 'absolute',
    top: (DEVICE_HEIGHT - side) / 2,
    left: (DEVICE_WIDTH - side) / 2,
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
