export { Markdown, markdownModule } from './Markdown';
