import { dockAt } from './docking';

const edge = { left: 10, right: 20, top: 50, bottom: 80 };
const window = { width: 375, height: 812 };

test.each([
  ['at the left', { x: 100, y: 300 }, { x: 10, y: 300 }, 'left'],
  ['at the right from the middle on', { x: 152.5, y: 300 }, { x: 285, y: 300 }, 'right'],
  ['not above its band', { x: 0, y: 5 }, { x: 10, y: 50 }, 'left'],
  ['not below its band', { x: 0, y: 800 }, { x: 10, y: 692 }, 'left'],
] as const)('an element comes to rest %s', (_, at, to, position) => {
  expect(dockAt(at, { width: 40, height: 40 }, edge, window)).toEqual({ to, position });
});
