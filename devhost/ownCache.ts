import { createServer } from 'node:net';

/**
 * A folder for compiled dependencies that no other server of this checkout writes to meanwhile. Each has a number, and
 * belongs to the process that listens on the port of that number: a lock that can't outlive its owner.
 */
export function ownCache(number = 24_100): Promise<string> {
  return new Promise(resolve => {
    const lock = createServer().unref();
    lock.once('error', () => resolve(ownCache(number + 1)));
    lock.listen(number, '127.0.0.1', () => resolve(`node_modules/.vite/${number}`));
  });
}
