import type { Play } from '../../../player/player.ts';
import type scene from './Level-27509.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('board', 'case');
  await player.swipe('flapBox', 'up');
  for (const part of ['cpu', 'paste', 'cooler', 'memory', 'screwdriver', 'drive', 'guard', 'graphics'] as const)
    await player.drag(part, 'case');
  await player.drag('cables', 'power');
  await player.drag('modular', 'case');
  await player.swipe('plugBox', 'left');
  for (const part of ['fan', 'disk', 'lid'] as const) await player.drag(part, 'case');
};
