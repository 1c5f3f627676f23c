export interface Latest {
  <Answer>(request: Promise<Answer>, apply: (answer: Answer) => void): Promise<void>;
  /** What still runs changes nothing any more. */
  drop: () => void;
}

/**
 * For requests of one kind of which only the latest counts: `latest(fetchPorts(day), setPorts)`. The answer or
 * failure of a request that a newer one has overtaken changes nothing.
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
