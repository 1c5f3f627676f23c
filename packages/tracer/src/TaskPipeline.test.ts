/*
 * Runs small pipelines of mock tasks to pin down what lets a run go on: the awaited result counts,
 * and only its truthiness matters.
 */
import { TaskPipeline } from './TaskPipeline';

/**
 * `setImmediate` fires after the pending promise callbacks, so the later tasks have had their
 * turn.
 */
const settled = () => new Promise(setImmediate);

it.each([
  ['goes on with an empty list', [], 2],
  ['goes on with a promised value', Promise.resolve('x'), 2],
  ['ends at false', false, 1],
  ['ends at a promised empty text', Promise.resolve(''), 1],
  ['ends silently at a failure', Promise.reject(new Error('no store')), 1],
])('%s', async (_, result, tasksRun) => {
  const first = jest.fn(() => result);
  const second = jest.fn();
  new TaskPipeline([first, second]).swim('start');
  // Checked before any waiting, because `swim` must call the first task synchronously.
  expect(first).toHaveBeenCalledWith('start');
  await settled();
  expect(first.mock.calls.length + second.mock.calls.length).toBe(tasksRun);
});

it('skips tasks that are not functions, and runs nothing without an input', async () => {
  const task = jest.fn();
  const pipeline = new TaskPipeline();
  pipeline.addTask(undefined as never);
  pipeline.addTask(task);
  pipeline.swim(undefined);
  // The skipped `undefined` task leaves the current value alone, so 'start' reaches `task`
  // unchanged.
  pipeline.swim('start');
  await settled();
  expect(task.mock.calls).toEqual([['start']]);
});
