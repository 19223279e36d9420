// In one scene after the other somebody gets ready to hide or to flee, and then calls the pursuer with a button.

import {
  area,
  button,
  type Frame,
  group,
  type LevelScene,
  type Step,
  type Story,
  story,
  type Thing,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

interface StepChoiceStory<
  Scenes extends { readonly [scene: `scene${number}`]: Items },
  G extends Items,
  B extends string,
  L extends string,
> extends Omit<Story<G, B, L>, 'game'> {
  readonly steps: readonly Step<NoInfer<B>>[];
  /** "scene1", "scene2" … Steps 11, 12 … belong to the first, 21, 22 … to the second. */
  readonly scenes: Scenes;
  /** Before all scenes. */
  readonly beside: G;
  /** The words on the button with which an escape begins. */
  readonly ready?: string;
  /** Shown when the level is lost. */
  readonly lost?: Items;
}
type StepChoiceFrame<Scenes extends Record<string, Items>, G, B extends string> = Frame<B> & {
  readonly maskNode: Item<{ readonly [S in keyof Scenes]: Item<Scenes[S]> } & G & { readonly excapeBtnBox: Item }>;
};

export function stepChoiceScene<
  const Scenes extends { readonly [scene: `scene${number}`]: Items },
  const G extends Items,
  const B extends string,
  const L extends string,
>({
  scenes,
  beside,
  ready,
  lost,
  ...rest
}: StepChoiceStory<Scenes, G, B, L>): LevelScene<StepChoiceFrame<Scenes, G, B>, L> {
  const places = Object.entries<Items>(scenes).map(([name, things], i): [string, Thing] => [
    name,
    group(things, { hidden: i > 0 }),
  ]);
  const click = { click: area([0, 0]) };
  const scene = story({
    ...rest,
    game: {
      maskNode: group({
        ...Object.fromEntries(places),
        ...beside,
        ...(ready && { excapeBtnBox: button(ready, [250, 100], { at: [0, -585] }, { letters: 42, parts: click }) }),
      }),
      ...(lost && { loseNode: group(lost, { hidden: true }) }),
    },
  });
  return withParts(scene);
}
