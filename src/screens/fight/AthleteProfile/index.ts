export { AthleteProfile } from './AthleteProfile';
