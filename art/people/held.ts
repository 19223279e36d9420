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

type Grip = readonly [x: number, y: number];
const grips = (x: number, y: number, names: string) => names.split(/\s+/).map(name => [name, [x, y]] as const);
/** Where things are gripped, as a share of the square that they fill. All others are held a little below their middle. */
const GRIPS: ReadonlyMap<string, Grip> = new Map([
  // They hang down.
  ...grips(0.5, 0.14, 'backpack basket bell birdcage coatHanger handbag kettle luggage magnet money-bag plunger'),
  ...grips(0.5, 0.14, 'sack wovenBag'),
  ...grips(0.5, 0.2, 'briefcase bucket purse red-paper-lantern rubbishBag scrubBrush toolbox'),
  ...grips(0.5, 0.04, 'suitcase'),
  ...grips(0.3, 0.14, 'plasticBag shopping-bags'),
  // They stand up.
  ...grips(0.5, 0.85, 'candle cocktail-glass fan featherFan hollow-red-circle placard popsicle ring ring-buoy rose'),
  ...grips(0.5, 0.85, 'sign soft-ice-cream sunflower trophy tulip umbrella umbrella-with-rain-drops wine-glass'),
  ...grips(0.27, 0.95, 'balloon'),
  ...grips(0.1, 0.8, 'triangular-flag'),
  // By the middle.
  ...grips(0.5, 0.5, 'barbell dumbbell folding-hand-fan handcuffs scissors thermometer'),
  ...grips(0.38, 0.6, 'hoe magicStaff mop rake shovel spear'),
  ...grips(0.44, 0.65, 'glaive ringStaff'),
  // By the handle at the lower left, the lower right, the right, the upper right, the upper left.
  ...grips(0.25, 0.76, 'baguette-bread baseballBat browPencil crayon crowbar curlingIron dustpan feather'),
  ...grips(0.25, 0.76, 'featherDuster flute guitar hairpin herb magic-wand magnifying-glass-tilted-right match'),
  ...grips(0.25, 0.76, 'microphone peachSword pen pencil pliers razor rollingPin sewing-needle sickle sparkler'),
  ...grips(0.25, 0.76, 'stick swatter sword tanghulu whip whisk writingBrush'),
  ...grips(0.2, 0.7, 'fishingRod'),
  ...grips(0.39, 0.8, 'backScratcher chopsticks cottonCandy floss landingNet palmFan roundFan selfieStick'),
  ...grips(0.76, 0.78, 'axe bouquet carpentry-saw cooking dango drill flashlight hairDryer hammer lollipop magnifier'),
  ...grips(0.76, 0.78, 'magnifying-glass-tilted-left massager oden screwdriver spoon toothbrush water-pistol wrench'),
  ...grips(0.85, 0.45, 'pan telescope'),
  ...grips(
    0.74,
    0.26,
    'bow-and-arrow broom cricket-game dagger key ladle old-key paintbrush shower spatula white-cane',
  ),
  ...grips(0.2, 0.2, 'closed-umbrella kitchen-knife'),
]);
/** Of the height. */
const BELOW_MIDDLE = 0.16;

const DRAWN: Rows = PROPS;

function drawnProp(name: string, { color, drawn = {} }: HeldOptions): Svg {
  const row = DRAWN[name.slice(5)];
  if (!row) throw unknown('thing to hold', name, Object.keys(DRAWN));
  const [usual, draw] = row;
  return draw(colour(color ?? usual), drawn, icon);
}

/** Fills a square, as icons do; its grip is at 0,0. */
function thing(what: string | Drawing, size: number, grip: Grip | undefined, options: HeldOptions): Svg {
  const isIcon = typeof what === 'string' && !what.startsWith('draw:');
  const svg = isIcon ? icon(what, 0, 0, size) : typeof what === 'string' ? drawnProp(what, options) : what.svg();
  const { x, y, width, height } = isIcon ? { x: 0, y: 0, width: size, height: size } : boxOf(svg, 0);
  const scale = size / Math.max(width, height);
  const [across, down] = grip ? grip.map(share => (share - 0.5) * size) : [0, BELOW_MIDDLE * height * scale];
  return group(
    `translate(${-across! - (x + width / 2) * scale} ${-down! - (y + height / 2) * scale}) scale(${scale})`,
    svg,
  );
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

/** Where a thing with a handle is gripped. */
export const gripOf = (what: string | Drawing): Grip | undefined =>
  GRIPS.get((typeof what === 'string' ? what : what.shows)?.replace(/^\w+:/, '') ?? '');

export function held(m: Measures, what: string | Drawing, options: HeldOptions = {}): Piece[] {
  const { at = 'handRight', dx = 0, dy = 0, turn = 0 } = options;
  if (isGesture(what)) return ownHand(m, what, options);
  const anchor = anchorsOf(m)[at];
  const { size = anchor.size, z = anchor.z } = options;
  const side = /^held(.)/.exec(anchor.bone)?.[1];
  const grip = options.grip ?? anchor.grip ?? (side ? gripOf(what) : [0.5, 0.5]);
  const inwards = grip && ((side === 'R' && grip[0] > 0.5) || (side === 'L' && grip[0] < 0.5)); // held things point away from the body
  const place = `translate(${anchor.x + dx} ${anchor.y + dy}) rotate(${turn}) scale(${(options.flip ?? inwards) ? -1 : 1} 1)`;
  const svg = group(place, thing(what, size, grip, options));
  return [{ bone: anchor.bone, z, svg }, ...(side ? [{ bone: `hand${side}`, z: 65, svg: hand(m) }] : [])];
}
