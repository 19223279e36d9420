import type { Play } from '../../../player/player.ts';
import type scene from './Level-25678.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('xiushu', 'qi');
  await player.swipe('shenxiang', 'down');
  await player.drag('biji', 'nver');
  for (const [i, who] of ['san', 'san', 'mama', 'nver', 'kang', 'qiang', 'zaotai'].entries())
    await player.drag(`qian${i + 1}` as never, who as never);
  await player.drag('shijian1', 'nver');
  await player.drag('shijian2', 'mama');
  await player.drag('zhanshu', 'nver2');
};

/** Counting his money that long leaves him no dinner either. */
export const lose: Level = player => player.wait(160);
