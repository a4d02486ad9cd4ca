export { ExternalEPGCard } from './ExternalEPGCard';
export { type ProgrammeRow, toRows } from './rows';
