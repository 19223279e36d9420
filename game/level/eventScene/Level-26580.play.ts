import type { Play } from '../../../player/player.ts';
import { laying } from './changeCards.play.ts';
import type scene from './Level-26580.scene.ts';

type Level = Play<typeof scene>;
const DOORS = ['wu4', 'wu5', 'wu11', 'wu14'] as const;

export const win: Level = async player => {
  const lay = laying('bian', 14);
  await player.swipe('beizi', 'up');
  await player.hold('guizi_box');
  const rest = ['bai_tou', 'bai_tou', 'bai_tou', 'bai_yi', 'wu7', 'wu8', 'wu9', 'wu10', 'wu12', 'wu13'];
  for (const thing of [...rest, ...DOORS]) await lay(player, thing as never);
};

/** The doors first, and the monk is there. */
export const lose: Level = async player => {
  const lay = laying('bian', 14);
  for (const door of DOORS) await lay(player, door as never);
};
