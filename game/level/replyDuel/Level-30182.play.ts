/*
 * Plays the errand to a win and to two losses, one by three slow answers and one by talking to the
 * dog instead of giving it the shoe.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30182.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

const DOG = [185, -300] as const;

export const win: Level = async player => {
  await say(player, '+++++');
  await player.drag('xie', DOG);
};
/** The errand goes on, but the water does not wait. */
export const lose: Level = async player => {
  await say(player, '+-=-+');
  await player.drag('xie', DOG);
};
export const loseToTheDog: Level = player => say(player, '+++++=');
