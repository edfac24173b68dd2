import { createServer } from 'node:net';

/**
 * Returns a folder for compiled dependencies that no other server of this checkout uses. Each folder has a number, and
 * the server that uses it listens on the port of that number. That way, a folder is free again as soon as its server
 * ends.
 */
export function ownCache(number = 24_100): Promise<string> {
  return new Promise(resolve => {
    const lock = createServer().unref();
    lock.once('error', () => resolve(ownCache(number + 1)));
    lock.listen(number, '127.0.0.1', () => resolve(`node_modules/.vite/${number}`));
  });
}
