/*
 * Plays the level to both endings: a win joins tie and shirt and fills the book in with the
 * pencil, a loss takes the shirt alone and then the bun.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26969.scene.ts';

type Level = Play<typeof scene>;

const fromUniform: Level = async player => {
  await player.drag('lingdai', 'chenshan');
  await player.tap('yifu1');
  await player.tap('qianbi');
};

export const win: Level = async player => {
  await player.tap('huabi');
  await player.tap('tou1');
  // Has to follow tou1, as the scissors cut only while that slot is fully shown.
  await player.drag('scissors', 'zuoyeben');
  await player.drag('kuzi', 'xiezi');
  await player.tap('kuzixiezi');
  await player.tap('shouren');
  await fromUniform(player);
};

/** No tie, no school. */
export const lose: Level = async player => {
  await player.tap('huabi');
  await player.tap('tou1');
  await player.drag('xiezi', 'kuzi');
  await player.tap('kuzixiezi');
  await player.tap('shouren');
  await player.tap('chenshan');
  await player.tap('baozi');
};
