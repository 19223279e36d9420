import type { Play } from '../../../player/player.ts';
import type scene from './Level-29241.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (let piece = 1; piece <= 9; piece++) await player.drag(`pian${piece}`, `kong${piece}`);
  for (const thing of ['weijin', 'kuzi', 'erji', 'miantiao', 'lingdai', 'haidai', 'tiaosheng'] as const)
    await player.drag(thing, 'ren');
};
