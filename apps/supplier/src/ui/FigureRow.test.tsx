/*
 * Checks when a row of four amounts changes to the smaller font, at widths around the limit of
 * `FigureRow`.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { FigureRow } from './FigureRow';

// The limit is width / font scale / 40, at least 8: 360 gives 9, so nine characters stay at 14 and
// ten get 12.
test.each([
  [320, 1, '102107.62', 12],
  [360, 1, '102107.62', 14],
  [360, 1, '1200000.50', 12],
  [430, 1, '1200000.50', 14],
  [375, 1.3, '1526.89', 14],
  [375, 1.3, '102107.62', 12],
])(
  'on a screen of %d points with font scale %d, %s beside three other amounts has font size %d',
  (width, fontScale, value, fontSize) => {
    const window = { width, height: 800, scale: 2, fontScale };
    Dimensions.set({ window, screen: window });
    render(<FigureRow figures={[value, '1', '2', '3'].map(text => ({ label: text, value: text }))} />);
    // Label and value have the same text here, so the second match is the value.
    expect(screen.getAllByText(value)[1]).toHaveStyle({ fontSize });
    expect(screen.getAllByText('1')[1]).toHaveStyle({ fontSize });
  },
);
