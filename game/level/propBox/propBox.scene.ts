// The frame that every prop-box scene has. How its boxes are named says what they do: see PropBoxLevelBase.

import { type Step, tableOf } from '../../../workshop/boxes.ts';
import { group, type LevelScene, words } from '../../../workshop/scene.ts';
import { type Frame, type Said, type Story, story } from '../../../workshop/story.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/boxes.ts';

interface PropBoxStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly steps: readonly Step<NoInfer<B>>[];
  /** Counts the steps above the scene. */
  readonly counts?: true;
}
type PropBoxFrame<G extends Items, B extends string> = Frame<B> & { readonly map1: Item<G> };

export function propBoxScene<const G extends Items, const B extends string, const L extends string>({
  steps,
  counts,
  game,
  lines,
  data,
  ...rest
}: PropBoxStory<G, B, L>): LevelScene<PropBoxFrame<G, B>, L> {
  const table = tableOf(steps);
  const scene = story({
    ...rest,
    lines: { ...lines, ...table.lines } as Record<string, Said<B>>,
    data: { ...data, rows: table.rows },
    game: {
      map1: group(game),
      ...(counts && {
        progressText: words('', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [0, 412], size: [300, 40] }),
      }),
    },
  });
  return scene as unknown as LevelScene<PropBoxFrame<G, B>, L>;
}
