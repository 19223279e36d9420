import type { Play } from '../../../player/player.ts';
import type scene from './Level-27495.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['broom', 'plough', 'pillar', 'bamboo', 'ties', 'hoe', 'seeds'] as const)
    await player.drag(tool, 'field');
  await player.swipe('soilPile', 'right');
  for (const tool of ['water', 'towel'] as const) await player.drag(tool, 'field');
  await player.drag('manure', 'paint');
  for (const tool of ['mixture', 'pill', 'cap', 'humidifier', 'nanny'] as const) await player.drag(tool, 'field');
};

/** The snake comes for gourds that nobody has sown. */
export const lose: Level = async player => {
  await player.drag('nanny', 'field');
  await player.revive();
  await win(player);
};
