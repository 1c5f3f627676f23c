/*
 * Checks ListItem as it is drawn in the newer release: the padding and font size for each `size`,
 * the forms that `prefix` and `content` can take, and when a tap reaches `onPress`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { drawnStyles, styleOf } from '../testingStyles';
import { ListItem, type ListItemProps } from './ListItem';

/**
 * The pattern needs one character, so empty texts are left out.
 */
const texts = () => screen.queryAllByText(/./).map(text => text.props.children);

test.each<[ListItemProps['size'], number, number]>([
  [undefined, 13, 14],
  ['sm', 12, 14],
  ['lg', 13, 16],
])('size %s pads the item and sets its label', (size, paddingVertical, fontSize) => {
  renderIn(newer, <ListItem size={size} prefix="label" />);
  // The first style drawn with this key is taken to be the padded wrapper's.
  const padded = drawnStyles().find(style => 'paddingVertical' in style);
  expect([padded?.paddingVertical, styleOf(screen.getByText('label')).fontSize]).toEqual([
    paddingVertical,
    fontSize,
  ]);
});

test('draws each form of its parts', () => {
  const view = renderIn(newer, <ListItem prefix={{ description: 'only this' }} content="content" />);
  expect(texts()).toEqual(['only this', 'content']);
  const label = { value: 'label', config: { style: { color: 'red' }, numberOfLine: 1 } };
  // The number 5 is neither a text nor a record, so that side stays empty and only the prefix's
  // two texts remain.
  view.rerender(<ListItem prefix={{ label, description: 'more' }} content={5 as never} />);
  expect(texts()).toEqual(['label', 'more']);
  expect([styleOf(screen.getByText('label')).color, screen.getByText('label').props.numberOfLines]).toEqual([
    'red',
    1,
  ]);
});

test('answers taps only when it is clickable', () => {
  const onPress = jest.fn();
  const view = renderIn(newer, <ListItem prefix="label" onPress={onPress} />);
  fireEvent.press(screen.getByText('label'));
  expect(onPress).not.toHaveBeenCalled();
  view.rerender(<ListItem prefix="label" onPress={onPress} clickable />);
  fireEvent.press(screen.getByText('label'));
  // One call without arguments: the item doesn't hand on the press event.
  expect(onPress.mock.calls).toEqual([[]]);
});
