/*
 * Presses the pictures, delete buttons and add tile under each release, and checks what the
 * callbacks receive and how many tiles and marks are drawn. Pictures are found by labels that
 * count from 1, while the callbacks' indexes count from 0: '删除图片2' reports index 1.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { releases, renderIn } from '../testing';
import { PlayMark } from './marks';
import { Uploader, type UploaderProps } from './Uploader';

const files = [{ path: 'a' }, { path: 'b', mime: 'video/mp4' }, { path: 'c' }];

describe.each(releases)('%s release', (_, release) => {
  const draw = (props: UploaderProps) => renderIn(release, <Uploader {...props} />);

  test('reports presses and does not change its list', () => {
    const calls = { onDelete: jest.fn(), onPreview: jest.fn(), onUpload: jest.fn() };
    draw({ fileList: files, ...calls });
    fireEvent.press(screen.getByLabelText('删除图片2'));
    fireEvent.press(screen.getByLabelText('图片3'));
    fireEvent.press(screen.getByText('添加图片'));
    expect(calls.onDelete).toHaveBeenCalledWith([files[0], files[2]], files[1], 1);
    expect(calls.onPreview).toHaveBeenCalledWith(files[2], 2);
    // Expects no arguments at all, so the press event must not be handed to the caller.
    expect(calls.onUpload).toHaveBeenCalledWith();
    // The anchored pattern skips the labels of the delete buttons. All three pictures remain,
    // since no shorter list was passed back.
    expect(screen.getAllByLabelText(/^图片/)).toHaveLength(3);
  });

  // With three files, 0 sets no limit, 3 is just reached, 2 is already exceeded and 4 leaves room.
  test.each([
    [0, 1],
    [3, 0],
    [2, 0],
    [4, 1],
  ])('with a limit of %p three files leave %p add tile', (limit, tiles) => {
    draw({ fileList: files, limit });
    expect(screen.queryAllByText('添加图片')).toHaveLength(tiles);
  });

  test('marks videos among the thumbnails only', () => {
    draw({ fileList: files });
    expect(screen.UNSAFE_getAllByType(PlayMark)).toHaveLength(1);
    screen.unmount();
    // The slice puts the video first, so the one picture drawn is a video and still has no mark.
    draw({ fileList: files.slice(1), type: 'single' });
    expect(screen.UNSAFE_queryAllByType(PlayMark)).toHaveLength(0);
    expect(screen.getAllByLabelText(/^图片/)).toHaveLength(1);
  });

  test('a single picture is deleted with index 0, and without a picture the add tile is drawn', () => {
    const onDelete = jest.fn();
    const onUpload = jest.fn();
    draw({ fileList: files, type: 'single', onDelete });
    fireEvent.press(screen.getByText('删除'));
    expect(onDelete).toHaveBeenCalledWith(files.slice(1), files[0], 0);
    screen.unmount();
    draw({ type: 'single', onUpload, renderUploader: () => <Text>营业执照</Text> });
    fireEvent.press(screen.getByText('营业执照'));
    expect(onUpload).toHaveBeenCalled();
  });
});
