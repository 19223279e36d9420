import type { Play } from '../../../player/player.ts';
import type scene from './Level-27559.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const tests: readonly ((player: Player) => Promise<void>)[] = [
  player => player.hold('broadcastNode', 1.2),
  player => player.drag('propBox_2', 'mainNode'),
  player => player.drag('propBox_3', 'mainNode'),
  player => player.drag('propBox_4', 'mainNode'),
  async player => {
    await player.swipe('computerBox', 'up');
    await player.drag('propBox_5', 'mainNode');
  },
  async player => {
    await player.drag('propBox_10', 'handNode1');
    await player.drag('propBox_6', 'mainNode');
  },
  player => player.drag('propBox_7', 'mainNode'),
  player => player.swipe('hand1Box', 'up'),
  async player => {
    await player.swipe('drawerBox', 'down');
    await player.drag('propBox_9', 'mainNode');
  },
];

export const win: Level = async player => {
  for (const test of tests) {
    await test(player);
    await player.tap('choose1');
  }
};

/** A real dog is locked up for his newspaper, and that shows when the masks come off. */
export const lose: Level = async player => {
  for (const [i, test] of tests.entries()) {
    await test(player);
    await player.tap(i === 6 ? 'choose2' : 'choose1');
  }
  await player.revive();
  for (const test of tests.slice(6)) {
    await test(player);
    await player.tap('choose1');
  }
};

/** Whoever gives lunch to the suspects learns nothing: both are hungry. */
export const loseLunch: Level = async player => {
  await player.drag('propBox_10', 'mainNode');
  await player.tap('choose1');
  for (const test of tests.filter((_, i) => i !== 5)) {
    await test(player);
    await player.tap('choose1');
  }
  await player.revive();
  await win(player);
};
