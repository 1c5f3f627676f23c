/*
 * Checks the arithmetic that a row and its columns share, and how alignment props become flex
 * values. Layout events are fired by hand, since the test renderer measures nothing.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { styleOf, viewAround } from '../testingStyles';
import { Col } from './Col';
import { Row, type RowProps } from './Row';

/**
 * The parts add up to a full row: 6 + 6 (offset) + 12 = 24.
 */
const element = (props: RowProps) => (
  <Row {...props}>
    <Col span={6}>
      <Text>左</Text>
    </Col>
    <Col span={12} offset={6}>
      <Text>右</Text>
    </Col>
  </Row>
);
const column = (text: string) => styleOf(viewAround(screen.getByText(text)));

test('columns take their share of the row’s width', () => {
  renderIn(newer, element({ gutter: 16 }));
  // Until the row is measured its width is 0, and so is that of its columns.
  expect(column('左').width).toBe(0);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 359 } } });
  // 6 of 24 parts is a quarter of 359, and half of the gutter of 16 gives the padding of 8.
  expect(column('左')).toMatchObject({ width: 359 / 4, marginLeft: 0, paddingHorizontal: 8 });
  expect(column('右')).toMatchObject({ width: 359 / 2, marginLeft: 359 / 4 });
  expect(styleOf(screen.root).marginHorizontal).toBe(-8);
});

// `space-between` and `center` have no entry in the row's name table and pass through unchanged.
test('columns follow the row’s latest `justify` and `align`', () => {
  renderIn(newer, element({}));
  expect(styleOf(screen.root)).toMatchObject({ justifyContent: 'flex-start', alignItems: 'flex-start' });
  screen.rerender(element({ justify: 'end', align: 'bottom' }));
  expect(styleOf(screen.root)).toMatchObject({ justifyContent: 'flex-end', alignItems: 'flex-end' });
  screen.rerender(element({ justify: 'space-between', align: 'center' }));
  expect(styleOf(screen.root)).toMatchObject({ justifyContent: 'space-between', alignItems: 'center' });
});
