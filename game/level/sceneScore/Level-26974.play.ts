/*
 * Plays one win and two losses, each of which leaves the right way at a single step: the hat in
 * place of the helmet, or the stockings in place of the razor.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26974.scene.ts';

type Level = Play<typeof scene>;

const SMART = ['fazan', 'feizao', 'hongqun', 'xizhuang', 'huazhuang', 'tuomao', 'yaodai'] as const;

export const win: Level = async player => {
  for (const card of SMART) await player.tap(card);
  await player.drag('toukui', 'nan');
};

/** A hat is no helmet. */
export const lose: Level = async player => {
  for (const card of SMART) await player.tap(card);
  await player.tap('lifuMao');
};

/** Well dressed, but for the legs. */
export const loseByLegs: Level = async player => {
  // The first five stop just before tuomao, whose place siwa takes.
  for (const card of SMART.slice(0, 5)) await player.tap(card);
  await player.tap('siwa');
  await player.tap('yaodai');
  await player.drag('toukui', 'nan');
};
