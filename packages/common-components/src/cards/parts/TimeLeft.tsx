import { Countdown, type CountdownStyles } from '../../display/Countdown/Countdown';

interface Props {
  /** In seconds since 1970, as servers name it. */
  until?: number | string | null;
  styles: CountdownStyles;
}

/** Days, hours, minutes and seconds in words. */
export const TimeLeft = ({ until, styles }: Props) => (
  <Countdown showDays time={Number(until) * 1000} seperate={units} styles={styles} />
);

const units = { d: '天', h: '时', m: '分', s: '秒' };
