import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { onEvery, onLatest } from './effects';

test.each([
  ['onEvery', onEvery],
  ['onLatest', onLatest],
])('%s keeps watching after a worker throws', (_, on) => {
  const received: string[] = [];
  const sagas = createSagaMiddleware();
  const { dispatch } = createStore(() => null, applyMiddleware(sagas));
  const failure = new Error('The first run fails');
  sagas.run(function* () {
    yield on('SPEAK', ({ word }: { type: string; word: string }) => {
      received.push(word);
      if (word === 'first') throw failure;
    });
  });

  for (const word of ['first', 'second']) dispatch({ type: 'SPEAK', word });
  expect(received).toEqual(['first', 'second']);
  expect(crashReporter.reports).toContainEqual({ error: failure });
});
