// The browser APIs that the web adapters use and jsdom lacks.
import { Blob } from 'node:buffer';
import { webcrypto } from 'node:crypto';
import { URL } from 'node:url';
import { TextDecoder, TextEncoder } from 'node:util';
import { runInThisContext } from 'node:vm';

// Node exposes this class only as a global of its main context.
const CryptoKey = runInThisContext('CryptoKey');
Object.assign(globalThis, {
  Blob,
  CryptoKey,
  TextDecoder,
  TextEncoder,
  URL,
  isSecureContext: true,
});
Object.defineProperty(globalThis, 'crypto', { value: webcrypto });

// Node 20 lacks this one too.
Promise.withResolvers ??= <T>() => {
  let settle!: Omit<PromiseWithResolvers<T>, 'promise'>;
  const promise = new Promise<T>((resolve, reject) => {
    settle = { resolve, reject };
  });
  return { promise, ...settle };
};

AbortSignal.timeout = ms => {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), ms);
  return controller.signal;
};

HTMLDialogElement.prototype.close = function () {
  this.open = false;
};
HTMLDialogElement.prototype.showModal = function () {
  this.open = true;
};

// IndexedDB is replaced at its wrapper library: a database is a map, shared by name.
type Database = Map<string, unknown>;
const mockDatabases = new Map<string, Database>();

jest.mock('idb-keyval', () => ({
  createStore(name: string) {
    if (!mockDatabases.has(name)) mockDatabases.set(name, new Map());
    return mockDatabases.get(name);
  },
  get: async (key: string, database: Database) => database.get(key),
  set: async (key: string, value: unknown, database: Database) => void database.set(key, value),
  del: async (key: string, database: Database) => void database.delete(key),
  update: async (key: string, change: (value: unknown) => unknown, database: Database) =>
    void database.set(key, change(database.get(key))),
}));
