import { createContext, type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** What a row passes to its columns. */
export const context = createContext({ gutter: 0, rowWidth: 0 });

export interface RowProps {
  /** The gap between the contents of neighbouring columns. */
  gutter?: number;
  justify?: 'start' | 'end' | 'center' | 'space-between' | 'space-around';
  align?: 'top' | 'bottom' | 'center' | 'stretch';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const named = { start: 'flex-start', top: 'flex-start', end: 'flex-end', bottom: 'flex-end' } as const;

const flexOf = <V extends string>(value: V) =>
  (named[value as keyof typeof named] ?? value) as Exclude<V, keyof typeof named> | 'flex-start' | 'flex-end';

/** Lays its `Col` children side by side in 24ths of its width. */
export function Row({ gutter = 0, justify = 'start', align = 'top', style, children }: RowProps) {
  const [rowWidth, setRowWidth] = useState(0);
  const grid = useMemo(() => ({ gutter, rowWidth }), [gutter, rowWidth]);
  return (
    <context.Provider value={grid}>
      <View
        onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
        style={[
          // Every column has half a gutter at its sides. This removes it at the row's ends.
          { marginHorizontal: -gutter / 2 },
          { flexDirection: 'row', justifyContent: flexOf(justify), alignItems: flexOf(align) },
          style,
        ]}
      >
        {children}
      </View>
    </context.Provider>
  );
}
