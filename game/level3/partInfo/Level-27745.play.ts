import type { Play } from '../../../player/player.ts';
import type scene from './Level-27745.scene.ts';

type Level = Play<typeof scene>;

const secure: Level = async player => {
  await player.drag('boardBox', 'window1');
  await player.drag('tapeBox', 'carbinet1');
  await player.doubleTap('doorBox');
  await player.swipe('latchBox', 'left');
  await player.swipe('drawerBox', 'down');
  await player.drag('needleworkBox', 'sofa');
  await player.drag('hammerBox', 'underBed');
  await player.drag('foodBox', 'mainNode');
  await player.drag('nvBox', 'bathRoomDoor1');
  await player.drag('powderBox', 'cupBox');
  await player.drag('bucketBox', 'hole1');
  await player.tap('checkWinBox');
};

export const win: Level = async player => {
  await player.swipe('wireBox', 'down');
  await player.swipe('carbinetBox', 'right');
  await player.drag('tapeBox', 'carbinet1'); // the board is still in there
  await secure(player);
};

/** She goes to bed at once, with the whole world watching. */
export const lose: Level = async player => {
  await player.tap('checkWinBox');
  await player.revive();
  await win(player);
};

/** The tape shuts the board in, and then the window is open all night. It comes off again. */
export const loseByTape: Level = async player => {
  await player.swipe('wireBox', 'down');
  await player.drag('tapeBox', 'carbinet1');
  await player.tap('checkWinBox');
  await player.revive();
  await player.swipe('carbinetBox', 'right');
  await secure(player);
};
