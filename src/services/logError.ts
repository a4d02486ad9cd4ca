import { hook } from './hook';

interface LogMessage {
  message: string;
  /** The error's details. */
  stackTrace?: string;
}

/** Sends an error to the remote log. */
export const logError = hook((_message: LogMessage): unknown => undefined);
