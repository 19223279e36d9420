// The frame that every event scene has: all that players touch is somewhere in "maskNode".

import type { PropName } from '../../../art/index.ts';
import {
  type Art,
  carried,
  type Frame,
  fitted,
  flash,
  group,
  type LevelScene,
  picture,
  SHELF,
  type Step,
  type Story,
  scoreBar,
  shelf,
  story,
  type Thing,
  timeLabel,
  viewfinder,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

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

/** Its picture, what it is called, and what is written on it. */
type Good = readonly [what: Art | PropName, name: string, word?: string];
const ROOM = 736;

/** Things to carry, side by side on the shelf at the lower edge, each with its name. The list stands last in the scene. */
export function onShelf<const G extends Readonly<Record<string, Good>>>(
  goods: G,
): Thing<{ readonly [N in keyof G]: Thing<Record<never, never>> }> {
  const names = Object.keys(goods);
  const room = ROOM / names.length;
  const things = names.map((thing, i) => {
    const [what, name, word] = goods[thing]!;
    const size = Math.min(104, room - 4);
    const label = words(name, { letters: 24 }, { at: [0, -74], size: [room, 30] });
    const written = word && words(word, { letters: size * 0.6, color: '#ffe08a' });
    const look = picture(what, { size: fitted(what, size) }, written ? { written } : {});
    const place = { at: [(i - (names.length - 1) / 2) * room, SHELF.cards + 18], size: [room - 4, 116] } as const;
    return [thing, carried(undefined, place, { look, hide: label })] as const;
  });
  return group({ shelf, ...Object.fromEntries(things) }) as never;
}
