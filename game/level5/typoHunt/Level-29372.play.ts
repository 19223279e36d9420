import type { Play } from '../../../player/player.ts';
import type scene from './Level-29372.scene.ts';

type Level = Play<typeof scene>;

const correct: Level = async player => {
  for (let word = 1; word <= 16; word++) await player.tap(`click_${word}`);
};

export const win: Level = async player => {
  await correct(player);
  await player.drag('part1', 'goal1');
};

export const winWithTheWind: Level = async player => {
  await player.swipe('helper', 'left');
  await correct(player);
};

export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) await player.tap('run0');
};
