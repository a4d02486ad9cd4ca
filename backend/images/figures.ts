/**
 * People as silhouettes, 100 units high, standing at 0 0. A pose is a head and the lines of the body,
 * each from joint to joint.
 */
interface Pose {
  /**
   * A centre as "x,y", not a path: `figure` splits it at the comma. Upwards is negative, as the
   * feet are at 0.
   */
  head: string;
  torso: string;
  /**
   * One path for both arms, each starting with its own M, so that no line joins them.
   */
  arms: string;
  legs: string;
  /** The object that the figure holds. */
  extra?: string;
}

/**
 * Checked against Pose without being widened to it, so the keys remain a union of names for
 * PoseName.
 */
const POSES = {
  standing: {
    head: '0,-91',
    torso: 'M0-72L0-48',
    arms: 'M-7-73L-11-58L-9-43M7-73L11-58L10-43',
    legs: 'M-3-46L-5-24L-6-3M3-46L5-24L7-3',
  },
  running: {
    head: '13,-91',
    torso: 'M8-73L0-48',
    arms: 'M6-75L-7-64L-17-70M9-74L19-60L30-67',
    legs: 'M1-46L19-34L14-12L19-9M-1-46L-9-25L-29-22L-32-26',
  },
  kicking: {
    head: '-8,-90',
    torso: 'M-6-72L0-47',
    arms: 'M-9-73L-24-64L-32-74M-3-73L13-66L24-72',
    legs: 'M-1-46L-6-24L-9-3L-3-2M1-46L20-36L35-21L41-25',
    extra: '<circle cx="56" cy="-22" r="7"/>',
  },
  jumping: {
    head: '3,-96',
    torso: 'M1-78L-2-53',
    arms: 'M5-80L14-97L20-114M-4-78L-17-70L-25-79',
    legs: 'M-1-51L12-38L4-19L8-14M-3-51L-15-34L-26-18L-23-12',
    extra: '<circle cx="24" cy="-123" r="8"/>',
  },
  boxing: {
    head: '5,-88',
    torso: 'M2-71L-3-47',
    arms: 'M5-72L19-66L34-74M-2-72L4-58L15-72',
    legs: 'M-1-45L12-25L13-3L19-2M-5-45L-16-26L-26-4L-21-2',
    extra: '<circle cx="37" cy="-75" r="5.5"/><circle cx="17" cy="-75" r="5.5"/>',
  },
  swinging: {
    head: '4,-89',
    torso: 'M2-71L-1-47',
    arms: 'M6-73L13-87L2-98M-2-73L4-86L1-97',
    legs: 'M1-45L5-24L5-3L11-2M-3-45L-11-25L-18-4L-15-1',
    extra: '<path d="M1-98L-32-82" fill="none" stroke-width="1.8"/>',
  },
  cheering: {
    head: '0,-91',
    torso: 'M0-72L0-48',
    arms: 'M-7-74L-17-90L-21-109M7-74L16-91L23-107',
    legs: 'M-3-46L-6-24L-9-3M3-46L7-24L10-3',
  },
} satisfies Record<string, Pose>;

export type PoseName = keyof typeof POSES;

export function figure(pose: PoseName, x: number, y: number, height: number, colour: string) {
  // The annotation lets `extra` be read from poses that lack it, and the default keeps the word
  // "undefined" out of the markup.
  const { head, torso, arms, legs, extra = '' }: Pose = POSES[pose];
  const [headX, headY] = head.split(',');
  // The scale also applies to the strokes, so proportions hold: a height of 250 scales by 2.5 and
  // makes the torso 37.5 wide. The inner group turns filling off, since bent limbs would otherwise
  // be filled as areas. `extra` stays outside it and inherits the fill, so a ball is solid.
  return `<g transform="translate(${x} ${y}) scale(${height / 100})" fill="${colour}" stroke="${colour}" stroke-linecap="round" stroke-linejoin="round"><ellipse cx="${headX}" cy="${headY}" rx="6" ry="7.5" stroke="none"/><g fill="none"><path d="${torso}" stroke-width="15"/><path d="${legs}" stroke-width="7.5"/><path d="${arms}" stroke-width="5.2"/></g>${extra}</g>`;
}
