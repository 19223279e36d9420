import type { Play } from '../../../player/player.ts';
import type scene from './Level-25917.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('cheeseBox', 'girl');
  await player.tap('thief1Box');
  await player.tap('thief2Box');
  await player.swipe('plantBox', 'left');
  await player.tap('thief3Box');
  await player.swipe('refrigeratorBox', 'left');
  await player.tap('thief4Box');
  await player.doubleTap('cabinetBox');
  await player.tap('thief5Box');
  await player.swipe('deskBox', 'up');
  await player.tap('thief6Box');
  await player.swipe('curtainBox', 'left');
  await player.tap('thief7Box');
  await player.drag('chopsticksBox', 'floorNode');
  await player.tap('thief8Box');
  await player.swipe('doorBox', 'right');
  await player.tap('thief9Box');
  await player.drag('cheeseBox', 'holdNode');
  await player.tap('thief10Box');
};
