export { FighterStats } from '@/components/fight/FighterStats';
