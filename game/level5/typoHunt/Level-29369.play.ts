import type { Play } from '../../../player/player.ts';
import type scene from './Level-29369.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.wait(1);
  for (let word = 1; word <= 7; word++) await player.tap(`click_${word}`);
  await player.slide([200, 100], [-200, 100]);
  await player.wait(1);
  for (let word = 8; word <= 11; word++) await player.tap(`click_${word}`);
  await player.slide([200, 100], [-200, 100]);
  await player.wait(1);
  for (let word = 12; word <= 16; word++) await player.tap(`click_${word}`);
};

export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) await player.tap('run0');
};
