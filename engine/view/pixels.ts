// The pixels of textures on the graphics card.

import { ImageSource, Texture as PixiTexture } from 'pixi.js';
import type { Texture } from '../picture.ts';

const textures = new WeakMap<Texture, PixiTexture>();

/** They leave the card when nobody has shown them for a minute. */
export function pixelsOf(texture: Texture): PixiTexture {
  let pixels = textures.get(texture);
  if (!pixels) {
    const resource = texture.pixels as ImageBitmap | undefined;
    pixels = resource
      ? new PixiTexture({ source: new ImageSource({ resource, autoGenerateMipmaps: true }) })
      : PixiTexture.EMPTY;
    textures.set(texture, pixels);
  }
  return pixels;
}
