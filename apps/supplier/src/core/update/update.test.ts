/*
 * Runs `update` against a mocked host and follows it to the dialog and what its button starts.
 * `arrange` sets the platform and the host's answer, `update` does the check, and `pressOnly` taps
 * the button of the last dialog. A new app version is offered before any download, whereas a hot
 * fix is offered after it.
 */
import { host, type UpgradeCheck } from '@zv/host';
import { Alert, Linking, Platform } from 'react-native';
import { settings } from '../config/environment';
import { update } from './update';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
/** Presses the dialog's only button, after the time that a user needs to read the text. */
function pressOnly() {
  // Timers are mocked, so this time passes only when it is advanced here.
  jest.advanceTimersByTime(500);
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
}

function arrange(check: Partial<UpgradeCheck> | Error, os: 'ios' | 'android' = 'android') {
  Platform.OS = os;
  host.ZVRNStorage = { setItem: jest.fn(), getItem: jest.fn(async () => null), getItems: jest.fn() };
  host.ZVRNAmp = {
    checkUpgrade: jest.fn(async () => {
      if (check instanceof Error) throw check;
      // By default the host reports a new app version, mode 0. The fields of `check` come last and
      // replace these.
      return { needUpgrade: true, upgradeMode: 0, upgradeType: 1, upgradeInfo: {}, ...check };
    }),
    downloadApk: jest.fn(),
    downloadBundle: jest.fn(async () => ({ hotfixBundles: 'fix' })),
    beginInstall: jest.fn(),
    beginHotfix: jest.fn(),
    beginUpgrade: jest.fn(),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each(['ios', 'android'] as const)('updates for %s are asked for with its own key', async system => {
  arrange({ needUpgrade: false }, system);
  await update();
  // The facts about the user are empty because the mocked storage has nothing stored, and the
  // bundle's version is sent as text.
  expect(host.ZVRNAmp.checkUpgrade).toHaveBeenCalledWith(settings.updateKeys[system], 'production', '4', {});
});

test('a new version on Android is offered at once and opened by its address', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  arrange({ upgradeInfo: { title: '4.7', description: '更快', url: 'https://example.com/app' } });
  await update();
  expect(alert).toHaveBeenCalledWith('4.7', '更快', [expect.anything()], { cancelable: false });
  pressOnly();
  expect(open).toHaveBeenCalledWith('https://example.com/app');
  // The listener answers false once it has shown the dialog, so the workflow goes no further by
  // itself.
  expect(host.ZVRNAmp.downloadApk).not.toHaveBeenCalled();
});

// `isWebAddress` decides when the button is pressed; neither a file, another app's scheme nor an
// empty address gets to `openURL`.
test.each(['file:///data/app.apk', 'intent://pay', ''])('a new version at "%s" opens nothing', async url => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  arrange({ upgradeInfo: { url } });
  await update();
  pressOnly();
  expect(open).not.toHaveBeenCalled();
});

test('a new version on iOS is left to the host', async () => {
  arrange({}, 'ios');
  await update();
  // `upgradeInfo` is empty here, so the dialog falls back on its own title and text.
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['更新提示', '有新的更新，请安装更新']);
  pressOnly();
  expect(host.ZVRNAmp.beginUpgrade).toHaveBeenCalledWith(0, {});
});

test('a hot fix is downloaded first and installed when asked for', async () => {
  // Any mode but the number 0 lets the workflow continue to the download, whose `hotfixBundles`
  // value, `fix`, is what gets installed.
  arrange({ upgradeMode: '1' });
  await update();
  expect(host.ZVRNAmp.beginHotfix).not.toHaveBeenCalled();
  pressOnly();
  expect(host.ZVRNAmp.beginHotfix).toHaveBeenCalledWith('fix');
});

// A failed check must not make `update` reject, or the `await` below would fail the test.
test.each([[{ needUpgrade: false }], [new Error('offline')]])('no update shows no dialog', async check => {
  arrange(check);
  await update();
  expect(alert).not.toHaveBeenCalled();
});
