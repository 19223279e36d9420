/** Letters and digits that nobody mistakes for one another. */
const SIGNS = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

/** Long enough to be the only one of its kind. */
export function randomString(length = 32): string {
  const numbers = crypto.getRandomValues(new Uint32Array(length || 32));
  return Array.from(numbers, number => SIGNS[number % SIGNS.length]).join('');
}
