// Somebody runs towards a goal: what is good is caught, and at each wall one of two things is chosen,
// which changes him. The scene tells it all: what falls, what stands on the walls, what each thing is
// worth, what is said to it, what the runner wears from then on, and what his value makes of him.

import { rect } from '../../../art/draw.ts';
import { drawing, type Layer, type PropName } from '../../../art/index.ts';
import type { Build } from '../../../art/people/body.ts';
import type { Recipe } from '../../../art/people/recipe.ts';
import {
  type Art,
  area,
  type Bubble,
  figure,
  group,
  type LevelScene,
  legend,
  picture,
  type Said,
  type Thing,
  type Told,
  tipRow,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import type { Opening } from '../../stagecraft/openings.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { formulaToValue, type Sums } from './formula.ts';
import { gateRunnerScene, type Stage } from './gateRunner.scene.ts';
import { lookAt, ROUND, type Run, type Taken } from './run.ts';

/**
 * Its name, its picture, what it does to the value ("*2" doubles it), what is said, if anything, what
 * is worn from then on, and what no longer, of his looks too: what a wall speaks of goes with that wall, and not
 * with the value. Without a picture the name is a sum, written large.
 */
type Offer<B extends string> = readonly [
  name: string,
  what: Art | PropName | '',
  adds: number | string,
  says?: string | Said<B>,
  wears?: Layer | readonly Layer[],
  hides?: readonly string[],
];

interface RunStage<B extends string> {
  /** Each good thing has to be caught. */
  readonly falls?: readonly [good: number, bad: number];
  /** The value that a good thing adds here, if not as much as elsewhere. */
  readonly unit?: number;
  /** Said when the wall comes. */
  readonly hint?: string | Said<B>;
  readonly right: Offer<B>;
  readonly wrong: Offer<B>;
  /** Comes out by a gesture on the wall, or with the tool; then neither of the two is right. */
  readonly third?: Offer<B>;
  readonly opening?: Opening;
  /** The first thing is right all the same. */
  readonly firstWillDo?: true;
  /** It is right to take neither, and this is said then, if anything. */
  readonly neither?: string | Said<B> | true;
  /** … and nothing else is. */
  readonly onlyNeither?: true;
  /** The change of the value for taking nothing. */
  readonly idle?: string;
  /** Things that the runner drops when this wall comes, whatever he looks like. */
  readonly drops?: readonly string[];
  readonly tip?: string;
  /** The tip for what falls, where it has more to tell than what to catch. */
  readonly fallTip?: string;
}

type Runner = Recipe<string, string>;
type Things = Readonly<Record<string, Art | PropName>>;

/** The look that the value gives to the runner. */
export interface Look {
  /** From this value on; the first look is there from the start. */
  readonly at?: number;
  /** Seen from now on. It takes the place of what had the same name, and "none" takes that away. */
  readonly has?: Readonly<Record<string, Layer | 'none'>>;
  /** Somebody else altogether; then all looks are. */
  readonly is?: Runner | Items[string];
  readonly size?: number;
  /** Things arrive so much higher. */
  readonly lift?: number;
}

/** From the roundest to the slimmest; the first two are also taller. Where there are few looks, nobody is quite normal. */
const SHAPES = [
  ['round', 1.2],
  ['round', 1.1],
  ['round', 1],
  ['stout', 1],
  ['fat', 1],
  ['plump', 1],
  ['normal', 1],
  ['slim', 1],
] as const;

/** Somebody who gets slimmer with each of these values. What he wears is cut for him: give each layer its `build`. */
export const slimming = (values: readonly number[], wears: (build: Build, i: number) => Look['has']): readonly Look[] =>
  SHAPES.filter(([build]) => build !== 'normal' || values.length > 5)
    .slice(-values.length)
    .map(([build, size], i) => ({
      at: values[i]!,
      size,
      has: { ti: { body: build }, ...wears(build, i) },
    }));

interface Tool<B extends string> {
  readonly what: Art | PropName;
  readonly size?: number;
  readonly at?: readonly [x: number, y: number];
  /** "role", "wall", the "glimmer" on it, or whoever stands on the road. */
  readonly onto: string;
  /** It puts the two things of the last wall together, takes the third one at once, or adds so much to the value. */
  readonly use: 'opens' | 'takes' | number;
  readonly says?: string | Said<B>;
  readonly wears?: Layer | readonly Layer[];
}

interface RunTold<B extends string, L extends string> extends Omit<Told<B | 'talkRun', L>, 'bubbles'> {
  readonly bubbles: { readonly [bubble in B]: Bubble };
  /** The voice of whoever runs, and where his bubble is. */
  readonly voice: Bubble['voice'];
  readonly speaksAt?: readonly [x: number, y: number];
  /** It opens to the left, where somebody stands on the right. */
  readonly tail?: 'right';
  /** He runs, and is seen as he has become wherever the scene has a "runner1", "runner2" … */
  readonly runner?: Runner | Items[string];
  readonly looks?: readonly Look[];
  /** Things that run beside him, standing on 0, 0 like him. */
  readonly company?: Items;
  readonly counts: Art | PropName;
  readonly from: number;
  readonly goal: number;
  /** The value that a good thing adds; a bad one takes as much. */
  readonly unit: number;
  readonly sums?: Sums;
  readonly good?: Things;
  readonly bad?: Things;
  readonly stages: readonly RunStage<NoInfer<B> | 'talkRun'>[];
  /** So long a wall takes, if not three seconds. */
  readonly seconds?: number;
  /** A runner who stands no further beside a thing on the wall takes it, if not 80. */
  readonly reach?: number;
  /** A wall waits until its hint is said. */
  readonly hintsFirst?: boolean;
  /** The next things fall while somebody still talks about what was taken. */
  readonly runsOn?: boolean;
  readonly tool?: Tool<NoInfer<B> | 'talkRun'>;
  /** The player's name for the runner. */
  readonly calls?: string;
  /** The words about a mistake in a step, if not the usual ones. */
  readonly errorTipOf?: (step: number, tip: string) => string;
  readonly road: Items;
  readonly before: Items;
  readonly won: Items;
  /** The tip for what is still to do there. */
  readonly afterwards?: string;
  /** Without it the run is lost on the road. */
  readonly lost?: Items;
}

const DASH = 150;
const TOOL = { at: [-285, -500], size: 150 } as const;

const plain = (width: number, height: number, color: string, round = 0) =>
  drawing(
    () => rect(0, 0, width, height, color, round),
    () => ({ x: 0, y: 0, width, height }),
  );

/** Ripples lie here and there on the water. */
const RIPPLES = [-150, 70, 190, -40, -200, 130, 0] as const;

/**
 * A way that never ends, seen from behind the runner. What stands beside it, y from -900 to 130, passes by again and again.
 * Water has ripples, and no line in the middle.
 */
export function endlessWay(
  [beside, way, dash]: readonly [beside: string, way: string, dash: string],
  things: readonly Thing[],
  isWater = false,
): Items {
  const dashes = Array.from({ length: ROUND / DASH }, (_, i) =>
    isWater
      ? picture(plain(90, 8, dash, 4), { at: [RIPPLES[i]!, i * DASH - 860], opacity: 150 })
      : picture(plain(16, 80, dash, 6), { at: [0, i * DASH - 860], opacity: 200 }),
  );
  const tile = (y: number) =>
    group(Object.fromEntries([...dashes, ...things].map((thing, i) => [`passing${i}`, thing])), { at: [0, y] });
  return {
    beside: picture(plain(64, 64, beside), { size: [1000, 1800] }),
    way: picture(plain(64, 64, way), { size: [560, 1800] }),
    bg: group({ tile0: tile(0), tile1: tile(ROUND), tile2: tile(2 * ROUND) }),
  };
}

/** Said to the right thing at the last wall, when it comes too late. */
const SHORT = '这步走对了，可惜前面错过一步';
const list = (wears: Layer | readonly Layer[] = []) => (Array.isArray(wears) ? wears : [wears as Layer]);
const isThing = (runner: Runner | Items[string]): runner is Thing => 'place' in runner;

const running = (runner: Runner): Runner => ({
  ...runner,
  animations: {
    runs: { motion: 'run', seconds: 0.6 },
    at_short: { motion: 'run', mood: 'sad', seconds: 0.6 },
    ...runner.animations,
  },
});
/** Nobody smiles who has lost, unless the scene wants it so. */
const loser = (runner: Runner): Runner => ({
  ...runner,
  animations: { ...runner.animations, at_lost: { motion: 'idle', mood: 'sad' }, ...runner.animations },
});
const fromTheFront = (runner: Runner): Runner => loser({ ...runner, body: { ...runner.body, view: 'front' } });

/** Things that are seen at each look, as slots of the runner: "2coat" is the coat of the second one. */
function wardrobeOf(looks: readonly Look[]) {
  const slots: Record<string, Layer> = {};
  const now = new Map<string, string>();
  const shown = looks.map(({ has = {} }, i) => {
    for (const [name, layer] of Object.entries(has)) {
      now.delete(name);
      if (layer === 'none') continue;
      now.set(name, `${i}${name}`);
      slots[`${i}${name}`] = { ...layer, hidden: true };
    }
    return [...now.values()];
  });
  return { slots, shown };
}

/** People who stand in for the runner somewhere: with all that he may wear, or as all that he may become. */
function standIns(items: Items, slots: Readonly<Record<string, Layer>>, looks: readonly Look[], start: number): Items {
  const all = Object.entries(items as Readonly<Record<string, Thing>>).map(([name, thing]) => {
    if (/^runner\d$/.test(name) && looks[0]?.is)
      return [name, { ...thing, parts: becoming(name, looks, start, fromTheFront) }];
    if (thing.parts && !thing.figure)
      return [name, { ...thing, parts: standIns(thing.parts as Items, slots, looks, start) }];
    if (!/^runner\d$/.test(name) || !thing.figure) return [name, thing];
    const recipe = loser(thing.figure.recipe as unknown as Runner);
    const dressed = { ...recipe, slots: { ...recipe.slots, ...slots } };
    return [name, { ...thing, figure: { ...thing.figure, recipe: dressed } }];
  });
  return Object.fromEntries(all);
}
const becoming = (name: string, looks: readonly Look[], start: number, turn: (runner: Runner) => Runner): Items =>
  Object.fromEntries(
    looks.map(({ is }, i) => {
      const thing = isThing(is!) ? is : figure(turn(is as Runner), turn === running ? { starts: 'runs' } : {});
      return [`${name}_${i}`, { ...thing, place: { ...thing.place, hidden: i !== start } }];
    }),
  );

/** Sums stand on a card as in a school book. */
const written = (name: string) => name.replace(/\*(?=\d)/, '×').replace(/^\/(?=\d)/, '÷');

/** With a longer reach he would take something from the middle, too, and the wall has to be wider. */
const NEAR = 110;

export function runScene<const B extends string, const L extends string>({
  bubbles,
  lines,
  voice,
  speaksAt = [0, -130],
  tail,
  runner,
  looks = [{}],
  company,
  from,
  goal,
  unit,
  sums = 'value',
  good = {},
  bad = {},
  stages,
  seconds = 0,
  reach,
  hintsFirst = false,
  runsOn = false,
  tool,
  errorTipOf,
  road,
  before,
  won,
  afterwards,
  lost,
  calls,
  ...rest
}: RunTold<B, L>): LevelScene {
  const said: Record<string, Said<string>> = {};
  const wardrobe = wardrobeOf(looks);
  const slots: Record<string, Layer> = { ...wardrobe.slots };
  const brought = new Map<string, readonly string[]>();
  const wears: Record<string, Run['wears'][string]> = {};
  const units: Record<string, number> = {};
  const drops: Record<string, readonly string[]> = {};
  const idles: Record<string, string> = {};
  const speech = (line: string | Said<B | 'talkRun'>): Said<string> =>
    typeof line === 'string' ? ['talkRun', line] : line;
  const bring = (key: string, name: string, layers?: Layer | readonly Layer[], hides: readonly string[] = []) => {
    const own = Object.fromEntries(list(layers).map((layer, k) => [`s${key}_${k}`, layer] as const));
    for (const [slot, layer] of Object.entries(own)) slots[slot] = { ...layer, hidden: true };
    brought.set(name, Object.keys(own));
    wears[key] = { shows: Object.keys(own), hides: hides.flatMap(one => brought.get(one) ?? [one]) };
  };
  const formula = (adds: number | string) => (typeof adds === 'number' && adds >= 0 ? `+${adds}` : `${adds}`);
  let step = 0;

  const answers = stages.map((stage): readonly Taken[] => {
    const { right, wrong, third, firstWillDo, neither, onlyNeither, idle, hint } = stage;
    step += stage.falls ? 2 : 1;
    if (stage.unit) units[step - 1] = stage.unit;
    if (stage.drops) drops[step] = stage.drops;
    if (idle) idles[step] = idle;
    // A wall that is on its way leaves no room over the runner.
    if (hint) said[step] = typeof hint === 'string' && !hintsFirst ? ['', hint] : speech(hint);
    if (neither && neither !== true) said[`${step}_3`] = speech(neither);
    for (const [taken, offer] of [third, right, wrong].entries()) {
      if (!offer) continue;
      if (offer[3]) said[`${step}_${taken}`] = speech(offer[3]);
      bring(`${step}_${taken}`, offer[0], offer[4], offer[5]);
    }
    const things: Taken[] = third ? (firstWillDo ? [1, 0] : [0]) : [1];
    return [...(onlyNeither ? [] : things), ...(neither ? ([3] as const) : [])];
  });
  /** Where a run leads in which everything is right, but for one thing that is missed in a stage. */
  const endOf = (missedIn?: number) =>
    stages.reduce((value, { falls: [count] = [0], right, third, onlyNeither, unit: worth = unit }, i) => {
      const caught = value + (count - (i === missedIn ? 1 : 0)) * worth;
      return onlyNeither ? caught : caught + formulaToValue(formula((third ?? right)[2]), caught, sums);
    }, from);
  const reaches = (value: number) => (goal >= from ? value >= goal : value <= goal);
  if (!reaches(endOf()))
    throw new Error(`level ${rest.id}: a run without mistakes leads to ${endOf()}, not to ${goal}`);
  const forgives = rest.loses?.at === 'score' && stages.every(({ falls }, i) => !falls || reaches(endOf(i)));

  const strict = Object.keys(bad).length > 0 ? '漏一个，接错一个，都算输' : '一个都不能漏';

  if (tool) {
    bring('tool', 'tool', tool.wears);
    if (tool.says) said.tool = speech(tool.says);
  }
  const run: Run = {
    from,
    goal,
    unit,
    units,
    sums,
    steps: step,
    wears,
    looks: looks.map(({ at = from, size = 1, lift = 0 }, i) => ({ at, size, lift, shows: wardrobe.shown[i]! })),
    isSomebodyElse: looks[0]?.is !== undefined,
    drops,
    idle: idles,
    hintsFirst,
    runsOn,
    seconds,
    ...(reach && { reach }),
    ...(tool && { tool: { onto: tool.onto, since: step, use: tool.use } }),
  };
  const start = lookAt(run.looks, from, goal >= from);
  const gate = ([name, what, adds]: Offer<B | 'talkRun'>) => [written(name), what, formula(adds)] as const;
  const who = () => (isThing(runner!) ? runner : figure(running(runner as Runner), { scale: 0.95, starts: 'runs' }));
  const map = (items: Items) => group(standIns(items, slots, looks, start), { hidden: true });
  // Before the run he looks as at its start.
  const first = new Set(wardrobe.shown[start]);
  const atFirst = Object.fromEntries(
    Object.entries(slots).map(([slot, layer]) => [slot, first.has(slot) ? { ...layer, hidden: false } : layer]),
  );
  const { at = [0, -70], width = 740, of } = rest.view ?? {};
  const scene = gateRunnerScene({
    component: 'GateRunnerLevelBase',
    messageAt: [0, 375], // where it covers neither the runner nor what he is about to catch
    ...rest,
    ...(calls && { calls }),
    view: { at, width, ...(of && { of: standIns(of, atFirst, looks, start) }) },
    ...(reach && reach > NEAR && { apart: reach + 45 }),
    good,
    bad,
    bubbles: {
      ...bubbles,
      talkRun: {
        at: speaksAt,
        who: run.isSomebodyElse ? looks.map((_, i) => `runner0_${i}`) : 'runner0',
        voice,
        ...(tail && { tail }),
      },
    } as { [bubble in string]: Bubble },
    lines: { short: ['talkRun', SHORT], ...said, ...lines } as Record<string, Said<string>>,
    run,
    road: {
      sky: area([10, 10], { at: [0, 225] }),
      ...road,
      ...(Object.keys(good).length > 0 && {
        legend: legend(Object.values(good), Object.values(bad), forgives ? '漏一个不要紧' : strict),
      }),
    },
    role: {
      ...company,
      ...(run.isSomebodyElse
        ? becoming('runner0', looks, start, running)
        : standIns({ runner0: who() }, slots, looks, start)),
    },
    stages: stages.map(
      ({ falls, right, wrong, third, opening, tip, fallTip, neither, onlyNeither }, i): Stage => ({
        ...(falls && { falls }),
        right: gate(right),
        wrong: gate(wrong),
        ...(third && { both: gate(third) }),
        ...(opening && { opening }),
        answers: answers[i]!,
        ...(neither && {
          tip: onlyNeither
            ? '站在中间，哪个都别拿'
            : `${toDrag(calls ?? '角色', `${quoted(written(right[0]))}下面`)}，或者站在中间`,
        }),
        ...(tip && { tip }),
        ...(fallTip && { fallTip }),
      }),
    ),
    game: {
      ...(tool && {
        tools: group(
          { moveTool: picture(tool.what, { at: tool.at ?? TOOL.at, size: tool.size ?? TOOL.size }) },
          { hidden: true },
        ),
      }),
      map1: group(standIns(before, atFirst, looks, start)),
      wonMap: map(won),
      ...(lost && { lostMap: map(lost) }),
    },
  }) as unknown as LevelScene;
  const rows = scene.data!.rows!.map((row, i) =>
    errorTipOf ? { ...row, errorTips: errorTipOf(i + 1, row.tips!) } : row,
  );
  const tipRows = [...rows, ...(afterwards ? [tipRow(`${step + 1}`, afterwards)] : [])];
  return { ...scene, data: { ...scene.data, rows: tipRows } };
}
