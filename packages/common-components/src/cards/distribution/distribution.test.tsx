/*
 * Checks how presses on the distribution card and its buttons are routed, and that `null` lists
 * don't break it. The first test goes through the whole card with a row of buttons, the second
 * uses the button grid alone, and the last runs the card in both forms.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DGridButtons } from './DGridButtons';
import { DistributionCard } from './DistributionCard';

/**
 * Six buttons are more than the row shows at once, so the later ones give way to a "更多" button.
 */
const steps = ['签到', '装车', '改派', '打印', '备注', '取消'].map(name => ({
  name,
  action_type: 'page',
  action_content: `Task/${name}`,
}));
/**
 * Makes new mocks at each call, so no calls carry over from one test to another.
 */
const heard = () => ({
  onPress: jest.fn(),
  onTitlePress: jest.fn(),
  onQuotaPress: jest.fn(),
  onButtonPress: jest.fn(),
  onMenuPress: jest.fn(),
  onMorePress: jest.fn(),
});

test('a press on each part of the card calls the handler of that part', () => {
  const listeners = heard();
  const basicInfo = { title: '大兴二号店', arrow: true };
  const quota = { name: '待配', total: 40 };
  render(
    <DistributionCard
      {...listeners}
      basicInfo={basicInfo}
      assistInfo={['加急', '冷链']}
      quotasInfo={{ data: [{ quota }] }}
      buttonInfo={{ showType: 'normal', data: steps }}
    />,
  );
  for (const text of ['加急', '大兴二号店', /待配/, '签到']) fireEvent.press(screen.getByText(text));
  const calls = Object.entries(listeners).map(([name, { mock }]) => [name, mock.calls]);
  // Comparing all calls of all handlers also proves that no press is reported twice. `onPress` has
  // one call, from the plain text "加急", and it carries no arguments. The button arrives with its
  // fields renamed: `action_content` as `jumpContent` and `action_type` as `jumpType`.
  expect(Object.fromEntries(calls)).toEqual({
    onPress: [[]],
    onTitlePress: [[basicInfo]],
    onQuotaPress: [[quota]],
    onButtonPress: [[{ name: '签到', jumpContent: 'Task/签到', jumpType: 'page' }, 0]],
    onMenuPress: [],
    onMorePress: [],
  });
  expect(screen.queryByText('打印')).toBeNull();
  expect(screen.getByText('更多')).toBeTruthy();
});

test('buttons in a grid report their own records, unless they are disabled', () => {
  const { onButtonPress } = heard();
  // Covers the mix of the two settings. `null` in both means an ordinary button, the type
  // "disabled" alone disables it, and an explicit `buttonDisable: false` beats that type.
  const data = [
    { ...steps[0]!, buttonType: null, buttonDisable: null },
    { name: '停用', buttonDisable: true },
    { name: '变灰', buttonType: 'disabled' },
    { name: '仍可按', buttonType: 'disabled', buttonDisable: false },
  ] as const;
  render(<DGridButtons data={data} onButtonPress={onButtonPress} />);
  // The view around a button must not announce it as disabled.
  expect(screen.getByText(data[0].name)).toBeEnabled();
  expect(screen.getByText('停用')).toBeDisabled();
  for (const { name } of data) fireEvent.press(screen.getByText(name));
  // All four are pressed, but only the first and the last report. Their indexes, 0 and 3, are
  // places in the full list, and the records are the original ones, not renamed as in the row.
  expect(onButtonPress.mock.calls).toEqual([
    [data[0], 0],
    [data[3], 3],
  ]);
});

test.each(['normal', 'space'])(
  'a card whose lists the server sends as null still shows its title: %s',
  showType => {
    const buttonInfo = { showType, data: null };
    render(
      <DistributionCard
        basicInfo={{ title: '大兴二号店' }}
        quotasInfo={{ data: null }}
        buttonInfo={buttonInfo}
      />,
    );
    expect(screen.getByText('大兴二号店')).toBeTruthy();
  },
);
