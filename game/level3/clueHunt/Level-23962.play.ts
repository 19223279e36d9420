import type { Play } from '../../../player/player.ts';
import type scene from './Level-23962.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const clue of ['shoes', 'bat', 'charms'] as const) await player.tap(clue);
  for (let knock = 0; knock < 3; knock++) await player.tap('outdoor_close');
  await player.tap('note');

  for (const clue of ['rent', 'bulb', 'keys', 'ad', 'tvnoiseclick', 'tvpanelclick'] as const) await player.tap(clue);
  await player.tap('face');

  for (const clue of ['mug', 'alarm', 'dust', 'diary', 'blueboxclick', 'contract'] as const) await player.tap(clue);
  await player.drag('blueboxkey', 'tableiou');
  await player.tap('iou');
  await player.tap('iouWindow');

  for (const clue of ['purse', 'candle', 'pig', 'calendar', 'hair', 'cat', 'stranger'] as const) await player.tap(clue);
};
