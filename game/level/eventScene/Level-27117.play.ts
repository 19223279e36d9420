import type { Play } from '../../../player/player.ts';
import type scene from './Level-27117.scene.ts';

/** By the numbers of their seats. */
const GUESTS = [
  'emperor',
  'pupil',
  'grandpa',
  'captain',
  'granny',
  'mermaid',
  'girl',
  'boss',
  'prince',
  'princess',
] as const;

export const win: Play<typeof scene> = async player => {
  await player.drag('crownBox', 'emperor');
  await player.hold('doll');
  await player.drag('gemBox', 'princess');
  for (const [i, guest] of GUESTS.entries()) {
    if (!player.sees(`right${i + 1}`)) await player.drag(guest, `place${i}`);
    await player.wait(0.6);
  }
};
