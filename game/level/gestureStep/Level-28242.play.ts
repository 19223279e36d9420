import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-28242.scene.ts';

/** She takes the first bag out before anything else is done. */
export const win: Play<typeof scene> = async player => {
  await player.drag('moveRole', 'bin');
  await player.drag('move7', 'lamp');
  await doing(player, ['move1', 'nv'], 'USlide2', ['move3', 'bin'], 'DSlide6', ['move6', 'nv'], ['move7', 'plant']);
  await doing(player, 'longClick4', ['move4', 'nv'], 'click4', 'doubleClick5', ['move5', 'lamp'], ['move10', 'window']);
  await doing(player, ['move8', 'stain']);
};
