export const decode = (file: Blob) => createImageBitmap(file, { premultiplyAlpha: 'premultiply' });

/** A picture file. Its pixels are in the memory only until the card has them: there they take it twice. */
export class PictureFile {
  readonly file: Blob;
  readonly pixels: ImageBitmap;
  constructor(file: Blob, pixels: ImageBitmap) {
    this.file = file;
    this.pixels = pixels;
  }
}
