/*
 * Two playthroughs, one that wins and one that loses, revives and then wins. Both run the same
 * leave script, and its order matters, since the clothes and the quilt sit behind things that must
 * be opened first.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30068.scene.ts';

type Level = Play<typeof scene>;

const leave: Level = async player => {
  // The dowager merely turns the chicken down, so it is still there for the consort in the loop
  // below.
  await player.drag('fan', 'taihou');
  for (const thing of ['fan', 'pen', 'lianzi', 'shu'] as const) await player.drag(thing, 'area_role');
  await player.drag('yanzhao', 'taihou');
  await player.doubleTap('old_6');
  await player.drag('yifu', 'area_role');
  await player.drag('cha', 'area_8');
  // Breaks the crack open, because the quilt of the next line is listed as lying behind the
  // hammer's work.
  await player.drag('chuizi', [-275, 210]);
  await player.drag('beizi', 'area_role');
};

export const win: Level = leave;
export const lose: Level = async player => {
  // The eye mask on a consort is the trap of step 10. After the revival the mask must be free
  // again, because leave needs it for the dowager.
  await player.drag('yanzhao', 'area_role');
  await player.revive();
  await leave(player);
};
