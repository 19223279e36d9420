import type { Play } from '../../../player/player.ts';
import type scene from './Level-30118.scene.ts';

type Level = Play<typeof scene>;

const ASKED = [
  'comb',
  'saw',
  'gear',
  'rake',
  'chair',
  'stool',
  'table',
  'bed',
  'teapot',
  'bottle',
  'wateringCan',
  'trumpet',
  'needle',
  'potato',
  'lotus',
  'socket',
  'apple',
  'candle',
  'pencil',
  'card',
  'sofaMan',
] as const;

export const win: Level = async player => {
  for (const thing of ASKED) await player.tap(thing);
};
