import type { Play } from '../../../player/player.ts';
import type scene from './Level-29436.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let word = 1; word <= 11; word++) await player.tap(`click_${word}`);
  await player.slide([0, -300], [0, 200]);
  await player.wait(1);
  for (let word = 12; word <= 15; word++) await player.tap(`click_${word}`);
  await player.swipe('turn', 'left');
};

export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) await player.tap('run0');
};
