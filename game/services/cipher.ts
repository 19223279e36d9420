// AES-128 in CBC mode with PKCS#7 padding, as the operations server speaks to iOS apps. Browsers have a cipher of their
// own on secure pages only, and an app may show its page from anywhere.

import { cbc } from '@noble/ciphers/aes.js';

/** Where no others are set: see VITE_LAUNCH_KEY in the README. */
export const USUAL_KEY = 'Hq7TzvN2kWc4RmYe';
export const USUAL_IV = 'Lb5sVx8DgPt3KaWu';

const bytesOf = (text: string) => new TextEncoder().encode(text);

/** Enciphers a record as Base64. */
export function qttS(record: unknown, key: string, iv: string): string {
  return btoa(String.fromCharCode(...cbc(bytesOf(key), bytesOf(iv)).encrypt(bytesOf(JSON.stringify(record)))));
}

/** The text behind a Base64 secret. A wrong key and a broken secret are errors. */
export function qttUS(secret: string, key: string, iv: string): string {
  const bytes = Uint8Array.from(atob(secret), sign => sign.charCodeAt(0));
  return new TextDecoder('utf-8', { fatal: true }).decode(cbc(bytesOf(key), bytesOf(iv)).decrypt(bytes));
}
