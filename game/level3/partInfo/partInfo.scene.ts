// The frame that every part-info scene has, and the boxes that players touch.

import { group, type LevelScene, words } from '../../../workshop/scene.ts';
import { type Frame, type Said, type Story, story } from '../../../workshop/story.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/boxes.ts';

/** A part, a trap or another step: its tip, and what is said. */
export interface Row<B extends string> {
  readonly id: number;
  readonly tips?: string;
  /** What was wrong, for the trap of this id. */
  readonly errorTips?: string;
  readonly says?: Said<B>;
  /** A second line, where the level has one for each part. */
  readonly next?: Said<B>;
}

interface PartInfoStory<G extends Items, Boxes extends Items, B extends string, L extends string>
  extends Story<G, B, L> {
  /** What players touch, above the rest of the scene. */
  readonly boxes: Boxes;
  readonly rows: readonly Row<NoInfer<B>>[];
}
type PartInfoFrame<Boxes, B extends string> = Frame<B> & {
  readonly imgNode: Item<Boxes>;
  readonly progressLbl: Item;
  readonly lblTime: Item;
};

export function partInfoScene<
  const G extends Items,
  const Boxes extends Items,
  const B extends string,
  const L extends string,
>({
  boxes,
  rows,
  game,
  lines,
  data,
  ...rest
}: PartInfoStory<G, Boxes, B, L>): LevelScene<G & PartInfoFrame<Boxes, B>, L> {
  const spoken = rows.flatMap(({ id, says, next }) => [
    ...(says ? [[`${id}`, says]] : []),
    ...(next ? [[`${id}_2`, next]] : []),
  ]);
  const scene = story({
    ...rest,
    lines: { ...lines, ...Object.fromEntries(spoken) } as Record<string, Said<B>>,
    data: {
      ...data,
      rows: rows.map(({ id, tips = '', errorTips }) => ({ id, tips, ...(errorTips && { errorTips }) })),
    },
    game: {
      ...game,
      imgNode: group(boxes),
      progressLbl: words('', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [0, 412], size: [300, 40] }),
      lblTime: words('', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [0, 412], hidden: true }),
    },
  });
  return scene as unknown as LevelScene<G & PartInfoFrame<Boxes, B>, L>;
}
