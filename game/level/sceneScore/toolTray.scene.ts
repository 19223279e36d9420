// Something old and broken is mended with the tools of a tray, in four scenes.

import type { PropName } from '../../../art/index.ts';
import type { SoundName } from '../../../art/sound/index.ts';
import {
  type Art,
  type Frame,
  group,
  type Known,
  type LevelScene,
  onLongShelf,
  type Says,
  type Step,
  scoreBar,
  story,
  type Told,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { missed } from '../../stagecraft/tipWords.ts';

/** A tool, its tip, and what is said when it has been used. */
export interface Tool<B extends string> {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
  readonly tips: string;
  readonly says: Says<B>;
  readonly sound?: SoundName;
  /** Needed on the way, but no part of the work: it brings no points. */
  readonly extra?: true;
}

interface ToolTray<
  Intro extends Items,
  Work extends Items,
  Lost extends Items,
  Won extends Items,
  Tools extends readonly Tool<B>[],
  B extends string,
  L extends string,
> extends Told<B, L> {
  /** Why it has to be mended. Without it that is told where the work is done. */
  readonly intro?: Intro;
  /** Where the work is done. */
  readonly work: Work;
  /** How it ends, badly or well. */
  readonly lost: Lost;
  readonly won: Won;
  readonly tools: Tools;
  /** Steps that are done to the work without a tool. */
  readonly deeds?: readonly Step<NoInfer<B>>[];
}
type ToolTrayFrame<Scenes extends Items, Tools extends readonly { readonly id: number }[]> = {
  readonly scene: Item<Scenes>;
  readonly effectLayer: Item;
  readonly tray: Item<{ readonly [T in Tools[number] as `item${T['id']}`]: Item }>;
};

export function toolTrayScene<
  const Work extends Items,
  const Lost extends Items,
  const Won extends Items,
  const Tools extends readonly Tool<B>[],
  const B extends string,
  const L extends string,
  const Intro extends Items = Record<never, never>,
>({
  intro,
  work,
  lost,
  won,
  tools,
  deeds = [],
  ...rest
}: ToolTray<Intro, Work, Lost, Won, Tools & Known<Tools, Tool<B>>, B, L>): LevelScene<
  ToolTrayFrame<{ 1: Item<Intro>; 2: Item<Work>; 3: Item<Lost>; 4: Item<Won> }, Tools> & Frame<B>,
  L
> {
  // The level's picture in the list shows the work.
  const scenes = [intro, work, lost, won].flatMap((parts, i) =>
    parts ? [[`scene${i + 1}`, group(parts, { name: `${i + 1}`, hidden: parts !== work })]] : [],
  );
  const sounds = tools.flatMap(({ id, sound }) => (sound ? [[`use${id}`, { sound }]] : []));
  const scene = story({
    TimerNum: 150,
    ...rest,
    sounds: { ...Object.fromEntries(sounds), ...rest.sounds },
    steps: [...tools, ...deeds]
      .sort((one, other) => one.id - other.id)
      .map(({ id, tips, says, extra }) => ({
        id,
        tips,
        says,
        errorTips: missed(tips),
        gone: true,
        ...(extra && { extra }),
      })),
    game: {
      scene: group(Object.fromEntries(scenes)),
      effectLayer: group({}),
      progress: scoreBar(),
      tray: group(
        { tools: onLongShelf(Object.fromEntries(tools.map(({ id, icon, name }) => [`item${id}`, [icon, name]]))) },
        { hidden: true },
      ),
    },
  });
  return withParts(scene);
}
