/*
 * Draws a visible sheet in each release, presses its texts or counts its buttons, and so checks
 * which handlers run and which parts a custom renderer replaces.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { releases, renderIn } from '../testing';
import { ActionSheet, type ActionSheetProps } from './ActionSheet';

describe.each(releases)('ActionSheet of the %s release', (_name, release) => {
  const draw = (props: ActionSheetProps) => renderIn(release, <ActionSheet visible {...props} />);
  const buttons = () => screen.queryAllByRole('button').length;

  test('rows, header and footer call their own handlers only', () => {
    const calls: string[] = [];
    const on = (name: string) => () => calls.push(name);
    draw({
      title: '选择图片',
      headerAction: 'cancel&confirm',
      onCancel: on('cancel'),
      onConfirm: on('confirm'),
      onClose: on('close'),
      actions: [
        { title: '拍照', onPress: on('camera') },
        { title: '相册', desc: '最多九张' },
      ],
      footerAction: { title: '关闭', onPress: on('footer') },
    });
    // Five presses give four calls: '最多九张' belongs to a row without `onPress`, which must ignore
    // the press quietly. 'close' is missing because no press here lands on the mask or on a close
    // button.
    for (const text of ['拍照', '最多九张', '取消', '确定', '关闭']) fireEvent.press(screen.getByText(text));
    expect(calls).toEqual(['camera', 'cancel', 'confirm', 'footer']);
  });

  test('`renderFooter` needs a `footerAction`; `renderHeader` replaces the built-in buttons too', () => {
    const footer = () => <Text>footer</Text>;
    draw({ renderFooter: footer, headerAction: 'close', renderHeader: () => <Text>header</Text> });
    // No buttons are left: the custom header took the place of the close button, and there is no
    // footer.
    expect([screen.queryByText('footer') === null, buttons()]).toEqual([true, 0]);
    screen.unmount();
    draw({ renderFooter: footer, footerAction: 'cancel', headerAction: 'close' });
    // The one button is the header's close button. A built-in footer would have added a second.
    expect([screen.queryByText('footer') === null, buttons()]).toEqual([false, 1]);
  });
});
