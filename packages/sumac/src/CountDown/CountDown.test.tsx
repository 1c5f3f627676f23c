/*
 * Checks the formatting functions with plain values, and then the component under fake timers for
 * each release. `calls` records the seconds of each `onChange` and the word 'stop' in one list, so
 * the tests can check the order of reports as well as their content.
 */
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { later, releases, renderIn } from '../testing';
import { CountDown, type CountDownHandle, type CountDownProps } from './CountDown';
import { parseFormat, parseTimeData } from './time';

const hour = 3_600_000;

// A unit that the pattern lacks is carried into the next smaller one. For 'DD天ss', 25 hours give
// one day, and the hour left over becomes 60 minutes and then 3600 seconds. Parts of a second are
// dropped, so 90,500 ms read 90.
test.each([
  ['HH:mm:ss', 50 * hour + 5000, '$50$:$00$:$05$'],
  ['mm:ss', hour + 2 * 60_000 + 3000, '$62$:$03$'],
  ['DD天HH时', 26 * hour + 59_000, '$01$天$02$时'],
  ['DD天ss', 24 * hour + hour, '$01$天$3600$'],
  ['ss', 90_500, '$90$'],
  ['ss', -5000, '$00$'],
])('%s of %i ms reads %s', (format, time, text) => {
  expect(parseFormat(format, parseTimeData(time))).toBe(text);
});

describe.each(releases)('CountDown of the %s release', (_name, release) => {
  const calls: string[] = [];
  const draw = (props: CountDownProps) =>
    renderIn(
      release,
      <CountDown
        format="ss"
        onChange={time => calls.push(`${time.seconds}`)}
        onStop={() => calls.push('stop')}
        {...props}
      />,
    );
  const seconds = () => screen.getByText(/^\d\d$/).props.children;

  beforeEach(() => {
    jest.useFakeTimers();
    // The list is shared by the tests of this block and is emptied in place, because the callbacks
    // hold on to it.
    calls.length = 0;
  });
  afterEach(() => jest.useRealTimers());

  test('the last step goes to zero, reports it and then the end', async () => {
    // The steps are 2500, 1500, 500 and 0 ms. Both 500 and 0 read as zero seconds, which is why
    // '0' is reported twice before 'stop'.
    draw({ initialTime: 2500 });
    expect(seconds()).toBe('02');
    await later(2000);
    expect(seconds()).toBe('00');
    expect(calls).toEqual(['1', '0']);
    await later(5000);
    expect(calls).toEqual(['1', '0', '0', 'stop']);
  });

  test('its handle can pause, continue, stop and restart it', async () => {
    const ref = createRef<CountDownHandle>();
    const run = (action: keyof CountDownHandle) => act(() => ref.current![action]());
    draw({ initialTime: 10_000, autoStart: false, ref });
    await later(3000);
    expect(seconds()).toBe('10');
    run('start');
    await later(3000);
    run('pause');
    await later(3000);
    // Three seconds ran before the pause, and the three after it don't count.
    expect(seconds()).toBe('07');
    run('start');
    await later(1000);
    expect(seconds()).toBe('06');
    run('stop');
    expect([seconds(), calls.at(-1)]).toEqual(['00', 'stop']);
    // A count that stands at zero can't be started, so the text stays at '00' until `resume` sets
    // the time back to 10 seconds.
    run('start');
    await later(2000);
    expect(seconds()).toBe('00');
    run('resume');
    await later(1000);
    expect(seconds()).toBe('09');
  });

  test('the `children` function is told when the warning time begins', async () => {
    draw({
      initialTime: 3000,
      warningTime: 2000,
      children: (time, warning) => <Text>{`${time.seconds} ${warning}`}</Text>,
    });
    // The limit itself belongs to the warning time: 3000 is above 2000, and one step later 2000
    // equals it.
    expect(screen.getByText('3 false')).toBeTruthy();
    await later(1000);
    expect(screen.getByText('2 true')).toBeTruthy();
  });
});
