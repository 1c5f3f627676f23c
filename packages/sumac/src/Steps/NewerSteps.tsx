import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useMemo,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { isActive, StepsContext } from './context';
import { newerStepsStyles, stepMeasures } from './newerStyles';
import { countsAsDot, type StepProps } from './Step';

export interface StepsProps {
  /** `Step` elements. A row only uses the first five children. */
  children?: ReactNode;
  /** The current step's position; without it no step is active. */
  active?: number;
  direction?: 'horizontal' | 'vertical';
  /**
   * 'flex' gives the steps of a row equal widths, any other value gives them the width `space`. 'left' also
   * aligns the first and the last step to the row's edges.
   */
  layoutType?: 'flex' | 'left' | (string & {});
  space?: number;
  activeLineColor?: string;
  inActiveLineColor?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const placesInRow = 5;

function keptSteps(children: ReactNode, row: boolean): ReactElement<StepProps>[] {
  const kept: ReactElement<StepProps>[] = [];
  Children.forEach(children, (child, place) => {
    const isStep = isValidElement(child) && (child.type as { isStep?: boolean }).isStep;
    if (isStep && (!row || place < placesInRow)) kept.push(child as ReactElement<StepProps>);
  });
  return kept;
}

/** The progress of a process: its steps in a row or in a column, joined by lines. */
export function NewerSteps(props: StepsProps) {
  const { children, active, direction = 'horizontal', layoutType = 'flex', space = 90 } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(newerStepsStyles, props.styles);
  const row = direction === 'horizontal';
  const shared = layoutType === 'flex';
  const steps = keptSteps(children, row);
  const dots = steps.map((step, index) => countsAsDot(step.props, isActive({ active, direction }, index)));
  const isAllDot = dots.every(Boolean);
  /** All left slots are as wide as the widest, so that the steps are in line. */
  const [slotWidth, setSlotWidth] = useState(0);

  const setting = useMemo(
    () => ({ active, direction, layoutType, stepsCount: steps.length }),
    [active, direction, layoutType, steps.length],
  );

  const dot = tokens.setps_dot_size;
  const circle = tokens[stepMeasures[row ? 'row' : 'column'].circle];

  /** The place of the line from a step to the next one. */
  function lineFrom(index: number): ViewStyle {
    // A dot is smaller than its box, so the line must be longer to reach it.
    const further = dots[index + 1] ? (circle - dot) / 2 : 0;
    const thickness = tokens.steps_line_size;
    if (row) {
      const top = (isAllDot ? dot : circle) / 2;
      return { height: thickness, top, left: '50%', right: '-50%', marginRight: -further };
    }
    const half = (dots[index] ? dot : circle) / 2;
    const top = index === 0 ? circle / 2 : half;
    const left = slotWidth + tokens.vertical_center_margin + circle / 2 - thickness / 2;
    return { width: thickness, left, top, bottom: half - top - further };
  }

  const share: ViewStyle = row ? (shared ? { flex: 1 } : { width: space }) : { flexDirection: 'row' };
  return (
    <StepsContext value={setting}>
      <View
        style={[
          styles.wrapper,
          row
            ? { flexDirection: 'row', paddingHorizontal: tokens.steps_hor_padding_horizontal }
            : { paddingHorizontal: tokens.steps_ver_padding_horizontal },
          row && shared && { width: '100%' },
          props.style,
        ]}
      >
        {steps.map((step, index) => {
          const passed = row && active !== undefined && index < active;
          const lineColor = passed
            ? (props.activeLineColor ?? tokens.primary_color)
            : (props.inActiveLineColor ?? tokens.text_color_forbidden);
          const { leftSlot } = step.props;
          return (
            <View key={index} style={[styles.stepsChildrenWrapper, share]}>
              {row ? null : (
                <View
                  style={{ minWidth: slotWidth }}
                  onLayout={({ nativeEvent }) =>
                    setSlotWidth(widest => Math.max(widest, nativeEvent.layout.width))
                  }
                >
                  {isValidElement(leftSlot) ? leftSlot : null}
                </View>
              )}
              {cloneElement(step, { index, isAllDot })}
              {index < steps.length - 1 ? (
                <View style={[styles.stepLine, { backgroundColor: lineColor }, lineFrom(index)]} />
              ) : null}
            </View>
          );
        })}
      </View>
    </StepsContext>
  );
}
