// XXTEA, the block cipher of texts that lie in a build, and are not to be found by everybody who looks into it.

const DELTA = 0x9e3779b9;

/** Four bytes a word, the lowest first. */
const wordsOf = (bytes: ArrayLike<number>): Uint32Array => {
  const words = new Uint32Array(Math.ceil(bytes.length / 4));
  for (let i = 0; i < bytes.length; i++) words[i >> 2]! |= bytes[i]! << ((i & 3) * 8);
  return words;
};
const bytesOf = (words: Uint32Array) => [...words].flatMap(word => [0, 8, 16, 24].map(shift => (word >>> shift) & 255));
const keyOf = (key: string) => wordsOf(Uint8Array.from(key.padEnd(16, '\0').slice(0, 16), sign => sign.charCodeAt(0)));
const hex = (byte: number) => byte.toString(16).padStart(2, '0');

const cyclesFor = (words: number) => 6 + Math.floor(52 / words);
const mix = (y: number, z: number, sum: number, key: number) =>
  (((z >>> 5) ^ (y << 2)) + ((y >>> 3) ^ (z << 4))) ^ ((sum ^ y) + (key ^ z));

/** Turns a text into a hexadecimal secret. The build does so; see vite.config.ts. */
export function xxtea_encrypt(text: string, key: string): string {
  const bytes = new TextEncoder().encode(text);
  const v = new Uint32Array(Math.max(2, Math.ceil(bytes.length / 4)));
  v.set(wordsOf(bytes));
  const [k, n] = [keyOf(key), v.length];
  let z = v[n - 1]!;
  for (let cycle = 1; cycle <= cyclesFor(n); cycle++) {
    const sum = Math.imul(cycle, DELTA) >>> 0;
    for (let p = 0; p < n; p++) z = v[p]! += mix(v[(p + 1) % n]!, z, sum, k[(p & 3) ^ ((sum >>> 2) & 3)]!);
  }
  return bytesOf(v).map(hex).join('');
}

export const myXxtea = {
  /** Turns a hexadecimal secret back into its text. The key has 16 letters. What is no secret gives an empty text. */
  xxtea_decrypt(secret: string, key: string): string {
    const v = wordsOf(Uint8Array.from(secret.match(/../g) ?? [], pair => Number.parseInt(pair, 16)));
    const [k, n] = [keyOf(key), v.length];
    if (n < 2) return '';
    let y = v[0]!;
    for (let cycle = cyclesFor(n); cycle > 0; cycle--) {
      const sum = Math.imul(cycle, DELTA) >>> 0;
      for (let p = n - 1; p >= 0; p--) y = v[p]! -= mix(y, v[(p || n) - 1]!, sum, k[(p & 3) ^ ((sum >>> 2) & 3)]!);
    }
    const text = bytesOf(v).filter(byte => byte > 0);
    try {
      return decodeURIComponent(text.map(byte => `%${hex(byte)}`).join(''));
    } catch {
      return '';
    }
  },
};
