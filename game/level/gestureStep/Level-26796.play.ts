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
  await player.tap('men');
};

export const win = changeAll;

/** Old habits: she washes his socks once more. */
export const lose: Level = async player => {
  await player.drag('wazi', 'nv');
  await player.drag('shuzi', 'nv');
  await player.tap('men');
};
/** She leaves too early, and with a ribbon on a helmet. */
export const loseEarly: Level = async player => {
  await player.drag('fadai', 'nv');
  await player.tap('men');
};
