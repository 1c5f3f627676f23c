/*
 * Drives the menu through its trigger, options, buttons and handle in each release, and compares
 * what its handlers were told. Handlers made by `call` write to one shared log, so the order
 * across different handlers is checked as well. Measuring is replaced by fixed rectangles, and
 * fake timers carry the menu through its animations.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { later, releases, renderIn } from '../testing';
import { DropMenu, type DropMenuHandle, type DropMenuProps } from './DropMenu';
import { DropMenuGroup } from './DropMenuGroup';

// Views have no size in these tests. The browser tests check where menus are drawn.
jest.mock('../foundation/measureWithin', () => ({
  // An area of 375 by 812 and a strip 44 high that starts 100 below its top. The function stays
  // async, so the menu still has to wait for the answer.
  measureWithin: async () => [
    { x: 0, y: 0, w: 375, h: 812 },
    { x: 0, y: 100, w: 375, h: 44 },
  ],
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each(releases)('DropMenu of the %s release', (_name, release) => {
  const options = ['蔬菜', '水果'].map((text, at) => ({ value: `${at}`, text }));
  const calls: unknown[][] = [];
  // Makes a handler that logs its name followed by its arguments.
  const call =
    (name: string) =>
    (...details: unknown[]) =>
      calls.push([name, ...details]);
  const draw = (props: Partial<DropMenuProps>) =>
    renderIn(
      release,
      <DropMenu
        options={options}
        onChange={call('change')}
        onConfirm={call('confirm')}
        onReset={call('reset')}
        {...props}
      />,
    );
  // The trigger is drawn before the panel, so it stays the first button even when reset and
  // confirm are on screen.
  const trigger = () => screen.getAllByRole('button')[0]!;
  const choose = (role: 'checkbox' | 'radio', name: string) =>
    fireEvent.press(screen.getByRole(role, { name }));
  const press = (text: string) => fireEvent.press(screen.getByText(text));

  // Empties the log in place, because the handlers push to this same array. `void` keeps the hook
  // from returning the removed entries.
  beforeEach(() => void calls.splice(0));

  test('without buttons a pick applies at once and closes', async () => {
    draw({ showActions: false });
    press('未选择');
    await later(500);
    choose('radio', '水果');
    await later(500);
    // A single choice reports the option itself rather than a list, and `confirm` is not called
    // without the buttons.
    expect(calls).toEqual([['change', options[1]]]);
    expect(trigger()).toHaveTextContent('水果');
    expect(screen.queryByRole('radio')).toBeNull();
  });

  test('with buttons the trigger only changes after the confirmation, and a reset leaves the menu open', async () => {
    draw({ mutiple: true, value: ['0'] });
    fireEvent.press(trigger());
    await later(500);
    choose('checkbox', '水果');
    // The pick has already been reported through `onChange`, but the trigger keeps showing the
    // confirmed choice.
    expect(trigger()).toHaveTextContent('蔬菜');
    press('确定');
    await later(500);
    expect(trigger()).toHaveTextContent('蔬菜，水果');
    fireEvent.press(trigger());
    await later(500);
    press('重置');
    expect(trigger()).toHaveTextContent('未选择');
    press('确定');
    // Multiple choice reports lists, and confirming after a reset reports an empty one. The reset
    // itself does not call `onChange`.
    expect(calls).toEqual([['change', options], ['confirm', options], ['reset'], ['confirm', []]]);
  });

  test('a menu that is opened while another one opens stays open, and the other one closes', async () => {
    renderIn(
      release,
      <DropMenuGroup>
        <DropMenu name="a" defaultTitle="甲" options={[{ value: '1', text: '甲一' }]} />
        <DropMenu name="b" defaultTitle="乙" options={[{ value: '1', text: '乙一' }]} />
      </DropMenuGroup>,
    );
    press('甲');
    await later(100);
    // 100 ms after the first press, the first menu is still on its way to being open.
    press('乙');
    await later(1000);
    expect([screen.queryByText('甲一') === null, screen.queryByText('乙一') === null]).toEqual([true, false]);
  });

  test('its handle opens and closes it, and each step is reported once', async () => {
    const ref = createRef<DropMenuHandle>();
    draw({
      ref,
      onOpen: call('open'),
      onOpened: call('opened'),
      onClose: call('close'),
      onClosed: call('closed'),
      onVisibleChange: call('visible'),
    });
    act(() => ref.current!.toggle(true));
    await later(500);
    // Asking for the state the menu is already in must report nothing. Without an argument, as
    // below, `toggle` switches the state.
    act(() => ref.current!.toggle(true));
    await later(500);
    act(() => ref.current!.toggle());
    await later(500);
    expect(calls.map(String)).toEqual(['open', 'visible,true', 'opened', 'close', 'visible,false', 'closed']);
  });
});
