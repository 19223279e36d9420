// Files from the network.

import type { Files } from '../assets.ts';
import { audio } from '../audio.ts';
import { PICTURE_SCALE, Texture } from '../picture.ts';

/** A line that brings nothing for so long is dead. A slow one may take its time. */
const LONGEST_SILENCE_MS = 15_000;

/** Reads a file to its end, and fails when nothing comes any more. */
async function read(address: URL): Promise<Blob> {
  const line = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  const listen = () => {
    clearTimeout(silence);
    silence = setTimeout(() => line.abort(new Error(`${address}: no answer`)), LONGEST_SILENCE_MS);
  };
  listen();
  try {
    const answer = await fetch(address, { signal: line.signal });
    if (!answer.ok) throw new Error(`${address}: ${answer.status} ${answer.statusText}`);
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    const reader = answer.body!.getReader();
    for (let next = await reader.read(); !next.done; next = await reader.read()) {
      pieces.push(next.value);
      listen();
    }
    return new Blob(pieces, { type: answer.headers.get('Content-Type') ?? '' });
  } finally {
    clearTimeout(silence);
  }
}

/** Reads files by addresses relative to `base`. */
export function webFiles(base: string): Files {
  const root = new URL(base, document.baseURI);
  const get = (address: string) => read(new URL(address, root));
  return {
    text: async address => (await get(address)).text(),
    async texture(address) {
      const pixels = await createImageBitmap(await get(address), { premultiplyAlpha: 'premultiply' });
      return new Texture(address, pixels.width / PICTURE_SCALE, pixels.height / PICTURE_SCALE, pixels);
    },
    sound: async address => audio.speaker.decode(await (await get(address)).arrayBuffer()),
  };
}
