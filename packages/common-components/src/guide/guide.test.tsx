/*
 * Checks guides from the smallest parts up: matching one element against one filter, the
 * arithmetic of the highlight and card, then whole runs through the shared `guideManager` with a
 * rendered `Portal`. Measuring is mocked, so places are fixed numbers, and fake elements need no
 * rendered view. Since the manager outlives a test, the guide tests register elements before they
 * start and undo both page and elements afterwards. The last test instead lets mounted wrappers do
 * the registering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type View, type ViewProps } from 'react-native';
import { Portal } from '../overlays/Portal/Portal';
import { mockBackKey } from '../overlays/Portal/testing';
import { GuideProvider, GuideWrapper, guideManager } from './guideIndex';
import type { GuideOptions } from './guideManager';
import type { ElementMarks, GuideNode } from './guideNode';
import { isNodeItemValid } from './nodeChecks';
import { placeCard, placeHighlight } from './placement';

// Rendered views have a `measure` method and stand for the guide's layer here, while the bare `{}`
// refs of `element` get the small box. An empty ref rejects, which is how a removed element shows
// itself.
jest.mock('@zvrn/sumac/kitUtils', () => ({
  measureInWindow: async (view: unknown) => {
    if (!view) throw new Error('gone');
    // The phone measures a view's place from below the status bar.
    return 'measure' in (view as object)
      ? { x: 0, y: 24, w: 750, h: 1334 }
      : { x: 20, y: 400, w: 100, h: 40 };
  },
}));

/**
 * The given node is spread last, so a test can pass its own ref, such as an empty one, in place of
 * the default.
 */
const element = (node: GuideNode): GuideNode => ({ elementWrapperRef: { current: {} as View }, ...node });

/**
 * Shared by several rows because `elementData` is compared by identity: a spread copy with equal
 * entries doesn't match.
 */
const tile = { name_en: 'gmv' };

// The window of the tests is 750 wide and 1334 high.
test.each<[string, ElementMarks, GuideNode, boolean]>([
  ['no conditions', {}, {}, true],
  ['another type', { elementType: 'filter' }, { elementType: 'tools-item' }, false],
  ['the same record', { elementData: tile }, { elementData: tile }, true],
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
  // The mocked element is at x 20, y 400. A bound of 399 therefore fails and 400 passes. The
  // node's own 300 wins over the filter's 900, and a node's 0 falls through to the filter's 300.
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
  // At x 100 the box starts at 92 and is 100 + 2 * 8 = 116 wide. At x 5, less than the margin of
  // 8, the sides get no margin at all, though top and bottom still do: 200 - 8 = 192 and 40 + 16 =
  // 56.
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
  // In the first row 1334 - 192 - 56 = 1086 points are free below and 192 above, so the card goes
  // below: the box ends at 248, the triangle is at 256, the card at 266, and 1334 - 266 = 1068
  // remain. In the row near the edge the box's centre is at 20, so the card moves to 20 - 19.5 =
  // 0.5 to stay behind its triangle. The empty triangle of the last row matches any position.
  expect(placeCard({ pageX, pageY, width, height })).toMatchObject({
    isAbove,
    card: { ...card, width: 672 },
    triangle,
  });
});

describe('a guide', () => {
  let pressBack: () => boolean;
  const onGuideEnd = jest.fn();
  // Undo functions of the registered elements. The manager is one object for all tests, so
  // leftovers would become steps of the next guide.
  const removals: (() => void)[] = [];
  const add = (node: GuideNode) => removals.push(guideManager.addElement(element(node)));
  // Options are spread last, so a test can replace `onGuideEnd`. Awaiting `act` lets the picking
  // and the measuring of the first step finish.
  const start = (options?: GuideOptions) => act(() => guideManager.startGuide({ onGuideEnd, ...options }));
  // The asynchronous `act` is needed because the next step appears only after its element has been
  // measured, which takes a promise.
  const confirm = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: '知道了' })));

  /** Presses through all steps and returns the title of each. */
  async function walk(): Promise<string[]> {
    const titles: string[] = [];
    // Ends when no card's button is on the screen, so it would also stop at a step that has no
    // card.
    while (screen.queryByText('知道了')) {
      titles.push(screen.getAllByText(/./)[0]!.props.children);
      await confirm();
    }
    return titles;
  }

  // The order matters: a guide can't be shown without a mounted `Portal`, and `addElement` stamps
  // the current page on nodes that name none, so the page must be set first.
  beforeEach(() => {
    jest.clearAllMocks();
    pressBack = mockBackKey();
    render(<Portal />);
    guideManager.updateCurGuidePage('home');
    for (const elementKey of ['a', 'b', 'c']) add({ elementKey, title: elementKey });
  });
  afterEach(() => {
    // Leaving the page ends a guide that is still open and drops a pending start. Otherwise the
    // manager would still count as guiding, and the next `startGuide` would return at once.
    act(() => guideManager.updateCurGuidePage(''));
    for (const remove of removals.splice(0)) remove();
    jest.restoreAllMocks();
  });

  test('highlights the element in the right place, wherever the guide’s own layer begins', async () => {
    await start();
    // The element is at 400 in the window and the layer begins at 24, so inside the layer it is at
    // 376. The box starts 8 higher, at 368.
    const isBox = ({ props }: { props: ViewProps }) => StyleSheet.flatten(props.style)?.top === 400 - 24 - 8;
    expect(screen.UNSAFE_root.findAll(isBox).length).toBeGreaterThan(0);
  });

  // `init` is merged over a copy of the element, so this step is titled "first" while the
  // registered element keeps "a".
  const a = { elementKey: 'a', init: { title: 'first' } };
  const c = { elementKey: 'c' };
  const nobody = { elementKey: 'x' };

  test.each<[string, GuideOptions, string[]]>([
    ['all elements of the page without filters', {}, ['a', 'b', 'c']],
    ['the filtered elements, in the order of the filters', { filterList: [c, a] }, ['c', 'first']],
    [
      'one element twice, in different words',
      { filterList: [a, { elementKey: 'a', init: { title: 'again' } }] },
      ['first', 'again'],
    ],
    ['nothing when a filter finds no element', { filterList: [a, nobody, c] }, []],
    [
      'the other elements, if that is allowed',
      { filterList: [a, nobody, c], guideOnlyWhenFilterListMatch: false },
      ['first', 'c'],
    ],
    [
      'all elements that match a filter, if the caller wants that',
      { filterList: [{}], eachFilterPickOnlyOne: false },
      ['a', 'b', 'c'],
    ],
    [
      'the steps that the caller’s function returns',
      { filterList: [a, nobody, c], generateGuideObjFunc: nodes => nodes.slice(1) },
      ['c'],
    ],
    ['nothing that the common filter excludes', { commonFilter: { minVisiblePageY: 500 } }, []],
  ])('shows %s', async (_, options, titles) => {
    // With `[a, nobody, c]` two steps are found for three filters, so by default nothing is shown.
    // That count isn't checked when `generateGuideObjFunc` is given: it receives both steps, and
    // `slice(1)` leaves "c".
    await start(options);
    expect(await walk()).toEqual(titles);
    // Each call holds one argument, the list of steps, so flattening two levels gives the nodes.
    // If no guide was shown, there are no calls and the result is empty.
    expect(onGuideEnd.mock.calls.flat(2).map(node => node.title)).toEqual(titles);
  });

  test('shows no more steps than allowed, and logs that', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation();
    await start({ maxGuideNodesCount: 2 });
    expect(error).toHaveBeenCalledWith('引导节点过多:3，超过2，请检查筛选条件');
    expect(await walk()).toEqual(['a', 'b']);
  });

  test('logs which element it left out because it isn’t visible', async () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    await start({ filterList: [{ elementKey: 'a', maxVisiblePageY: 300 }, nobody] });
    // Only "a" is reported: it matches by key, but its y of 400 exceeds 300. `nobody` matches no
    // element even apart from its place, so it causes no warning. The empty text is the missing
    // type.
    expect(warn.mock.calls).toEqual([['引导元素不在屏幕内，已跳过:', '', 'a']]);
  });

  test('onEachNodeGuideEnd is called for each step but the last; removed elements are skipped', async () => {
    const onEachNodeGuideEnd = jest.fn();
    const gone: GuideNode['elementWrapperRef'] = { current: {} as View };
    add({ title: 'gone', elementWrapperRef: gone });
    await start({ onEachNodeGuideEnd, onlyConfirmCloseModal: true });
    // Cleared only after the start, since an element without a view would not have been picked at
    // all.
    gone.current = null;
    expect(await walk()).toEqual(['a', 'b', 'c']);
    // "c" is included because "gone" is the last step. Skipping that one closes the guide without
    // calling `onEachNodeGuideEnd` for it.
    expect(onEachNodeGuideEnd.mock.calls.map(([node]) => node.title)).toEqual(['a', 'b', 'c']);
    expect(onGuideEnd).toHaveBeenCalledTimes(1);
  });

  test('runs once at a time, ends silently with its page, and lets the next page start its own', async () => {
    // The first call marks itself as starting before it awaits anything, so the second returns at
    // once.
    await act(() => Promise.all([guideManager.startGuide(), guideManager.startGuide()]));
    expect(screen.getAllByText('a')).toHaveLength(1);
    act(() => guideManager.updateCurGuidePage('mine'));
    expect(screen.queryByText('a')).toBeNull();
    expect(onGuideEnd).not.toHaveBeenCalled();

    add({ title: 'mine' });
    // Going to "home" and back cancels `late`, although the page's name is the same again when its
    // elements are ready. The manager compares the start itself, so only the second call shows a
    // guide.
    await act(async () => {
      const late = guideManager.startGuide();
      guideManager.updateCurGuidePage('home');
      guideManager.updateCurGuidePage('mine');
      await Promise.all([late, guideManager.startGuide()]);
    });
    expect(await walk()).toEqual(['mine']);
  });

  test.each([true, false])(
    'the back key never reaches the page; backCloseAble decides whether it goes on (%s)',
    async allowed => {
      await start({ backCloseAble: allowed });
      // A result of true tells the system that the key has been handled, even when the guide stays
      // on its step.
      await act(async () => void expect(pressBack()).toBe(true));
      expect(screen.getByText(allowed ? 'b' : 'a')).toBeTruthy();
    },
  );

  test('a press beside the card goes on, unless only the card’s button may; without a card it always does', async () => {
    const pressMask = () => act(async () => void fireEvent.press(screen.getByTestId('guide')));
    await start({
      onlyConfirmCloseModal: true,
      filterList: [{ elementKey: 'a' }, { elementKey: 'b', init: { title: '' } }, c],
    });
    // Ignored, as "a" has a card; had it gone on, `confirm` would find no button on "b". The empty
    // title leaves "b" without a card, so there the second press beside it counts.
    await pressMask();
    await confirm();
    expect(screen.queryByText('知道了')).toBeNull();
    await pressMask();
    expect(await walk()).toEqual(['c']);
  });
});

test('an element is registered while it is mounted, as last rendered; its copy in a guide is not', async () => {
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
  // The wrapper registers again after this render. Without that, the guide would copy the content
  // with "100".
  screen.rerender(page('200'));
  guideManager.updateCurGuidePage('home');
  // Effects of children run before those of their parents, so the inner element comes first.
  expect(guideManager.guideNodeListAll.map(node => node.elementKey)).toEqual([2, 1]);
  await act(() => guideManager.startGuide({ filterList: [{ elementKey: 1 }] }));
  // Once on the page and once in the guide's copy. The copy contains the inner wrapper too, yet
  // the number of registered elements stays at two.
  expect(screen.getAllByText('200')).toHaveLength(2);
  expect(guideManager.guideNodeListAll).toHaveLength(2);
  fireEvent.press(screen.getByText('知道了'));
  // `confirmEqualWithElementClick` makes the card's button count as a press on the element.
  expect(press).toHaveBeenCalledTimes(1);
  screen.unmount();
  expect(guideManager.guideNodeListAll).toEqual([]);
});
