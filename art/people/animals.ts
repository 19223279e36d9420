// Animals: the same output as people, and the same moods, motions, hats and clothes. An animal is a row in ANIMALS.
import { dark, dot, flip, group, INK, line, mirrored, oval, pair, type Svg, scatter, shape } from '../draw.ts';
import { assembled, type Character, type Drawing, drawn, lazyPicture, type Moment, shown } from './assemble.ts';
import {
  bodyOf,
  type Coat,
  CREAM,
  FEET,
  folded,
  fourLegs,
  HIP,
  headOf,
  limbsOf,
  noseOf,
  TAIL,
  whiskers,
} from './beast.ts';
import { type Body, GROUND, measure } from './body.ts';
import { figure } from './character.ts';
import { type Colour, colour } from './garments.ts';
import type { Tracks } from './motion.ts';
import type { Moves } from './motions.ts';
import type { Layer, Recipe } from './recipe.ts';

const PINK = '#ffa3b8';

/** Tigers and leopards look alike but for their coats. */
const BIG_CAT = {
  belly: '#fff6ea',
  ears: 'round',
  ear: '#fff6ea',
  muzzle: 'small',
  nose: '#e0566f',
  tail: 'thin',
} as const;

export const ANIMALS = {
  dog: {
    fur: '#e0a25c',
    belly: CREAM,
    over: a => folded(dark(a.fur, 0.35)),
    muzzle: 'small',
    nose: INK,
    tail: 'wag',
    marks: a => oval(25, 2, 26, 28, dark(a.fur, 0.28)),
  },
  cat: {
    fur: '#ffa23d',
    belly: CREAM,
    ears: 'pointed',
    ear: PINK,
    muzzle: 'small',
    nose: '#f2708a',
    tail: 'thin',
    marks: a =>
      [-15, 0, 15]
        .map(x =>
          line(
            [
              [x, -58 + Math.abs(x) * 0.2],
              [x * 0.8, -38],
            ],
            dark(a.fur, 0.3),
            8,
          ),
        )
        .join('') + whiskers(dark(a.fur, 0.45)),
  },
  pig: {
    fur: '#ff9db5',
    belly: '#ffc4d2',
    ears: 'flap',
    ear: '#f2708a',
    nose: '#ff6f94',
    noseShape: 'snout',
    tail: 'curl',
    build: 'fat',
  },
  bear: {
    fur: '#a9683c',
    belly: '#e8bd8c',
    ears: 'round',
    ear: '#e8bd8c',
    muzzle: 'small',
    nose: INK,
    tail: 'stub',
    build: 'fat',
  },
  panda: {
    fur: '#fbf8ff',
    belly: '#fbf8ff',
    lid: '#3b3145',
    limbs: '#3b3145',
    ears: 'round',
    earFur: '#3b3145',
    ear: '#57506b',
    nose: INK,
    tail: 'stub',
    build: 'fat',
    marks: () => pair(s => `<g transform="rotate(${s * 24} ${s * 27} 8)">${oval(s * 27, 9, 22, 27, '#3b3145')}</g>`),
  },
  sloth: {
    fur: '#a08a72',
    belly: '#d8c3a3',
    lid: '#5f4a3a',
    muzzle: 'mask',
    nose: '#4a3a30',
    build: 'fat',
    marks: () => pair(s => `<g transform="rotate(${s * -24} ${s * 33} 12)">${oval(s * 33, 12, 26, 15, '#5f4a3a')}</g>`),
  },
  rabbit: { fur: '#e9e0f5', belly: '#ffffff', ears: 'long', ear: PINK, muzzle: 'small', nose: '#f2708a', tail: 'stub' },
  fox: {
    fur: '#ff7a35',
    belly: '#fff6ea',
    head: 'cheeky',
    ears: 'pointed',
    ear: '#5a2f2a',
    muzzle: 'full',
    nose: INK,
    tail: 'bushy',
    limbs: '#e2602a',
  },
  wolf: {
    fur: '#8f93ad',
    belly: '#eef0f8',
    head: 'cheeky',
    ears: 'pointed',
    ear: '#5a5470',
    muzzle: 'full',
    nose: INK,
    tail: 'bushy',
  },
  monkey: {
    fur: '#a8643a',
    belly: '#ffd9ae',
    ears: 'side',
    ear: '#ffd9ae',
    muzzle: 'mask',
    nose: '#8a4f2d',
    noseShape: 'holes',
    tail: 'thin',
  },
  tiger: {
    fur: '#ffa62e',
    ...BIG_CAT,
    marks: () =>
      [-15, 0, 15]
        .map(x =>
          line(
            [
              [x, -58 + Math.abs(x) * 0.2],
              [x * 0.7, -34],
            ],
            INK,
            8,
          ),
        )
        .join('') +
      pair(
        s =>
          line(
            [
              [s * 62, 6],
              [s * 46, 10],
            ],
            INK,
            7,
          ) +
          line(
            [
              [s * 58, 26],
              [s * 44, 25],
            ],
            INK,
            7,
          ),
      ),
    stripes: INK,
  },
  leopard: {
    fur: '#ffc450',
    ...BIG_CAT,
    marks: () =>
      scatter('-34,-44,6 -12,-54,7 12,-54,7 34,-44,6 0,-38,5 -60,2,6 60,2,6 -56,24,5 56,24,5', ([x, y, r]) =>
        dot(x, y, r, '#7a4a26'),
      ),
    patches: '#7a4a26',
  },
  mouse: {
    fur: '#b3aec4',
    belly: '#f3eefb',
    ears: 'big',
    ear: PINK,
    muzzle: 'small',
    nose: '#f2708a',
    tail: 'thin',
    tailColour: PINK,
    marks: () => whiskers('#7a7391'),
  },
  cow: {
    fur: '#fdf8f4',
    belly: '#ffd6dc',
    limbs: '#e0d4e6',
    ears: 'cow',
    ear: PINK,
    nose: PINK,
    noseShape: 'snout',
    tail: 'tuft',
    build: 'fat',
    marks: () => shape('4,-60,0.3 40,-52 62,-14 56,12 30,26 8,6', '#4a3f5c'),
    patches: '#4a3f5c',
  },
  sheep: {
    fur: '#ffdcc8',
    belly: '#f3eefb',
    torso: '#f3eefb',
    limbs: '#5a4a5e',
    ears: 'cow',
    ear: PINK,
    nose: PINK,
    noseShape: 'holes',
    tail: 'stub',
    tailColour: '#f3eefb',
    over: () => scatter('-50,-34,19 -32,-54,23 0,-62,27 32,-54,23 50,-34,19', ([x, y, r]) => dot(x, y, r, '#f3eefb')),
  },
  horse: {
    fur: '#c07a45',
    belly: '#f0c79a',
    head: 'long',
    ears: 'small',
    ear: '#f0c79a',
    muzzle: 'long',
    nose: '#8a4f2d',
    noseShape: 'nostrils',
    tail: 'wag',
    tailColour: '#5a2f2a',
    crest: () => shape('-12,-78 -52,-56 -70,-4 -62,48,0.2 -40,20 -30,-40', '#5a2f2a'),
    over: () => shape('-16,-70 6,-82 24,-66 14,-38 0,-22,0 -8,-40', '#5a2f2a'),
  },
  frog: {
    fur: '#5fc46a',
    belly: '#e6f7b0',
    head: 'wide',
    crest: a => pair(s => dot(s * 30, -44, 25, a.fur)),
    nose: '#3f9a58',
    noseShape: 'holes',
  },
  turtle: {
    fur: '#a5cf62',
    belly: '#f3e6a2',
    nose: '#6f9c3c',
    noseShape: 'holes',
    tail: 'stub',
    shell: '#4c9a5b',
    build: 'fat',
  },
  dragon: {
    fur: '#2fb893',
    belly: '#ffe39a',
    ears: 'dragon',
    ear: '#ff9a3c',
    muzzle: 'full',
    nose: '#1f7d6a',
    noseShape: 'holes',
    tail: 'spiky',
    tip: '#ff9a3c',
    crest: () =>
      [-24, 0, 24]
        .map(x =>
          shape(
            [
              [x - 14, -52, 0],
              [x, -88 + Math.abs(x) * 0.3, 0],
              [x + 14, -52, 0],
            ],
            '#ff9a3c',
          ),
        )
        .join(''),
    marks: () => pair(s => line(flip('34,34 70,30 92,50 108,42', s), '#ffc83d', 6)),
  },
  dinosaur: {
    fur: '#6fc24f',
    belly: '#eaf7b5',
    head: 'wide',
    crest: () =>
      [-36, 0, 36]
        .map(x =>
          shape(
            [
              [x - 18, -44, 0],
              [x * 1.15, -86 + Math.abs(x) * 0.3, 0],
              [x + 18, -44, 0],
            ],
            '#ff8a3c',
          ),
        )
        .join(''),
    muzzle: 'full',
    nose: '#3f8a3a',
    noseShape: 'holes',
    tail: 'spiky',
    tip: '#ff8a3c',
    build: 'fat',
  },
  crocodile: {
    fur: '#5aa25c',
    belly: '#b4d68c',
    head: 'wide',
    crest: a => pair(s => dot(s * 30, -42, 26, a.fur)),
    muzzle: 'long',
    nose: '#3d7a48',
    noseShape: 'nostrils',
    over: () => pair(s => shape(flip('20,58,0 36,54,0 31,76,0.2', s), '#ffffff')),
    tail: 'spiky',
    tip: '#3d7a48',
    build: 'fat',
  },
  bird: {
    fur: '#4aa8f0',
    belly: '#fff3dc',
    plan: 'bird',
    crest: a =>
      [-16, 0, 16]
        .map(x =>
          line(
            [
              [0, -54],
              [x, -84],
            ],
            dark(a.fur, 0.2),
            9,
          ),
        )
        .join(''),
    nose: '#ffb02e',
    noseShape: 'beak',
    tail: 'feathers',
  },
  chicken: {
    fur: '#ffffff',
    belly: '#fff3dc',
    wing: '#e9e2f2',
    plan: 'bird',
    crest: () => scatter('-16,-66,14 4,-74,17 24,-64,13', ([x, y, r]) => dot(x, y, r, '#f2303f')),
    nose: '#ffb02e',
    noseShape: 'beak',
    tail: 'feathers',
  },
  duck: {
    fur: '#ffd23d',
    belly: '#fff0a8',
    plan: 'bird',
    crest: a => line('0,-56 8,-76 24,-78', a.fur, 9),
    nose: '#ff8a2e',
    noseShape: 'bill',
    tail: 'feathers',
  },
  snake: {
    fur: '#6fc24f',
    belly: '#f2f0a8',
    plan: 'snake',
    head: 'wide',
    nose: '#3f8a3a',
    noseShape: 'holes',
    marks: a => [-20, 4, 26].map((x, i) => oval(x, -40 - (i % 2) * 7, 9, 6, dark(a.fur, 0.25))).join(''),
  },
  fish: {
    fur: '#ff8a3c',
    belly: '#ffe0b0',
    plan: 'fish',
    head: 'wide',
    nose: '#ff8a3c',
    noseShape: 'none',
    marks: a => mirrored('0,22 60,18 52,48 0,62', a.belly),
  },
} satisfies Record<string, Coat>;
export type AnimalKind = keyof typeof ANIMALS;

export interface AnimalBody {
  readonly kind: AnimalKind;
  readonly color?: Colour;
  /** It was born without: a cock without his comb (`crest`), a cat without whiskers (`marks`). */
  readonly lacks?: 'crest' | 'ears' | 'marks' | 'tail' | 'wings';
  /** From the side, facing right, or from the left: on four legs, wearing only what sits on the head. */
  readonly view?: 'front' | 'side' | 'left';
}

// Shorter and rounder than people: bodies shrink towards the ground, heads grow from the chin.
const WIDE = 0.92;
const HIGH = 0.74;
const HEAD = 1.2;

/** A person's figure, dressed up as an animal. */
function beast(
  { kind, color, lacks, view = 'front' }: AnimalBody,
  slots: Recipe['slots'],
  acts: Recipe['animations'],
  id: string,
): Drawing {
  const row: Coat = ANIMALS[kind];
  const whole: Coat = { ...row, fur: color ? colour(color) : row.fur };
  const a = Object.fromEntries(Object.entries(whole).filter(([part]) => part !== lacks)) as unknown as Coat;
  const hasWings = lacks !== 'wings';
  const side = view !== 'front' && !a.plan;
  const fish = a.plan === 'fish';
  const skin = (a.lid ?? a.fur) as `#${string}`;
  const like: Body = { kind: 'boy', build: a.build ?? 'normal', skin };
  const m = measure(like);
  const browed = (layer: Layer): Layer => ('face' in layer ? { brow: dark(a.fur, 0.5), ...layer } : layer);
  const person = figure(
    like,
    Object.fromEntries(Object.entries(slots).map(([name, s]) => [name, browed(s)])),
    acts,
    id,
  );

  // Where a point of a person's body or head comes to lie.
  const chin: readonly [x: number, y: number] = side
    ? [96, 452]
    : [0, fish ? GROUND - 26 : GROUND - (GROUND - m.chin) * HIGH];
  const grown = side ? 1.08 : HEAD;
  const low = (x: number, y: number) => ({ x: x * WIDE, y: GROUND - (GROUND - y) * HIGH });
  const high = (x: number, y: number) => ({ x: chin[0] + x * grown, y: chin[1] + (y - m.chin) * grown });
  const move = ({ x, y }: { x: number; y: number }, scale: string) => `translate(${x} ${y}) scale(${scale})`;
  const toHead = move(high(0, 0), `${grown}`);
  const toBody = move(low(0, 0), `${WIDE} ${HIGH}`);
  /** Held things keep their shape. */
  const carried = (layer: Layer) => {
    const { x, y } = person.anchors()[('icon' in layer && layer.at) || 'handRight'];
    const there = low(x, y);
    return move({ x: there.x - x, y: there.y - y }, '1');
  };
  const mirror = view === 'left' ? -1 : 1;
  const picture = (slot: string, name: string, bone: string, z: number, place: string, svg: Svg, hidden = false) =>
    lazyPicture({
      slot,
      name: id + name,
      bone: id + bone,
      z,
      hidden,
      svg: group(`scale(${mirror} 1)`, group(place, svg)),
    });

  const pictures = () => [
    ...(side ? fourLegs(a) : bodyOf(m, a))
      .filter(({ bone }) => hasWings || !bone.startsWith('arm'))
      .map(({ bone, z, svg }) =>
        picture('body', bone === 'body' ? 'body' : `body@${bone}`, bone, z, side ? '' : fish ? toHead : toBody, svg),
      ),
    picture('head', 'head', 'head', 70, toHead, headOf(m, a)),
    picture('head', 'head@nose', 'head', 73, toHead, noseOf(m, a)),
    ...person.pictures().flatMap(({ slot, hidden, z, svg, ...its }) => {
      const [name, bone] = [its.name.slice(id.length), its.bone.slice(id.length)];
      const worn = slot in slots;
      const ownLimb = slot === 'body' && bone !== 'body' && !a.plan;
      if (!(worn || ownLimb) || (side && bone !== 'head')) return [];
      const limb = /^(arm|foreArm|hand|leg|shin|foot)/.test(bone);
      const place = bone === 'head' ? toHead : worn && 'icon' in slots[slot]! ? carried(slots[slot]) : toBody;
      // Raised paws show before the wide head.
      const depth = bone.startsWith('arm') ? z + 16 : z;
      return [picture(slot, name, bone, depth, place, limb ? svg.replaceAll(skin, limbsOf(a)) : svg, hidden)];
    }),
  ];

  const placed = <P extends { x: number; y: number }>(point: P, bone: string): P => {
    const { x, y } = (bone === 'head' ? high : low)(point.x, point.y);
    return { ...point, x: x * mirror, y };
  };
  const bones = () => {
    const feet = new Map<string, number>(side ? FEET.map(([bone, x]) => [id + bone, x]) : []);
    const tail = side ? { x: TAIL.x * mirror, y: TAIL.y } : placed({ x: m.hip - 4, y: m.crotch - 18 }, 'tail');
    return [
      ...person.bones().map(bone => {
        const foot = feet.get(bone.name);
        return foot === undefined ? placed(bone, bone.name.slice(id.length)) : { ...bone, x: foot * mirror, y: HIP };
      }),
      { name: `${id}tail`, parent: `${id}body`, ...tail },
    ];
  };
  return {
    root: person.root,
    bones,
    anchors: () => {
      const all = person.anchors();
      const names = Object.keys(all) as (keyof typeof all)[];
      return Object.fromEntries(names.map(name => [name, placed(all[name], all[name].bone)])) as typeof all;
    },
    pictures,
    tracks: act => {
      const own = Object.entries(person.tracks(act)).map(([bone, moves]) => [bone.slice(id.length), moves]);
      const tracks = Object.entries(adapted(Object.fromEntries(own), side));
      return Object.fromEntries(tracks.map(([bone, moves]) => [id + bone, mirror < 0 ? mirrorMoves(moves) : moves]));
    },
  };
}

const wagging: Moves = { rotate: [-7, 9, -7, 9, -7].map((angle, i) => [i / 4, angle]) };
const trot = (angle: number): Moves => ({ rotate: [angle, -angle, angle].map((v, i) => [i / 2, v]) });
/** A person's motion for an animal: tails wag, and four legs trot instead of waving. */
function adapted(tracks: Tracks, side: boolean): Tracks {
  if (!side) return { ...tracks, tail: wagging };
  const { armL, armR, legL, legR, ...others } = tracks;
  return {
    ...others,
    ...(legL && { legL: trot(20), armL: trot(-20), legR: trot(-20), armR: trot(20) }),
    tail: wagging,
  };
}
const mirrorMoves = ({ rotate, move, scale }: Moves): Moves => ({
  ...(rotate && { rotate: rotate.map(([t, angle]) => [t, -angle]) }),
  ...(move && { move: move.map(([t, [x, y]]) => [t, [-x, y]]) }),
  ...(scale && { scale }),
});

/** Like makeCharacter, with one bone more, the tail. */
export const makeAnimal = <Acts extends string, Names extends string>(
  recipe: Recipe<Acts, Names, AnimalBody>,
): Character<Acts> =>
  assembled(recipe, {
    wayOf: (body: AnimalBody, { view = body.view }): AnimalBody => ({
      ...body,
      view: view === 'side' || view === 'left' ? view : 'front',
    }),
    figure: beast,
  });

/** The whole animal as one piece of SVG, like drawCharacter. */
export const drawAnimal = (
  { body, slots }: Pick<Recipe<string, string, AnimalBody>, 'body' | 'slots'>,
  moment: Moment = {},
): Svg => drawn(makeAnimal({ body, slots, animations: shown(moment) }), moment);
