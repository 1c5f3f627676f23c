/*
 * Draws one step: a mark with its title and subtitle, beside it in a column and below it in a row.
 * `Step` reads the shared setting from `StepsContext`, works out whether it is active and picks
 * the layout; `RowStep` or `ColumnStep` then places an `Indicator`, which is a dot, a filled
 * circle or the caller's own element. The position and `isAllDot` are added by `NewerSteps`
 * through `cloneElement`, so a step depends on its parent for both.
 */
import { isValidElement, type ReactNode, useContext } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon, type IconName } from '../Icon/Icon';
import { isActive, StepsContext } from './context';
import { newerStepsStyles, stepMeasures } from './newerStyles';

export interface StepProps {
  title?: string;
  /**
   * Not drawn in a row with the 'left' layout.
   */
  subTitle?: string;
  /** The text in the circle, such as a number. */
  text?: string | number;
  /**
   * Shown while the step is active and has no `text`. It doesn't stand in for a missing
   * `inActiveIcon`, nor the other way round.
   */
  activeIcon?: IconName;
  activeIconColor?: string;
  inActiveIcon?: IconName;
  inActiveIconColor?: string;
  /** The colour of the dot or circle. */
  activeColor?: string;
  inActiveColor?: string;
  /** An element here replaces the dot or circle. */
  children?: ReactNode;
  /** Both slots are only drawn in vertical steps. */
  leftSlot?: ReactNode;
  rightSlot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** Given by `Steps`. */
  index?: number;
  /**
   * True when every step counts as a dot; a row then drops the circle-sized box around its marks.
   */
  isAllDot?: boolean;
}

const stateIcon = ({ activeIcon, inActiveIcon }: StepProps, active: boolean) =>
  active ? activeIcon : inActiveIcon;

/** Whether a step is drawn as a dot, since its circle would be empty. */
export const countsAsDot = (step: StepProps, active: boolean) => !step.text && !stateIcon(step, active);

function Indicator({ step, active, row }: { step: StepProps; active: boolean; row: boolean }) {
  const tokens = useThemeNew();
  const styles = useStyleNew(newerStepsStyles, step.styles);
  // Stays below the hooks, whose calls must be the same on every render. Strings and arrays aren't
  // elements, so the usual mark is drawn for them.
  if (isValidElement(step.children)) return step.children;

  const { text } = step;
  const icon = stateIcon(step, active);
  // Holds token names, not sizes: rows and columns look up their own circle and icon size.
  const measures = stepMeasures[row ? 'row' : 'column'];
  const size =
    (text === undefined || text === null) && !icon ? tokens.setps_dot_size : tokens[measures.circle];
  const color = active
    ? (step.activeColor ?? tokens.primary_color)
    : (step.inActiveColor ?? tokens.text_color_forbidden);
  const iconColor = active ? step.activeIconColor : step.inActiveIconColor;
  return (
    <View
      style={[
        styles.stepDotWrapper,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
      ]}
    >
      {text || text === 0 ? <Text style={styles.dotText}>{text}</Text> : null}
      {icon && !text ? (
        <Icon icon={icon} size={tokens[measures.icon]} color={iconColor ?? tokens.text_color_revert} />
      ) : null}
    </View>
  );
}

/** Aligns a step in the 'left' layout: the first one to the start, the last one to the end. */
function placeInRow(index: number, count: number, margin: number): ViewStyle {
  // Checked first, so a single step goes to the start.
  if (index === 0) return { alignItems: 'flex-start', paddingLeft: margin };
  if (index === count - 1) return { alignItems: 'flex-end', paddingRight: margin };
  return { alignItems: 'center' };
}

function RowStep({ step, active }: { step: StepProps; active: boolean }) {
  const { layoutType, stepsCount } = useContext(StepsContext);
  const tokens = useThemeNew();
  const styles = useStyleNew(newerStepsStyles, step.styles);
  const left = layoutType === 'left';
  const { steps_dot_fill_size: circle } = tokens;
  const title = left
    ? styles[active ? 'stepLeftLayoutTitleActive' : 'stepLeftLayoutTitle']
    : styles[active ? 'stepTitleActive' : 'stepTitle'];
  // The circle's width also serves as the margin from the row's edges.
  const place: ViewStyle = left ? placeInRow(step.index ?? 0, stepsCount, circle) : { alignItems: 'center' };
  // Unless all marks are dots, each sits in the middle of a circle-sized box, which keeps dots and
  // circles level. `NewerSteps` sets the height of its lines by the same flag, so the two must
  // change together.
  return (
    <View style={[styles.stepWrapperHor, step.style]}>
      <View style={[{ width: '100%' }, place]}>
        <View
          style={[
            { alignItems: 'center', justifyContent: 'center' },
            !step.isAllDot && { width: circle, height: circle },
          ]}
        >
          <Indicator step={step} active={active} row />
        </View>
        {step.title ? (
          <Text numberOfLines={1} style={[{ marginTop: tokens.steps_title_margin_top }, title]}>
            {step.title}
          </Text>
        ) : null}
        {step.subTitle && !left ? (
          <Text
            numberOfLines={1}
            style={[
              { marginTop: tokens.steps_sub_title_margin_top },
              styles[active ? 'stepSubTitleActive' : 'stepSubTitle'],
            ]}
          >
            {step.subTitle}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The box around the mark is circle-sized even when all steps are dots, so the texts of all steps
 * line up. The texts may shrink, which lets long ones wrap beside the mark. `leftSlot` isn't drawn
 * here but by `NewerSteps`, in front of the step.
 */
function ColumnStep({ step, active }: { step: StepProps; active: boolean }) {
  const tokens = useThemeNew();
  const styles = useStyleNew(newerStepsStyles, step.styles);
  const { steps_dot_fill_size_ver: circle } = tokens;
  return (
    <View style={[styles.stepWrapperVer, step.style]}>
      <View style={[styles.verticalDotWrapper, { width: circle, height: circle }]}>
        <Indicator step={step} active={active} row={false} />
      </View>
      <View style={{ flexShrink: 1 }}>
        {step.title ? (
          <Text style={styles[active ? 'stepTitleVerticalActive' : 'stepTitleVertical']}>{step.title}</Text>
        ) : null}
        {step.subTitle ? (
          <Text
            style={[
              { marginTop: tokens.steps_sub_title_margin_top_ver },
              styles[active ? 'stepSubTitleVerticalActive' : 'stepSubTitleVertical'],
            ]}
          >
            {step.subTitle}
          </Text>
        ) : null}
        {isValidElement(step.rightSlot) ? step.rightSlot : null}
      </View>
    </View>
  );
}

/** One step inside the newer `Steps`. */
export function Step(props: StepProps) {
  const setting = useContext(StepsContext);
  // The layouts are different components, so a change of direction mounts the content anew, and
  // state inside `children` or `rightSlot` is lost.
  const Layout = setting.direction === 'horizontal' ? RowStep : ColumnStep;
  return <Layout step={props} active={isActive(setting, props.index)} />;
}

/** `Steps` finds its steps by this mark. A component that wraps `Step` needs it too. */
Step.isStep = true;
