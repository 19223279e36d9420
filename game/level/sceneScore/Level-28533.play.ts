/*
 * Plays the level once to a win and once to a loss, with the same first two and last three steps.
 * Charcoal at step three makes the difference; after the revive, play resumes there, so the outfit
 * and socks are not chosen again.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28533.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('jinshenqun');
  await player.tap('maoxian');
};
const goOn: Level = async player => {
  await player.tap('shuiguang');
  await player.drag('baizhi', 'meibi');
  await player.tap('zhengrong');
  await player.drag('qingcai', 'jixiong');
  await player.tap('jianzhi');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('ximian');
  await goOn(player);
};

/** Somebody lights a barbecue on her face. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('mutan');
  await goOn(player);
  await player.revive();
  await player.tap('ximian');
  await goOn(player);
};
