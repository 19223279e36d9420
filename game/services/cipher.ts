// AES-128 in CBC mode with PKCS#7 padding, as the operations server speaks to iOS apps. Browsers have a cipher of their
// own on secure pages only, and an app may show its page from anywhere.

const BLOCK = 16;
const ROUNDS = 10;

/** Multiplication in the field of the cipher, GF(2^8). */
function times(a: number, b: number): number {
  let product = 0;
  for (; b > 0; b >>= 1) {
    if (b & 1) product ^= a;
    a = (a << 1) ^ (a & 0x80 ? 0x11b : 0);
  }
  return product;
}

const SUBSTITUTES = new Uint8Array(256);
const ORIGINALS = new Uint8Array(256);
for (let byte = 0; byte < 256; byte++) {
  let inverse = byte; // to the power of 254
  for (let i = 0; i < 6; i++) inverse = times(times(inverse, inverse), byte);
  inverse = times(inverse, inverse);
  let turned = inverse * 0x101; // a copy beside it, so bits that leave on one side come back on the other
  turned = inverse ^ (turned >> 4) ^ (turned >> 5) ^ (turned >> 6) ^ (turned >> 7) ^ 0x63;
  SUBSTITUTES[byte] = turned;
  ORIGINALS[SUBSTITUTES[byte]!] = byte;
}

/** One key of 16 bytes for each round, and one before the first. */
function keysOf(key: string): Uint8Array {
  const keys = new Uint8Array(BLOCK * (ROUNDS + 1));
  keys.set(bytesOf(key).subarray(0, BLOCK));
  for (let i = BLOCK, constant = 1; i < keys.length; i += 4) {
    let word = [...keys.subarray(i - 4, i)];
    if (i % BLOCK === 0) {
      word = [1, 2, 3, 0].map(from => SUBSTITUTES[word[from]!]!);
      word[0]! ^= constant;
      constant = times(constant, 2);
    }
    for (const [j, byte] of word.entries()) keys[i + j] = keys[i + j - BLOCK]! ^ byte;
  }
  return keys;
}

/** Each column of four bytes by the rows of a circular matrix, which begins with these numbers. */
function mix(state: Uint8Array, row: readonly number[]): void {
  for (let column = 0; column < BLOCK; column += 4) {
    const old = state.slice(column, column + 4);
    for (let i = 0; i < 4; i++)
      state[column + i] = old.reduce((sum, byte, j) => sum ^ times(byte, row[(j - i + 4) % 4]!), 0);
  }
}

const add = (state: Uint8Array, other: Uint8Array) => other.forEach((byte, i) => void (state[i]! ^= byte));
const roundKey = (keys: Uint8Array, round: number) => keys.subarray(round * BLOCK, (round + 1) * BLOCK);

function encipher(state: Uint8Array, keys: Uint8Array): void {
  add(state, roundKey(keys, 0));
  for (let round = 1; round <= ROUNDS; round++) {
    const old = state.slice();
    for (let i = 0; i < BLOCK; i++) state[i] = SUBSTITUTES[old[(i * 5) % BLOCK]!]!; // each row turns one step farther
    if (round < ROUNDS) mix(state, [2, 3, 1, 1]);
    add(state, roundKey(keys, round));
  }
}

function decipher(state: Uint8Array, keys: Uint8Array): void {
  for (let round = ROUNDS; round > 0; round--) {
    add(state, roundKey(keys, round));
    if (round < ROUNDS) mix(state, [14, 11, 13, 9]);
    const old = state.slice();
    for (let i = 0; i < BLOCK; i++) state[(i * 5) % BLOCK] = ORIGINALS[old[i]!]!;
  }
  add(state, roundKey(keys, 0));
}

const bytesOf = (text: string) => new TextEncoder().encode(text);

/** Enciphers a record as Base64. */
export function qttS(record: unknown, key: string, iv: string): string {
  const plain = bytesOf(JSON.stringify(record));
  const padding = BLOCK - (plain.length % BLOCK);
  const secret = new Uint8Array(plain.length + padding).fill(padding);
  secret.set(plain);
  const keys = keysOf(key);
  let before = bytesOf(iv);
  for (let i = 0; i < secret.length; i += BLOCK) {
    const block = secret.subarray(i, i + BLOCK);
    add(block, before);
    encipher(block, keys);
    before = block;
  }
  return btoa(String.fromCharCode(...secret));
}

/** The text behind a Base64 secret. A wrong key and a broken secret are errors. */
export function qttUS(secret: string, key: string, iv: string): string {
  const bytes = Uint8Array.from(atob(secret), sign => sign.charCodeAt(0));
  const keys = keysOf(key);
  let before = bytesOf(iv);
  for (let i = 0; i < bytes.length; i += BLOCK) {
    const block = bytes.subarray(i, i + BLOCK);
    const next = block.slice();
    decipher(block, keys);
    add(block, before);
    before = next;
  }
  const padding = bytes.at(-1) ?? 0;
  const isWhole = bytes.length % BLOCK === 0 && padding > 0 && padding <= BLOCK;
  if (!isWhole || bytes.subarray(-padding).some(byte => byte !== padding)) throw new Error('the secret is broken');
  return new TextDecoder('utf-8', { fatal: true }).decode(bytes.subarray(0, -padding));
}
