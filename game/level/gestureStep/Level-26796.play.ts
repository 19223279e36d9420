import type { Play } from '../../../player/player.ts';
import type scene from './Level-26796.scene.ts';

type Level = Play<typeof scene>;

const changeAll: Level = async player => {
  for (const thing of ['maozi', 'erji', 'youxiji', 'wazi'] as const) await player.drag(thing, 'xiangzi');
  for (const thing of [
    'shuzi',
    'fadai',
    'qunzi',
    'xie',
    'kouhong',
    'saihong',
    'erhuan',
    'xianglian',
    'baobao',
    'naicha',
  ] as const)
    await player.drag(thing, 'nv');
};

export const win: Level = async player => {
  await player.drag('fadai', 'nv');
  await changeAll(player);
};

/** Old habits: she washes his socks once more. */
export const lose: Level = async player => {
  await player.drag('wazi', 'nv');
  await changeAll(player);
};
