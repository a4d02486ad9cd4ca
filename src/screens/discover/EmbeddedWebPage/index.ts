export { EmbeddedWebPage } from './EmbeddedWebPage';
