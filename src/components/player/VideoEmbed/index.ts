export { type EmbeddedPlayer, VideoEmbed } from './VideoEmbed';
