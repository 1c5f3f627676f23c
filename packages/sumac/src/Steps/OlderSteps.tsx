/*
 * Draws a list of step records as a column or a row, with the first `active` steps highlighted.
 * `OlderSteps` puts the styles, the list and the check for reached steps into one `Drawing`, which
 * goes down to `row` or `column` and on to the helpers for markers, texts and lines. These are
 * plain functions that return elements, not components, so they hold no state and call no hooks.
 * Dates and actions appear in columns only.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyle } from '../foundation/styles';
import { olderStepsStyles } from './olderStyles';

export interface StepItem {
  /**
   * Becomes the React key and must be unique in the list. Without it the position is used, which
   * doesn't follow a step when the order changes.
   */
  key?: string | number;
  title: string;
  description?: string;
  /** A comma separates date and time. */
  datetime?: string | { value: string; position: 'left' | 'right' } | null;
  /** A plain dot in place of the numbered circle. */
  dot?: boolean;
  /** Stands in the circle in place of the number. */
  icon?: ReactNode;
  /** Drawn under the texts of vertical steps. */
  action?: (step: StepItem) => ReactNode;
}

export interface OlderStepsProps {
  steps: StepItem[];
  /** How many steps have been reached. */
  active?: number;
  direction?: 'vertical' | 'horizontal';
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

interface Drawing {
  styles: ReturnType<typeof olderStepsStyles>;
  steps: StepItem[];
  /**
   * Takes a position counted from 0: with `active` 2, positions 0 and 1 are reached.
   */
  reached: (index: number) => boolean;
}

const dotSize = { width: 8, height: 8 };
const circleSize = { width: 20, height: 20 };

/**
 * `dot` wins over `icon`. The number counts from 1 and appears when the icon is null or undefined.
 */
function marker({ styles, reached }: Drawing, { dot, icon }: StepItem, index: number) {
  return (
    <View style={[styles.dotWrapper, reached(index) && styles.dotWrapperActive, dot ? dotSize : circleSize]}>
      {dot ? null : (icon ?? <Text style={styles.dotText}>{index + 1}</Text>)}
    </View>
  );
}

function texts({ styles, reached }: Drawing, step: StepItem, index: number, vertical: boolean) {
  const title = vertical ? styles.verticalTitleText : styles.titleText;
  const description = vertical ? styles.verticalDesText : styles.desText;
  return (
    <>
      <Text selectable numberOfLines={1} style={[title, reached(index) && styles.titleTextActive]}>
        {step.title}
      </Text>
      {step.description ? (
        <Text selectable style={[description, reached(index) && styles.desTextActive]}>
          {step.description}
        </Text>
      ) : null}
    </>
  );
}

/** A line is highlighted when the steps at both its ends have been reached. */
const lineTo = ({ styles, steps, reached }: Drawing, next: number, style: StyleProp<ViewStyle>) =>
  next < steps.length ? <View style={[style, reached(next) && styles.lineActive]} /> : null;

/**
 * A plain string is never a left date. `typeof null` is 'object' too, hence the `?.`.
 */
const leftDate = ({ datetime }: StepItem) =>
  typeof datetime === 'object' && datetime?.position === 'left' ? datetime.value : undefined;

/**
 * A left date falls through as an object and is then rejected by the string check, so it isn't
 * drawn twice. A string pattern replaces just the first comma: '甲,乙,丙' becomes '甲 乙,丙'.
 */
function rightDate({ datetime }: StepItem) {
  const date = typeof datetime === 'object' && datetime?.position === 'right' ? datetime.value : datetime;
  return typeof date === 'string' ? date.replace(',', ' ') : undefined;
}

/**
 * `anyLeftDate` reserves the room on rows that have no left date of their own. It is split like a
 * real one, so '5月6日,10:20' reserves two lines. When it is undefined, no row gets a left part.
 */
function row(drawing: Drawing, step: StepItem, index: number, anyLeftDate: string | undefined) {
  const { styles, reached } = drawing;
  const hasLeft = anyLeftDate !== undefined;
  const ownLeft = leftDate(step);
  const right = rightDate(step);
  const lit = reached(index) && styles.dateTextActive;
  return (
    <View key={step.key ?? index} style={styles.verticalWrapperItem}>
      {hasLeft ? (
        // A row without a date draws an invisible one, so that all markers are in line.
        <View style={styles.verticalLeft} aria-hidden={ownLeft === undefined}>
          {(ownLeft ?? anyLeftDate).split(',').map((piece, at) => (
            <Text
              key={at}
              selectable={ownLeft !== undefined}
              style={[styles.dateText, ownLeft === undefined ? { opacity: 0 } : lit]}
            >
              {piece}
            </Text>
          ))}
        </View>
      ) : null}
      <View style={[styles.verticalCenter, step.dot && { marginTop: 5 }]}>
        {marker(drawing, step, index)}
        {lineTo(drawing, index + 1, styles.verticalLine)}
      </View>
      <View style={[styles.verticalRight, !hasLeft && { paddingLeft: 16 }]}>
        {texts(drawing, step, index, true)}
        {right ? (
          <Text selectable style={[styles.dateText, lit, { textAlign: 'left', marginTop: 4 }]}>
            {right}
          </Text>
        ) : null}
        {step.action ? <View style={styles.actionWrapper}>{step.action(step)}</View> : null}
      </View>
    </View>
  );
}

/**
 * A marker and its margins are 30 high in both cases: 8 + 8 + 14 for a dot, 2 + 20 + 8 for a
 * circle. Titles thus start at the same height, and the marker's middle lies 12 from the top.
 */
function column(drawing: Drawing, step: StepItem, index: number) {
  const { styles } = drawing;
  // These margins put the middle of a dot or a circle on the line.
  const room = step.dot ? { marginTop: 8, marginBottom: 14 } : { marginTop: 2, marginBottom: 8 };
  return (
    <View key={step.key ?? index} style={styles.horizontalWrapperItem}>
      <View style={room}>{marker(drawing, step, index)}</View>
      {lineTo(drawing, index + 1, [styles.horizontalLine, { left: '50%', width: '100%' }])}
      {texts(drawing, step, index, false)}
    </View>
  );
}

/** The steps of a process from a list of records; the newer release takes `Step` elements instead. */
export function OlderSteps({
  steps,
  active = 0,
  direction = 'vertical',
  style,
  styles: overrides,
}: OlderStepsProps) {
  const styles = useStyle(olderStepsStyles, overrides);
  const drawing: Drawing = { styles, steps, reached: index => index < active };
  if (direction !== 'vertical') {
    return (
      <View style={[styles.horizontalWrapper, style]}>
        {steps.map((step, index) => column(drawing, step, index))}
      </View>
    );
  }
  // An empty string also counts as a date here, since the search stops at anything but undefined.
  const anyLeftDate = steps.map(leftDate).find(date => date !== undefined);
  // The caller's `style` comes last and can override the padding.
  return (
    <View style={[styles.verticalWrapper, anyLeftDate === undefined && { paddingHorizontal: 28 }, style]}>
      {steps.map((step, index) => row(drawing, step, index, anyLeftDate))}
    </View>
  );
}
