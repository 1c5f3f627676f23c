/*
 * Renders the after-sale cards and their parts, and checks what a press reports, which colours are
 * drawn and what is left out when data is missing. Styles are flattened before they are compared,
 * because components pass them as nested arrays.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Tag } from '../../display/Tag/Tag';
import { FastImage } from '../../primitivesIndex';
import { DGridQuotas } from '../quotas/DGridQuotas';
import { AfterSale } from './AfterSale';
import { AfterSaleCardV2 } from './AfterSaleCardV2';

/**
 * Only the second line has a status, so one tag is expected in the card. Only the second button
 * brings colours, so the first shows the defaults.
 */
const data = {
  name: '二号店',
  list: [
    { left: '申请', right: '2箱' },
    { left: '实退', right: '1箱', status: '处理中' },
  ],
  currentStatus: '待取货',
  reason: '破损',
  statusColor: '#FD615B',
  footData: [{ title: '联系司机' }, { title: '取消', color: '#FD615B', borderColor: '#FD615B' }],
};
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('a press on the case or on a button reports its record', () => {
  const onPressContent = jest.fn();
  const onPressFooter = jest.fn();
  render(<AfterSale.Card data={data} onPressContent={onPressContent} onPressFooter={onPressFooter} />);
  fireEvent.press(screen.getByText('实退'));
  expect(onPressContent.mock.calls).toEqual([[data]]);
  // The pressable content has no button role, so this finds just the footer's two buttons.
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(onPressFooter.mock.calls).toEqual(data.footData.map((button, index) => [button, index]));
  expect(screen.UNSAFE_getAllByType(Tag)).toHaveLength(1);
});

test('every label can be read on the white of its button', () => {
  render(<AfterSale.Footer data={data} />);
  expect([styleOf('联系司机').color, styleOf('取消').color]).toEqual(['#333333', '#FD615B']);
  // The gap of 12 follows a button only if another one comes after it.
  expect(screen.getAllByRole('button').map(({ props }) => StyleSheet.flatten(props.style))).toMatchObject([
    { backgroundColor: '#FFFFFF', marginRight: 12 },
    { backgroundColor: '#FFFFFF', marginRight: 0, borderColor: '#FD615B' },
  ]);
  render(<AfterSale.Footer data={{ footData: [] }} />);
  expect(screen.toJSON()).toBeNull();
});

test('the status has a pale background in its own colour', () => {
  render(<AfterSale.StatusBox left="待取货" right="破损" color="#FD615B" />);
  expect([styleOf('待取货').color, styleOf('破损').color]).toEqual(['#FD615B', '#FD615B']);
  // The last two digits are the opacity: hexadecimal 26 is 38, and 38 / 255 is about 0.15.
  expect(StyleSheet.flatten(screen.root.props.style).backgroundColor).toBe('#FD615B26');
  // A background from outside wins over the pale one, and its theme name is resolved to a colour.
  screen.rerender(<AfterSale.StatusBox color="#FD615B" style={{ backgroundColor: '$page_bg_color' }} />);
  expect(StyleSheet.flatten(screen.root.props.style).backgroundColor).toBe('#F5F5F5');
});

test('the newer card keeps the place of a missing picture and shows figures only if there are some', () => {
  const onPress = jest.fn();
  const card = { title: '番茄', current_status: '待取货' };
  const pictures = () => screen.UNSAFE_queryAllByType(FastImage).length;
  render(<AfterSaleCardV2 data={{ ...card, detail: [{ name: '申请', total: 0 }] }} onPress={onPress} />);
  expect(screen.getByText(/申请/)).toBeTruthy();
  // The record has no picture, so this one is the placeholder.
  expect(pictures()).toBe(1);
  for (const text of ['番茄', /申请/]) fireEvent.press(screen.getByText(text));
  // One press was on the title and one on the figures, and both must reach the card.
  expect(onPress).toHaveBeenCalledTimes(2);
  screen.rerender(<AfterSaleCardV2 data={{ ...card, detail: [] }} alignLeftWithoutImg />);
  expect([pictures(), screen.UNSAFE_queryByType(DGridQuotas)]).toEqual([0, null]);
  // These are the props as the card passes them, so the theme name is not resolved yet.
  const { style } = screen.UNSAFE_getByType(AfterSale.StatusBox).props;
  expect(StyleSheet.flatten(style).backgroundColor).toBe('$page_bg_color');
});
