import type { Play } from '../../../player/player.ts';
import type scene from './Level-27241.scene.ts';

type Level = Play<typeof scene>;

const disguise: Level = async player => {
  await player.swipe('juren_dun_box', 'up');
  await player.drag('jiandao', 'juren_box');
  await player.swipe('chouti_box', 'down');
  await player.drag('danbaifen', 'juren_box');
  await player.drag('yaling', 'juren_box');
  await player.doubleTap('guizi');
  await player.drag('chuizi', 'dimian');
  await player.drag('niba', 'juren_box');
  await player.drag('tuoba', 'juren_box');
  await player.drag('jiandao', 'juren_box');
  await player.drag('huabi', 'juren_box');
};
const claim: Level = async player => {
  await disguise(player);
  await player.tap('wancheng');
};

export const win: Level = async player => {
  await player.drag('jiandao', 'juren_box');
  await disguise(player);
  await player.drag('juren_zhan_box', 'ju1');
  await player.tap('wancheng');
};

export const lose: Level = async player => {
  await player.drag('ningmeng', 'juren_box');
  await claim(player);
  await player.revive();
  await claim(player);
};

/** He says that he is a giant, and still crouches. */
export const loseEarly: Level = async player => {
  await player.tap('wancheng');
  await player.revive();
  await claim(player);
};
