import { observable, runInAction } from 'mobx';
import { type Latest, makeLatest } from '../../../core/server/makeLatest';
import { serversWords } from '../../../core/server/refusals';
import { tellFailure } from '../../../core/server/telling';

export type TargetList = 'selectedTaskDetail' | 'salesTargetByYear' | 'salesTargetByMonth';
type Kind = 'indicators' | 'business' | 'names' | 'cities' | 'fine' | 'classes' | 'tasks' | TargetList;

/** The dashboard's requests by kind: of each only the newest counts, and screens see whether it runs or has failed. */
export class Requests {
  private readonly newest = new Map<Kind, Latest>();
  private readonly states = observable.map<Kind, 'running' | 'failed'>();

  isRunning = (kind: Kind) => this.states.get(kind) === 'running';
  hasFailed = (kind: Kind) => this.states.get(kind) === 'failed';

  /** Where the screens show an answer they offer another try after a failure. They never say why. */
  async load<Answer>(
    kind: Kind,
    request: Promise<Answer>,
    apply: (answer: Answer) => void,
    onFailure?: () => void,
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
      if (serversWords(failure)) tellFailure(failure);
      runInAction(() => {
        this.states.set(kind, 'failed');
        onFailure?.();
      });
    }
  }

  /** What still runs of these kinds changes nothing any more. */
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
