// The pixels of textures on the graphics card.

import {
  ExtensionType,
  extensions,
  type GlTexture,
  ImageSource,
  Texture as PixiTexture,
  type TextureSource,
  type WebGLRenderer,
} from 'pixi.js';
import type { Texture } from '../picture.ts';
import { decode, PictureFile } from './picture-file.ts';

/** Told when a picture has come back to the card, and has to be drawn again. */
export const returns = new Set<() => void>();

/** Comes to the card once. A card that has lost it since gets it from its file, a moment later. */
class PictureSource extends ImageSource {
  readonly #file: Blob;
  #isComing = false;
  #isGone = false;

  constructor({ file, pixels }: PictureFile) {
    super({ resource: pixels, autoGenerateMipmaps: true });
    this.uploadMethodId = 'picture';
    this.#file = file;
  }

  async comeBack(): Promise<void> {
    if (this.#isComing || this.#isGone) return;
    this.#isComing = true;
    try {
      this.resource = await decode(this.#file);
      this.update();
    } catch (error) {
      this.#isGone = true;
      console.warn('a picture stays empty:', error);
    }
    this.#isComing = false;
    for (const tell of returns) tell();
  }

  /** Whether the frame has to wait for it. */
  isMissing({ uid }: WebGLRenderer): boolean {
    return !this._gpuData[uid] && !this.#isGone;
  }
}

/** More at once would take a cheap phone several frames. */
const BYTES_IN_A_FRAME = 8_000_000;

/** Brings pictures to the card, some in each frame. True when all are there. */
export function bring(wanted: Iterable<TextureSource>, renderer: WebGLRenderer): boolean {
  let [bytes, isWhole] = [0, true];
  for (const source of wanted) {
    if (!(source instanceof PictureSource) || !source.isMissing(renderer)) continue;
    const size = source.pixelWidth * source.pixelHeight * 4;
    const { width } = source.resource as ImageBitmap;
    if (width === 0) source.comeBack();
    if (width === 0 || (bytes > 0 && bytes + size > BYTES_IN_A_FRAME)) {
      isWhole = false;
      continue;
    }
    bytes += size;
    renderer.texture.initSource(source);
  }
  return isWhole;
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
