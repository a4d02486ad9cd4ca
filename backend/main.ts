import '../scripts/settings.mjs';
import { createBackend } from './server';

const port = Number(process.env.PORT || 8080);

createBackend()
  .listen(port)
  .then(
    () => console.log(`\nVelk is ready: http://localhost:${port}\n`),
    error => {
      const isTaken = error.code === 'EADDRINUSE';
      console.error(isTaken ? `Port ${port} is taken: choose another one with PORT.` : error);
      process.exit(1);
    },
  );
