import { createRandom } from '../random';
import type { Realtime } from '../realtime/channels';

/** A realtime message, which is sent as JSON text. */
export interface Publication {
  channel: string;
  message: object;
}

/** One sport's live matches. Their state must follow from the simulator's minutes alone. */
export interface Simulation {
  /** What has changed between two readings of the clock. */
  advance(from: number, to: number): Publication[];
  /** One extra message for a load test; `count` rises by one with each call. */
  getLoad(count: number): Publication;
}

export interface SimulatorSettings {
  isRunning: boolean;
  /** Simulated minutes per real minute. */
  speed: number;
  /** Extra messages, which are sent whether or not the clock runs. */
  messagesPerSecond: number;
}

const TICK = 1000;
const LOAD_TICK = 10;
/** A player runs about three segments behind the live edge, and cannot seek closer to it. */
const STREAM_DELAY = 16_000;
/** The minutes before the simulator's start are this long in the stream, to fit its DVR window. */
const EARLIER_MINUTE = 3000;

/** The feeds deliver a message at least once. The same ones are repeated in every run. */
const isRepeated = ({ message }: Publication) =>
  createRandom(JSON.stringify(message)).between(0, 1) < 0.1;

/** The clock of all simulated matches. It stands at 0 until started, so tests are deterministic. */
export function createSimulator(realtime: Realtime) {
  const simulations: Simulation[] = [];
  const settings: SimulatorSettings = { isRunning: false, speed: 10, messagesPerSecond: 0 };
  let seconds = 0;
  /** When the clock reached each whole minute. */
  let minuteTimes: number[] = [];
  let loadCount = 0;
  let timers: NodeJS.Timeout[] = [];

  const publish = ({ channel, message }: Publication) =>
    realtime.publish(channel, JSON.stringify(message));

  function advance(bySeconds: number) {
    const from = seconds / 60;
    seconds += bySeconds;
    while (minuteTimes.length <= seconds / 60) {
      // Clients order events by time, so no two minutes may share one.
      minuteTimes.push(Math.max(Date.now(), (minuteTimes.at(-1) ?? 0) + 1));
    }
    for (const simulation of simulations) {
      const publications = simulation.advance(from, seconds / 60);
      for (const publication of publications) publish(publication);
      for (const publication of publications.filter(isRepeated)) publish(publication);
    }
  }

  /** Counts against the elapsed time, because timers fire late on a busy machine. */
  function startLoad(perSecond: number) {
    const [start, firstCount] = [Date.now(), loadCount];
    return setInterval(() => {
      const due = firstCount + Math.floor(((Date.now() - start) * perSecond) / 1000);
      for (; loadCount < due; loadCount++) {
        for (const simulation of simulations) publish(simulation.getLoad(loadCount));
      }
    }, LOAD_TICK);
  }

  function configure(changes: Partial<SimulatorSettings>) {
    const { isRunning, speed, messagesPerSecond } = Object.assign(settings, changes);
    for (const timer of timers) clearInterval(timer);
    timers = [];
    if (isRunning) timers.push(setInterval(() => advance((speed * TICK) / 1000), TICK).unref());
    if (messagesPerSecond > 0) timers.push(startLoad(messagesPerSecond).unref());
  }

  return {
    configure,
    add: (simulation: Simulation) => void simulations.push(simulation),
    getState: () => ({ ...settings, minutes: seconds / 60 }),
    skip: (minutes: number) => advance(minutes * 60),

    rewind() {
      configure({ isRunning: false });
      seconds = 0;
      minuteTimes = [];
    },

    /** When the live stream showed a whole minute of the clock, which is negative before its start. */
    getStreamTime(minute: number) {
      const time = minuteTimes[minute] ?? (minuteTimes[0] ?? Date.now()) + minute * EARLIER_MINUTE;
      return new Date(time - STREAM_DELAY);
    },
  };
}

export type Simulator = ReturnType<typeof createSimulator>;
