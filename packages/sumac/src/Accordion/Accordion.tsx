import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { LayoutAnimation, type StyleProp, View, type ViewStyle } from 'react-native';
import type { StyleOverrides } from '../foundation/styles';
import { Panel, type PanelProps } from './Panel';

export interface AccordionProps {
  /** Positions of the panels that are open at first. */
  activeKeys?: number[];
  /** Opening a panel closes the others. */
  accordion?: boolean;
  /** The open panels after a press, in the order in which they were opened. */
  onChange?: (openPanels: number[]) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
}

const glide = LayoutAnimation.create(
  200,
  LayoutAnimation.Types.easeInEaseOut,
  LayoutAnimation.Properties.opacity,
);

/** A stack of panels that open and close. Each panel is identified by its position. */
export function Accordion({ activeKeys = [], accordion = false, onChange, style, children }: AccordionProps) {
  const [open, setOpen] = useState(activeKeys);

  const press = (panel: number) => {
    const others = open.filter(one => one !== panel);
    const closes = others.length < open.length;
    const next = closes ? others : accordion ? [panel] : [...open, panel];
    LayoutAnimation.configureNext(glide);
    setOpen(next);
    onChange?.(next);
  };

  return (
    <View style={style}>
      {Children.map(children, (panel, at) =>
        isValidElement<PanelProps>(panel) ? (
          <View key={at}>
            {cloneElement(panel, { isActive: open.includes(at), onChange: () => press(at) })}
          </View>
        ) : null,
      )}
    </View>
  );
}

Accordion.Panel = Panel;
