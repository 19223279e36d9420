// Doors and drawers, and the cases behind them.
import { dark, type Hex, light, rect, repeat, type Svg } from '../draw.ts';
import { block, knob, lineUp, NIGHT, type Put, shelved, swung } from './forms.ts';
import type { Options } from './row.ts';

interface Case {
  readonly doors?: number;
  readonly rows?: number;
  readonly y?: number;
  /** Draws the front of a door from the middle of its upper edge. */
  readonly front?: (x: number, y: number, w: number, h: number, door: number) => Svg;
}

/** A case with one or two doors: closed fronts, or shelves with things and the doors swung aside. */
export function cased(w: number, h: number, c: Hex, o: Options, put: Put, how: Case) {
  const { doors = 2, rows = 2, y = -14, front = () => '' } = how;
  const each = (w - 20) / doors;
  const left = 10 - w / 2;
  const top = y - h + 12;
  const back = block(w, h, dark(c, 0.12), 0, y, 10);
  if (o.open) {
    return (
      back +
      rect(left, top, w - 20, h - 22, dark(c, 0.5), 4) +
      shelved(0, y - 10, w - 20, h - 22, rows, o.inside ?? [], put, dark(c, 0.25)) +
      swung(8 - w / 2, y - 8, each, h - 18, c, -1) +
      (doors > 1 ? swung(w / 2 - 8, y - 8, each, h - 18, c, 1) : '')
    );
  }
  const door = (i: number) =>
    rect(left + i * each + 2, top, each - 4, h - 22, light(c, 0.1), 6) +
    front(left + (i + 0.5) * each, top, each, h - 22, i);
  return back + repeat(doors, door);
}

/** The panelled front of a wooden door. */
export const panels =
  (c: Hex): Case['front'] =>
  (x, y, w, h, door) =>
    rect(x - w / 2 + 16, y + 16, w - 32, h - 32, dark(c, 0.1), 5) + knob(x + (door ? -1 : 1) * (w / 2 - 15), y + h / 2);

export const doorway = (w: number, h: number, c: Hex, o: Options, face: Svg, leaves = 1) =>
  block(w + 28, h + 14, light(c, 0.55), 0, 0, 6) +
  (o.open
    ? block(w, h, o.beyond ?? NIGHT, 0, 0, 0) +
      swung(-w / 2, 0, w / leaves, h, c, -1) +
      (leaves > 1 ? swung(w / 2, 0, w / leaves, h, c, 1) : '')
    : block(w, h, c, 0, 0, 3) + face);

/** `n` drawers in a chest; `open` is the number of the one that is pulled out, from the top. */
export function drawers(w: number, h: number, n: number, c: Hex, o: Options, put: Put, x = 0, y = -12) {
  const high = (h - 12) / n;
  const left = x - w / 2;
  const drawer = (i: number) => {
    const top = y - h + 8 + i * high;
    if (Number(o.open) !== i + 1) {
      return (
        rect(left + 8, top, w - 16, high - 5, light(c, 0.1), 5) + rect(x - 17, top + high * 0.4, 34, 8, dark(c, 0.4), 4)
      );
    }
    const room = (w - 30) / (o.inside?.length ?? 1);
    return (
      rect(left + 8, top, w - 16, high - 5, dark(c, 0.6), 4) +
      lineUp(put, o.inside, x, top + high * 0.75, Math.min(high * 1.15, room)) +
      rect(left - 2, top + high * 0.42, w + 4, high * 0.86, light(c, 0.2), 6) +
      rect(x - 20, top + high * 0.74, 40, 9, dark(c, 0.45), 4)
    );
  };
  return block(w, h, dark(c, 0.14), x, y) + repeat(n, drawer);
}
