import type { Play } from '../../../player/player.ts';
import type scene from './Level-26172.scene.ts';

type Level = Play<typeof scene>;

const ALL = ['move1', 'move2', 'move3', 'move4', 'move5', 'move6', 'move7', 'move8', 'move9', 'move10'] as const;

export const win: Level = async player => {
  await player.drag('xiong', 'nv');
  for (const thing of ALL) await player.drag(thing, 'nv');
};

/** Taking the fan first gives her a cold. */
export const lose: Level = async player => {
  await player.drag('move1', 'nv');
  await player.drag('move10', 'nv');
};
