// Files from the network.

import type { Files } from '../assets.ts';
import { audio } from '../audio.ts';
import { PICTURE_SCALE, Texture } from '../picture.ts';

/** Reads files by addresses relative to `base`. */
export function webFiles(base: string): Files {
  const root = new URL(base, document.baseURI);
  const get = async (address: string) => {
    const answer = await fetch(new URL(address, root));
    if (!answer.ok) throw new Error(`${address}: ${answer.status} ${answer.statusText}`);
    return answer;
  };
  return {
    text: async address => (await get(address)).text(),
    async texture(address) {
      const blob = await (await get(address)).blob();
      const pixels = await createImageBitmap(blob, { premultiplyAlpha: 'premultiply' });
      return new Texture(address, pixels.width / PICTURE_SCALE, pixels.height / PICTURE_SCALE, pixels);
    },
    sound: async address => audio.speaker.decode(await (await get(address)).arrayBuffer()),
  };
}
