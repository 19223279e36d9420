import type { Play } from '../../../player/player.ts';
import type scene from './Level-29367.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let word = 1; word <= 7; word++) await player.tap(`click_${word}`);
  for (const part of [1, 2, 3, 4, 5] as const) await player.drag(`part${part}`, `goal${part}`);
};

export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) await player.tap('run0');
};
