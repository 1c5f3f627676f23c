/*
 * Draws a small line icon for each finance state by joining a common paper outline and the state's
 * own sign into a single path.
 */
import Svg, { Path } from 'react-native-svg';

/**
 * Closed with `z`, and each sign begins with an absolute `M`, so the two texts can be joined
 * without a separator and the sign's position does not depend on the sheet.
 */
const sheet = 'M6 3.5h12v17H6z';

/** The sign of each state, drawn on a sheet of paper. */
const paths = {
  waiting: 'M12 8v4.2l2.6 1.6',
  money: 'M9 8.5l3 3.4 3-3.4M12 11.9v4M9.8 13.5h4.4',
  done: 'M9 12.2l2.2 2.2 4-4.4',
  trouble: 'M12 8v4.6M12 15.6v.1',
  create: 'M12 9v6M9 12h6',
  edit: 'M9.2 15l.4-2 4.6-4.6 1.6 1.6-4.6 4.6z',
  rejected: 'M9.6 9.6l4.8 4.8M14.4 9.6l-4.8 4.8',
  void: 'M8.8 12h6.4',
};

/**
 * Taken from the keys of `paths`: a new drawing becomes a valid sign by itself, and removing one
 * fails the type check wherever it is still used.
 */
export type FinanceSign = keyof typeof paths;

export const FinanceIcon = ({ sign }: { sign: FinanceSign }) => (
  <Svg width={28} height={28} viewBox="0 0 24 24" fill="none">
    <Path
      d={`${sheet}${paths[sign]}`}
      stroke="#0091FF"
      strokeWidth={1.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
