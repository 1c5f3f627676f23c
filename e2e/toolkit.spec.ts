/*
 * Checks the phone toolkit in the browser: scrolling and snapping, pull to refresh, dialogs,
 * touches, the phone frame, web views and uploads. Most tests act on a gallery page and read what
 * it writes about events, offsets and answers. Some prepare the surroundings first, by removing a
 * browser feature, sending raw touch events or starting a small server. Since offsets are often
 * read only once, the tests first wait for the event that ends a scroll.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dragByFinger, dragByMouse } from './drag';
import { expect, type Page, test } from './fixtures';

/**
 * Reads the offset that the page reports, not the scroll position of the element. An empty text
 * would count as 0, so the tests wait for the events before they read it.
 */
const offset = async (page: Page, name: string) =>
  Number(await page.getByTestId(`${name}-offset`).textContent());

test('pages stay in place when the browser scrolls to a focused element on a hidden one', async ({
  page,
}) => {
  await page.goto('/gallery?kit=phone&name=ScrollView');
  // A page is 300 wide, so after this turn the list rests at 300, on page 1.
  await dragByFinger(page, page.getByTestId('pages'), { dx: -90 });
  await expect(page.getByTestId('pages-events')).toContainText('rests');
  for (const hidden of ['page 0', 'page 3']) {
    // Does by script what a browser does when the focus moves to a hidden page. The list can move
    // for a moment before it is put back, hence the poll.
    await page.getByText(hidden).evaluate(node => node.scrollIntoView());
    await expect.poll(() => offset(page, 'pages')).toBe(300);
  }
});

test('a list scrolled by the wheel snaps in a browser without the scrollend event', async ({ page }) => {
  // An init script runs before the scripts of the page, so code that asks whether the event exists
  // already gets the changed answer.
  await page.addInitScript(() => {
    delete (window as { onscrollend?: unknown }).onscrollend;
    // The browser itself still fires the event. A capturing listener on the window comes first on
    // its path, and stopping it there keeps it from listeners that are added later or lie deeper.
    addEventListener('scrollend', event => event.stopImmediatePropagation(), { capture: true });
  });
  await page.goto('/gallery?kit=phone&name=ScrollView');
  // Each wheel distance ends between two stops. 70 is nearer to the row at 50 than to the one at
  // 100, and 200 is nearer to the page at 300 than to the one at 0.
  for (const [name, x, y, rest] of [
    ['rows', 0, 70, 50],
    ['pages', 200, 0, 300],
  ] as const) {
    await page.getByTestId(name).hover();
    await page.mouse.wheel(x, y);
    await expect(page.getByTestId(`${name}-events`)).toHaveText(`${name}: drag released coasts rests`);
    // One read is enough, because the events have already told that the list rests.
    expect(await offset(page, name)).toBe(rest);
  }
});

for (const [means, drag] of Object.entries({ mouse: dragByMouse, finger: dragByFinger })) {
  test.describe(`by ${means}`, () => {
    test('a dragged list snaps to a row, reports each step and presses nothing', async ({ page }) => {
      await page.goto('/gallery?kit=phone&name=ScrollView');
      const rows = page.getByTestId('rows');
      await drag(page, rows, { dy: -70, hold: true });
      // The whole sequence is compared, so a step that is missing, repeated or out of order fails
      // the test.
      await expect(page.getByTestId('rows-events')).toHaveText('rows: drag released coasts rests');
      expect(await offset(page, 'rows')).toBe(50);
      await expect(page.getByTestId('pressed')).toHaveText('pressed: nothing');

      // A drag must not press a row, but it must not block the next real click either.
      await page.getByText('row 2', { exact: true }).click();
      await expect(page.getByTestId('pressed')).toHaveText('pressed: row 2');
    });

    test('a flung list scrolls on, and a pager turns one page', async ({ page }) => {
      await page.goto('/gallery?kit=phone&name=ScrollView');
      await drag(page, page.getByTestId('rows'), { dy: -60 });
      await expect(page.getByTestId('rows-events')).toContainText('rests');
      // The finger moved the list by 48 pixels. The rest is momentum, up to the next whole row.
      const rested = await offset(page, 'rows');
      // Without momentum, 48 pixels would snap to 50. More than 100 shows that the list ran on,
      // and the remainder of 0 that it still stopped at a row.
      expect(rested).toBeGreaterThan(100);
      expect(rested % 50).toBe(0);

      await drag(page, page.getByTestId('pages'), { dx: -90 });
      await expect(page.getByTestId('pages-events')).toContainText('rests');
      // 90 pixels are less than half a page, yet the pager has to turn, and by one page only.
      expect(await offset(page, 'pages')).toBe(300);
    });

    test('a list with scrolling disabled moves only when the app moves it', async ({ page }) => {
      await page.goto('/gallery?kit=phone&name=ScrollView');
      const still = page.getByTestId('still');
      await still.scrollIntoViewIfNeeded();
      const scrolled = () => still.evaluate(node => node.scrollTop);
      await drag(page, still, { dy: -60, hold: true });
      expect(await scrolled()).toBe(0);
      await page.getByRole('button', { name: 'scroll the still list' }).click();
      // The position is read once right after the click, so the list has to be there without a
      // long animation.
      expect(await scrolled()).toBe(300);
    });

    test('a pull at the top refreshes, a short one does not', async ({ page }) => {
      await page.goto('/gallery?kit=phone&name=RefreshControl');
      const list = page.getByTestId('refreshed');
      await drag(page, list, { dy: 60, hold: true });
      await expect(page.getByRole('progressbar')).toHaveCount(0);
      // Waits inside the page, because the spinner may be gone before a slow test can see it.
      const turns = page.waitForFunction(() =>
        document.querySelector('[role="progressbar"]:not([aria-hidden], [aria-hidden] *)'),
      );
      // The wait for the spinner is already running when this pull starts. It is awaited only
      // afterwards, since nothing would show a spinner before.
      await drag(page, list, { dy: 250, hold: true });
      await turns;
      // The first load filled the list, so this is load 2 only if the short pull before didn't
      // load anything.
      await expect(page.getByText('row 0 of load 2')).toBeVisible();
      await expect(page.getByRole('progressbar')).toHaveCount(0);
    });
  });
}

test('a dialog stays until it is answered, unless it can be dismissed', async ({ page }) => {
  await page.goto('/gallery?kit=phone&name=ToastAndroid');
  const dialog = page.getByRole('alertdialog');
  const answer = page.getByTestId('answer');

  await page.getByRole('button', { name: 'firm alert' }).click();
  // Neither a click beside the dialog nor the back button may close this one.
  await page.mouse.click(10, 400);
  await page.goBack();
  await expect(dialog).toBeVisible();
  await dialog.getByRole('button', { name: 'Delete' }).click();
  await expect(dialog).toBeHidden();
  await expect(answer).toHaveText('answer: deleted');

  await page.getByRole('button', { name: 'cancelable alert' }).click();
  await page.goBack();
  await expect(dialog).toBeHidden();
  // Going back gives an answer of its own, so the caller can tell a dismissed dialog from a
  // pressed button.
  await expect(answer).toHaveText('answer: dismissed');
});

test('a tap just beside a small button presses it', async ({ page }) => {
  await page.goto('/gallery?kit=phone&name=ToastAndroid');
  const box = await page.getByRole('button', { name: 'small button' }).boundingBox();
  // The point is 10 pixels below the lower edge. The tap goes to plain coordinates, so nothing
  // moves it onto the button.
  await page.touchscreen.tap(box!.x + 10, box!.y + box!.height + 10);
  await expect(page.getByTestId('answer')).toHaveText('answer: hit');
});

test('the mouse still works after a touch whose end was lost', async ({ page }) => {
  await page.goto('/gallery?kit=phone&name=Layers');
  const opener = page.getByRole('button', { name: 'EntrySheet', exact: true });
  const sheet = page.getByRole('dialog');
  const { x, y } = (await opener.boundingBox())!;
  // Raw events of the DevTools protocol let a touch start and end in separate steps, with other
  // actions in between. A normal tap would send both at once.
  const finger = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  // The time is given in seconds after the start. Fixed times keep a tap 0.03 seconds long for the
  // page, however slowly the test sends it. An ending touch must carry no points.
  const touch = (type: 'touchStart' | 'touchEnd', after: number) => {
    const touchPoints = type === 'touchStart' ? [{ x: x + 9, y: y + 9 }] : [];
    return finger.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: start + after });
  };
  await touch('touchStart', 0);
  await touch('touchEnd', 0.03);
  await sheet.waitFor();
  // The sheet ignores this second tap and closes under it. The disabled button below gets no mouse event.
  await touch('touchStart', 0.1);
  await page.goBack();
  await expect(sheet).toHaveCount(0);
  await opener.evaluate(button => button.setAttribute('disabled', ''));
  await touch('touchEnd', 0.13);
  // The button is enabled again only after the touch has ended. The mouse click that follows has
  // to work, even if the code still remembers an unfinished touch.
  await opener.evaluate(button => button.removeAttribute('disabled'));
  await opener.click();
  await expect(sheet).toBeVisible();
});

test('a field reports the end of editing, and the back button closes a modal', async ({ page }) => {
  await page.goto('/gallery?kit=phone&name=ToastAndroid');
  await page.getByPlaceholder('note').fill('two boxes');
  // Enter ends the editing, and only then is the text reported.
  await page.getByPlaceholder('note').press('Enter');
  await expect(page.getByTestId('answer')).toHaveText('answer: wrote two boxes');

  await page.getByRole('button', { name: 'modal' }).click();
  await expect(page.getByText('a modal, closed')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('a modal, closed')).toBeHidden();
});

test('a wide window shows the phone in a frame, with its back button and its systems', async ({ page }) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.goto('/gallery?kit=phone&name=ToastAndroid');
  const phone = page.frameLocator('iframe');
  await phone.getByRole('button', { name: 'call' }).click();
  // Measured inside the frame: the app sees the size of the phone, not the 1200 by 900 of the
  // window.
  expect(await phone.locator('html').evaluate(() => [innerWidth, innerHeight])).toEqual([375, 812]);

  await page.goto('/?login=13800000001&open=WebViewLite');
  const opened = phone.getByTestId('screen-WebViewLite');
  await expect(opened).toBeVisible();
  // The home tab's notice disappears when another screen covers the tab.
  await expect(phone.getByText('我知道了')).toBeHidden();
  // This button belongs to the page around the frame, but it has to close a screen inside it.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(opened).toBeHidden();

  await page.getByRole('link', { name: 'iOS' }).click();
  await expect(page).toHaveURL(/os=ios/);
  // The frame offers the back button for Android only, so it goes away with the change of system.
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();
});

test('a web view shows pages, receives their messages, and runs no scripts from an address', async ({
  page,
}) => {
  await page.goto('/gallery?kit=phone&name=WebView');
  const title = page.getByTestId('title');
  // The title is read only once below, so it has to be there first. Otherwise the message would be
  // compared with an empty name.
  await expect(title).not.toBeEmpty();
  await expect(page.getByTestId('message')).toHaveText(`${await title.textContent()} says hello`);
  await page.getByRole('button', { name: 'open script' }).click();
  // The address must not even create a frame, and the next check makes sure that no trace of the
  // script shows up.
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByText('ran', { exact: true })).toHaveCount(0);
});

test('a form uploads a file by its address, as on the phone', async ({ page }) => {
  const bodies: string[] = [];
  // Collects the raw body of each request, so the test can see what was really sent.
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const part of request) body += part;
    bodies.push(body);
    // The server has another port and so another origin. Without this header, the browser would
    // keep the answer from the page, and the request would fail there.
    response.writeHead(200, { 'Access-Control-Allow-Origin': '*' }).end('{}');
  }).listen(0);
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  await page.goto('/gallery?kit=phone&name=ToastAndroid');
  // When this element is there, the app has started. The script below depends on that, because a
  // plain browser doesn't know files given by address.
  await page.getByTestId('answer').waitFor();
  await page.evaluate(async to => {
    const uri = URL.createObjectURL(new Blob(['the picture']));
    const form = new FormData();
    form.append('kind', 'photo');
    // On the phone, a file is an object with an address, a name and a type. A plain browser would
    // turn it into the text [object Object]. The cast is only for the type checker.
    form.append('file', { uri, name: 'gate.jpg', type: 'image/jpeg' } as unknown as Blob);
    const request = new XMLHttpRequest();
    request.open('POST', to);
    request.setRequestHeader('Content-Type', 'multipart/form-data');
    const answered = new Promise(done => request.addEventListener('load', done));
    request.send(form);
    await answered;
    // The same form is sent a second time with fetch, so both ways of sending have to replace the
    // address by the content.
    await fetch(to, { method: 'POST', body: form });
  }, address);
  server.close();
  expect(bodies).toHaveLength(2);
  for (const body of bodies) {
    // The \s+ spans the line breaks and the empty line between the header of a part and its
    // content.
    expect(body).toMatch(/name="kind"\s+photo/);
    expect(body).toMatch(/name="file"; filename="gate.jpg"\s+Content-Type: image\/jpeg\s+the picture/);
  }
});
