import type { Play } from '../../../player/player.ts';
import type scene from './Level-29241.scene.ts';

type Level = Play<typeof scene>;

const finish: Level = async player => {
  for (let piece = 1; piece <= 9; piece++) await player.drag(`pian${piece}`, `kong${piece}`);
};
const rescue: Level = async player => {
  for (const thing of ['weijin', 'kuzi', 'erji', 'miantiao', 'lingdai', 'haidai', 'tiaosheng'] as const)
    await player.drag(thing, 'ren');
};

export const win: Level = async player => {
  await finish(player);
  await rescue(player);
};

/** Who pulls at this cord puts out the light. */
export const lose: Level = async player => {
  await finish(player);
  await player.drag('dengsheng', 'ren');
  await player.revive();
  await rescue(player);
};
