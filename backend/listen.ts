import { once } from 'node:events';
import { createServer, type RequestListener } from 'node:http';

const PORT_ATTEMPTS = 5;
const NO_IPV6 = ['EADDRNOTAVAIL', 'EAFNOSUPPORT'];

const getCode = (error: unknown) => (error instanceof Error && 'code' in error ? error.code : '');

async function bind(handler: RequestListener, port: number, host?: string) {
  const server = createServer(handler);
  // Closing an idle connection from this side could race with the client's next request.
  server.keepAliveTimeout = 0;
  await once(server.listen(port, host), 'listening');
  const address = server.address();
  return { server, port: typeof address === 'object' && address ? address.port : port };
}

/** Binds both loopback interfaces, because clients resolve `localhost` to either of them. */
async function bindLoopback(
  handler: RequestListener,
  port: number,
  attempts = PORT_ATTEMPTS,
): Promise<number> {
  const ipv4 = await bind(handler, port, '127.0.0.1');
  try {
    await bind(handler, ipv4.port, '::1');
  } catch (error) {
    if (NO_IPV6.includes(String(getCode(error)))) return ipv4.port;
    ipv4.server.close();
    // A port that the system picked as free for IPv4 can be in use for IPv6.
    const canRetry = port === 0 && attempts > 1 && getCode(error) === 'EADDRINUSE';
    if (!canRetry) throw error;
    return bindLoopback(handler, port, attempts - 1);
  }
  return ipv4.port;
}

/** Listens on loopback, or on all interfaces when `isPublic` is set, and returns the port. */
export async function listen(handler: RequestListener, port: number, isPublic: boolean) {
  return isPublic ? (await bind(handler, port)).port : bindLoopback(handler, port);
}
