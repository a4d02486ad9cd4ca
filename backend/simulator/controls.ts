/*
 * Exposes the simulator's state and settings over HTTP and stops its timers before the server
 * closes.
 */
import * as s from '@/utils/schema';
import type { Domain } from '../domain';

/**
 * Both limits are allowed, and a missing value passes.
 */
const upTo = (limit: number) =>
  s.optional(
    s.guard(
      `0 to ${limit}`,
      (value): value is number => typeof value === 'number' && value >= 0 && value <= limit,
    ),
  );

const commandSchema = s.object({
  isRunning: s.optional(s.boolean),
  speed: upTo(600),
  messagesPerSecond: upTo(1000),
  /** Plays this many minutes at once, with their messages. */
  skipMinutes: upTo(1440),
  rewind: s.optional(s.boolean),
});

/** Lets the device page, tests and benchmarks operate the match simulator. */
export const simulatorControls: Domain = ({ simulator }) => ({
  root(app) {
    app.addHook('preClose', async () =>
      simulator.configure({ isRunning: false, messagesPerSecond: 0 }),
    );

    app.get('/__dev/simulator', async () => simulator.getState());
    app.post('/__dev/simulator', async ({ body }) => {
      // If parsing yields nothing, the command is empty and the settings keep their values.
      const { skipMinutes, rewind, ...settings } = s.tryParse(commandSchema, body) ?? {};
      // The order matters: rewinding resets the clock and stops it, so { rewind: true,
      // skipMinutes: 20, isRunning: true } ends at minute 20 and running.
      if (rewind) simulator.rewind();
      if (skipMinutes) simulator.skip(skipMinutes);
      simulator.configure(settings);
      return simulator.getState();
    });
  },
});
