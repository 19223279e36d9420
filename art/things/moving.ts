// Things that move by themselves: a door that slams, a lamp that swings, a claw that strikes.
import type { Character, Picture } from '../people/assemble.ts';
import type { Moves, Track } from '../people/motions.ts';
import { type Drawing, lazy } from './drawing.ts';
import { drawProp, type PropName } from './props.ts';

/** A figure's ground line; things stand on it as people do. */
const GROUND = 560;

type XY = readonly [number, number];
interface ThingMotion extends Moves {
  readonly seconds: number;
  readonly once?: true;
  /** Turns and grows about its middle and not about its foot. */
  readonly middle?: true;
}
/** Evenly spaced keys. */
const keys = <V>(...values: readonly V[]): Track<V> =>
  values.map((value, i) => [i / (values.length - 1), value] as const);
const sizes = (...scales: readonly number[]) => keys<XY>(...scales.map((s): XY => [s, s]));
const places = (...xy: readonly XY[]) => keys<XY>(...xy);

export const THING_MOTIONS = {
  still: { seconds: 1 },
  sway: { seconds: 2.4, rotate: keys(0, 4, 0, -4, 0) },
  swing: { seconds: 1.6, rotate: keys(0, 18, 0, -18, 0) },
  float: { seconds: 2.4, move: places([0, 0], [0, -14], [0, 0], [0, 10], [0, 0]) },
  beat: { seconds: 0.9, middle: true, scale: sizes(1, 1.12, 1) },
  /** Goes out for a moment. */
  blink: {
    seconds: 0.8,
    middle: true,
    scale: [
      [0, [1, 1]],
      [0.5, [1, 1]],
      [0.51, [0, 0]],
      [0.99, [0, 0]],
      [1, [1, 1]],
    ],
  },
  shake: { seconds: 0.4, move: places([0, 0], [7, 0], [-7, 0], [7, 0], [-7, 0], [0, 0]) },
  hop: { seconds: 0.8, move: places([0, 0], [0, -40], [0, 0], [0, 0]) },
  spin: {
    seconds: 1.2,
    middle: true,
    rotate: [
      [0, 0],
      [1, 360],
    ],
  },
  rub: { seconds: 0.5, move: places([0, 0], [34, -10], [0, 0], [-34, 10], [0, 0]), rotate: keys(0, 8, 0, -8, 0) },
  // These play once and stay as they end.
  /** Gets hold of something, shakes it loose and pulls it out. */
  pluck: {
    seconds: 1,
    once: true,
    move: [
      [0, [0, 0]],
      [0.15, [6, -4]],
      [0.3, [-6, 4]],
      [0.45, [6, -4]],
      [0.55, [0, 0]],
      [1, [150, -240]],
    ],
  },
  /** Touches lightly, three times. */
  dab: { seconds: 0.9, once: true, move: places([40, -40], [0, 0], [20, -20], [0, 0], [20, -20], [0, 0], [40, -40]) },
  pop: { seconds: 0.5, once: true, middle: true, scale: sizes(0, 1.2, 0.94, 1) },
  vanish: { seconds: 0.4, once: true, middle: true, scale: sizes(1, 1.1, 0) },
  /** Comes up, is looked at, and goes. */
  peep: {
    seconds: 2.1,
    once: true,
    middle: true,
    scale: [
      [0, [0, 0]],
      [0.14, [1, 1]],
      [0.95, [1, 1]],
      [1, [0, 0]],
    ],
  },
  /** Whirls into something. */
  whirl: { seconds: 0.8, once: true, middle: true, scale: sizes(1, 0.7, 0.3, 0), rotate: keys(0, 360, 720, 360) },
  strike: { seconds: 0.6, once: true, middle: true, scale: sizes(2.4, 1, 1, 1), rotate: keys(-14, 0, 3, 0) },
  drop: { seconds: 0.7, once: true, move: places([0, -700], [0, 0], [0, -34], [0, 0]) },
  rise: { seconds: 0.9, once: true, move: places([0, 0], [0, -700]) },
  fallOff: { seconds: 0.9, once: true, move: places([0, 0], [0, -24], [0, 1100]), rotate: keys(0, -6, 40) },
  fallOver: { seconds: 0.8, once: true, rotate: keys(0, 30, 84, 90) },
  leaveLeft: { seconds: 1.2, once: true, move: places([0, 0], [-900, 0]) },
  leaveRight: { seconds: 1.2, once: true, move: places([0, 0], [900, 0]) },
  comeLeft: { seconds: 1.2, once: true, move: places([900, 0], [0, 0]) },
  comeRight: { seconds: 1.2, once: true, move: places([-900, 0], [0, 0]) },
} satisfies Record<string, ThingMotion>;
export type ThingMotionName = keyof typeof THING_MOTIONS;

/** An animation, and which of the thing's pictures it shows while it runs. */
interface ThingAct<Slots extends string = string> {
  readonly motion?: ThingMotionName;
  readonly seconds?: number;
  readonly shows?: readonly Slots[];
  readonly hides?: readonly Slots[];
}
type Layer =
  | Drawing
  | PropName
  | { readonly what: Drawing | PropName; readonly hidden?: boolean; readonly at?: XY; readonly scale?: number };

export interface ThingRecipe<Acts extends string = string, Slots extends string = string> {
  readonly things: { readonly [S in Slots]: Layer };
  readonly animations: { readonly [A in Acts]: ThingAct<Slots> };
}

/**
 * `moving({ shut: 'door', open: { what: drawProp('door', { open: 1 }), hidden: true } }, { animation: 'shake' })`.
 * Pictures lie on each other in this order and stand on the same spot unless they say `at`.
 */
export const moving = <const Slots extends string, const Acts extends string = 'animation'>(
  things: { readonly [S in Slots]: Layer },
  acts: { readonly [A in Acts]: ThingMotionName | ThingAct<NoInfer<Slots>> } = { animation: 'still' } as never,
): ThingRecipe<Acts, Slots> => ({
  things,
  animations: Object.fromEntries(
    Object.entries(acts).map(([name, act]) => [name, typeof act === 'string' ? { motion: act } : act]),
  ) as ThingRecipe<Acts, Slots>['animations'],
});

const layerOf = (layer: Layer) => {
  const whole = typeof layer === 'object' && 'what' in layer ? layer : { what: layer };
  const { what, hidden = false, at = [0, 0], scale = 1 } = whole;
  return { art: typeof what === 'string' ? drawProp(what) : what, hidden, at, scale };
};

/** Everything that a skeletal player needs. */
export function makeThing({ things, animations }: ThingRecipe): Character {
  const layers = Object.entries(things).map(([slot, layer]) => ({ slot, ...layerOf(layer) }));
  const pictures = lazy(() =>
    layers.map(({ slot, art, hidden, at: [x, y], scale }, z): Picture => {
      const box = art.box();
      const moved = {
        x: box.x * scale + x,
        y: box.y * scale + y + GROUND,
        width: box.width * scale,
        height: box.height * scale,
      };
      const svg = `<g transform="translate(${x} ${y + GROUND}) scale(${scale})">${art.svg()}</g>`;
      return { name: slot, slot, bone: 'foot', z, hidden, svg, box: moved };
    }),
  );
  const isInTheAir = layers.every(({ art }) => art.shadowless);
  const middle = lazy(() => {
    const boxes = pictures().map(picture => picture.box);
    const top = Math.min(...boxes.map(box => box.y));
    const bottom = Math.max(...boxes.map(box => box.y + box.height));
    return (top + bottom) / 2;
  });
  return {
    slotNames: Object.keys(things),
    get bones() {
      return [
        { name: 'middle', parent: null, x: 0, y: middle() },
        { name: 'foot', parent: 'middle', x: 0, y: GROUND },
      ];
    },
    anchors: {} as Character['anchors'],
    get slots() {
      return pictures();
    },
    animations: Object.fromEntries(
      Object.entries(animations).map(([name, { motion = 'still', seconds, shows = [], hides = [] }]) => {
        const { once, middle, seconds: usual, ...moves }: ThingMotion = THING_MOTIONS[motion];
        const slots = {
          ...Object.fromEntries(hides.map(slot => [slot, 0])),
          ...Object.fromEntries(shows.map(slot => [slot, 1])),
        };
        return [
          name,
          {
            seconds: seconds ?? usual,
            loop: !once,
            ...(isInTheAir && { hangs: true as const }),
            slots: slots as Record<string, 0 | 1>,
            bones: { [middle ? 'middle' : 'foot']: moves },
          },
        ];
      }),
    ),
  };
}
