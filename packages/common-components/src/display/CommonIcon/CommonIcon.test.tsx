/*
 * Renders real icons and looks at the host elements that come out, not at the component's inner
 * methods. `draw` gives the tests the flattened style of the outer view and the number of SVG
 * shapes, which tells a drawn icon from an empty box.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CommonIcon, type CommonIconProps } from './CommonIcon';
import { commonIconfont } from './commonIconfont';
import { xmlIcons } from './xmlIcons';

const draw = (props: CommonIconProps) => {
  render(<CommonIcon {...props} />);
  // Host elements have a string as their type. The search meets parents before children, so the
  // first `View` is the icon's outer one.
  const parts = (type: string) => screen.UNSAFE_root.findAll((node: { type: unknown }) => node.type === type);
  return {
    style: StyleSheet.flatten(parts('View')[0]!.props.style),
    shapes: ['RNSVGPath', 'RNSVGRect', 'RNSVGCircle'].flatMap(parts).length,
    tree: JSON.stringify(screen.toJSON()),
  };
};

test('every name has a drawing', () => {
  const names = [...Object.keys(commonIconfont), ...Object.keys(xmlIcons)];
  expect(names).toHaveLength(38 + 14);
  // Compares a list instead of a count, so a failure names the icons without a shape.
  expect(names.filter(name => draw({ name, size: 16 }).shapes === 0)).toEqual([]);
  // This name is in both tables. Three shapes, one for each turned bar, show that the XML drawing
  // is used.
  expect(draw({ name: 'ic_notice', size: 16 }).shapes).toBe(3);
});

test('an arrow points in the given direction, and the caller’s style wins', () => {
  expect(draw({ name: 'ic_arrow_right', arrow: 'left' }).style.transform).toEqual([{ rotateZ: '-90deg' }]);
  expect(draw({ name: 'ic_arrow_right', arrow: 'top' }).style.transform).toEqual([]);
  expect(draw({ name: 'ic_arrow_right', arrow: 'left', style: { transform: [] } }).style.transform).toEqual(
    [],
  );
});

test.each([
  [{ name: '' }, 'name 解析错误！'],
  [{ name: 'ic_play', size: '16' }, 'xml icon size请使用数字'],
  [{ name: 'ic_add', fontFamily: 'other' }, '不存在此TTF文件或TTF引入失败，请查看代码！'],
])('wrong props are logged as an error: %p', (props, message) => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<CommonIcon {...props} />)).toThrow(message);
  log.mockRestore();
});
