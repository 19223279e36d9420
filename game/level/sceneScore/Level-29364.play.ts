import type { Play } from '../../../player/player.ts';
import type scene from './Level-29364.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gourd', 'nvguiParent');
  await player.drag('silk', 'nvguiParent');
  await player.drag('banner', 'nvguiParent');
  await player.swipe('action', 'up', 120);
  await player.drag('charm', 'nvguiParent');
  await player.doubleTap('door_close');
  await player.drag('sound', 'nvguiParent');
  await player.drag('mirror', 'nvguiParent');
  await player.drag('mac', 'nvguiParent');
  await player.drag('fire', 'momey');
  await player.drag('fire_momey', 'nvguiParent');
  await player.doubleTap('window');
};

export const lose: Level = async player => {
  await player.drag('momey', 'nvguiParent');
};
