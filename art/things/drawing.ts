// Pictures as values: a scene holds them, and nobody draws them before somebody looks.
import type { Svg } from '../draw.ts';
import { boxOf, type ViewBox } from '../render.ts';

export interface Drawing {
  readonly svg: () => Svg;
  /** The area that it covers, in its own coordinates, y down. */
  readonly box: () => ViewBox;
  /** The area of the same thing while it is shut: it opens on the spot, and stays as large as it was. */
  readonly shut?: () => ViewBox;
  /** The prop or icon that it shows. */
  readonly shows?: string;
  /** In somebody's hand, on his clothes, in the air or round a thing: throws no shadow on the floor. */
  readonly shadowless?: true;
}

/** Calls `make` once, when the value is first wanted. */
export function lazy<Value>(make: () => Value): () => Value {
  let made: { value: Value } | undefined;
  return () => (made ??= { value: make() }).value;
}

export const drawing = (make: () => Svg, measure?: () => ViewBox): Drawing => {
  const svg = lazy(make);
  return { svg, box: lazy(measure ?? (() => boxOf(svg()))) };
};

const known = new Map<string, Drawing>();
/** The same words give the same drawing, so that a picture which many scenes use is drawn once. */
export function shared<D extends Drawing>(words: readonly unknown[], make: () => D): D {
  const key = JSON.stringify(words);
  const found = known.get(key) ?? make();
  known.set(key, found);
  return found as D;
}
