import type { Play, Player } from '../../../player/player.ts';
import type scene from './Level-26482.scene.ts';

type Level = Play<typeof scene>;

const [SIDE, CELL, MIDDLE] = [11, 60, -48];
const ABOVE_FINGER = 71;
const placeOf = (id: number, below = ABOVE_FINGER) =>
  [
    (((id - 1) % SIDE) + 0.5 - SIDE / 2) * CELL,
    (SIDE / 2 - Math.floor((id - 1) / SIDE) - 0.5) * CELL + MIDDLE - below,
  ] as const;
/** Some players look at the piece, which is carried above the finger, and some at the finger. */
const lay = (player: Player<string>, id: number, on = id) =>
  player.drag(`piece${id}`, placeOf(on, on === id && id % 2 ? 0 : ABOVE_FINGER));
/** The pieces that are seen on the shelf, from its beginning. */
const nextOf = (player: Player<string>) =>
  player
    .looksAt('content')
    .sort((one, other) => one.x - other.x)
    .map(({ name }) => Number(name.replace('card', '')));

/** Two pieces lie in each other's places, and change them. */
export const win: Level = async player => {
  const hands = player as unknown as Player<string>;
  await player.wait(2);
  const [one, other] = nextOf(hands) as [number, number];
  await lay(hands, one, other);
  await hands.tap(`piece${one}`); // a tap moves nothing
  await lay(hands, other, one);
  await hands.drag(`piece${one}`, placeOf(one, 0));
  for (let piece = 3; piece <= SIDE * SIDE; piece++) {
    await player.wait(0.3); // the shelf closes up
    await lay(hands, nextOf(hands)[0]!);
  }
};

export const lose: Level = player => player.wait(605);
