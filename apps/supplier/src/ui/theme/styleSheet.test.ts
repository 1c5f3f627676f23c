/*
 * `build` fills the waiting sheet in place, while the later one is resolved on creation: 0.5 × 18
 * gives 9, and an unknown name stays as written.
 */
import { VariableSheet } from './styleSheet';

test('variables and rem get their values, even in sheets created before `build`', () => {
  const early = VariableSheet.create({ title: { color: '$theme', fontSize: '0.5rem', fontWeight: '600' } });
  VariableSheet.build({ $theme: '#0DAF52', $rem: 18 });
  const late = VariableSheet.create({ line: { height: '$rem', color: '$unknown' } });
  expect(early.title).toEqual({ color: '#0DAF52', fontSize: 9, fontWeight: '600' });
  expect(late.line).toEqual({ height: 18, color: '$unknown' });
});
