import type { Play } from '../../../player/player.ts';
import type scene from './Level-25434.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('meat', 'pile');
  await player.drag('chilli paste', 'pile');
  await player.drag('people_move', 'toilet');
  await player.drag('knife', 'pile');
  await player.drag('meat', 'pile');
  await player.swipe('curtain', 'right');
  await player.drag('moon', 'pile');
  await player.swipe('plate', 'left');
  await player.drag('firecracker', 'pile');
  await player.drag('mop', 'people');
  await player.drag('slipper', 'people');
  await player.drag('pillow', 'people');
  await player.drag('bun', 'refrigerator_box');
  await player.drag('potted plant', 'pile');
  await player.tap('door2');
};

export const lose: Level = async player => {
  await player.drag('bun', 'baozhen');
  await player.revive();
  await win(player);
};
