/*
 * Draws a tag in each release and compares the styles that reach its text and the box around it.
 * The cases cover the looks, corners and fixed width, then a screen's own styles, an unknown type
 * and the gap after an icon.
 */
import { screen } from '@testing-library/react-native';
import { releases, renderIn } from '../testing';
import { drawnStyles, styleOf, viewAround } from '../testingStyles';
import { Tag, type TagProps } from './Tag';

describe.each(releases)('Tag of the %s release', (_name, release) => {
  const draw = (props: TagProps) => {
    renderIn(release, <Tag {...props}>罚款</Tag>);
    const text = screen.getByText('罚款');
    return { text: styleOf(text), box: styleOf(viewAround(text)) };
  };

  // Each row holds the props, then the styles expected of the box and of the text. Only the
  // properties named in a row are compared.
  test.each<[TagProps, object, object]>([
    [{}, { backgroundColor: '#F45E33', borderRadius: 2, height: 20 }, { color: '#FFFFFF', fontSize: 11 }],
    [
      { type: 'light', radius: 'full' },
      { backgroundColor: '#F45E3333', borderRadius: 10 },
      { color: '#F45E33' },
    ],
    [{ type: 'plain', radius: 6 }, { borderColor: '#F45E33', borderRadius: 6 }, { color: '#F45E33' }],
    [
      { type: 'pure', radius: 'left' },
      { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
      { color: '#8C8C8C' },
    ],
    [{ width: 50 }, { width: 50 }, {}],
  ])('%j', (props, box, text) => {
    const drawn = draw(props);
    expect(drawn.box).toMatchObject(box);
    expect(drawn.text).toMatchObject(text);
  });

  test("takes a screen's own colours", () => {
    const styles = { wrapperLight: { backgroundColor: '#EEF' }, textLight: { color: '#00F' } };
    const drawn = draw({ type: 'light', styles });
    expect(drawn.box.backgroundColor).toBe('#EEF');
    // The font size isn't overridden, so it must survive from the tag's own `textLight`.
    expect(drawn.text).toMatchObject({ color: '#00F', fontSize: 11 });
  });

  test('an unknown type has no look of its own', () => {
    const drawn = draw({ type: 'other' as never });
    // Without a look neither colour nor font size is set, but the height remains because it comes
    // from the shared `wrapper`.
    expect(drawn.box.backgroundColor).toBeUndefined();
    expect(drawn.text.fontSize).toBeUndefined();
    expect(drawn.box.height).toBe(20);
  });

  test('leaves a gap after its icon only before a text', () => {
    const gaps = () => drawnStyles().filter(({ marginRight }) => marginRight === 2).length;
    renderIn(release, <Tag icon="icon_time_outlined" />);
    expect(gaps()).toBe(0);
    screen.rerender(<Tag icon="icon_time_outlined">限时</Tag>);
    expect(gaps()).toBeGreaterThan(0);
  });
});
