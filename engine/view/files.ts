// Files from the network.

import type { Files } from '../assets.ts';
import { audio } from '../audio.ts';
import { PICTURE_SCALE, Texture } from '../picture.ts';
import { decode, PictureFile } from './picture-file.ts';

/** A line that brings nothing for so long is dead. A slow one may take its time. */
const LONGEST_SILENCE_MS = 15_000;
/** When anything last came. A browser asks for a few files at a time, and the others wait for their turn. */
let heardAt = 0;

/**
 * Reads a file to its end, and fails when nothing comes any more. An old kind of request, but a picture read by it does not
 * pass through the page on its way to the decoder.
 */
function read<T>(address: URL, kind: XMLHttpRequestResponseType): Promise<T> {
  return new Promise((resolve, reject) => {
    const line = new XMLHttpRequest();
    let silence: ReturnType<typeof setTimeout> | undefined;
    const fail = (why: string) => reject(new Error(`${address}: ${why}`));
    const begun = performance.now();
    const listen = () => {
      const left = Math.max(begun, heardAt) + LONGEST_SILENCE_MS - performance.now();
      if (left > 0) {
        silence = setTimeout(listen, left);
        return;
      }
      fail('no answer');
      line.abort();
    };
    const hear = () => void (heardAt = performance.now());
    line.onprogress = hear;
    line.onload = () => {
      hear();
      if (line.status >= 200 && line.status < 300) resolve(line.response);
      else fail(`${line.status} ${line.statusText}`);
    };
    line.onerror = () => fail('the line is broken');
    line.onloadend = () => clearTimeout(silence);
    line.open('GET', address);
    line.responseType = kind;
    line.send();
    listen();
  });
}

/** Reads files by addresses relative to `base`. */
export function webFiles(base: string): Files {
  const root = new URL(base, document.baseURI);
  const get = <T>(address: string, kind: XMLHttpRequestResponseType) => read<T>(new URL(address, root), kind);
  return {
    text: address => get(address, 'text'),
    async texture(address) {
      const file = await get<Blob>(address, 'blob');
      const pixels = await decode(file);
      const { width, height } = pixels;
      return new Texture(address, width / PICTURE_SCALE, height / PICTURE_SCALE, new PictureFile(file, pixels));
    },
    sound: async address => audio.speaker.decode(await get(address, 'arraybuffer')),
  };
}
