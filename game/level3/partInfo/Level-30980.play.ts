import type { Play } from '../../../player/player.ts';
import type scene from './Level-30980.scene.ts';

type Level = Play<typeof scene>;

const FIXES: readonly Level[] = [
  player => player.swipe('area1Box', 'up'),
  player => player.tap('area2Box'),
  player => player.doubleTap('area4Box'),
  player => player.doubleTap('area5Box'),
  player => player.tap('area6Box'),
  player => player.drag('hornBox', 'hornNode'),
  player => player.tap('area8Box'),
  player => player.swipe('area9Box', 'up'),
  player => player.swipe('area10Box', 'right'),
  player => player.tap('area11Box'),
  player => player.tap('area12Box'),
  player => player.swipe('area13Box', 'down'),
  player => player.drag('tweezersBox', 'tweezersNode'),
];

/** Reads what everybody says. */
export const win: Level = async player => {
  for (const fix of FIXES) {
    await fix(player);
    await player.wait(1.5);
  }
};

/** Lets nobody finish. The tweezers are still at work when the last fix is done. */
export const hasty: Level = async player => {
  for (const fix of FIXES.toReversed()) await fix(player);
};
