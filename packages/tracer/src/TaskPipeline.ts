// biome-ignore lint/suspicious/noExplicitAny: each task knows what the one before it gives
export type Task = (value: any) => unknown;

/** Tasks that run one after the other, each with the result of the one before. */
export class TaskPipeline {
  readonly taskList: Task[] = [];

  constructor(tasks: Task | Task[] = []) {
    this.addTask(tasks);
  }

  addTask(tasks: Task | Task[]) {
    this.taskList.push(...[tasks].flat());
  }

  /**
   * Calls the first task at once and the others later. A falsy result or an error ends the run silently:
   * usage reports never disturb the app.
   */
  swim(input: unknown) {
    this.run(input).catch(() => {});
  }

  private async run(input: unknown) {
    let current = input;
    for (const task of this.taskList) {
      if (!current) return;
      if (typeof task === 'function') current = await task(current);
    }
  }
}
