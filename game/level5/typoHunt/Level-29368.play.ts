import type { Play } from '../../../player/player.ts';
import type scene from './Level-29368.scene.ts';

type Level = Play<typeof scene>;

const correct: Level = async player => {
  for (let word = 1; word <= 12; word++) await player.tap(`click_${word}`);
};

export const win: Level = async player => {
  await correct(player);
  await player.drag('part2', 'pair3');
  await player.drag('part1', 'pair2');
};

export const winWithTheCow: Level = async player => {
  await player.drag('part1', 'pair2'); // too early
  await player.swipe('helperCover', 'down');
  for (let push = 0; push < 2; push++) await player.swipe('helper', 'right');
  await correct(player);
};

export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) await player.tap('run0');
};
