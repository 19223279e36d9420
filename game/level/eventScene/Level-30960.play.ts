import type { Play } from '../../../player/player.ts';
import type scene from './Level-30960.scene.ts';

type Level = Play<typeof scene>;

const GUESTS = [2, 1, 3, 4, 2, 3, 2] as const;
const serve =
  (from: number): Level =>
  async player => {
    for (const [i, guest] of GUESTS.entries()) {
      if (i < from) continue;
      if (i === 6) await player.tap('before_8');
      await player.drag(`come${i + 1}` as 'come1', `girl${guest}Box`);
    }
  };

export const win: Level = serve(0);

/** A basin of water for everybody but the one on fire. */
export const lose: Level = async player => {
  for (const dish of [1, 2, 3] as const) await player.drag(`come${dish}`, `girl${GUESTS[dish - 1]!}Box`);
  for (const guest of [1, 2, 3] as const) await player.drag('come4', `girl${guest}Box`);
  await player.revive();
  await serve(3)(player);
};
