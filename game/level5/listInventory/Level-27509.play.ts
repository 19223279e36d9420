import type { Play } from '../../../player/player.ts';
import type scene from './Level-27509.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('board', 'case');
  await player.swipe('flapBox', 'up');
  for (const part of ['cpu', 'paste', 'cooler', 'memory', 'screwdriver', 'drive', 'guard', 'graphics'] as const)
    await player.drag(part, 'case');
  await player.drag('cables', 'power');
  await player.drag('modular', 'case');
  await player.swipe('plugBox', 'left');
  for (const part of ['fan', 'disk', 'lid'] as const) await player.drag(part, 'case');
};

/** There is no paste under the cooler. */
export const loseWithoutPaste: Level = async player => {
  await player.drag('board', 'case');
  await player.swipe('flapBox', 'up');
  for (const part of ['cpu', 'cooler'] as const) await player.drag(part, 'case');
  await player.revive();
  await player.drag('paste', 'case');
  await player.drag('cooler', 'case');
  for (const part of ['memory', 'screwdriver', 'drive', 'guard', 'graphics'] as const) await player.drag(part, 'case');
  await player.drag('cables', 'power');
  await player.drag('modular', 'case');
  await player.swipe('plugBox', 'left');
  for (const part of ['fan', 'disk', 'lid'] as const) await player.drag(part, 'case');
};

/** An empty case is closed. */
export const lose: Level = async player => {
  await player.drag('lid', 'case');
  await player.revive();
  await win(player);
};
