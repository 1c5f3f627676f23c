/*
 * Checks that rects are shifted by the layer's corner, and that one unmounted view rejects the
 * whole measurement.
 */
import { measureWithin } from './measureWithin';

test('views are measured from the corner of the layer, wherever it is in the window', async () => {
  const view = (...place: [number, number, number, number]) => ({
    measureInWindow: (tell: (...place: [number, number, number, number]) => void) => tell(...place),
  });
  // The second view gives 15 - 5 = 10 and 100 - 40 = 60; the layer keeps its window place.
  expect(await measureWithin(view(5, 40, 300, 600), view(15, 100, 50, 20))).toEqual([
    { x: 5, y: 40, w: 300, h: 600 },
    { x: 10, y: 60, w: 50, h: 20 },
  ]);
  await expect(measureWithin(view(0, 0, 1, 1), null)).rejects.toThrow();
});
