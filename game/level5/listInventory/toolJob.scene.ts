// A job is done with tools from two shelves, first this, then that. Each step tells in one row which tool goes where, and
// what comes of it.

import type { PropName } from '../../../art/index.ts';
import type { SoundRecipe } from '../../../art/sound/index.ts';
import {
  type Art,
  type Deed,
  type Frame,
  type LevelScene,
  onTwoShelves,
  type Said,
  type Sight,
  type Step,
  type Story,
  type Thing,
  triesLeft,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { eventScene } from '../../level/eventScene/eventScene.scene.ts';
import type { ToolMotion } from './ToolJobLevelBase.ts';

/** Its picture, and what it is called. */
type Tools = Readonly<Record<string, readonly [what: Art | PropName, name: string]>>;

/** What is done by a tool ("with" … "on" …), by two that are put together, or by hand ("touch"). */
interface JobStep<B extends string, T extends string> extends Omit<Step<B>, keyof Deed | keyof Sight> {
  readonly trap?: true;
  /** The tool, and the place that it is carried to. */
  readonly with?: T;
  readonly on?: string;
  /** How the tool moves there; otherwise it is only laid down. */
  readonly works?: ToolMotion;
  /** Dropped on the tool `on`, it becomes this one. Either of them may be carried. */
  readonly makes?: T;
  /** Done by hand, to this thing of the scene: tapped, if nothing else is said. */
  readonly touch?: string;
  readonly swipe?: 'up' | 'down' | 'left' | 'right' | 'any';
  /** Seconds. */
  readonly hold?: number;
  readonly double?: true;
  /** Touched so often. */
  readonly times?: number;
  /** What was touched does not go away. */
  readonly stays?: true;
  /** Not possible before these steps are done. */
  readonly needs?: readonly number[];
  /** What comes to hand with it: things to touch or to carry. */
  readonly shows?: readonly string[];
  /** Chapter 2 begins when all of chapter 1 is done. */
  readonly chapter?: number;
  /** Done without one of these, it loses. The line "no_3" says what is wrong without step 3. */
  readonly unless?: readonly number[];
  /** Said when it comes too early. */
  readonly early?: Said<B>;
}

interface Job<G extends Items, T extends Tools, T2 extends Tools, B extends string, L extends string>
  extends Story<G, B, L> {
  /** On the two shelves, by their names. */
  readonly tools: T;
  /** What lies on the shelves in the second chapter. */
  readonly tools2?: T2;
  /** What tips call the places: "到脚趾" or "给女孩". */
  readonly places: { readonly [place: string]: string };
  readonly steps: readonly JobStep<NoInfer<B>, NoInfer<Extract<keyof T | keyof T2, string>> | (string & {})>[];
}

type Shelf<T extends Tools> = Item<{ readonly [N in keyof T]: Item }>;
type JobFrame<G extends Items, T extends Tools, T2 extends Tools, B extends string> = Frame<B> & {
  readonly maskNode: Item<G & { readonly shelf1: Shelf<T>; readonly shelf2: Shelf<T2> }>;
};

const SOUNDS: { readonly [motion in ToolMotion]?: SoundRecipe } = {
  rub: { sound: 'scratch' },
  dab: { sound: 'pop' },
  hit: { sound: 'hammer' },
  pour: { sound: 'pour' },
  shake: { sound: 'boing' },
};

/** The same mixture each time, and never the order in which they are needed. */
const mixed = <T extends Tools>(tools: T): T => {
  const weight = (name: string) => [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 997, 7);
  return Object.fromEntries(Object.entries(tools).sort(([one], [other]) => weight(one) - weight(other))) as T;
};

export function toolJobScene<
  const G extends Items,
  const T extends Tools,
  const B extends string,
  const L extends string,
  const T2 extends Tools = Record<never, never>,
>({
  tools,
  tools2,
  places,
  steps,
  lines,
  game,
  sounds,
  ...rest
}: Job<G, T, T2, B, L>): LevelScene<JobFrame<G, T, T2, B>, L> {
  const all: Tools = { ...tools, ...tools2 };
  const made = steps.flatMap(({ makes }) => makes ?? []);
  const tipOf = ({ with: tool, on }: JobStep<B, string>) => {
    const place = on && (places[on] ?? all[on]?.[1]);
    if (!tool || !all[tool] || !place) return undefined;
    return `拖动${all[tool][1]}${/^[到给]/.test(place) ? '' : '到'}${place}`;
  };
  /** What is put together first is told in the same tip. */
  const madeBy = (tool: string | undefined) => steps.flatMap(({ id, makes }) => (tool && makes === tool ? [id] : []));
  const rows = steps.map(({ early: _, needs = [], with: tool, on: place, ...step }) => ({
    ...step,
    ...(tool && { tool }),
    ...(place && { place }),
    ...(needs.length + madeBy(tool).length > 0 && { needs: [...needs, ...madeBy(tool)] }),
    tips: step.tips ?? (step.extra || step.trap ? '' : (tipOf({ ...step, with: tool, on: place }) ?? '')),
  }));
  const nameless = rows.find(({ tips, extra, trap }) => !tips && !extra && !trap);
  if (nameless) throw new Error(`level ${rest.id}: step ${nameless.id} has no tip`);
  const asides = steps.flatMap(({ id, early }) => (early ? [[`not_${id}`, early] as const] : []));
  const tries = Number(rest.loses?.at);
  const motions = new Set(steps.flatMap(({ works }) => works ?? []));
  const work = [...motions].flatMap(motion => (SOUNDS[motion] ? [[`work_${motion}`, SOUNDS[motion]]] : []));
  const shelf = (things: Tools) =>
    onTwoShelves(
      mixed(things),
      made.filter(name => name in things),
    );
  const scene = eventScene({
    ...rest,
    sounds: { ...Object.fromEntries(work), ...sounds },
    lines: { ...lines, ...Object.fromEntries(asides) } as Record<string, Said<B>>,
    steps: rows,
    game: {
      ...(game as Items),
      ...(tries > 1 && { tries: triesLeft(tries) }),
      shelf1: shelf(tools),
      ...(tools2 && { shelf2: hidden(shelf(tools2)) }),
    },
  });
  return withParts(scene as LevelScene);
}

const hidden = (thing: Thing): Thing => ({ ...thing, place: { ...thing.place, hidden: true } });
