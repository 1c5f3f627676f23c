import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type View, type ViewProps } from 'react-native';
import { Portal } from '../overlays/Portal/Portal';
import { mockBackKey } from '../overlays/Portal/testing';
import { GuideProvider, GuideWrapper, guideManager } from './guideIndex';
import type { GuideOptions } from './guideManager';
import type { ElementMarks, GuideNode } from './guideNode';
import { isNodeItemValid } from './nodeChecks';
import { placeCard, placeHighlight } from './placement';

jest.mock('@zvrn/sumac/kitUtils', () => ({
  measureInWindow: async (view: unknown) => {
    if (!view) throw new Error('gone');
    // The phone tells a drawn view's place as seen from under the status bar.
    return 'measure' in (view as object)
      ? { x: 0, y: 24, w: 750, h: 1334 }
      : { x: 20, y: 400, w: 100, h: 40 };
  },
}));

const element = (node: GuideNode): GuideNode => ({ elementWrapperRef: { current: {} as View }, ...node });

const tile = { name_en: 'gmv' };

// The window of the tests is 750 wide and 1334 high.
test.each<[string, ElementMarks, GuideNode, boolean]>([
  ['nothing asked for', {}, {}, true],
  ['another type', { elementType: 'filter' }, { elementType: 'tools-item' }, false],
  ['the very record', { elementData: tile }, { elementData: tile }, true],
  ['a record with the same entries', { elementData: { ...tile } }, { elementData: tile }, false],
  ['a key as text', { elementKey: '7' }, { elementKey: 7 }, true],
  ['0 as a key', { elementKey: 0 }, { elementKey: 7 }, false],
  ['a blank key', { elementKey: ' ' }, { elementKey: 7 }, true],
  ['another page', { guidePage: 'home' }, { guidePage: 'mine' }, false],
  ['a bound of the filter', { maxVisiblePageY: 399 }, {}, false],
  ['a bound that is met', { maxVisiblePageY: 400, minVisiblePageX: 20 }, {}, true],
  ['a bound of its own first', { maxVisiblePageY: 900 }, { maxVisiblePageY: 300 }, false],
  ['0, which is no bound', { maxVisiblePageY: 300 }, { maxVisiblePageY: 0 }, false],
  ['an element that has gone', {}, { elementWrapperRef: { current: null } }, false],
])('a filter and an element: %s', async (_, filter, node, expected) => {
  expect(await isNodeItemValid(filter, element(node))).toBe(expected);
});

test.each([
  [
    { x: 100, y: 200, w: 100, h: 40 },
    { pageX: 92, pageY: 192, width: 116, height: 56, paddingHorizontal: 8 },
  ],
  [
    { x: 5, y: 200, w: 100, h: 40 },
    { pageX: 5, pageY: 192, width: 100, height: 56, paddingHorizontal: 0 },
  ],
])('the box around an element keeps off the screen’s left edge', (place, box) => {
  expect(placeHighlight(place)).toEqual(box);
});

test.each([
  [
    'below, from the left',
    [92, 192, 116, 56],
    false,
    { top: 266, maxHeight: 1068, left: 39 },
    { top: 256, left: 150 },
  ],
  [
    'above, from the right',
    [600, 1000, 100, 56],
    true,
    { bottom: 352, maxHeight: 982, right: 39 },
    { bottom: 342, right: 100 },
  ],
  [
    'near the edge',
    [0, 100, 40, 40],
    false,
    { top: 158, maxHeight: 1176, left: 0.5 },
    { top: 148, left: 20 },
  ],
  [
    'on the screen, of a box below it and to its right',
    [900, 1600, 100, 56],
    true,
    { bottom: 18, maxHeight: 1316, right: -19.5 },
    { bottom: 8, right: 0 },
  ],
  ['over a box that fills the screen', [0, 0, 750, 1334], false, { top: 1214, maxHeight: 120, left: 39 }, {}],
] as const)('a card stands %s', (_, [pageX, pageY, width, height], isAbove, card, triangle) => {
  expect(placeCard({ pageX, pageY, width, height })).toMatchObject({
    isAbove,
    card: { ...card, width: 672 },
    triangle,
  });
});

describe('a guide', () => {
  let pressBack: () => boolean;
  const onGuideEnd = jest.fn();
  const removals: (() => void)[] = [];
  const add = (node: GuideNode) => removals.push(guideManager.addElement(element(node)));
  const start = (options?: GuideOptions) => act(() => guideManager.startGuide({ onGuideEnd, ...options }));
  const confirm = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: '知道了' })));

  /** The title of each step, on the way to the end. */
  async function walk(): Promise<string[]> {
    const titles: string[] = [];
    while (screen.queryByText('知道了')) {
      titles.push(screen.getAllByText(/./)[0]!.props.children);
      await confirm();
    }
    return titles;
  }

  beforeEach(() => {
    jest.clearAllMocks();
    pressBack = mockBackKey();
    render(<Portal />);
    guideManager.updateCurGuidePage('home');
    for (const elementKey of ['a', 'b', 'c']) add({ elementKey, title: elementKey });
  });
  afterEach(() => {
    act(() => guideManager.updateCurGuidePage(''));
    for (const remove of removals.splice(0)) remove();
    jest.restoreAllMocks();
  });

  test('lights up the element’s place in its own layer, wherever that begins', async () => {
    await start();
    const isBox = ({ props }: { props: ViewProps }) => StyleSheet.flatten(props.style)?.top === 400 - 24 - 8;
    expect(screen.UNSAFE_root.findAll(isBox).length).toBeGreaterThan(0);
  });

  const a = { elementKey: 'a', init: { title: 'first' } };
  const c = { elementKey: 'c' };
  const nobody = { elementKey: 'x' };

  test.each<[string, GuideOptions, string[]]>([
    ['all of the page without filters', {}, ['a', 'b', 'c']],
    ['what the filters name, in their order', { filterList: [c, a] }, ['c', 'first']],
    [
      'one element twice, in different words',
      { filterList: [a, { elementKey: 'a', init: { title: 'again' } }] },
      ['first', 'again'],
    ],
    ['nothing when a filter finds nobody', { filterList: [a, nobody, c] }, []],
    [
      'the others, if that is allowed',
      { filterList: [a, nobody, c], guideOnlyWhenFilterListMatch: false },
      ['first', 'c'],
    ],
    [
      'all that pass a filter, if wanted',
      { filterList: [{}], eachFilterPickOnlyOne: false },
      ['a', 'b', 'c'],
    ],
    [
      'what the caller makes of them',
      { filterList: [a, nobody, c], generateGuideObjFunc: nodes => nodes.slice(1) },
      ['c'],
    ],
    ['none that the common filter leaves out', { commonFilter: { minVisiblePageY: 500 } }, []],
  ])('shows %s', async (_, options, titles) => {
    await start(options);
    expect(await walk()).toEqual(titles);
    expect(onGuideEnd.mock.calls.flat(2).map(node => node.title)).toEqual(titles);
  });

  test('stops at the most steps that are allowed, and says so', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation();
    await start({ maxGuideNodesCount: 2 });
    expect(error).toHaveBeenCalledWith('引导节点过多:3，超过2，请检查筛选条件');
    expect(await walk()).toEqual(['a', 'b']);
  });

  test('says which element it left out because people can’t see it', async () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    await start({ filterList: [{ elementKey: 'a', maxVisiblePageY: 300 }, nobody] });
    expect(warn.mock.calls).toEqual([['引导元素不在屏幕内，已跳过:', '', 'a']]);
  });

  test('tells of each step that was left, but not of the last; elements that have gone are passed by', async () => {
    const onEachNodeGuideEnd = jest.fn();
    const gone: GuideNode['elementWrapperRef'] = { current: {} as View };
    add({ title: 'gone', elementWrapperRef: gone });
    await start({ onEachNodeGuideEnd, onlyConfirmCloseModal: true });
    gone.current = null;
    expect(await walk()).toEqual(['a', 'b', 'c']);
    expect(onEachNodeGuideEnd.mock.calls.map(([node]) => node.title)).toEqual(['a', 'b', 'c']);
    expect(onGuideEnd).toHaveBeenCalledTimes(1);
  });

  test('is one at a time, goes with its page without a word, and leaves the next page free to begin', async () => {
    await act(() => Promise.all([guideManager.startGuide(), guideManager.startGuide()]));
    expect(screen.getAllByText('a')).toHaveLength(1);
    act(() => guideManager.updateCurGuidePage('mine'));
    expect(screen.queryByText('a')).toBeNull();
    expect(onGuideEnd).not.toHaveBeenCalled();

    add({ title: 'mine' });
    await act(async () => {
      const late = guideManager.startGuide();
      guideManager.updateCurGuidePage('home');
      guideManager.updateCurGuidePage('mine');
      await Promise.all([late, guideManager.startGuide()]);
    });
    expect(await walk()).toEqual(['mine']);
  });

  test.each([true, false])(
    'the back key never reaches the page; whether it leads on is told (%s)',
    async allowed => {
      await start({ backCloseAble: allowed });
      await act(async () => void expect(pressBack()).toBe(true));
      expect(screen.getByText(allowed ? 'b' : 'a')).toBeTruthy();
    },
  );

  test('a press beside the card leads on, unless only the card may; without a card it always does', async () => {
    const pressMask = () => act(async () => void fireEvent.press(screen.getByTestId('guide')));
    await start({
      onlyConfirmCloseModal: true,
      filterList: [{ elementKey: 'a' }, { elementKey: 'b', init: { title: '' } }, c],
    });
    await pressMask();
    await confirm();
    expect(screen.queryByText('知道了')).toBeNull();
    await pressMask();
    expect(await walk()).toEqual(['c']);
  });
});

test('an element is offered while it is mounted, as it was drawn last; its copy in a guide is not', async () => {
  const press = jest.fn();
  const page = (text: string) => (
    <Portal>
      <GuideProvider guidePage="home">
        <GuideWrapper elementKey={1} title="销售额" onGuideElementClick={press} confirmEqualWithElementClick>
          <GuideWrapper elementKey={2}>
            <Text>{text}</Text>
          </GuideWrapper>
        </GuideWrapper>
      </GuideProvider>
    </Portal>
  );
  render(page('100'));
  screen.rerender(page('200'));
  guideManager.updateCurGuidePage('home');
  expect(guideManager.guideNodeListAll.map(node => node.elementKey)).toEqual([2, 1]);
  await act(() => guideManager.startGuide({ filterList: [{ elementKey: 1 }] }));
  expect(screen.getAllByText('200')).toHaveLength(2);
  expect(guideManager.guideNodeListAll).toHaveLength(2);
  fireEvent.press(screen.getByText('知道了'));
  expect(press).toHaveBeenCalledTimes(1);
  screen.unmount();
  expect(guideManager.guideNodeListAll).toEqual([]);
});
