/*
 * Checks the way of a picture from the choice on the phone to the value of a form, for the single
 * field `Uploader` and for the tiles of `ImageUploader`. The requests and the phone's media module
 * are replaced, while picking, uploading and drawing run as they are. Tests steer the order of
 * events: a promise that is resolved by hand stands for a slow upload or a slow phone, and the
 * fake clock for the user's time. The defaults set before each test let a picture arrive and
 * upload at once, so a test states just what differs, and must do so before the picture comes.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { host } from '@zv/host';
import { PortalHost as LegacyPortalHost } from '@zv/legacy-kit';
import { touchCounts } from '@zv/phone/src/testing';
import { PortalHost } from '@zvrn/sumac';
import { type ReactElement, type ReactNode, useState } from 'react';
import { Image } from 'react-native';
import { apiRequest, fileRequest } from '../../core/server/clients';
import { ActionButton } from '../ActionButton';
import { getPhoto } from './getPhoto';
import { ImageUploader } from './ImageUploader';
import { Uploader } from './Uploader';
import { uploadImage } from './uploadImage';
import { useUploading } from './useUploading';

// Jest lifts this call above the imports, so `uploadImage` already gets the replaced requests. It
// still builds its form and headers itself.
jest.mock('../../core/server/clients', () => ({ apiRequest: jest.fn(), fileRequest: jest.fn() }));
const upload = jest.mocked(fileRequest);
/**
 * The outer `data` is the body of the answer and the inner one is the body's own field, which is
 * why `Uploader` reads `answer.data?.data?.fid`.
 */
const stored = (data: unknown) => upload.mockResolvedValue({ status: 200, headers: {}, data: { data } });

/** The upload runs until the returned function is called. */
function answerLater() {
  // A promise runs its executor at once, so this empty function has been replaced by the time
  // `answerLater` returns.
  let answer = (_data: unknown) => {};
  // Holds for the uploads that start from now on. One that is already running keeps the promise it
  // got, so a test can call `answerLater` again to steer a second upload separately.
  upload.mockReturnValue(
    new Promise(resolve => (answer = data => resolve({ status: 200, headers: {}, data: { data } }))),
  );
  return (data: unknown) => answer(data);
}

const Hosts = ({ children }: { children: ReactNode }) => (
  <LegacyPortalHost>
    <PortalHost>{children}</PortalHost>
  </LegacyPortalHost>
);
/**
 * The wrapper also stays around what `rerender` draws. A changed `key` therefore removes only the
 * field, and messages still have a place to appear.
 */
const show = (element: ReactElement) => render(element, { wrapper: Hosts });

// Moves `performance.now` together with the timers. `usePicking` needs both: it measures the time
// since the choice with one and gives up with the other.
beforeAll(() => void jest.useFakeTimers());
beforeEach(() => {
  // Forgets the calls but keeps the implementations. The defaults below are therefore set again,
  // or a rejection from one test would reach the next.
  jest.clearAllMocks();
  jest.mocked(apiRequest).mockResolvedValue({ ossAuth: 'A' });
  // Answers within the call, so a stored picture is drawn without a wait. 200 by 100 gives a ratio
  // of 0.5.
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, done) => void done?.(200, 100));
  // The name has two points and an extension in capitals: `extensionOf` gives `JPG`, which a rule
  // of `jpg` must still accept.
  host.ZVRNMedia = { getPhoto: jest.fn(async () => 'file:///a/IMG.2024.JPG') };
  stored({ fid: 'new', furl: 'https://pictures/new' });
});

// Only the text after the last point of the file name counts, so `IMG.2024.png` is a `png`. The
// point in `/a.b/scan` belongs to a folder; the name has no extension, and `jpg` is taken instead.
test.each([
  ['/a/IMG.2024.png', 'image/png'],
  ['/a/scan.jpeg', 'image/jpeg'],
  ['/a.b/scan', 'image/jpg'],
])('%s is sent as %s with the upload token', async (path, type) => {
  const append = jest.spyOn(FormData.prototype, 'append');
  await uploadImage(path);
  expect(append).toHaveBeenCalledWith('file', expect.objectContaining({ uri: path, type }));
  expect(upload).toHaveBeenCalledWith(
    expect.objectContaining({ headers: { 'Oss-Auth': 'A', 'App-Code': 'ops_center' } }),
  );
  append.mockRestore();
});

test.each([
  ['/data/IMG.JPG', 'file:///data/IMG.JPG'],
  ['content://media/1', 'content://media/1'],
])('a picture that the host gives as %s is read at %s', async (given, address) => {
  host.ZVRNMedia.getPhoto = async () => given;
  expect(await getPhoto('camera')).toBe(address);
});

const sent = jest.fn();
/**
 * Starts with a stored picture, so the field offers to replace it. A new `kind` changes the key
 * and remounts the field, while the form keeps its `fileId`.
 */
function Form({ kind }: { kind: string }) {
  const [fileId, setFileId] = useState<string | undefined>('old');
  return (
    <>
      <Uploader key={kind} value={fileId} onChange={setFileId} />
      <ActionButton title="提交" busy={useUploading()} onPress={() => sent(fileId)} />
    </>
  );
}
/**
 * Throws if no button has this name, so pressing the submit button under its waiting title also
 * proves that it shows that title.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));

describe('the form field', () => {
  // For a field without a picture, whose first button is the field itself.
  const choose = async (source: string) => {
    fireEvent.press(screen.getAllByRole('button')[0]!);
    const button = await screen.findByText(source);
    await act(async () => fireEvent.press(button));
  };

  test('a chosen picture becomes the value', async () => {
    const onChange = jest.fn();
    show(<Uploader onChange={onChange} supportRule={['jpg']} />);
    await choose('从相册选择');
    await waitFor(() => expect(onChange).toHaveBeenCalledWith('new'));
    // Options that were not given are left out, not sent as undefined. They arrive as an object
    // because the tests run as iOS; on other platforms `getPhoto` sends JSON text.
    expect(host.ZVRNMedia.getPhoto).toHaveBeenCalledWith('gallery', { limit: 2048 });
    expect(await screen.findByText('上传成功')).toBeTruthy();
  });

  // The code 1000 is a number here and a string in a later test, since `isTooLarge` compares it as
  // text. A rejected upload and an answer without an id end alike, because `upload` turns the
  // rejection into a missing id.
  test.each([
    ['a type it does not take', { supportRule: ['gif'] }, () => {}, '不支持该图片格式，请重新上传'],
    ['an upload without an id', {}, () => stored({}), '上传失败'],
    ['a failed upload', {}, () => upload.mockRejectedValue({}), '上传失败'],
    [
      'a picture too large',
      {},
      () => jest.mocked(host.ZVRNMedia.getPhoto).mockRejectedValue({ code: 1000 }),
      '图片过大，请重新选择',
    ],
  ])('%s is reported, and no spinner stays', async (_what, props, arrange, message) => {
    arrange();
    show(<Uploader {...props} />);
    await choose('拍照');
    expect(await screen.findByText(message)).toBeTruthy();
    expect(screen.queryByText('上传中')).toBeNull();
  });

  test('a form can be sent once its new picture is there, and doesn’t wait for a removed field', async () => {
    const view = show(<Form kind="身份证" />);
    const uploadAgain = async () => {
      const answer = answerLater();
      await press('重新上传');
      await press('拍照');
      expect(screen.getByText('上传中')).toBeTruthy();
      await press('图片上传中…');
      return answer;
    };
    const answer = await uploadAgain();
    expect(sent).not.toHaveBeenCalled();
    await act(async () => answer({ fid: 'new' }));
    await press('提交');
    expect(sent.mock.calls).toEqual([['new']]);

    // This upload is never answered. Removing its field alone must release the button.
    await uploadAgain();
    view.rerender(<Form kind="护照" />);
    expect(screen.getByText('提交')).toBeTruthy();
  });

  test('after a failed upload a form can’t be sent until the user could read about it', async () => {
    show(<Form kind="身份证" />);
    const answer = answerLater();
    await press('重新上传');
    await press('拍照');
    await act(async () => answer(null));
    expect(screen.getByText('上传失败')).toBeTruthy();
    await press('请稍候…');
    expect(sent).not.toHaveBeenCalled();
    // Equals `failureTime` in `usePicking`, after which the step goes from `failed` to `done`.
    act(() => jest.advanceTimersByTime(2000));
    await press('提交');
    expect(sent).toHaveBeenCalledTimes(1);
  });

  test('an upload that ends after its field was removed is dropped', async () => {
    const onChange = jest.fn();
    const answer = answerLater();
    const view = show(<Uploader key="身份证" onChange={onChange} />);
    await choose('拍照');
    view.rerender(<Uploader key="护照" onChange={onChange} />);
    await act(async () => answer({ fid: 'late' }));
    expect([onChange.mock.calls, screen.queryByText('上传中')]).toEqual([[], null]);
  });

  // The picker stays usable while the phone still hands over a picture, so two can be on their
  // way. The paths must differ, because `upload` recognises the newest picture by its path: the
  // first one ends when `newest` already holds `2.JPG`, and is dropped without a call of
  // `onChange`.
  test('of two pictures on their way the last one stays, also if it is uploaded first', async () => {
    const arrivals: ((path: string) => void)[] = [];
    host.ZVRNMedia.getPhoto = () => new Promise(resolve => void arrivals.push(resolve));
    const onChange = jest.fn();
    show(<Uploader onChange={onChange} />);
    for (const _choice of ['first', 'second']) await choose('从相册选择');
    const answerFirst = answerLater();
    await act(async () => arrivals[0]!('file:///a/1.JPG'));
    const answerSecond = answerLater();
    await act(async () => arrivals[1]!('file:///a/2.JPG'));
    await act(async () => answerSecond({ fid: 'second' }));
    await act(async () => answerFirst({ fid: 'first' }));
    expect(onChange.mock.calls).toEqual([['second']]);
  });

  test.each([
    ['a picture', () => Promise.resolve('file:///a/IMG.JPG')],
    ['a refusal', () => Promise.reject({ code: '1000' })],
  ])('%s that comes after the field was removed is ignored', async (_what, answer) => {
    let end = () => {};
    // The picture or refusal is made only after `end`, when the field is already gone.
    host.ZVRNMedia.getPhoto = () => new Promise<void>(resolve => (end = resolve)).then(answer);
    const view = show(<Uploader key="身份证" />);
    await choose('拍照');
    view.rerender(<Uploader key="护照" />);
    await act(async () => end());
    expect(upload).not.toHaveBeenCalled();
    expect(screen.queryByText('图片过大，请重新选择')).toBeNull();
  });

  test('without a value the field is empty again', () => {
    const view = show(<Uploader value="old" editable={false} />);
    expect(screen.getByLabelText('查看图片')).toBeTruthy();
    view.rerender(<Uploader editable={false} placeholderText="营业执照" />);
    expect(screen.queryByLabelText('查看图片')).toBeNull();
    expect(screen.getByText('营业执照')).toBeTruthy();
  });
});

describe('the tiles', () => {
  const add = async () => {
    await act(async () => fireEvent.press(screen.getByText('添加图片')));
  };

  test('pictures are added up to the limit and reported with the whole list', async () => {
    const onChange = jest.fn();
    show(<ImageUploader pickMediaType="camera" onChange={onChange} />);
    await add();
    const value = expect.objectContaining({ path: 'https://pictures/new' });
    await waitFor(() => expect(onChange).toHaveBeenCalledWith(value, [value]));
    await waitFor(() => expect(screen.queryByText('添加图片')).toBeNull());
  });

  // The tiles need both the id and the address of a stored picture, whereas `Uploader` gets by
  // with the id.
  test.each([
    ['a type it does not take', { accept: ['PNG'] }, () => {}, '仅支持PNG图片'],
    ['a refused token', {}, () => jest.mocked(apiRequest).mockRejectedValue({ ret: 0 }), '上传图片失败'],
    ['an answer without a picture', {}, () => stored(null), '上传图片失败'],
    ['an answer without an address', {}, () => stored({ fid: 'new' }), '上传图片失败'],
    ['an answer without an id', {}, () => stored({ furl: 'https://pictures/new' }), '上传图片失败'],
  ])('%s is reported and changes nothing', async (_what, props, arrange, message) => {
    arrange();
    const onChange = jest.fn();
    show(<ImageUploader pickMediaType="gallery" onChange={onChange} {...props} />);
    await add();
    expect(await screen.findByText(message)).toBeTruthy();
    expect(onChange).not.toHaveBeenCalled();
  });

  describe('keep the form from being sent', () => {
    const arrivals: ((path: string) => void)[] = [];
    const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
    const arrive = (choice: number) => act(async () => arrivals[choice]!('file:///a/IMG.JPG'));
    const isHeld = () => screen.queryByText('图片上传中…') !== null;

    beforeEach(() => {
      // The tests share this array, and `arrive` counts the choices of one test from 0.
      arrivals.length = 0;
      host.ZVRNMedia.getPhoto = () => new Promise(resolve => void arrivals.push(resolve));
      const Button = () => <ActionButton title="提交" busy={useUploading()} onPress={() => {}} />;
      show(
        <>
          <ImageUploader multiple pickMediaType="gallery" />
          <Button />
        </>,
      );
    });

    test('until the picture is there, however long the user looks for it', async () => {
      await add();
      // The second tap of a double tap comes before the gallery covers the app.
      touchCounts();
      await wait(120);
      touchCounts();
      await wait(29);
      // The touch right after the choice falls within the 3 seconds of `openingTime` and must not
      // count, or the form would have been free after 30 seconds. The one at 120 seconds starts
      // the 30 seconds, of which 29 have passed.
      expect(isHeld()).toBe(true);
      const answer = answerLater();
      await arrive(0);
      // Once the picture is there, the time limit for handing it over no longer applies; a slow
      // upload holds the form until its answer.
      await wait(60);
      expect(isHeld()).toBe(true);
      await act(async () => answer({ fid: 'new', furl: 'new' }));
      expect(isHeld()).toBe(false);
    });

    test('for half a minute after the user’s return, if the host doesn’t answer', async () => {
      await add();
      await wait(60);
      touchCounts();
      await wait(20);
      // Each choice has its own time.
      await add();
      await wait(20);
      // At 100 seconds the first choice has been given up, at 60 + 30 = 90. The second, made at
      // 80, still holds the form until a touch starts its own half minute.
      expect(isHeld()).toBe(true);
      touchCounts();
      await wait(30);
      expect(isHeld()).toBe(false);
    });

    test('while an earlier picture is still on its way, but not for one that never comes', async () => {
      for (const _choice of ['slow', 'second', 'third']) await add();
      await arrive(0);
      expect(isHeld()).toBe(true);
      await arrive(2);
      // The third picture has come and is uploaded, so the second, still being chosen, is no
      // longer expected. After the first one the form stayed held, because the last choice was
      // still open.
      expect(isHeld()).toBe(false);
    });
  });

  test('a picture can be deleted while another one uploads', async () => {
    const onChange = jest.fn();
    // An answer of false keeps the picture.
    const beforeDelete = jest.fn(async () => false);
    const answer = answerLater();
    const old = [{ realPath: 'a' }, { realPath: 'b' }];
    const field = { multiple: true, pickMediaType: 'gallery', initImageList: old, onChange } as const;
    const view = show(<ImageUploader {...field} beforeDelete={beforeDelete} />);
    await add();
    const remove = () => act(async () => fireEvent.press(screen.getByLabelText('删除图片1')));
    await remove();
    expect(onChange).not.toHaveBeenCalled();
    view.rerender(<ImageUploader {...field} />);
    await remove();
    expect(onChange).toHaveBeenLastCalledWith(old[0], [old[1]]);
    await act(async () => answer({ fid: 'c', furl: 'c' }));
    // The finished upload joins the list as it is now, not as it was when the upload began;
    // otherwise the deleted picture would return.
    expect(onChange).toHaveBeenLastCalledWith(expect.anything(), [
      old[1],
      { data: { fid: 'c', furl: 'c' }, path: 'c' },
    ]);
  });
});
