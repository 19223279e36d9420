// Other orders of the main line. Each begins with more of one kind of fun; the makers learn which one players stay for.

import type { LevelType } from './kinds.ts';
import type { LevelScene } from './kit/scene.ts';
import { familyOf } from './levels.ts';

/** By the number of the order; the first one is the main line as it stands. */
const FAVOURITES: readonly (LevelType | undefined)[] = [undefined, '搞笑', '变美', '找茬', '真假', '动脑', '暖心'];
/** The first levels teach to play, whatever follows. */
const BEGINNING = 3;
/** A level comes at most so much earlier: hard ones stay far away. */
const AHEAD = 30;

/** Every second level is of the favourite kind, as long as there are some near, and no two neighbours play alike. */
function reorder(line: readonly LevelScene[], favourite: LevelType): readonly LevelScene[] {
  const order = line.slice(0, BEGINNING);
  const rest = line.slice(BEGINNING);
  while (rest.length > 0) {
    const before = familyOf(order.at(-1)!.id);
    const near = rest.slice(0, AHEAD).filter(({ id }) => familyOf(id) !== before);
    const isTurn = order.length % 2 === 1;
    const next = near.find(({ levelType = '动脑' }) => (levelType === favourite) === isTurn) ?? near[0] ?? rest[0]!;
    order.push(next);
    rest.splice(rest.indexOf(next), 1);
  }
  return order;
}

export const variantsOf = (line: readonly LevelScene[]): readonly (readonly LevelScene[])[] =>
  FAVOURITES.map(favourite => (favourite ? reorder(line, favourite) : line));
