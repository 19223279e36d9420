import type { Play } from '../../../player/player.ts';
import type scene from './Level-29639.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('tape', 'window');
  await player.drag('scarf', 'girl');
  await player.drag('curtain', 'window');
  await player.drag('carpet', 'floor');
  await player.drag('wood', 'stove');
  await player.drag('match', 'stove');
  await player.drag('lamp', 'table');
  await player.drag('socks', 'girl');
  await player.drag('quilt', 'girl');
  await player.drag('kettle', 'stove');
  await player.drag('coffee', 'girl');
};

export const lose: Level = async player => {
  await player.drag('bucket', 'stove');
};
