// The block cipher of texts that lie in a build, and are not to be found by everybody who looks into it.

const DELTA = 0x9e3779b9;

const wordsOf = (bytes: Uint8Array): Uint32Array => {
  const words = new Uint32Array(Math.ceil(bytes.length / 4));
  for (const [i, byte] of bytes.entries()) words[i >> 2]! |= byte << ((i & 3) * 8);
  return words;
};

export const myXxtea = {
  /** Turns a hexadecimal secret back into its text. The key has 16 letters. What is no secret gives an empty text. */
  xxtea_decrypt(secret: string, key: string): string {
    const v = wordsOf(Uint8Array.from(secret.match(/../g) ?? [], pair => Number.parseInt(pair, 16)));
    const k = wordsOf(Uint8Array.from(key.padEnd(16, '\0').slice(0, 16), sign => sign.charCodeAt(0)));
    const n = v.length;
    if (n < 2) return '';
    let y = v[0]!;
    for (let sum = Math.imul(6 + Math.floor(52 / n), DELTA) >>> 0; sum !== 0; sum = (sum - DELTA) >>> 0) {
      const e = (sum >>> 2) & 3;
      for (let p = n - 1; p >= 0; p--) {
        const z = v[p > 0 ? p - 1 : n - 1]!;
        const mix = (((z >>> 5) ^ (y << 2)) + ((y >>> 3) ^ (z << 4))) ^ ((sum ^ y) + (k[(p & 3) ^ e]! ^ z));
        y = v[p] = v[p]! - mix;
      }
    }
    const escaped = [...v]
      .flatMap(word => [0, 8, 16, 24].map(shift => (word >>> shift) & 255))
      .filter(byte => byte > 0);
    try {
      return decodeURIComponent(escaped.map(byte => `%${byte.toString(16).padStart(2, '0')}`).join(''));
    } catch {
      return '';
    }
  },
};
