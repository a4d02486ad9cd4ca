import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { onEvery, onLatest, onPages } from './effects';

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

test.each([
  ['a first page replaces a pending page', ['next', 'first', 'first'], ['first']],
  ['a next page never cancels a first page', ['first', 'next'], ['first']],
  ['a next page is requested once', ['next', 'next'], ['next']],
  ['lists do not disturb each other', ['next a', 'first b', 'next b'], ['next a', 'first b']],
  ['a first page of all lists concerns each', ['next a', 'first', 'next b'], ['first']],
])('%s', async (_, requests, responses) => {
  const received: string[] = [];
  const sagas = createSagaMiddleware();
  const { dispatch } = createStore(() => null, applyMiddleware(sagas));
  function* worker(action: { type: string; list?: string }) {
    yield Promise.resolve();
    received.push([action.type, action.list].join(' ').trim());
  }
  sagas.run(function* () {
    yield onPages(['first', worker], ['next', worker], ({ list }) => list);
  });

  for (const request of requests) {
    const [type = '', list] = request.split(' ');
    dispatch({ type, list });
  }
  await new Promise(setImmediate);
  expect(received).toEqual(responses);
  dispatch({ type: 'next' });
  await new Promise(setImmediate);
  expect(received.at(-1)).toBe('next');
});
