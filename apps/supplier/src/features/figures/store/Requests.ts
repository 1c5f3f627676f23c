import { observable, runInAction } from 'mobx';
import { type Latest, makeLatest } from '../../../core/server/makeLatest';
import { isUnanswered, serversWords } from '../../../core/server/refusals';
import { tellFailure } from '../../../core/server/telling';

export type TargetList = 'selectedTaskDetail' | 'salesTargetByYear' | 'salesTargetByMonth';
type Kind = 'indicators' | 'business' | 'names' | 'cities' | 'fine' | 'classes' | 'tasks' | TargetList;

/** The dashboard's requests by kind: only the newest of each kind counts. Screens see its state. */
export class Requests {
  private readonly newest = new Map<Kind, Latest>();
  private readonly states = observable.map<Kind, 'running' | 'failed'>();

  isRunning = (kind: Kind) => this.states.get(kind) === 'running';
  hasFailed = (kind: Kind) => this.states.get(kind) === 'failed';

  /**
   * `onFailure` returns `true` if older figures stay on the page. After other failures the screens offer
   * another try, and only the server's reason is shown here.
   */
  async load<Answer>(
    kind: Kind,
    request: Promise<Answer>,
    apply: (answer: Answer) => void,
    onFailure?: () => unknown,
  ) {
    const latest = this.newest.get(kind) ?? makeLatest();
    this.newest.set(kind, latest);
    runInAction(() => this.states.set(kind, 'running'));
    try {
      await latest(request, answer =>
        runInAction(() => {
          this.states.delete(kind);
          apply(answer);
        }),
      );
    } catch (failure) {
      const stays = runInAction(() => {
        this.states.set(kind, 'failed');
        return onFailure?.() === true;
      });
      // `postMethod` has already shown a refusal.
      if (serversWords(failure) || (stays && isUnanswered(failure))) tellFailure(failure);
    }
  }

  /** Ignores the answers of these kinds of requests that are still running. */
  drop(...kinds: Kind[]) {
    runInAction(() => {
      for (const kind of kinds) {
        this.newest.get(kind)?.drop();
        this.states.delete(kind);
      }
    });
  }

  dropAll() {
    this.drop(...this.newest.keys());
  }
}
