// Two look alike, and one of them is an impostor: pair after pair takes a seat, and everything in the room is a test for one
// pair.

import { mirrored, group as moved, pair, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName } from '../../../art/index.ts';
import { OUTFITS } from '../../../art/people/clothes.ts';
import type { Mood } from '../../../art/people/face.ts';
import type { Colour } from '../../../art/people/garments.ts';
import type { MotionName } from '../../../art/people/motions.ts';
import type { Layer, Recipe } from '../../../art/people/recipe.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Actor,
  type Art,
  area,
  artOf,
  button,
  carried,
  collage,
  dataFor,
  type Frame,
  figure,
  figureBox,
  fitted,
  group,
  type Known,
  type LevelScene,
  laidOut,
  type Named,
  type Opener,
  type PropParts,
  picture,
  portrait,
  type Said,
  type Spot,
  type Step,
  type StepParts,
  type Story,
  shadowless,
  story,
  type Thing,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, quoted, toChoose, toDo, toDrag, toGive } from '../../stagecraft/tipWords.ts';
import type { JudgeTable } from './SeatedPairJudgeLevelBase.ts';

/** An answer: the motion, the face, the words, and what is seen on him meanwhile: slots of his, or layers. */
export type Answer = readonly [motion: MotionName, mood: Mood, says?: string, ...shows: (string | Layer)[]];
/** A thing by its name. */
export type Called = readonly [what: Art | PropName, name: string];

/** Where grown-ups can be touched: middle above their feet, and size. */
const PARTS = {
  head: [345, 150, 210],
  arms: [250, 190, 90],
  body: [240, 150, 150],
  pockets: [175, 170, 80],
  hands: [190, 190, 90],
  legs: [70, 150, 130],
} as const;

/** A step that both answer. How it is done, its row tells like all steps; mostly something is carried to them. */
export interface Test<B extends string = string> extends Step<B> {
  /**
   * Lies in front and is carried to the two, or to the host; or it
   * stands there and is done by hand. It can be `behind` an opener.
   */
  readonly what?: Called;
  readonly to?: 'host';
  /** The part that is touched on either of them. */
  readonly part?: keyof typeof PARTS;
  readonly fake: Answer;
  readonly real: Answer;
  /** Both do this before they answer. */
  readonly first?: Answer;
  /** The host's part as long as it lasts. A thing that was given to him he holds. */
  readonly host?: Answer;
  /** The player's own hand shows it as long as it is told of, or the host has it, and the two don't hold it. */
  readonly inHand?: true;
  /** There is only one of it: the first hands it on when he has spoken. Or whoever speaks has it meanwhile, as this layer tells. */
  readonly whileSpeaking?: true | Layer;
  /** Both react at the same moment, and then they speak. */
  readonly atOnce?: true;
  /** On the host's phone until the verdict: where the real one of the two stands on the left, and on the right. */
  readonly photo?: (who: Actor) => readonly [left: Art, right: Art];
  /** One of them is pushed to the other: they change places before they answer. */
  readonly swaps?: true;
  /** The impostor's words besides those that all of them say. */
  readonly caught?: string;
  /** The clue that gives him away, for the fail tip, where he doesn't say a word. */
  readonly clue?: string;
  /** Both are impostors. If only one of them is caught, the other one says this. */
  readonly both?: string;
}

/** Something that lies in front and is carried to a thing of the scene: what is `behind` its name comes of it. */
export interface Tool {
  /** Without it, it is the thing of a test by its name. */
  readonly what?: Called;
  readonly at?: Spot;
  readonly onto: string;
  /** The name of that in tips. */
  readonly where: string;
  readonly behind?: string;
  readonly ends?: string;
  readonly says?: Said<string>;
}

interface OwnHands {
  readonly sleeve: Colour;
  readonly opens?: true;
  readonly calm?: true;
  readonly end?: Items;
}

interface LineUp<
  G extends Items,
  Tests,
  O extends Named<Opener & { readonly called: string }>,
  T extends Named<Tool>,
  B extends string,
  L extends string,
> extends Omit<Story<G, B, L>, 'data' | 'openers' | 'things' | 'lines'> {
  readonly lines: { readonly [line in L]: Said<NoInfer<B> | 'host' | 'left' | 'right'> };
  readonly room: Items;
  readonly openers?: O;
  readonly tools?: T;
  /** Two of each come in at a time, and from the beginning again when there are more tests. */
  readonly cast: readonly Actor[];
  readonly voice: VoiceName;
  /** The true figures of the impostors. */
  readonly unmasked?: readonly Actor[];
  /**
   * Stands between them, says what is tested, and takes what is meant for him. Who isn't seen has a place for that, "handNode".
   */
  readonly host: {
    readonly who?: Actor;
    readonly voice: VoiceName;
    readonly called?: string;
    readonly scale?: number;
    readonly talks?: Spot;
  };
  /**
   * The player himself tests them: his two hands are seen in front, in sleeves of that colour, and the pairs sit there at once.
   * The left sleeve may be an opener, `ownSleeve`. With `calm` whoever has answered is as before. `end` is seen with the line "end",
   * when scales grow on the hands.
   */
  readonly hands?: OwnHands;
  /** On the button under each of them. */
  readonly pick: string;
  /** Their name in tips. */
  readonly them?: string;
  /** They sit there at once, the right one answers first, and whoever has answered is as before. */
  readonly fromRight?: true;
  /** A pick saves, and the other one falls back: `fake` is the one to save. */
  readonly saves?: true;
  /** The words of the one who is caught, rightly or not. Without both nobody learns before the end who he was. */
  readonly right?: string;
  readonly wrong?: string;
  readonly tests: Tests;
  /** The page with the last words, before all. */
  readonly endPage?: Items;
  /** Things that are only seen for a moment, from close by, before they answer the test of that number. */
  readonly closeUps?: { readonly [test: number]: Thing };
}

const FLOOR = -300;
const BELOW = FLOOR - 25;
const SCALE = 0.86;
const GROWN_UP = 528;
const X = 190;
const MOST_IN_ROW = 7;
const SIZE = 90;
const ROW_HEIGHT = 126;
/** The middle of its name, below the middle of a thing. */
const NAME = -SIZE / 2 - 13;
/** How far a thumb takes a thing above and below its middle, by its name as well. */
const HOLD = { over: SIZE / 2 + 4, under: 15 - NAME } as const;

/** A peach tree in bloom. */
export const blossoms = collage(
  ...[-62, -20, 30, 66, -40, 14, 52].map(
    (x, i) => ['icon:cherry-blossom', x, [20, 48, 40, 8, -28, -4, -36][i]!, 40] as const,
  ),
);
/** At the foot of a wall. */
export const wallHole = drawing(
  () => mirrored('0,-84 36,-66 44,0,0', '#8b7a92') + mirrored('0,-74 27,-58 34,0,0', '#3b2a45'),
  () => ({ x: -44, y: -84, width: 88, height: 84 }),
);
/** From the host's hands to the faces of both. */
export const torchlight = picture(
  drawing(
    () => pair(side => shape(`${side * 18},-6,0 ${side * 290},150,0 ${side * 290},-70,0`, '#fff0a8', 'opacity=".5"')),
    () => ({ x: -290, y: -150, width: 580, height: 300 }),
  ),
  { at: [0, -10] },
);
/** Somebody stands on them. */
export const weighed = { icon: 'draw:scales', at: 'feet', size: 150, dy: 92, z: -1 } as const;

/** Where things lie beside the player's own hands, and where he holds them. */
const BESIDE_HANDS = [-454, -578].flatMap(y => [-325, -225, 225, 325].map(x => [x, y] as const));
const IN_HAND = [0, -450] as const;
const ARM = { x: -220, y: -620, width: 440, height: 1620 } as const;
/** One of his arms, or what is on it: all of it has the same place. */
const onArm = (what: Art): Art =>
  drawing(
    () => what.svg(),
    () => ARM,
  );
const armAt = (side: -1 | 1) => ({ at: [side * 72, -612], size: 122, scale: [side, 1] }) as const;
/** His left sleeve, to be pushed up. */
export const ownSleeve = (color: Colour) => {
  const was = onArm(drawProp('ownSleeve', { color }));
  const { size, ...place } = armAt(-1);
  const { width, height } = artOf(was).box();
  return { ...place, size: [size, (size * height) / width], was, front: true } as const;
};
const ownHands = ({ sleeve, opens, end }: OwnHands, tests: readonly Test[]) => {
  const scales = onArm(artOf('armScales'));
  const sleeves = onArm(drawProp('ownSleeve', { color: sleeve }));
  const shown = tests.flatMap(({ id, inHand, what, to }) => {
    if (!what || !(inHand || to)) return [];
    const place = { at: IN_HAND, size: fitted(what[0], to ? 170 : 130), hidden: true };
    return [[to ? `while_${id}` : `hand_${id}`, picture(shadowless(what[0]), place)] as const];
  });
  return group({
    zuoshou: picture(onArm(artOf('ownArm')), armAt(-1)),
    youshou: picture(onArm(artOf('ownArm')), armAt(1)),
    ...(end && {
      after_end: group(
        { ...end, linpianzuo: picture(scales, armAt(-1)), linpianyou: picture(scales, armAt(1)) },
        { hidden: true },
      ),
    }),
    ...(!opens && { zuoxiu: picture(sleeves, armAt(-1)) }),
    youxiu: picture(sleeves, armAt(1)),
    ...Object.fromEntries(shown),
  } as Items);
};

const iconOf = (what: Art | PropName) =>
  typeof what !== 'string' ? what : what.startsWith('icon:') ? what.slice('icon:'.length) : `draw:${what}`;
const ON_FLOOR = { at: 'feet', dx: 84, dy: 14, z: 95 } as const;
/** Where it is while the right hand is at the face, which has to be seen. */
const ASIDE: Partial<Record<MotionName, Partial<Layer>>> = {
  think: { at: 'handLeft' },
  cry: ON_FLOOR,
  coverEyes: ON_FLOOR,
};
/** Nobody holds what he is afraid of. */
const SHIES: readonly MotionName[] = ['scared', 'run', 'jump', 'no'];
const held = (what: Art | PropName, motion: MotionName, mood: Mood) => {
  const aside = mood === 'scared' && SHIES.includes(motion) ? ON_FLOOR : ASIDE[motion];
  return { icon: iconOf(what), at: 'handRight', size: 98, ...aside } as Layer;
};
/** He holds something else, has put it on, or it is somewhere else: at his feet, beside him. */
const isInstead = (one: string | Layer, thing: Art | PropName) =>
  typeof one !== 'string' &&
  ('wear' in one || ('icon' in one && ((one.at ?? 'handRight') === 'handRight' || one.icon === iconOf(thing))));

const ON_ALL_FOURS = { pose: 'crawl', view: 'side' } as const;
/** Somebody with what he does in each of these moments, and the slots that it takes. */
function acting(who: Actor, acts: readonly (readonly [name: string, act: Answer, holds?: Art | PropName])[]): Actor {
  const slots: Record<string, Layer> = {};
  const animations = acts.map(([name, [motion, mood, , ...shows], holds]) => {
    const all = [...shows, ...(holds && !shows.some(one => isInstead(one, holds)) ? [held(holds, motion, mood)] : [])];
    const names = all.map((one, i) => {
      if (typeof one === 'string') return one;
      slots[`in_${name}_${i}`] = { ...one, hidden: true };
      return `in_${name}_${i}`;
    });
    const isDressed = all.some(one => typeof one !== 'string' && 'wear' in one && one.wear in OUTFITS);
    const seen = { ...(motion === 'crawl' && ON_ALL_FOURS), ...(isDressed && { hides: ['clothes'] }) };
    return [name, { motion, mood, shows: names, ...seen }] as const;
  });
  const { slots: own, animations: usual } = who as Recipe;
  return {
    ...who,
    slots: { ...own, ...slots },
    animations: { ...usual, ...Object.fromEntries(animations.filter(([name]) => !(name in usual))) },
  } as Actor;
}
/** Whoever is caught still has what he answered with. */
function keeping(who: Actor): Actor {
  const { animations } = who as Recipe;
  const caught = Object.entries(animations).flatMap(([name, act]) => {
    const id = name.startsWith('try') && name.slice('try'.length);
    if (!id || typeof act !== 'object') return [];
    const { shows, hides } = (animations[`then${id}`] ?? act) as typeof act;
    if (!shows?.length) return [];
    const motion = act.motion === 'carry' ? 'carry' : 'no';
    return [[`caught${id}`, { motion, mood: 'shocked', shows, ...(hides && { hides }) }] as const];
  });
  return { ...who, animations: { ...animations, ...Object.fromEntries(caught) } } as Actor;
}
/** A caller has the phone in his right hand, and the other thing in the left one. */
function phoning(answer: Answer, holds?: Art | PropName): Answer {
  const [motion, mood, says, ...shows] = answer;
  const thing = holds && iconOf(holds);
  if (motion !== 'phone' || thing === 'mobile-phone' || shows.length > 0) return answer;
  const other: Layer[] = thing ? [{ icon: thing, at: 'handLeft', size: 98 }] : [];
  return [motion, mood, says, { icon: 'mobile-phone', size: 70 }, ...other];
}
export const withFace = (who: Actor, face: Mood, more: Readonly<Record<string, Layer>> = {}): Actor =>
  ({ ...who, slots: { ...(who as Recipe).slots, face: { face }, ...more } }) as Actor;

const standing = (who: Actor): Thing => figure(who, { at: [0, FLOOR], scale: SCALE, hidden: true }) as unknown as Thing;
const SIDES = ['left', 'right'] as const;
/** A phone held sideways, with what it has taken. */
const photographed = (what: Art): Art =>
  drawing(
    () => {
      const { y, height } = what.box();
      const screen = rect(-88, -54, 176, 108, '#3b2a45', 16) + rect(-76, -44, 152, 88, '#d5e6f7', 6);
      return screen + moved(`translate(0 ${-y - height / 2})`, what.svg());
    },
    () => ({ x: -88, y: -54, width: 176, height: 108 }),
  );

const names = (cues: unknown) => (cues === undefined ? [] : [cues].flat()) as (string | number)[];

type PairParts = {
  readonly [N in 'between' | 'leftNode' | 'rightNode' | 'handNode' | 'hostSk' | 'marks' | 'pairs']: Item;
};
type PropNames<Tests extends readonly Test[], T> = {
  readonly [K in Tests[number] as K extends { readonly what: Called } ? `prop_${K['id']}` : never]: Item;
} & { readonly [name in keyof T]: Item };

export function seatedPairScene<
  const G extends Items,
  const Tests extends readonly Test<NoInfer<B> | 'host'>[],
  const B extends string,
  const L extends string,
  const O extends Named<Opener & { readonly called: string }> = Record<never, never>,
  const T extends Named<Tool> = Record<never, never>,
>({
  game,
  room,
  bubbles,
  lines,
  cast,
  voice,
  unmasked,
  host,
  pick,
  them = '两人',
  fromRight,
  right,
  wrong,
  tests,
  openers,
  tools,
  closeUps = {},
  endPage,
  saves,
  hands,
  ...rest
}: LineUp<
  G,
  Tests & Known<Tests, Test>,
  O & Known<O, Opener & { readonly called: string }>,
  T & Known<T, Tool>,
  B,
  L
>): LevelScene<
  G &
    Frame<B | 'host' | 'left' | 'right'> &
    PairParts &
    PropNames<Tests, T> &
    StepParts<Tests> &
    PropParts<Record<never, never>, O>,
  L
> {
  const all = tests as readonly Test<string>[];

  // ---- what lies and stands in front -------------------------------------------------------------

  interface Cell {
    readonly name: string;
    readonly what: Called;
    readonly at?: Spot;
    readonly behind?: unknown;
    /** Its look when it has been touched. A thing that isn't touched is carried. */
    readonly later?: readonly [name: string, look: Art | PropName | undefined];
  }
  const inFront = Object.entries((openers ?? {}) as Named<Opener & { called: string }>).filter(
    ([, { at, stands }]) => !at && !stands,
  );
  const cells: Cell[] = [
    ...all.flatMap(({ id, what, by, now, behind, at }): Cell[] => {
      if (!what) return [];
      const cell = { what, ...(behind !== undefined && { behind }), ...(at && { at }) };
      return [by ? { ...cell, name: `old_${id}`, later: [`new_${id}`, now as Art] } : { ...cell, name: `prop_${id}` }];
    }),
    ...Object.entries<Tool>(tools ?? {}).flatMap(([name, { what, behind, at }]): Cell[] =>
      what ? [{ name, what, behind, ...(at && { at }) }] : [],
    ),
    ...inFront.map(([name, { was, now, called, behind }]) => {
      const what = [was as Art, called] as const;
      return { name, what, behind, later: [`after_${name}`, now as Art | PropName | undefined] } as const;
    }),
  ].sort((one, other) => Number(one.behind !== undefined) - Number(other.behind !== undefined)); // leaves no gap
  const inRows = cells.filter(({ at }) => !at);
  const rows = Math.ceil(inRows.length / MOST_IN_ROW);
  const perRow = Math.ceil(inRows.length / rows);
  const placeOf = (cell: Cell): Spot => {
    if (hands) {
      // A thing that is made, or comes out of something, lies where that was.
      const source = cells.find(({ name }) => name === cell.behind) ?? cell;
      return source.at ?? BESIDE_HANDS[inRows.filter(({ behind }) => behind === undefined).indexOf(source)]!;
    }
    const i = inRows.indexOf(cell);
    const row = Math.floor(i / perRow);
    const inRow = Math.min(perRow, inRows.length - perRow * row);
    const x = ((i % perRow) - (inRow - 1) / 2) * (700 / Math.max(perRow, 4));
    return [x, rows === 1 ? -520 : -454 - ROW_HEIGHT * row];
  };
  const tray = cells.flatMap(cell => {
    const {
      name,
      what: [what, called],
      behind,
      later,
      at = placeOf(cell),
    } = cell;
    const hidden = behind !== undefined;
    const label = { letters: 26, color: '#ffffff', rim: '#4a3558' };
    const on = { name: words(called, label, { at: [0, NAME] }) };
    const reach = [SIZE + 14, HOLD.over + HOLD.under] as const;
    const anchor = [0.5, HOLD.under / reach[1]] as const;
    if (!later) return [[name, carried(what, { at, size: fitted(what, SIZE), reach, anchor, hidden }, on)] as const];
    const look = { look: picture(what, { size: fitted(what, SIZE) }) };
    const [next, open] = later;
    return [
      ...(open ? [[next, picture(open, { at, size: fitted(open, SIZE), hidden: true })] as const] : []),
      [name, group({ click: area([0, 0]), ...look, ...on }, { at, hidden, size: reach, anchor })] as const,
    ];
  });

  // ---- how it is done ----------------------------------------------------------------------------

  /** Deeds that have to open or make something before, as tips say it. */
  const before = (cues: unknown): string[] =>
    names(cues).flatMap(cue => {
      const opener = (openers as Named<Opener & { called: string }> | undefined)?.[cue];
      const tool = (tools as Named<Tool> | undefined)?.[cue];
      if (opener) return [...before(opener.behind), toDo(opener.by, opener.called)];
      const { what, behind } = tool?.what ? tool : (all.find(({ id }) => `prop_${id}` === cue) ?? {});
      const place = tool?.onto.replace(/^after_/, ''); // it may have to be opened
      return tool && what ? [...before([...names(behind), place]), toDrag(what[1], tool.where)] : [];
    });
  const tipOf = ({ tips, what, to, behind }: Test) =>
    tips ?? (what ? inTurn(...before(behind), toGive(what[1], to ? (host.called ?? '主人') : them)) : '');
  const isForHost = (thing: string) => all.some(({ id, to, takes }) => to && (takes ?? `prop_${id}`) === thing);
  const steps = all.flatMap(test => {
    const {
      fake,
      real: _,
      first: __,
      host: ___,
      caught: ____,
      what,
      to,
      part,
      both,
      trap,
      clue,
      photo: _____,
      ...step
    } = test;
    const thing = names(step.takes ?? (what && !step.by && `prop_${test.id}`) ?? undefined)[0] as string | undefined;
    const drop = thing && !step.onto;
    const tips = trap ? '' : tipOf(test);
    const onParts = part && [1, 2].map(side => `part_${test.id}_${side}`);
    const pushed = test.swaps && onParts && { id: test.id, by: 'left', of: onParts[1], ends: onParts };
    const row = {
      ...step,
      tips,
      errorTips: `您的操作已失误，${clue ?? `正确操作为：给说${quoted(fake[2]!)}的人${toChoose(pick)}`}`,
      ...(trap && { trap }),
      ...(both && { both: true }),
      ...(what && { was: undefined, now: undefined, at: undefined, ...(!step.by && { behind: undefined }) }),
      ...(drop && {
        takes: thing,
        // A forbidden thing only loses when they really get it.
        onto: to
          ? ['handNode']
          : [
              'leftNode',
              'rightNode',
              ...(trap || hands || isForHost(thing) ? [] : ['handNode']),
              ...(trap || host.who ? [] : ['between']),
            ],
      }),
      ...(onParts && { of: onParts, ends: [...names(step.ends), ...onParts] }),
      ...(pushed && { by: 'right', of: onParts[0] }),
    };
    return pushed ? [pushed, row] : [row]; // of several rows the last one counts
  });
  /** Children and animals are smaller than grown-ups, and so is not always what they really are. */
  const size = Math.min(1, Math.max(...cast.map(who => figureBox(who).height)) / GROWN_UP);
  const bubbleY = FLOOR + 452 * size;
  /** Whoever gets a thing takes it anywhere from a little above his head to below his feet. */
  const top = FLOOR + SCALE * GROWN_UP * size + 15;
  const hostScale = host.scale ?? 0.8;
  const hostY = Math.min(168, host.who ? figureBox(host.who).height * hostScale - 235 : 168);
  const isBody = ({ part }: Test) => part === 'body';
  const upwards = [...all.filter(isBody), ...all.filter(test => !isBody(test))]; // hands and pockets are on it
  const parts = upwards.flatMap(({ id, part }) => {
    if (!part) return [];
    const [y, width, height] = [PARTS[part][0] * size, PARTS[part][1], PARTS[part][2]];
    return [-X, X].map((x, i) => [`part_${id}_${i + 1}`, touched([width, height], { at: [x, FLOOR + y] })] as const);
  });

  // ---- who is there ------------------------------------------------------------------------------

  const acts = (kind: 'fake' | 'real') =>
    all.flatMap(test => {
      const isHeld = !test.to && !test.by && (!test.inHand || test.whileSpeaking === true);
      const thing = test.what ?? all.find(({ id }) => `prop_${id}` === test.takes)?.what;
      const holds = isHeld ? thing?.[0] : undefined;
      const answer = phoning(test[kind], holds);
      const [motion, mood, says = '', ...shows] = answer;
      const has = typeof test.whileSpeaking === 'object' ? [test.whileSpeaking] : [];
      return [
        ...(has.length > 0 ? [[`then${test.id}`, answer] as const] : []),
        ...(test.whileSpeaking === true
          ? [[`gave${test.id}`, ['still', mood, says, ...shows] satisfies Answer] as const]
          : []),
        [`try${test.id}`, [motion, mood, says, ...shows, ...has] satisfies Answer, holds] as const,
        ...(test.first ? [[`first${test.id}`, test.first, holds] as const] : []),
      ];
    });
  const verdicts = [
    ['caught', saves ? ['give', 'joy'] : ['no', 'shocked']],
    ['wronged', saves ? ['haunt', 'evil'] : ['cry', 'cry']],
    ...(saves ? ([['left', ['faint', 'shocked']]] as const) : []),
  ] as const satisfies readonly (readonly [string, Answer])[];
  const areEmptyHanded = saves || fromRight || hands?.calm || unmasked;
  const people = cast.flatMap((who, i) => {
    const fake = acting(who, [...acts('fake'), ...verdicts]);
    return [
      [`real${i + 1}`, standing(acting(who, [...acts('real'), ...verdicts]))],
      [`fake${i + 1}`, standing(areEmptyHanded ? fake : keeping(fake))],
    ];
  });
  const hostActs = all.flatMap(({ id, to, what, host: act, photo }) => [
    ...(act || to ? [[`while_${id}`, act ?? ['carry', 'happy'], to && what?.[0]] as const] : []),
    ...cast.flatMap((who, pair) =>
      (photo?.(who) ?? []).map((look, side) => {
        const shown = ['carry', act?.[1] ?? 'happy'] as const;
        return [`${SIDES[side]}_${id}_${pair + 1}`, shown, photographed(look)] as const;
      }),
    ),
  ]);
  const sorry = ['at_lose', ['idle', 'worried']] as const;

  const answers = all.flatMap(({ id, fake, real, caught, both }) => [
    ...(fake[2] ? [[`${id}_fake`, ['left', fake[2]]]] : []),
    ...(real[2] ? [[`${id}_real`, ['left', real[2]]]] : []),
    ...(caught ? [[`${id}_caught`, ['left', caught]]] : []),
    ...(both ? [[`${id}_both`, ['left', both]]] : []),
  ]);

  const choice = (label: string, hidden = true) =>
    button(label, [170, 84], { at: [0, -378], hidden, z: 60 }, { parts: { click: area([0, 0]), move: area([0, 0]) } });
  const count = saves ? 0 : all.length + all.filter(({ both }) => both).length;
  const marks = Array.from({ length: count }, (_, i) => {
    const at = i % cast.length;
    const size = Math.min(47, 490 / count - 3);
    const head = (who: Actor, hidden: boolean) => picture(portrait(who), { size, hidden });
    return [
      `mark${i + 1}`,
      group(
        {
          found: head(
            unmasked ? unmasked[i % unmasked.length]! : withFace(cast[at]!, saves ? 'joy' : 'evil'),
            right === undefined,
          ),
          missed: group(
            { who: head(withFace(cast[at]!, 'cry'), false), cross: picture('icon:cross-mark', { size: size * 0.8 }) },
            { hidden: true },
          ),
          ...(right === undefined && { untold: head(cast[at]!, false) }),
        },
        { at: [(i - (count - 1) / 2) * (490 / count), 0], hidden: true },
      ),
    ];
  });

  const told = {
    ...openers,
    ...Object.fromEntries(
      Object.entries<Tool>(tools ?? {}).map(([name, { what, where: _, ...tool }]) => [
        name,
        { ...tool, by: 'carry', was: what?.[0] } as Opener,
      ]),
    ),
  } as Named<Opener>;
  const things = Object.fromEntries(
    all.flatMap(({ id, what, by, behind }) =>
      what && !by ? [[`prop_${id}`, { what: what[0], ...(behind !== undefined && { behind }) }]] : [],
    ),
  );
  /** Brought to anybody else, he asks for it. */
  const wanted = all.flatMap(({ id, what, to, by }) =>
    what && to && !by ? [[`prop_${id}`, ['host', `${what[1]}给我`]] as const] : [],
  );
  const scene = story({
    component: 'SeatedPairJudgeLevelBase',
    ...rest,
    vain: { ...Object.fromEntries(wanted), ...rest.vain },
    steps: steps as unknown as readonly Step<string>[],
    openers: told,
    things,
    ...(rest.view && {
      view: {
        ...rest.view,
        of: {
          ...room,
          ...game,
          ...('startNode' in game && { startNode: group({}) }),
          ...('before_start2' in game && { before_start2: group({}) }),
          ...(host.who && { host: figure(host.who, { at: [0, -240], scale: hostScale }) }),
          one: figure(cast[0]!, { at: [-X, FLOOR], scale: SCALE }),
          two: figure(cast[0]!, { at: [X, FLOOR], scale: SCALE }),
        } as Items,
      },
    }),
    bubbles: {
      ...bubbles,
      host: { at: host.talks ?? [0, hostY], who: host.who ? 'hostSk' : '', tail: 'right', voice: host.voice },
      left: { at: [20 - X, bubbleY], who: 'anybody', voice },
      right: { at: [X - 20, bubbleY], who: 'anybody', tail: 'right', voice },
    } as Story<Items, string, string>['bubbles'],
    lines: {
      ...lines,
      ...Object.fromEntries(answers),
      ...(right && { right: ['left', right] }),
      ...(wrong && { wrong: ['left', wrong] }),
    } as unknown as Record<string, Said<string>>,
    familyCues: all.map(({ id }) => `done_${id}`),
    data: dataFor<JudgeTable>({
      hands: hands && { calm: hands.calm },
      fromRight,
      noises: Object.keys(rest.sounds ?? {}),
      looks: cast.length,
      unmasked: unmasked?.length,
      pick,
    }),
    game: {
      imgNode: group({
        ...laidOut(
          {
            ...(host.who && {
              hostSk: figure(acting(host.who, [...hostActs, sorry]), { at: [0, -240], scale: hostScale }),
              handNode: area([150, 445], { at: [0, -102] }),
            }),
            ...(!host.who && { between: area([2 * X - 180, 300], { at: [0, top - 300] }) }),
            ...game,
            leftNode: area([190, top - BELOW], { at: [-X - 5, (top + BELOW) / 2] }),
            rightNode: area([190, top - BELOW], { at: [X + 5, (top + BELOW) / 2] }),
            ...(hands && { shou: ownHands(hands, all), handNode: area([240, 230], { at: [0, -500] }) }),
            pairs: group({
              ...Object.fromEntries(people),
              ...Object.fromEntries((unmasked ?? []).map((who, i) => [`unmasked${i + 1}`, standing(who)])),
            } as Items),
          },
          steps as unknown as readonly Step<string>[],
          {
            room,
            openers: Object.fromEntries(
              Object.entries(openers ?? {}).filter(one => !inFront.some(([name]) => name === one[0])),
            ),
          },
        ),
        ...Object.fromEntries(parts),
        ...Object.fromEntries(tray),
        choose1: choice(pick),
        choose2: choice(pick),
        choose3: choice('两个都抓'),
        marks: group(Object.fromEntries(marks) as Items, { at: [0, 385] }),
        ...(endPage && { endPage: group(endPage, { hidden: true }) }),
        ...Object.fromEntries(
          Object.entries(closeUps).map(([id, thing]) => [
            `look_${id}`,
            { ...thing, place: { ...thing.place, hidden: true } },
          ]),
        ),
      }),
    } as Items,
  });
  return withParts(scene);
}
