/*
 * Renders four cards with a flag as a number and as a boolean, and compares the drawn trees as
 * strings.
 */
import { render, screen } from '@testing-library/react-native';
import { DeliverLackItem } from './delivery/DeliverLackItem';
import { DistributionCard } from './distribution/DistributionCard';
import { VisitPlan } from './store/VisitPlan';
import { TargetCard } from './targets/TargetCard';

type Flag = boolean | number;

// A 0 outside of a text crashes React Native, and `{0 && …}` leaves one.
test.each([
  ['a plan', (editable: Flag) => <VisitPlan plan={{ editable }} />],
  ['a target', (showMore: Flag) => <TargetCard data={{ showMore }} />],
  ['a distribution', (arrow: Flag) => <DistributionCard basicInfo={{ arrow }} />],
  ['a shortfall', (arrow: Flag) => <DeliverLackItem data={{ arrow }} />],
])('%s takes 0 and 1 for false and true', (_name, card) => {
  // JSON leaves functions out, so press handlers made anew in each render don't spoil the
  // comparison.
  const drawn = (flag: Flag) => {
    render(card(flag));
    return JSON.stringify(screen.toJSON());
  };
  expect([drawn(0), drawn(1)]).toEqual([drawn(false), drawn(true)]);
  // Without this, a card that ignored its flag would pass.
  expect(drawn(0)).not.toBe(drawn(1));
});
