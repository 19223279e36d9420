import type { Play } from '../../../player/player.ts';
import type scene from './Level-26789.scene.ts';

type Level = Play<typeof scene>;

const fromLegs: Level = async player => {
  await player.drag('猩猩', '猪爪');
  await player.tap('手脚');
  await player.tap('毛巾');
  await player.drag('化妆品', '头花'); // the other way round
  await player.tap('全套');
  await player.drag('红色的花', '香水');
  await player.tap('花香');
};

export const win: Level = async player => {
  await player.tap('梳子');
  await player.swipe('bag_move', 'up');
  await player.drag('thread', '毛线团');
  await player.tap('毛衣');
  await player.tap('长裙');
  await fromLegs(player);
};

/** Half of a thing is a mistake, and so is a red envelope. The way back leads to the first of them. */
export const lose: Level = async player => {
  await player.tap('梳子');
  await player.swipe('bag_move', 'up');
  await player.drag('thread', '毛线团');
  await player.tap('毛衣');
  await player.tap('长裙');
  await player.tap('猩猩');
  await player.tap('毛巾');
  await player.drag('头花', '化妆品');
  await player.tap('全套');
  await player.tap('红包');
  await player.revive();
  await fromLegs(player);
};
