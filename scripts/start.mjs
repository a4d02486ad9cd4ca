// `npm start`: builds the web app and serves it in a device frame from the local backend.
import { install } from './install.mjs';
import { runBackend } from './runBackend.mjs';

await install();
const { buildWeb } = await import('./webBuild.mjs');

console.log('Building the app…');
await buildWeb({ out: 'dist/web' });
runBackend();
