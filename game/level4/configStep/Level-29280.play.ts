/*
 * Builds the win and lose plays from nine named pairs, numbered 1 to 9 in order.
 */
import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29280.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['yugu', 1],
  ['haidai', 2],
  ['pangxie', 3],
  ['guike', 4],
  ['yeke', 5],
  ['yezi', 6],
  ['haixing', 7],
  ['beike', 8],
  ['yaoshi', 9],
);
