/*
 * Starts the backend on PORT, or 8080 if that is unset or empty, and exits with status 1 when it
 * cannot listen.
 */
import '../scripts/settings.mjs';
import { createBackend } from './server';

const port = Number(process.env.PORT || 8080);
const isPublic = process.env.BACKEND_PUBLIC === 'true';

createBackend()
  .listen(port, { isPublic })
  .then(
    () => console.log(`\nVelk is ready: http://localhost:${port}\n`),
    error => {
      const isInUse = error.code === 'EADDRINUSE';
      console.error(isInUse ? `Port ${port} is in use: choose another one with PORT.` : error);
      process.exit(1);
    },
  );
