import { lazy, useLayoutEffect } from 'react';
import type { Screen } from './types';

/** A screen whose modules run when it is first opened, so that a long route table costs nothing at start. */
export function lazyScreen(load: () => Promise<Screen>): Screen {
  // React never loads a failed lazy component again. So a failure becomes a component that throws when it is
  // drawn, and puts a new lazy component in its place for the next try.
  const begin = () =>
    lazy(() =>
      load().then(
        screen => ({ default: screen }),
        failure => ({
          default: function NotLoaded() {
            useLayoutEffect(() => {
              Latest = begin();
              throw failure;
            }, []);
            return null;
          },
        }),
      ),
    );
  let Latest = begin();
  return function LazyScreen(props: object) {
    return <Latest {...props} />;
  };
}
