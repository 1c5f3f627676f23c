/*
 * Drives the tracer from its public methods to the requests and stored events that a simulated
 * `Phone` records. A test opens a tracer, reports events, moves the fake clock and then compares
 * what was sent with what is still stored. Opening the same phone again plays a restart of the app
 * over the same stored events. Most checks depend on exact times, so the waits stop just before or
 * just after a push is due.
 */
import type { PageRecord } from './context';
import { collector, Phone } from './testing/phone';

/**
 * `ids(5, 3)` gives n.1.3.0 to n.1.7.0: the second argument is the first number, not the end.
 */
const ids = (count: number, from = 0) => Array.from({ length: count }, (_, i) => `n.1.${from + i}.0`);
/**
 * The async variant also lets promise callbacks run between timers, which the pipelines need to
 * move from task to task.
 */
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
/** Long enough for a push, with a little room for the timers before it. */
const pushed = () => wait(7010);

const start = 1_700_000_000_000;
let phone: Phone;

beforeEach(() => {
  // The clock starts at a fixed time, so that expected timestamps can be written as `start` plus
  // the waits.
  jest.useFakeTimers({ now: start });
  phone = new Phone();
});
afterEach(() => jest.useRealTimers());

describe('before init', () => {
  it('keeps every event with its time, and sends them once init has run', async () => {
    const tracer = phone.open();
    tracer.click('n.1.1.0');
    await wait(300);
    tracer.page('Nowhere');
    tracer.request({ spm: 'n.1.2.0', type: 7 });
    await wait(700);
    // A whole second has passed without `init`, and nothing may have reached the list of committed
    // events yet.
    expect(phone.committed()).toEqual([]);

    tracer.init({ env: 'production', collector }, { app_id: 13 });
    await pushed();
    const [{ url, message }] = phone.requests;
    expect(url).toBe('https://collector.example/encryptLog');
    // Only two events arrive: the view of 'Nowhere', which no route map knows, adds none.
    expect(message.dot.map(({ spm, type, ts }) => [spm, type, Number(ts)])).toEqual([
      ['n.1.1.0', 2, start],
      ['n.1.2.0', 7, start + 300],
    ]);
    // The offset is the event's age when it is sent. The click waited 1000 ms for `init` and 7000
    // ms for the push, which makes 8000; the request came 300 ms later, hence 7700. Rounding to 10
    // ms absorbs the short timers in between.
    expect(message.dot.map(({ ts_offset }) => Math.round(Number(ts_offset) / 10) * 10)).toEqual([8000, 7700]);
    expect(phone.stored.size).toBe(0);
  });

  it('adds to what an earlier start left behind, and drops the oldest beyond 100', async () => {
    phone.open().click('n.1.999.0');
    await wait(5);
    const tracer = phone.open();
    // With the click left from the first start these make 101 events, so n.1.999.0 is the one that
    // has to go.
    for (const id of ids(100)) tracer.click(id);
    await wait(5);
    phone.openAndInit();
    await pushed();
    expect(phone.batches.flat()).toEqual(ids(100));
  });
});

describe('pushing', () => {
  it('waits seven seconds after the last commit while ten events or fewer are stored', async () => {
    const tracer = phone.openAndInit();
    for (const id of ids(9)) tracer.click(id);
    await wait(6990);
    // The tenth click comes 10 ms before the push would be due and starts the seven seconds anew.
    // Ten events are still not more than the limit, so they don't go out at once.
    tracer.click('n.1.9.0');
    await wait(6990);
    expect(phone.requests).toEqual([]);
    expect(phone.committed()).toHaveLength(10);
    // This brings the time since the last click to 7010 ms, just past the delay.
    await wait(20);
    expect(phone.batches).toEqual([ids(10).reverse()]);
  });

  it('sends more than ten at once, newest first, in batches 200 ms apart', async () => {
    const tracer = phone.openAndInit();
    for (const id of ids(21)) tracer.click(id);
    await pushed();
    const newestFirst = ids(21).reverse();
    expect(phone.batches).toEqual([
      newestFirst.slice(0, 10),
      newestFirst.slice(10, 20),
      newestFirst.slice(20),
    ]);
    // Times are taken relative to the first request, so the 21 events in batches of 10, 10 and 1
    // should start at 0, 200 and 400 ms.
    const [first, ...later] = phone.requests.map(({ at }) => at);
    expect(later.map(at => Math.round((at - first) / 10) * 10)).toEqual([200, 400]);
  });

  it('puts failed batches back and pauses until the next push', async () => {
    const tracer = phone.openAndInit();
    phone.answer = () => Promise.reject(new Error('no network'));
    for (const id of ids(21)) tracer.click(id);
    await wait(500);
    // The events would fill three batches, but after the first failure the other two aren't tried.
    expect(phone.requests).toHaveLength(1);
    const newestFirst = ids(21).reverse();
    // The batches return in reverse order, while each keeps its own order inside: event 0, then 10
    // to 1, then 20 to 11.
    const putBack = [...newestFirst.slice(20), ...newestFirst.slice(10, 20), ...newestFirst.slice(0, 10)];
    expect(phone.committed().map(({ spm }) => spm)).toEqual(putBack);

    tracer.click('n.1.50.0');
    // Now 22 events are stored, far more than ten, yet the pause holds them until the seven
    // seconds after this click are over.
    await wait(6990);
    expect(phone.requests).toHaveLength(1);
    phone.answer = async () => new Uint8Array();
    // Leaves room for three batches of 10, 10 and 2, which take another 400 ms after the push
    // begins.
    await wait(1000);
    expect(phone.batches.slice(1).flat()).toEqual(['n.1.50.0', ...putBack]);
    expect(phone.committed()).toEqual([]);
  });

  it('loses nothing when the app is killed before the push', async () => {
    const tracer = phone.openAndInit();
    tracer.click('n.1.1.0');
    await wait(100);
    // The second start happens long before the first one's push is due, so the click can only come
    // from the store.
    phone.openAndInit().click('n.1.2.0');
    await pushed();
    expect(phone.batches).toEqual([['n.1.2.0', 'n.1.1.0']]);
  });

  it('loses nothing when the app is closed while batches are on their way', async () => {
    const tracer = phone.openAndInit();
    for (const id of ids(21)) tracer.click(id);
    // The first batch is taken, the second gets no answer, and the third still waits its turn.
    await wait(190);
    // The first batch has been answered by now. The second leaves at about 200 ms and meets this
    // promise, which never settles.
    phone.answer = () => new Promise(() => {});
    await wait(100);
    expect(phone.requests).toHaveLength(2);
    phone.answer = async () => new Uint8Array();
    phone.openAndInit().click('n.1.50.0');
    await pushed();
    // Events 20 to 11 were confirmed and don't return. The other eleven, 10 to 0, do, including
    // the ten whose request got no answer: a batch counts as delivered only once it is answered.
    expect(phone.batches.slice(2).flat()).toEqual(['n.1.50.0', ...ids(11).reverse()]);
    expect(phone.stored.size).toBe(0);
  });

  it('never stores more than the limit, nor sends events without an app id', async () => {
    const tracer = phone.openAndInit({ storeLimit: 5 }, {});
    for (const id of ids(8)) tracer.click(id);
    await wait(5);
    // Of the events 0 to 7, the limit of five keeps 3 to 7.
    expect(phone.committed().map(({ spm }) => spm)).toEqual(ids(5, 3).reverse());
    await pushed();
    expect(phone.requests).toEqual([]);
    // Without an app id the events are dropped at the push rather than kept for a later one.
    expect(phone.committed()).toEqual([]);
  });
});

describe('common fields', () => {
  it('merges fixed, computed and promised fields; the event’s own win, and empty ones are left out', async () => {
    let reads = 0;
    const tracer = phone.open();
    tracer.init(
      { env: 'production', collector },
      { app_id: '13', sn: () => `read ${++reads}`, mno: '' },
      async () => ({ net: 'wifi', type: 9 }),
    );
    tracer.click('n.1.1.0');
    await wait(5);
    const [event] = phone.committed();
    // The promised `type: 9` loses to the click's own type 2. 'read 1' shows that the function was
    // called just once up to the commit of this event.
    expect(event).toMatchObject({
      app_id: '13',
      sn: 'read 1',
      net: 'wifi',
      type: '2',
      sdk_ver: '1.2.0-alpha.0',
    });
    expect(event).not.toHaveProperty('mno');
    expect(event).not.toHaveProperty('uid');
  });

  // A pipeline ends silently at an error, so a failure that escaped from this function before the
  // commit would lose the click without a trace.
  it.each([
    ['rejects', () => Promise.reject(new Error('no position'))],
    [
      'throws',
      () => {
        throw new Error('no position');
      },
    ],
    ['gives nothing', () => undefined],
  ])('keeps the events when the function for extra fields %s', async (_, promiseParams) => {
    const tracer = phone.open();
    tracer.init({ collector, showLog: false }, { app_id: 13 }, promiseParams);
    tracer.click('n.1.1.0');
    await wait(5);
    expect(phone.committed()).toHaveLength(1);
  });

  it('updates recent events that have the field, and all later ones', async () => {
    const tracer = phone.openAndInit({ env: 'production' }, { app_id: 13, city_id: 1 });
    tracer.click('n.1.1.0');
    await wait(5);
    // Writes straight into the store to add an event that is already 7000 ms old, which no longer
    // counts as recent.
    phone.stored.set(
      'localTracerCommit_',
      JSON.stringify([...phone.committed(), { spm: 'old', city_id: 1, ts: Date.now() - 7000 }]),
    );
    tracer.click('n.1.2.0');
    // Lets promise callbacks run without moving the clock, so that the update arrives while the
    // second click may still be on its way to the store.
    for (let step = 0; step < 20; step++) await Promise.resolve();
    tracer.updateParam({ city_id: 2, uid: 5 });
    tracer.click('n.1.3.0');
    await wait(5);
    // Both recent clicks change to city 2 but gain no `uid`, since they had none before. The event
    // stored with an old time keeps city 1.
    expect(phone.committed().map(({ spm, city_id, uid }) => [spm, city_id, uid])).toEqual([
      ['n.1.3.0', 2, 5],
      ['n.1.2.0', 2, undefined],
      ['n.1.1.0', 2, undefined],
      ['old', 1, undefined],
    ]);
  });
});

it('reports a risk event as one record of the device', async () => {
  const tracer = phone.openAndInit({}, { app_id: 13, device_id: 'phone-1' });
  // The risk fields are merged synchronously before the request event is prepared, so this very
  // report already carries them.
  tracer.requestRisk({ idfa: 'ad-1', device_name: () => 'Pocket' });
  await pushed();
  const [{ message }] = phone.requests;
  expect(message.dot).toEqual([]);
  expect(message.risk).toMatchObject([
    { event: 2, idfa: 'ad-1', device_id: 'phone-1', device_name: 'Pocket' },
  ]);
});

it('reports page views by itself in a web runtime, except for pages marked `passed`', async () => {
  let see!: (page: PageRecord) => void;
  const tracer = phone.open({ config: { app_runtime: 'h5' }, autoPilot: { init: onPage => (see = onPage) } });
  const routeMap = { List: { pageId: 1 }, Quiet: { pageId: 2, passed: true } };
  tracer.init({ env: 'production', collector, routeMap, autoPilot: true }, { app_id: 13 });
  // The autopilot starts in the last task of the init pipeline, so `see` is unset until the tasks
  // before it are done.
  await wait(5);
  see({ pagePath: 'List' });
  see({ pagePath: 'Quiet' });
  tracer.page('Quiet');
  await wait(5);
  // The newest comes first. The automatic view of 'Quiet' is not reported but still becomes the
  // current page, which makes it the referrer of the explicit view that follows. That explicit
  // call is reported although the route is marked `passed`.
  expect(phone.committed().map(({ page_id, referrer }) => [page_id, referrer])).toEqual([
    [2, 'Quiet'],
    [1, undefined],
  ]);
});

describe('the console', () => {
  const lines = ['log', 'warn', 'error'] as const;
  // Gathers the arguments of all three console methods, so a line fails the check whichever method
  // wrote it.
  const written = () => lines.flatMap(name => jest.mocked(console[name]).mock.calls);
  beforeEach(() => {
    for (const name of lines) jest.spyOn(console, name).mockImplementation(() => {});
  });
  afterEach(() => jest.restoreAllMocks());

  it.each([
    { env: 'production', showLog: true },
    { env: 'stage', showLog: false },
  ])('stays quiet with %p', async options => {
    const tracer = phone.openAndInit(options);
    phone.answer = async () => new Uint8Array([255]);
    // `addConf` and `exposure` each write a line of their own while debugging, so they are called
    // here to prove that they keep silent too.
    tracer.addConf({ uid: 1 });
    tracer.exposure();
    tracer.click();
    await pushed();
    expect(phone.requests).toHaveLength(1);
    expect(written()).toEqual([]);
  });

  it('tells in development what was sent and how it was answered, without the device token', async () => {
    const tracer = phone.openAndInit({ env: 'stage' }, { app_id: 13, tid: 'secret-token' });
    phone.answer = async () => new Uint8Array([8, 0]);
    tracer.click('n.1.1.0');
    // In the stage environment the push comes after about one second instead of seven.
    await wait(1010);
    expect(phone.requests[0].url).toBe('https://stage.example/encryptLog');
    // The token must still reach the collector; only the console output leaves it out.
    expect(phone.requests[0].message.dot[0].tid).toBe('secret-token');
    expect(console.log).toHaveBeenCalledWith(
      `%c ${'-'.repeat(30)}> 埋点数据体`,
      'color:#34495e',
      [expect.objectContaining({ spm: 'n.1.1.0' })],
      expect.stringContaining('"spm":"n.1.1.0"'),
      expect.objectContaining({ result: 0 }),
    );
    expect(console.error).toHaveBeenCalledWith('埋点请求有误', expect.objectContaining({ result: 0 }));
    expect(JSON.stringify(written())).not.toContain('secret-token');
    // A result of 0 is logged as an error, but the event is not put back for another try.
    expect(phone.committed()).toEqual([]);
  });
});
