import type { Play } from '../../../player/player.ts';
import type scene from './Level-25708.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('tang', 'boy_box'); // he is the man of the house
  await player.drag('yeye_cloth', 'boy_box');
  for (const thing of ['beilou', 'baozhi', 'cha'] as const) await player.drag(thing, 'boy_box');
  for (const thing of ['tang', 'fengzheng', 'tudou', 'rice', 'xiong'] as const) await player.drag(thing, 'yeye_box');
};

/** Nobody has had the rice yet, and then comes mahjong. */
export const loseAtLast: Level = async player => {
  for (const thing of ['yeye_cloth', 'beilou', 'baozhi', 'cha'] as const) await player.drag(thing, 'boy_box');
  for (const thing of ['tang', 'fengzheng', 'tudou', 'xiong', 'majiang'] as const) await player.drag(thing, 'yeye_box');
};

/** The boy gets nothing but a phone, and his grandfather everything. */
export const lose: Level = async player => {
  await player.drag('tang', 'yeye_box');
  await player.drag('majiang', 'yeye_box');
};
