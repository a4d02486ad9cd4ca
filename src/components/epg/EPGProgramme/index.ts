export { EPGProgramme, type EPGProgrammePress } from './EPGProgramme';
