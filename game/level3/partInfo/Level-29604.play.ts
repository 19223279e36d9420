import type { Play } from '../../../player/player.ts';
import type scene from './Level-29604.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];
type Choice = 'choose1' | 'choose2' | 'choose3';

async function answer(player: Player, ...choices: readonly Choice[]) {
  for (const choice of choices) {
    await player.tap('doorBox');
    await player.tap('spyhole');
    await player.tap(choice);
  }
}

async function ringUp(player: Player) {
  await player.tap('doorBox');
  await player.tap('spyhole');
  await player.swipe('drawerBox', 'right');
  await player.tap('phoneBox');
}

export const win: Level = async player => {
  await answer(player, 'choose1', 'choose1', 'choose3', 'choose1', 'choose1');
  await ringUp(player);
};

/** A player who lets the guard go has nobody when the door is forced, and may ask him in after all. */
export const lose: Level = async player => {
  await answer(player, 'choose1', 'choose2');
  await player.revive();
  await answer(player, 'choose1', 'choose1', 'choose1', 'choose1');
  await ringUp(player);
  await player.revive();
  await answer(player, 'choose2', 'choose1', 'choose3');
  await player.revive();
  await answer(player, 'choose1');
  await ringUp(player);
};

/** He doesn't go away by himself. */
export const loseWaiting: Level = async player => {
  await answer(player, 'choose1', 'choose1', 'choose2', 'choose1', 'choose1', 'choose1');
  await player.revive();
  await ringUp(player);
};
