import { type ReactNode, useRef, useState } from 'react';
import { TouchableOpacity, View } from '../../primitivesIndex';
import { SumacPopup } from './SumacPopup';

interface Props {
  /** A press on it opens the sheet. */
  trigger?: ReactNode;
  /**
   * Draws the sheet's content. `answer` closes the sheet and then calls `report`, only once for several
   * presses.
   */
  children: (answer: (report?: () => void) => void) => ReactNode;
}

/** Something to press, and the bottom sheet that it opens. */
export function SheetTrigger({ trigger, children }: Props) {
  const [visible, setVisible] = useState(false);
  const isOpen = useRef(false);
  function turn(open: boolean) {
    isOpen.current = open;
    setVisible(open);
  }
  function answer(report?: () => void) {
    if (!isOpen.current) return;
    turn(false);
    report?.();
  }
  return (
    <View>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.9} onPress={() => turn(true)}>
        <View pointerEvents="none">{trigger}</View>
      </TouchableOpacity>
      <SumacPopup visible={visible} position="bottom" onClose={() => turn(false)}>
        {children(answer)}
      </SumacPopup>
    </View>
  );
}
