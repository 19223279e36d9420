// The frame that every event scene has: all that players touch is somewhere in "maskNode".

import { line, rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { group, type LevelScene, picture } from '../../../workshop/scene.ts';
import { scoreBar, timeLabel } from '../../../workshop/scores.ts';
import { type Frame, type Step, type Story, story, withParts } from '../../../workshop/story.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/boxes.ts';

const box = (width: number, height: number) => () => ({ x: 0, y: 0, width, height });
/** What the photographer sees. */
const viewfinder = drawing(
  () =>
    ['0,90 0,0 90,0', '610,0 700,0 700,90', '0,630 0,720 90,720', '610,720 700,720 700,630']
      .map(corner => line(corner, '#ffffff', 12))
      .join('') + ['320,360 380,360', '350,330 350,390'].map(cross => line(cross, '#ffffff', 5)).join(''),
  box(700, 720),
);
const light = drawing(() => rect(0, 0, 32, 32, '#ffffff'), box(32, 32));

interface EventStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly steps: readonly Step<NoInfer<B>>[];
  /** Ends with a photo, and shows how content people are with it. */
  readonly photo?: true;
}
type EventFrame<G extends Items, B extends string> = Frame<B> & {
  readonly maskNode: Item<G>;
  readonly lblTime: Item;
};

export function eventScene<const G extends Items, const B extends string, const L extends string>({
  photo,
  game,
  ...rest
}: EventStory<G, B, L>): LevelScene<EventFrame<G, B>, L> {
  const scene = story({
    ...rest,
    game: {
      maskNode: group(game),
      ...(photo && {
        progress: scoreBar('满意度：'),
        shoot: picture(viewfinder, { at: [0, 0], hidden: true }),
        flash: picture(light, { size: [2400, 1800], hidden: true }),
      }),
      lblTime: timeLabel([0, 360]),
    },
  });
  return withParts(scene);
}
