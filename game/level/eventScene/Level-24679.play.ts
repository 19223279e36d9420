import type { Play } from '../../../player/player.ts';
import type scene from './Level-24679.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('apron', 'dad');
  await player.drag('scarf', 'fridge');
  await player.drag('ice', 'oven');
  await player.drag('mask', 'hood');
  await player.drag('pear', 'kettle');
  await player.drag('belt', 'toaster');
  await player.drag('eyes', 'blender');
  await player.drag('flowers', 'stove');
  await player.drag('photo', 'microwave');
  await player.drag('apron', 'dad');
};

export const lose: Level = async player => {
  await player.drag('driver', 'oven');
  await player.revive();
  await win(player);
};
