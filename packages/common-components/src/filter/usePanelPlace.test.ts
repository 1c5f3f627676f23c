/*
 * Checks where a dropped panel begins and how much height it gets, with a faked measurement of the
 * header.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DEVICE_HEIGHT } from '../device';
import { usePanelPlace } from './usePanelPlace';

/**
 * Read at each call, so a test can move the bar. Jest lets a mock factory use an outer variable if
 * its name begins with `mock`.
 */
let mockTop = 0;
jest.mock('@zvrn/sumac/kitUtils', () => ({ measureInWindow: async () => ({ x: 12, y: mockTop }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a dropped panel begins at its bar, or higher if there is no room for the choices', async () => {
  const { result } = renderHook(() => usePanelPlace('drop'));
  const placeAt = async (top: number) => {
    mockTop = top;
    await act(async () => result.current.prepare());
    return [result.current.modal.top, Math.round(result.current.maxHeight)];
  };
  // 144 is the header's 44 plus the top of 100.
  expect(await placeAt(100)).toEqual([100, Math.round(DEVICE_HEIGHT * 0.8) - 144]);
  // The top is capped here so that 160 remain.
  const [top, height] = await placeAt(DEVICE_HEIGHT - 100);
  expect(top).toBeLessThan(DEVICE_HEIGHT - 100);
  expect(height).toBeGreaterThan(150);
});
