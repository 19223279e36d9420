import type { Play } from '../../../player/player.ts';
import type scene from './Level-29433.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let word = 1; word <= 10; word++) await player.tap(`click_${word}`);
  for (const gap of [1, 2] as const) await player.hold(`long${gap}_touchBox_f29433`, 1.2);
};

export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) await player.tap('run0');
};
