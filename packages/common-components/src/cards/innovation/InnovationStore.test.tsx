/*
 * Checks the store card's ring, reward, earned points and their colour for a partly earned, an
 * unearned and an empty record.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { PercentRing } from '../../display/PercentRing/PercentRing';
import { InnovationStore } from './InnovationStore';

type Props = ComponentProps<typeof InnovationStore>;

// 50 of 200 points fill the ring to 0.25. The empty record counts as 0 of 0 and has to give 0, not
// NaN; without points the text turns grey.
test.each<[Props['data'], number, string, string, string]>([
  [{ max_score: 200, cur_score: 50 }, 0.25, '最高奖励：200积分', '50积分\n已赚', '#3072F6'],
  [{ max_score: 200, cur_score: 0 }, 0, '最高奖励：200积分', '0积分\n已赚', '#999999'],
  [{}, 0, '最高奖励：0积分', '0积分\n已赚', '#999999'],
])('%j', (data, percent, reward, earned, color) => {
  render(<InnovationStore data={data} />);
  expect(screen.UNSAFE_getByType(PercentRing).props.percent).toBe(percent);
  expect(screen.getByText(reward)).toBeTruthy();
  expect(StyleSheet.flatten(screen.getByText(earned).props.style).color).toBe(color);
  expect(screen.queryByText(/截止时间/)).toBeNull();
});
