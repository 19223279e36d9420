// AES-128 in CBC mode, as the operations server speaks to iOS apps. Browsers have it on secure pages only.

const bytesOf = (text: string) => new TextEncoder().encode(text);

const keyOf = (key: string, use: 'encrypt' | 'decrypt') =>
  crypto.subtle.importKey('raw', bytesOf(key), 'AES-CBC', false, [use]);

/** Enciphers a record as Base64. */
export async function qttS(record: unknown, key: string, iv: string): Promise<string> {
  const plain = bytesOf(JSON.stringify(record));
  const secret = await crypto.subtle.encrypt({ name: 'AES-CBC', iv: bytesOf(iv) }, await keyOf(key, 'encrypt'), plain);
  return btoa(String.fromCharCode(...new Uint8Array(secret)));
}

/** The text behind a Base64 secret. A wrong key or a broken secret fails the promise. */
export async function qttUS(secret: string, key: string, iv: string): Promise<string> {
  const bytes = Uint8Array.from(atob(secret), sign => sign.charCodeAt(0));
  const plain = await crypto.subtle.decrypt({ name: 'AES-CBC', iv: bytesOf(iv) }, await keyOf(key, 'decrypt'), bytes);
  return new TextDecoder().decode(plain);
}
