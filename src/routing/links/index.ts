// Start-up imports this file; the routes load with the first link.
export { DeepLinkManager } from './DeepLinkManager';
export { DynamicLinkManager } from './DynamicLinkManager';
