import type { Play } from '../../../player/player.ts';
import type scene from './Level-31806.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_3', 'area_girl'); // costs a try
  await player.tap('clickBox_1');
  for (const id of [2, 3, 4, 5, 6] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('hood');
  for (const id of [8, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('clickBox_10');
};

const finish: Level = async player => {
  await player.drag('propBox_6', 'area_role');
  await player.tap('hood');
  for (const id of [8, 9] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.tap('clickBox_10');
};

/** Water on the fire. */
export const lose: Level = async player => {
  await player.tap('clickBox_1');
  for (const id of [2, 3, 4, 5, 11] as const) await player.drag(`propBox_${id}`, 'area_role');
  await player.revive();
  await finish(player);
};

/** The egg goes into a cold pan. */
export const loseEarly: Level = async player => {
  await player.drag('propBox_3', 'area_role');
  await player.revive();
  await win(player);
};

/** The girl only eats. */
export const loseTries: Level = async player => {
  for (let i = 0; i < 10; i++) await player.drag('propBox_3', 'area_girl');
  await player.revive();
  await win(player);
};
