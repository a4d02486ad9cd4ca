/*
 * Turns a message into a compact record and sends it to the remote log by POST or, if configured,
 * as a GET query. The constructor computes the metadata once, and log merges it with the mapped
 * message, passes the result through hideSecrets and picks the transport. An invalid message or a
 * failed send ends in handleError, which hands the record to the optional onError callback.
 */
import { settings } from '@/config/settings';
import { hideSecrets } from '@/platform/crashReporter/hideSecrets';
import { sendRequest } from '@/platform/http';
import { summarizeError } from '@/services/summarizeError';
import type { ValueOf } from '@/utils/valueOf';

export const LoggerMessageLevels = {
  DEBUG: 'DEBUG',
  INFO: 'INFO',
  WARN: 'WARN',
  ERROR: 'ERROR',
} as const;
type Level = ValueOf<typeof LoggerMessageLevels>;

export interface LogMessage {
  message: string;
  level: Level;
  /** A dotted name such as "chromecast.playback.error". */
  eventName?: string;
  /** The error's details as JSON. */
  stackTrace?: string;
  requestId?: string;
  ip?: string;
  location?: string;
  userId?: string;
}

/** What the remote log receives for one message. */
type LogRecord = ReturnType<Logger['mapMessage']> & ReturnType<Logger['getStaticMetadata']>;

interface LoggerConfig {
  environment: string;
  realm: string;
  version: string;
  apiKey: string;
  appName: string;
  api?: string;
  driver?: typeof sendRequest;
  useGET?: boolean;
  onError?: (reason: string, entry: LogRecord) => void;
}

export const DEFAULT_LOGGER_CONFIG = { api: settings.logUrl, driver: sendRequest, useGET: false };
const TIMEOUT = 10_000;
const VELK_PROJECT_NAME = 'VLK';

/** Sends each message to the remote log, and never rejects. */
export class Logger {
  private readonly config: LoggerConfig & typeof DEFAULT_LOGGER_CONFIG;
  private readonly metadata: ReturnType<Logger['getStaticMetadata']>;

  constructor(config: LoggerConfig) {
    // A key that is present but undefined in config still overrides its default, so leave out what
    // should fall back.
    this.config = { ...DEFAULT_LOGGER_CONFIG, ...config };
    this.metadata = this.getStaticMetadata(config);
  }

  async log(message: Partial<LogMessage>) {
    // Built before the validity check, so that onError receives the same processed record that
    // would have been sent.
    const entry = hideSecrets({ ...this.mapMessage(message), ...this.metadata });
    if (!this.isValidMessage(message)) return this.handleError(entry, 'Invalid message');
    try {
      await (this.config.useGET ? this.sendAsGetRequest(entry) : this.send(entry));
    } catch (error) {
      this.handleError(entry, summarizeError(error).message ?? String(error));
    }
  }

  mapMessage(message: Partial<LogMessage>) {
    return {
      message: message.message,
      level: message.level,
      rh: message.ip,
      loc: message.location,
      usr: message.userId,
      rid: message.requestId,
      eventName: message.eventName,
      stack_trace: message.stackTrace,
    };
  }

  getStaticMetadata({ environment, realm, version, apiKey, appName }: LoggerConfig) {
    return {
      env: environment,
      rl: realm,
      v: version,
      ak: this.getObfuscatedApiKey(apiKey),
      serviceType: appName,
      project: VELK_PROJECT_NAME,
    };
  }

  /**
   * An arrow field exists before the constructor body runs, which getStaticMetadata relies on when
   * called from there. "abcdefgh" becomes "abcd****".
   */
  getObfuscatedApiKey = (key: string) => `${key.slice(0, 4)}****`;

  /**
   * An empty message counts as missing, just like an absent level.
   */
  isValidMessage = ({ message, level }: Partial<LogMessage>) => Boolean(message && level);

  async send(entry: LogRecord) {
    const { api, driver } = this.config;
    // Undefined fields are dropped by JSON.stringify, so a message without an ip has no "rh" key.
    const body = JSON.stringify(entry);
    await driver(api, { method: 'POST', headers: {}, body, timeout: TIMEOUT });
  }

  async sendAsGetRequest(entry: LogRecord) {
    const { api, driver } = this.config;
    await driver(api + getParams(entry), { method: 'GET', headers: {}, timeout: TIMEOUT });
  }

  handleError(entry: LogRecord, reason: string) {
    this.config.onError?.(reason, entry);
  }
}

const PARAM_SEPARATOR = '&';

/** Builds a query string, which is empty when no property has a value. */
export function getParams(params: object) {
  // Drops null, undefined and functions but keeps 0, false and empty strings: { a: 0, b: null, c:
  // 'x y' } gives "?a=0&c=x%20y".
  const pairs = Object.entries(params)
    .filter(([, value]) => value != null && typeof value !== 'function')
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `?${pairs.join(PARAM_SEPARATOR)}` : '';
}
