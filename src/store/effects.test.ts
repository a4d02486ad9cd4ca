import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { onEvery, onLatest } from './effects';

test.each([
  ['onEvery', onEvery],
  ['onLatest', onLatest],
])('%s goes on listening after a run that failed', (_, on) => {
  const heard: string[] = [];
  const sagas = createSagaMiddleware();
  const { dispatch } = createStore(() => null, applyMiddleware(sagas));
  const failure = new Error('The first run fails');
  sagas.run(function* () {
    yield on('SPEAK', ({ word }: { type: string; word: string }) => {
      heard.push(word);
      if (word === 'first') throw failure;
    });
  });

  for (const word of ['first', 'second']) dispatch({ type: 'SPEAK', word });
  expect(heard).toEqual(['first', 'second']);
  expect(crashReporter.reports).toContainEqual({ what: failure });
});
