import type { Play } from '../../../player/player.ts';
import type scene from './Level-28662.scene.ts';

type Level = Play<typeof scene>;

const DOOR = [285, -90] as const;

const cool: Level = async player => {
  for (const area of [2, 3, 4, 5, 6, 7] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.tap('baoxiang');
  await player.drag('mojing', 'area_8');
  await player.swipe('doupeng', 'down');
  await player.drag('gold8', 'area_10');
};

export const win: Level = async player => {
  await player.drag('gold1', 'area_1');
  await player.slide(DOOR, DOOR); // the fire still burns
  await cool(player);
};

/** The door is opened while the sun still shines in. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_1');
  await player.drag('gold8', 'area_10');
  await player.revive();
  await cool(player);
};
