export { LoggerMessageLevels } from './Logger';
export { LoggerService } from './LoggerService';
