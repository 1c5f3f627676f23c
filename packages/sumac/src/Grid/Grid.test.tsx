/*
 * Runs the same checks on a grid for each entry of `releases`. `draw` renders one cell with
 * content and one without, then climbs from the first caption through the views around it and
 * returns their styles. That climb relies on how deeply `GridItem` and `Grid` nest their views: a
 * view added between them shifts what the tests read.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { releases, renderIn } from '../testing';
import { styleOf, viewAround } from '../testingStyles';
import { Grid, type GridProps } from './Grid';
import { GridItem } from './GridItem';

describe.each(releases)('Grid of the %s release', (name, release) => {
  const draw = (props: GridProps = {}) => {
    renderIn(
      release,
      <Grid {...props}>
        <GridItem text="订单" renderContent={<Text>图</Text>} />
        <GridItem text="账单" />
      </Grid>,
    );
    const caption = screen.getByText('订单');
    const box = viewAround(caption);
    // Two steps, because the view of `PressArea` lies between the box and the cell.
    const cell = viewAround(viewAround(box));
    return {
      caption: styleOf(caption),
      box: styleOf(box),
      cell: styleOf(cell),
      grid: styleOf(viewAround(cell)),
    };
  };

  test('by default draws four cells in a row, without gaps and lines', () => {
    const { caption, box, cell } = draw();
    expect(cell.width).toBe('25%');
    expect(box).toMatchObject({ borderRightWidth: 0, paddingVertical: name === 'newer' ? 12 : 16 });
    expect(caption.marginTop).toBe(8);
    // The second cell has no content, so its text needs no distance from it.
    expect(styleOf(screen.getByText('账单')).marginTop).toBeUndefined();
  });

  test('a border is drawn around every cell', () => {
    const { box, grid } = draw({ border: 1, borderColor: '#123456' });
    expect(grid).toMatchObject({ borderTopWidth: 1, borderLeftWidth: 1, borderColor: '#123456' });
    expect(box).toMatchObject({ borderBottomWidth: 1, borderRightWidth: 1, borderColor: '#123456' });
  });

  test('with a gutter there are gaps and no lines', () => {
    // A border is passed as well, so the undefined line width below shows that the gutter wins.
    const { box, cell, grid } = draw({ gutter: 8, border: 1, columnNum: 3, direction: 'row' });
    expect(grid).toMatchObject({ paddingLeft: 8, marginTop: -8 });
    expect(cell).toMatchObject({ width: `${100 / 3}%`, paddingRight: 8, marginTop: 8 });
    expect(box.borderRightWidth).toBeUndefined();
    expect(box.flexDirection).toBe('row');
  });

  test('a cell reports a press', () => {
    const onPress = jest.fn();
    renderIn(release, <GridItem text="罚款" onPress={onPress} />);
    fireEvent.press(screen.getByRole('button'));
    // The empty argument list matters: the press event must not be handed on to the caller.
    expect(onPress).toHaveBeenCalledWith();
  });
});
