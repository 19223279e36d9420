// Somebody runs towards a goal: what is good is caught, and at each wall one of two things is chosen, which changes him. The
// scene tells it all: what falls, what stands on the walls, what each thing is worth, what is said to it, and what the
// runner wears or becomes from then on.

import { rect } from '../../../art/draw.ts';
import { drawing, type Layer, type PropName } from '../../../art/index.ts';
import type { Recipe } from '../../../art/people/recipe.ts';
import {
  type Art,
  area,
  type Bubble,
  figure,
  group,
  type LevelScene,
  type Place,
  picture,
  type Said,
  type Thing,
  type Told,
  tipRow,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import type { Opening } from '../../stagecraft/WallLevelBase.ts';
import { gateRunnerScene, type Stage } from './gateRunner.scene.ts';
import { ROUND, type Run } from './ToldRunLevel.ts';

/** Its name, its picture, what it adds to the value, what is said, what is worn from then on, and what no longer. */
type Offer<B extends string> = readonly [
  name: string,
  what: Art | PropName,
  adds: number,
  says: string | Said<B>,
  wears?: Layer | readonly Layer[],
  hides?: readonly string[],
];

export interface RunStage<B extends string> {
  readonly falls?: readonly [good: number, bad: number];
  /** Said before the wall comes. */
  readonly hint?: string | Said<B>;
  readonly right: Offer<B>;
  readonly wrong: Offer<B>;
  /** Comes out by a gesture on the wall; then neither of the two is right. */
  readonly third?: Offer<B>;
  readonly opening?: Opening;
  /** Has to be carried to the runner, for the third thing to come out. */
  readonly brings?: Art | PropName;
  /** It is right to take neither, and this is said then. */
  readonly neither?: string | Said<B>;
  /** What the runner drops when this wall comes: "hat" is every "1hat", "2hat" … that belongs to a level. */
  readonly drops?: readonly string[];
  readonly tip?: string;
}

type Runner = Recipe<string, string>;
type Things = Readonly<Record<string, Art | PropName>>;

interface RunStory<B extends string, L extends string> extends Omit<Told<B | 'talkRun', L>, 'bubbles'> {
  readonly bubbles: { readonly [bubble in B]: Bubble };
  /** The voice of whoever runs, and where his bubble is. */
  readonly voice: Bubble['voice'];
  readonly speaksAt?: readonly [x: number, y: number];
  /** It opens to the left, where somebody stands on the right. */
  readonly tail?: 'right';
  /** He runs, and is seen as he has become wherever the scene has a "runner1", "runner2" … */
  readonly runner: Runner | Items[string];
  /** Who runs beside him, standing on 0, 0 like him. */
  readonly company?: Items;
  /** Instead, somebody else from each value on. */
  readonly forms?: readonly (readonly [from: number, who: Items[string]])[];
  /** At each of these values he comes to the next level, and slots called "1…", "2…" are seen at theirs alone. */
  readonly levels?: readonly number[];
  /** His size at the start and at the goal. */
  readonly sizes?: readonly [number, number];
  readonly counts: Art | PropName;
  readonly from: number;
  readonly goal: number;
  /** What a good thing adds; a bad one takes as much. */
  readonly unit: number;
  readonly good: Things;
  readonly bad: Things;
  readonly stages: readonly RunStage<NoInfer<B> | 'talkRun'>[];
  /** What the player is to call the runner. */
  readonly calls?: string;
  readonly road: Items;
  readonly before: Items;
  readonly won: Items;
  /** The tip for what is still to do there. */
  readonly afterwards?: string;
  readonly lost: Items;
}

/** So much of what falls has to be caught. */
const CAUGHT = 0.4;
const DASH = 150;

const plain = (width: number, height: number, color: string, round = 0) =>
  drawing(
    () => rect(0, 0, width, height, color, round),
    () => ({ x: 0, y: 0, width, height }),
  );

/** A way that never ends, seen from behind the runner. What stands beside it, y from -900 to 130, passes by again and again. */
export function endlessWay(
  [beside, way, dash]: readonly [beside: string, way: string, dash: string],
  things: readonly Thing[],
): Items {
  const dashes = Array.from({ length: ROUND / DASH }, (_, i) =>
    picture(plain(16, 80, dash, 6), { at: [0, i * DASH - 860], opacity: 200 }),
  );
  const tile = (y: number) =>
    group(Object.fromEntries([...dashes, ...things].map((thing, i) => [`passing${i}`, thing])), { at: [0, y] });
  return {
    beside: picture(plain(64, 64, beside), { size: [1000, 1800] }),
    way: picture(plain(64, 64, way), { size: [560, 1800] }),
    bg: group({ tile0: tile(0), tile1: tile(ROUND), tile2: tile(2 * ROUND) }),
  };
}

const list = (wears: Layer | readonly Layer[] = []) => (Array.isArray(wears) ? wears : [wears as Layer]);
const isThing = (runner: Runner | Items[string]): runner is Items[string] => 'place' in runner;

const running = (runner: Runner): Runner => ({
  ...runner,
  animations: { runs: { motion: 'run', seconds: 0.6 }, ...runner.animations },
});

/** The scene, with all that the runner will come to wear on whoever shows him. */
const dressed = (items: Items, slots: Readonly<Record<string, Layer>>): Items =>
  Object.fromEntries(
    Object.entries(items as Readonly<Record<string, Thing>>).map(([name, thing]) => {
      if (thing.parts && !thing.figure) return [name, { ...thing, parts: dressed(thing.parts as Items, slots) }];
      if (!/^runner\d$/.test(name) || !thing.figure) return [name, thing];
      const recipe = thing.figure.recipe as unknown as Runner;
      return [
        name,
        { ...thing, figure: { ...thing.figure, recipe: { ...recipe, slots: { ...recipe.slots, ...slots } } } },
      ];
    }),
  ) as Items;

export function runStoryScene<const B extends string, const L extends string>({
  bubbles,
  lines,
  voice,
  speaksAt = [0, -130],
  tail,
  runner,
  company,
  forms,
  levels = [],
  sizes,
  from,
  goal,
  unit,
  stages,
  road,
  before,
  won,
  afterwards,
  lost,
  data,
  ...rest
}: RunStory<B, L>): LevelScene {
  const said: Record<string, Said<string>> = {};
  const slots: Record<string, Layer> = {};
  const brought = new Map<string, readonly string[]>();
  const looks: Record<string, Run['looks'][string]> = {};
  const [neither, brings]: [number[], number[]] = [[], []];
  const drops: [step: number, what: readonly string[]][] = [];
  const speech = (line: string | Said<B | 'talkRun'>): Said<string> =>
    typeof line === 'string' ? ['talkRun', line] : line;
  let step = 0;
  let [needs, flawless] = [from, from];

  for (const [i, stage] of stages.entries()) {
    const isLast = i === stages.length - 1;
    step += stage.falls ? 2 : 1;
    if (stage.hint) said[step] = speech(stage.hint);
    if (stage.neither) {
      neither.push(step);
      said[`${step}_3`] = speech(stage.neither);
    }
    if (stage.brings) brings.push(step);
    if (stage.drops) drops.push([step, stage.drops]);
    const good = stage.falls?.[0] ?? 0;
    const adds = isLast || stage.neither ? 0 : (stage.third ?? stage.right)[2];
    needs += Math.round(good * CAUGHT) * unit + adds;
    flawless += good * unit + adds;
    for (const [taken, offer] of [stage.third, stage.right, stage.wrong].entries()) {
      if (!offer) continue;
      const [name, , , says, wears, hides = []] = offer;
      said[`${step}_${taken}`] = speech(says);
      const own = Object.fromEntries(list(wears).map((layer, k) => [`s${step}_${taken}_${k}`, layer] as const));
      for (const [slot, layer] of Object.entries(own)) slots[slot] = { ...layer, hidden: true };
      brought.set(name, Object.keys(own));
      looks[`${step}_${taken}`] = { shows: Object.keys(own), hides: hides.flatMap(one => brought.get(one) ?? [one]) };
    }
  }

  const run: Run = {
    from,
    goal,
    unit,
    steps: step,
    needs,
    flawless,
    looks,
    forms: (forms ?? []).map(([value]) => value),
    levels,
    drops: Object.fromEntries(drops),
    neither,
    brings,
    ...(sizes && { sizes }),
  };
  const gate = ([name, what, adds]: Offer<B | 'talkRun'>) => [name, what, `${adds < 0 ? '' : '+'}${adds}`] as const;
  const present = stages.flatMap(({ brings: what }) => what ?? [])[0];
  const who = isThing(runner) ? runner : figure(running(runner) as never, { scale: 0.95, starts: 'runs' } as never);
  const map = (items: Items, place: Place = { hidden: true }) => group(dressed(items, slots), place);
  const scene = gateRunnerScene({
    view: { at: [0, -70], width: 740 },
    ...rest,
    bubbles: { ...bubbles, talkRun: { at: speaksAt, voice, ...(tail && { tail }) } } as { [bubble in string]: Bubble },
    lines: { ...lines, ...said } as Record<string, Said<string>>,
    data: { ...data, run },
    road: { ...road, sky: area([10, 10], { at: [0, 225] }) },
    role: dressed(
      { ...company, ...(forms ? Object.fromEntries(forms.map(([, one], i) => [`form${i}`, one])) : { runner0: who }) },
      slots,
    ),
    stages: stages.map(
      ({ falls, right, wrong, third, opening, tip, neither: nothing, brings: what }): Stage => ({
        ...(falls && { falls }),
        right: gate(right),
        wrong: gate(wrong),
        ...(third && { both: gate(third) }),
        ...(opening && { opening }),
        ...(nothing && { tip: '站在中间，哪个都别拿' }),
        ...(what && third && { tip: `拖动${third[0]}给${rest.calls ?? '人'}` }),
        ...(tip && { tip }),
      }),
    ),
    game: {
      ...(present && { gift: group({ moveGift: picture(present, { at: [-265, -470], size: 170, hidden: true }) }) }),
      map1: map(before, {}),
      wonMap: map(won),
      lostMap: map(lost),
    },
  }) as unknown as LevelScene;
  if (!afterwards) return scene;
  const Config = [...(scene.data!.Config as readonly object[]), tipRow(`${step + 1}`, afterwards)];
  return { ...scene, data: { ...scene.data, Config } };
}
