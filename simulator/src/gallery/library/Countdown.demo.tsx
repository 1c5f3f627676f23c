/*
 * Shows Countdown with several lengths and formats, and StepperOld in three modes. Countdown takes
 * the moment at which it ends, so Until turns a remaining time into such a moment. Soon and Amount
 * hold the state that their component reports back, and show it as text beside it.
 */
import { Countdown, StepperOld, Text, View } from 'common-components';
import { type ComponentProps, useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * In milliseconds, to be added to Date.now().
 */
const hour = 3_600_000;
const units = { d: '天', h: '时', m: '分', s: '秒' };
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 12 } as const;
const ground = { ...row, backgroundColor: '$primary_color' } as const;

/**
 * Replaces the fixed time of Countdown with left, a length in milliseconds, and keeps its other
 * props.
 */
type Counted = Omit<ComponentProps<typeof Countdown>, 'time'> & { left: number };

/** Counts from the moment at which the page was opened. */
function Until({ left, ...props }: Counted) {
  // The initializer runs once per mount, which fixes the end. Were it computed in each render, the
  // setSaid call in Soon would push the end ten seconds further.
  const [time] = useState(() => Date.now() + left);
  return <Countdown time={time} {...props} />;
}

/**
 * The text changes when the countdown reports its start and its end, which makes both callbacks
 * visible. showOnEnd belongs to the case of what stays after zero.
 */
function Soon() {
  const [said, setSaid] = useState('');
  return (
    <View style={ground}>
      <Until left={10_000} showOnEnd onStart={() => setSaid('已开始')} onEnd={() => setSaid('已结束')} />
      <Text style={{ color: '$text_color_revert' }}>{said}</Text>
    </View>
  );
}

function Amount(props: ComponentProps<typeof StepperOld>) {
  // props.value is only the starting amount. In the JSX below, value and onChange come after the
  // spread, so the state here wins over the prop.
  const [value, setValue] = useState(props.value);
  return (
    <View style={{ ...row, backgroundColor: '$container_bg_color' }}>
      <View style={{ width: 140 }}>
        <StepperOld {...props} value={value} onChange={setValue} />
      </View>
      <Text style={{ color: '$text_color_secondary' }}>{`${value} 箱`}</Text>
    </View>
  );
}

/**
 * The lengths are chosen to go past a day: 123 hours are five days and three hours, and 50 hours
 * are two days and two hours, the latter with showDays and the Chinese units.
 */
const Demo = () => (
  <>
    <Piece name="Countdown" about="hours, days apart, milliseconds">
      <InThemes>
        <View style={ground}>
          <Until left={2 * hour} />
          <Until left={123 * hour} />
          <Until left={hour} showMillisecond />
        </View>
        <View style={row}>
          <Until
            left={50 * hour}
            showDays
            seperate={units}
            styles={{ seperatorText: { color: '$text_color_secondary' } }}
          />
        </View>
      </InThemes>
    </Piece>
    <Piece name="Countdown" about="ten seconds, and what stays">
      <Soon />
    </Piece>
    <Piece name="StepperOld" about="between its limits, by its buttons alone, switched off">
      <Amount value={1} min={0} max={5} />
      <Amount value={2.5} step={0.5} readOnly />
      <Amount value={3} disabled />
    </Piece>
  </>
);

export default { name: 'Countdown, StepperOld', kit: 'component library', Demo } satisfies GalleryEntry;
