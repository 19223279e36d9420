// Everything in a scene can be touched, and some of it is wrong or helps: it is tapped, swiped, held, or something is
// carried there. All that players touch is somewhere in "maskNode".

import {
  type Frame,
  flash,
  group,
  type LevelScene,
  type Step,
  type Story,
  scoreBar,
  story,
  timeLabel,
  viewfinder,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';
export { onShelf } from '../../../workshop/kit/shelf.ts';

interface EventStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly steps: readonly Step<NoInfer<B>>[];
  /** Ends with a photo, and shows how content people are with it. */
  readonly photo?: true;
  /** What a bar above the scene measures. */
  readonly bar?: string;
}
type EventFrame<G extends Items, B extends string> = Frame<B> & {
  readonly maskNode: Item<G>;
  readonly lblTime: Item;
};

export function eventScene<const G extends Items, const B extends string, const L extends string>({
  photo,
  bar,
  game,
  ...rest
}: EventStory<G, B, L>): LevelScene<EventFrame<G, B>, L> {
  const scene = story({
    ...rest,
    game: {
      maskNode: group(game),
      ...(photo && {
        progress: scoreBar('满意度：'),
        shoot: viewfinder(),
        flash: flash(),
      }),
      ...(bar && { progress: scoreBar(bar) }),
      lblTime: timeLabel([0, 360]),
    },
  });
  return withParts(scene);
}
