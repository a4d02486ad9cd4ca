import '../scripts/settings.mjs';
import { createBackend } from './server';

createBackend()
  .listen(Number(process.env.PORT || 8080))
  .then(port => console.log(`The backend listens on http://localhost:${port}`));
