import type { Play } from '../../../player/player.ts';
import type scene from './Level-29439.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function correct(player: Player) {
  for (let word = 1; word <= 10; word++) await player.tap(`click_${word}`);
}

export const win: Level = async player => {
  await correct(player);
  await player.tap('long1_touchBox_f29439');
  await player.hold('long1_touchBox_f29439', 1.2);
};

export const winWithASong: Level = async player => {
  await player.hold('long2_touchBox_f29439', 1.2);
  await correct(player);
};

export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) await player.tap('run0');
};
