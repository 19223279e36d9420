import type { Play } from '../../../player/player.ts';
import type scene from './Level-28886.scene.ts';

const HANDS = {
  hai1: ['guochan', 'paomian'],
  hai2: ['tingzhen', 'yanquan'],
  hai3: ['fangxiang', 'daohang'],
  hai4: ['suanpan', 'qianbao'],
  hai5: ['chabei', 'zhentou'],
  hai6: ['laba', 'tang'],
} as const;

export const win: Play<typeof scene> = async player => {
  await player.drag('tang', 'hai1'); // a cook needs no voice
  for (const [child, things] of Object.entries(HANDS))
    for (const thing of things) await player.drag(thing, child as keyof typeof HANDS);
};

/** A teacher's things for a cook, five times. What the others have stays with them. */
export const lose: Play<typeof scene> = async player => {
  await player.drag('tingzhen', 'hai2');
  for (let i = 0; i < 5; i++) await player.drag('tang', 'hai1');
  await player.revive();
  for (const [child, things] of Object.entries(HANDS))
    for (const thing of things) if (thing !== 'tingzhen') await player.drag(thing, child as keyof typeof HANDS);
};
