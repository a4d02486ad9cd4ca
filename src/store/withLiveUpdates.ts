import { buffers } from 'redux-saga';
import { actionChannel, call, flush, put } from 'typed-redux-saga';

/**
 * Live updates that arrive during a request are dispatched again after its response, which may be older
 * than they are.
 */
export const withLiveUpdates = <A>(types: string | string[], fetch: (action: A) => unknown) =>
  function* run(action: A) {
    const updates = yield* actionChannel(types, buffers.expanding<{ type: string }>());
    try {
      yield* call(fetch, action);
      for (const update of yield* flush(updates)) yield* put(update);
    } finally {
      updates.close();
    }
  };
