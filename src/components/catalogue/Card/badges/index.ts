export { Card4K } from './Card4K';
export { CardAudioOnly } from './CardAudioOnly';
export { CardDescription } from './CardDescription';
export { CardDuration } from './CardDuration';
export { CardIcon } from './CardIcon';
export { CardLive } from './CardLive';
export { CardProgress } from './CardProgress';
export { CardStartTime } from './CardStartTime';
export { CardVideoCount, getVideoCount } from './CardVideoCount';
