import type { Play } from '../../../player/player.ts';
import type scene from './Level-26030.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('chassis', 'car');
  await player.drag('wheels', 'car'); // without brakes
  for (const part of ['brake', 'wheels', 'engine', 'oil', 'battery', 'guard', 'shell'] as const)
    await player.drag(part, 'car');
  await player.tap('clickCar');
  for (const part of ['dashboard', 'pedals', 'belt', 'wheel', 'ai', 'key'] as const) await player.drag(part, 'car');
};
