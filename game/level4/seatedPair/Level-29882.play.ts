import type { Play } from '../../../player/player.ts';
import type scene from './Level-29882.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const tests: readonly ((player: Player) => Promise<void>)[] = [
  player => player.drag('propBox_1', 'mainNode'),
  player => player.drag('propBox_2', 'mainNode'),
  player => player.drag('propBox_3', 'mainNode'),
  player => player.doubleTap('douleBox_4'),
  player => player.drag('moveBox_5', 'handNode1'),
  player => player.drag('propBox_6', 'mainNode'),
  player => player.drag('propBox_7', 'mainNode'),
  player => player.drag('propBox_9', 'mainNode'),
];

const judgeAll: Level = async player => {
  for (const test of tests) {
    await test(player);
    await player.tap('choose1');
  }
  await player.swipe('drawerBox', 'down');
  await player.drag('moveBox_8', 'propBox_10');
  await player.drag('propBox_8', 'mainNode');
  await player.tap('choose1');
};

export const win = judgeAll;

/** The empty bowl spoils the golden one, and one girl is sent away for nothing. */
export const lose: Level = async player => {
  await player.drag('propBox_10', 'mainNode');
  await player.tap('choose1');
  for (const [i, test] of tests.entries()) {
    await test(player);
    await player.tap(i === 2 ? 'choose2' : 'choose1');
  }
  await player.revive();
  await judgeAll(player);
};
