import type { Play } from '../../../player/player.ts';
import type scene from './Level-27495.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const tool of ['broom', 'plough', 'pillar', 'bamboo', 'ties', 'hoe', 'seeds'] as const)
    await player.drag(tool, 'field');
  await player.swipe('soilPile', 'right');
  for (const tool of ['water', 'towel'] as const) await player.drag(tool, 'field');
  await player.drag('manure', 'paint');
  for (const tool of ['mixture', 'pill', 'cap', 'humidifier', 'nanny'] as const) await player.drag(tool, 'field');
};
