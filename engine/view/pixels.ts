// The pixels of textures on the graphics card.

import { ExtensionType, extensions, type GlTexture, ImageSource, Texture as PixiTexture } from 'pixi.js';
import type { Texture } from '../picture.ts';
import { decode, PictureFile } from './picture-file.ts';

/** Told when a picture has come back to the card, and has to be drawn again. */
export const returns = new Set<() => void>();

/** Comes to the card once. A card that has lost it since gets it from its file, a moment later. */
class PictureSource extends ImageSource {
  readonly #file: Blob;
  #isComing = false;

  constructor({ file, pixels }: PictureFile) {
    super({ resource: pixels, autoGenerateMipmaps: true });
    this.uploadMethodId = 'picture';
    this.#file = file;
  }

  async comeBack(): Promise<void> {
    if (this.#isComing) return;
    this.#isComing = true;
    try {
      this.resource = await decode(this.#file);
      this.update();
      for (const tell of returns) tell();
    } finally {
      this.#isComing = false;
    }
  }
}

extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'picture' },
  id: 'picture',
  upload(source: PictureSource, { target, internalFormat, format, type }: GlTexture, gl: WebGL2RenderingContext) {
    const pixels = source.resource as ImageBitmap;
    if (pixels.width > 0) {
      gl.texImage2D(target, 0, internalFormat, format, type, pixels);
      pixels.close();
    } else {
      gl.texImage2D(target, 0, internalFormat, 1, 1, 0, format, type, null);
      source.comeBack();
    }
  },
});

const textures = new WeakMap<Texture, PixiTexture>();

/** They leave the card when nobody has shown them for a while. */
export function pixelsOf(texture: Texture): PixiTexture {
  let pixels = textures.get(texture);
  if (!pixels) {
    const resource = texture.pixels as PictureFile | ImageBitmap | undefined;
    if (resource instanceof PictureFile) pixels = new PixiTexture({ source: new PictureSource(resource) });
    else if (resource) pixels = new PixiTexture({ source: new ImageSource({ resource, autoGenerateMipmaps: true }) });
    else pixels = PixiTexture.EMPTY;
    textures.set(texture, pixels);
  }
  return pixels;
}
