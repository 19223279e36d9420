// Counts in a page what a phone pays for it. Runs in the page, before the game.

export interface Meter {
  /** Bytes of pictures on the card. */
  card: number;
  /** Bytes of decoded pictures outside of it. */
  decoded: number;
  /** Frames that have gone by, and those of them in which something was drawn. */
  frames: number;
  drawn: number;
  /** The most bytes that went to the card in one frame. */
  mostAtOnce: number;
  /** The longest task, in milliseconds. */
  longestTask: number;
}
declare global {
  var meter: Meter;
}

export function countInPage(): void {
  const meter: Meter = { card: 0, decoded: 0, frames: 0, drawn: 0, mostAtOnce: 0, longestTask: 0 };
  globalThis.meter = meter;

  new PerformanceObserver(list => {
    for (const { duration } of list.getEntries()) meter.longestTask = Math.max(meter.longestTask, duration);
  }).observe({ type: 'longtask', buffered: true });

  let atOnce = 0;
  let hasDrawn = false;
  const count = () => {
    meter.mostAtOnce = Math.max(meter.mostAtOnce, atOnce);
    meter.frames++;
    if (hasDrawn) meter.drawn++;
    atOnce = 0;
    hasDrawn = false;
    requestAnimationFrame(count);
  };
  requestAnimationFrame(count);

  const sizes = new WeakMap<WebGLTexture, number>();
  let bound: WebGLTexture | null = null;
  const keep = (texture: WebGLTexture | null, bytes: number) => {
    if (!texture) return;
    meter.card += bytes - (sizes.get(texture) ?? 0);
    sizes.set(texture, bytes);
  };
  const card = WebGL2RenderingContext.prototype as unknown as Record<string, (...all: never[]) => unknown>;
  const watch = (name: string, look: (...all: never[]) => void) => {
    const real = card[name]!;
    card[name] = function (this: unknown, ...all: never[]) {
      look(...all);
      return real.apply(this, all);
    };
  };
  watch('bindTexture', (_: number, texture: WebGLTexture | null) => void (bound = texture));
  watch('deleteTexture', (texture: WebGLTexture | null) => keep(texture, 0));
  watch('texImage2D', (_: number, level: number, ...rest: unknown[]) => {
    const picture = rest.at(-1) as { width: number; height: number } | null;
    const [width, height] = rest.length > 4 ? (rest.slice(1, 3) as number[]) : [picture!.width, picture!.height];
    const bytes = width! * height! * 4;
    if (level === 0) keep(bound, bytes);
    if (picture) atOnce += bytes;
  });
  watch('texSubImage2D', (...all: unknown[]) => {
    const picture = all.at(-1) as { width: number; height: number } | null;
    if (picture?.width) atOnce += picture.width * picture.height * 4;
  });
  watch('generateMipmap', () => keep(bound, ((sizes.get(bound!) ?? 0) * 4) / 3));
  for (const name of ['drawElements', 'drawArrays', 'drawElementsInstanced']) watch(name, () => void (hasDrawn = true));

  const gone = new FinalizationRegistry<number>(bytes => void (meter.decoded -= bytes));
  const decode = globalThis.createImageBitmap;
  globalThis.createImageBitmap = (async (...all: [ImageBitmapSource]) => {
    const pixels = await decode(...all);
    const bytes = pixels.width * pixels.height * 4;
    meter.decoded += bytes;
    gone.register(pixels, bytes, pixels);
    const close = pixels.close.bind(pixels);
    pixels.close = () => {
      if (pixels.width > 0) meter.decoded -= bytes;
      gone.unregister(pixels);
      close();
    };
    return pixels;
  }) as typeof createImageBitmap;
}
