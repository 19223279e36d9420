import type { Play, Player } from '../../../player/player.ts';
import type scene from './Level-26482.scene.ts';

type Level = Play<typeof scene>;

const [SIDE, CELL, MIDDLE] = [11, 60, -48];
/** The finger goes below the place: pieces are carried above it. */
const placeOf = (id: number) =>
  [
    (((id - 1) % SIDE) + 0.5 - SIDE / 2) * CELL + 41,
    (SIDE / 2 - Math.floor((id - 1) / SIDE) - 0.5) * CELL + MIDDLE - 71,
  ] as const;
const lay = (player: Player<string>, id: number, on = id) => player.drag(`item${id}`, placeOf(on));
/** The pieces that are seen in the list, from its beginning. */
const nextOf = (player: Player<string>) =>
  player
    .looksAt('content')
    .sort((one, other) => one.x - other.x)
    .map(({ name }) => Number(name.replace('item', '')));

/** Two pieces lie in each other's places, and change them. */
export const win: Level = async player => {
  const hands = player as unknown as Player<string>;
  await player.wait(2);
  const [one, other] = nextOf(hands) as [number, number];
  await lay(hands, one, other);
  await lay(hands, other, one);
  await hands.drag(`piece${one}`, placeOf(one));
  for (let piece = 3; piece <= SIDE * SIDE; piece++) {
    await player.wait(0.3); // the list closes up
    await lay(hands, nextOf(hands)[0]!);
  }
};

export const lose: Level = player => player.wait(605);
