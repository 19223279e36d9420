import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25704.scene.ts';

type Level = Play<typeof scene>;

/** She wants no spray without a mask, and the largest parcel is too heavy for the top. */
export const win: Level = async player => {
  await player.drag('move22', 'nv');
  await doing(
    player,
    'ASlide1',
    ['move2', 'nv'],
    ['move22', 'nv'],
    ['move31', 'bin'],
    ['move32', 'bin'],
    ['move33', 'bin'],
  );
  await doing(player, ['move4', 'nv'], ['move5', 'nv'], 'doubleClick6', ['move6', 'nv'], 'USlide7', [
    'move7',
    'menkou',
  ]);
  await player.drag('move103', 'area1');
  await doing(player, ['moveRole', 'menkou'], ['moveRole', 'ads']);
  await doing(player, ['move101', 'area1'], ['move102', 'area2'], ['move103', 'area3']);
};

/** She takes her time, and the customers go next door. */
export const lose: Level = async player => {
  for (let i = 0; i < 3; i++) await player.wait(50);
};
