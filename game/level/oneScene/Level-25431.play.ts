import type { Play } from '../../../player/player.ts';
import type scene from './Level-25431.scene.ts';

type Level = Play<typeof scene>;

/** The characters that come off each sign but the last. */
const SIGNS = [[1], [1, 2], [1, 2], [4]] as const;

const press =
  (...letters: number[]): Level =>
  async player => {
    for (const letter of letters) await player.tap(`zi${letter}` as never);
    await player.tap('anniu');
  };

export const win: Level = async player => {
  for (const letters of SIGNS) await press(...letters)(player);
  await press()(player);
};

/** The hand takes off a character by habit, and the last sign is no law any more. */
export const lose: Level = async player => {
  for (const letters of SIGNS) await press(...letters)(player);
  await press(5)(player);
  await player.revive();
  await press(5)(player); // hung up again
};
