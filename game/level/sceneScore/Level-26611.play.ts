import type { Play } from '../../../player/player.ts';
import type scene from './Level-26611.scene.ts';

type Level = Play<typeof scene>;

const fromFur: Level = async player => {
  await player.tap('zhanmao');
  await player.drag('bohe', 'yashua');
  await player.tap('boheshua');
  await player.drag('lingjie', 'maozi');
  await player.tap('shenshi');
};

export const win: Level = async player => {
  await player.tap('shuzi');
  await player.drag('fala', 'nan');
  await player.tap('maojin');
  await fromFur(player);
};

/** He eats what he should wash with. */
export const lose: Level = async player => {
  await player.tap('shuzi');
  await player.tap('yugan');
  await fromFur(player);
  await player.revive();
  await player.tap('maojin');
  await fromFur(player);
};
