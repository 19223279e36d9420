import type { Play } from '../../../player/player.ts';
import type scene from './Level-29111.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const thing of ['belly', 'vest', 'longJohns', 'warmTop', 'patch', 'socks1', 'socks2', 'sweater'] as const)
    await player.drag(thing, 'child');
  for (const thing of ['scarf', 'hat', 'kneePads', 'padded', 'trousers', 'down', 'gloves', 'boots'] as const)
    await player.drag(thing, 'child');
  for (const thing of ['earmuffs', 'quilt', 'raincoat', 'heater', 'bottle', 'whistle'] as const)
    await player.drag(thing, 'child');
};
