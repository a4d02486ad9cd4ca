export { LoggerMessageLevels, type LogMessage } from './Logger';
export { LoggerService } from './LoggerService';
