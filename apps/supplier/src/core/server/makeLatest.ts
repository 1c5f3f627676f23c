export interface Latest {
  <Answer>(request: Promise<Answer>, apply: (answer: Answer) => void): Promise<void>;
  /** Ignores the answers of requests that are still running. */
  drop: () => void;
}

/**
 * Applies only the latest request's answer: `latest(fetchPorts(day), setPorts)`. Answers and failures of
 * older requests are ignored.
 */
export function makeLatest(): Latest {
  let newest = 0;
  const latest: Latest = async (request, apply) => {
    newest += 1;
    const own = newest;
    try {
      const answer = await request;
      if (own === newest) apply(answer);
    } catch (failure) {
      if (own === newest) throw failure;
    }
  };
  latest.drop = () => {
    newest += 1;
  };
  return latest;
}
