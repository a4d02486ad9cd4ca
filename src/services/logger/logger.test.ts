import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { StorageKeys } from '@/services/dependencyManager';
import { backend } from '@/testing/backend';
import { LoggerService } from '.';
import { getParams } from './getParams';
import { Logger } from './Logger';

beforeEach(async () => {
  await backend.reset();
  secureStorage.entries.clear();
});

const metadata = {
  env: 'production',
  rl: 'vlk.ostrel',
  v: '4.2.1',
  ak: 'a000****',
  serviceType: 'MOBILE',
  project: 'VLK',
};

test('a record says what happened, in which app and to whom, and no secret', async () => {
  await LoggerService.logError({ message: 'Nobody is signed in' });
  const token = `${btoa('{}')}.${btoa('{"ip":"10.0.0.1","loc":"ES","sub":"7"}')}.signature`;
  secureStorage.entries.set(StorageKeys.AUTH_TOKEN, token);
  await LoggerService.logError({
    message: 'Refused https://velk.example/a?token=abc',
    level: 'WARN',
    requestId: 'r1',
    stackTrace: JSON.stringify({ headers: { Authorization: `Bearer ${token}` } }),
  });
  await LoggerService.logMessage({ message: 'Without a level' });

  const stack_trace = '{"headers":{"Authorization":"Bearer [hidden]"}}';
  expect(await backend.logs()).toEqual([
    { message: 'Nobody is signed in', level: 'ERROR', ...metadata },
    {
      message: 'Refused https://velk.example/a?token=[hidden]',
      level: 'WARN',
      rh: '10.0.0.1',
      loc: 'ES',
      usr: '7',
      rid: 'r1',
      stack_trace,
      ...metadata,
    },
  ]);
});

test('faults go to whoever asked for them, and to nobody else', async () => {
  const onError = jest.fn();
  const config = { environment: '', realm: '', version: '', apiKey: '', appName: '', onError };
  const logger = new Logger({ ...config, api: 'http://localhost:1', useGET: true });
  await logger.log({ message: 'No level' });
  await logger.log({ message: 'No server', level: 'INFO' });
  expect(onError.mock.calls.map(([text]) => text)).toEqual(['Invalid message', 'fetch failed']);
});

test.each([
  [{ a: 1, b: undefined }, '?a=1'],
  [{ 'a b': 'c&d', e: 0 }, '?a%20b=c%26d&e=0'],
  [{ a: null, b: () => 1 }, ''],
])('%p as a query is %p', (record, query) => expect(getParams(record)).toBe(query));
