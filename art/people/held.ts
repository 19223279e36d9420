// Things that are carried or worn: icons, the small props that are drawn here ('draw:sword'), and drawings made elsewhere.
import { group, type Svg } from '../draw.ts';
import { boxOf } from '../render.ts';
import type { Drawing } from '../things/drawing.ts';
import { icon } from '../things/icons.ts';
import { unknown } from '../things/nearest.ts';
import type { Rows } from '../things/row.ts';
import { PROPS } from '../things/rows.ts';
import { anchorsOf, type Measures, type Piece } from './body.ts';
import { colour } from './garments.ts';
import { gesture, isGesture, rimmed } from './gestures.ts';
import type { HeldOptions } from './recipe.ts';
import { hand } from './skin.ts';

/** Where an icon is gripped, as a share of its width and height; the first match counts. */
const GRIPS: readonly (readonly [names: RegExp, grip: readonly [number, number]])[] = [
  [/bag|purse|bucket|basket|lantern|backpack|briefcase|luggage|bell/, [0.5, 0.06]],
  [/broom/, [0.66, 0.36]],
  [/tilted-right|dagger|kitchen-knife|guitar/, [0.2, 0.82]],
  [/tilted-left|lollipop|cooking|axe|hammer/, [0.8, 0.82]],
  [/paintbrush/, [0.68, 0.32]],
  [/balloon/, [0.42, 0.97]],
  [/umbrella|candle|torch|bouquet|rose|tulip|trophy|microphone|fan/, [0.5, 0.85]],
];
const USUAL_GRIP = [0.5, 0.66] as const;

const DRAWN: Rows = PROPS;

function drawnProp(name: string, { color, drawn = {} }: HeldOptions): Svg {
  const row = DRAWN[name.slice(5)];
  if (!row) throw unknown('thing to hold', name, Object.keys(DRAWN));
  const [usual, draw] = row;
  return draw(colour(color ?? usual), drawn, icon);
}

/** Fills a square, as icons do. */
function thing(what: string | Drawing, x: number, y: number, size: number, options: HeldOptions): Svg {
  const isName = typeof what === 'string';
  if (isName && !what.startsWith('draw:')) return icon(what, x, y, size);
  const svg = isName ? drawnProp(what, options) : what.svg();
  const box = boxOf(svg, 0);
  const scale = size / Math.max(box.width, box.height);
  const [left, top] = [x + size / 2 - (box.x + box.width / 2) * scale, y + size / 2 - (box.y + box.height / 2) * scale];
  return group(`translate(${left} ${top}) scale(${scale})`, svg);
}

/** As large as hands are, on the wrist. */
const HAND_SIZE = 62;
function ownHand(m: Measures, name: string, { at = 'handRight', dx = 0, dy = 0, turn = 0, flip, ...own }: HeldOptions) {
  const { bone, x, y, z } = anchorsOf(m)[at];
  const isOnWrist = bone.startsWith('held');
  const size = Math.min(own.size ?? HAND_SIZE, isOnWrist ? HAND_SIZE : Number.POSITIVE_INFINITY);
  const place = isOnWrist ? [x, y + size * (name.endsWith('handshake') ? 0.5 : 0.2)] : [x + dx, y + dy + size / 2];
  const svg = group(
    `translate(${place[0]} ${place[1]}) rotate(${isOnWrist ? 0 : turn}) scale(${flip ? -1 : 1} 1)`,
    (isOnWrist ? gesture : rimmed)(name, -size / 2, -size, size, m.skin),
  );
  return [{ bone, z: own.z ?? z + 2, svg }];
}

export function held(m: Measures, what: string | Drawing, options: HeldOptions = {}): Piece[] {
  const { at = 'handRight', dx = 0, dy = 0, turn = 0 } = options;
  if (isGesture(what)) return ownHand(m, what, options);
  const anchor = anchorsOf(m)[at];
  const { size = anchor.size, z = anchor.z } = options;
  const side = /^held(.)/.exec(anchor.bone)?.[1];
  const named = typeof what === 'string' ? GRIPS.find(([names]) => names.test(what))?.[1] : undefined;
  const [gx, gy] = options.grip ?? anchor.grip ?? (side ? (named ?? USUAL_GRIP) : [0.5, 0.5]);
  const inwards = (side === 'R' && gx > 0.65) || (side === 'L' && gx < 0.35); // held things point away from the body
  const place = `translate(${anchor.x + dx} ${anchor.y + dy}) rotate(${turn}) scale(${(options.flip ?? inwards) ? -1 : 1} 1)`;
  const svg = group(place, thing(what, -size * gx, -size * gy, size, options));
  return [{ bone: anchor.bone, z, svg }, ...(side ? [{ bone: `hand${side}`, z: 65, svg: hand(m) }] : [])];
}
