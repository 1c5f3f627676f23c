import { isValidElement, useRef, useState } from 'react';
import { View } from '../../primitivesIndex';
import { NavigatorBase, type NavigatorBaseProps } from './NavigatorBase';
import type { NavigatorPage } from './NavigatorPage';

export interface ScrollNavigatorProps extends NavigatorBaseProps {
  /** The background of the room that is added to a short page. */
  fixColor?: string;
}

/**
 * The bar sticks to the top after the header has scrolled away. A short page gets more room at its end for
 * that.
 */
export function ScrollNavigator({ fix, fixColor, ...props }: ScrollNavigatorProps) {
  const [filler, setFiller] = useState(0);
  const page = useRef<NavigatorPage>(null);
  const end = useRef(0);

  function fill() {
    const { header, tabs, view } = page.current!.heights;
    const missing = header + tabs + view - end.current;
    if (view && end.current) setFiller(known => (missing > known + 1 ? missing : known));
  }

  return (
    <NavigatorBase
      {...props}
      animationType="none"
      stickyHeaderIndices={[isValidElement(props.header) ? 1 : 0]}
      tabsWrap={undefined}
      onRef={made => {
        page.current = made;
        props.onRef?.(made);
      }}
      onMeasure={fill}
      fix={
        <View
          testID="navigator-room"
          style={[{ width: '100%', minHeight: filler }, fixColor && { backgroundColor: fixColor }]}
          onLayout={({ nativeEvent }) => {
            end.current = nativeEvent.layout.y;
            fill();
          }}
        >
          {fix}
        </View>
      }
    />
  );
}
