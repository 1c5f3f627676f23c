/*
 * Draws a row of three named steps, white on a coloured header, with lines between them. The
 * current step is derived from the server's tabs, and a state for each picture follows from
 * comparing its position with that id.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';
import type { QuitApplyInfo } from '../../../ui/termination/api';

/**
 * The order matters: a step's index plus 1 is compared with the id of a tab, so the first name
 * belongs to id 1.
 */
const steps = ['提交申请', '审核中', '退还保证金'];

/**
 * Picks the picture: a filled circle with a tick, one with an orange dot, or an empty ring.
 */
type State = 'done' | 'current' | 'notYet';

const StepPicture = ({ state }: { state: State }) => (
  <Svg width={28} height={28} viewBox="0 0 28 28" fill="none">
    <Circle
      cx={14}
      cy={14}
      r={12}
      fill={state === 'notYet' ? 'none' : '#FFFFFF'}
      stroke="#FFFFFF"
      strokeWidth={2}
    />
    {state === 'done' && (
      <Path
        d="m8.500 14.500 3.800 3.800 7.200-8"
        stroke="#0A8F43"
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
    {state === 'current' && <Circle cx={14} cy={14} r={6} fill="#FF8722" />}
  </Svg>
);

/**
 * The line is as high as the step picture, 28, so that it meets the circles at their middle. The
 * call below dashes the line before the third step, whatever the progress.
 */
const Connector = ({ isDashed }: { isDashed: boolean }) => (
  <Svg width={48} height={28} viewBox="0 0 48 28">
    <Line
      x1={2}
      y1={14}
      x2={46}
      y2={14}
      stroke="#FFFFFF"
      strokeWidth={2}
      strokeLinecap="round"
      strokeDasharray={isDashed ? '3 5' : undefined}
    />
  </Svg>
);

/** The steps to end a contract. Without a current step only their names show. */
export function TerminationSteps({ tabs }: { tabs: NonNullable<QuitApplyInfo['tabs']> }) {
  // The last activated tab counts. With ids 1 and 2 activated the result is 2, so step 1 is done,
  // step 2 current and step 3 not yet reached. An empty list gives undefined, and no picture is
  // drawn.
  const active = tabs.findLast(({ activated }) => activated)?.id;
  const stateOf = (id: number, current: number): State =>
    id === current ? 'current' : id < current ? 'done' : 'notYet';
  return (
    <View style={styles.steps}>
      {steps.map((name, at) => (
        <View key={name} style={styles.part}>
          {at > 0 && <Connector isDashed={at === 2} />}
          <View style={styles.step}>
            <View style={styles.picture}>
              {active !== undefined && <StepPicture state={stateOf(at + 1, active)} />}
            </View>
            <Text style={styles.name}>{name}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The negative margins let the connectors reach 8 into each step's 76, towards the circle. The
 * fixed picture height keeps the names in place when no picture is drawn.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', justifyContent: 'center', paddingTop: 8, paddingBottom: 36 },
  part: { flexDirection: 'row' },
  step: { width: 76, alignItems: 'center', gap: 6, marginHorizontal: -8 },
  picture: { height: 28 },
  name: { fontSize: 14, lineHeight: 20, color: '#FFFFFF' },
});
