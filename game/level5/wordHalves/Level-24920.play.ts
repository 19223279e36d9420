import type { Play } from '../../../player/player.ts';
import type scene from './Level-24920.scene.ts';
import { join } from './wordHalves.play.ts';

const RIGHT =
  '不三不四 丢三落四 举一反三 无独有偶 天下无双 独一无二 万无一失 百里挑一 不相上下 四大皆空 得寸进尺 七上八下 缺衣少食 十拿九稳 合二为一 无中生有 颠三倒四 陆续不断 始终如一 一五一十'.split(
    ' ',
  );

/** The first one tries somebody else's half before. */
export const win: Play<typeof scene> = async player => {
  await join(player, 20, RIGHT[0]!, RIGHT.length);
  for (const [i, right] of RIGHT.entries()) await join(player, i + 1, right, RIGHT.length);
};
