import type { Play } from '../../../player/player.ts';
import type scene from './Level-27889.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const bagsOf = (player: Player) => Number(/\d+/.exec(player.reads('bags'))?.[0]);

/** Presses the button until there are no bags left, or enough cards. */
async function openAll(player: Player) {
  while (bagsOf(player) > 0 && player.sees('deal') && !player.reads('cards').startsWith('100')) {
    await player.tap('deal');
    await player.wait(9); // he thanks for every find
  }
}
async function choose(player: Player, card: number) {
  await player.tap(`choose${card}` as 'queding');
  await player.tap('queding');
}
async function showPoster(player: Player) {
  await player.hold('longClick1', 2.2);
  await player.drag('move1', 'ban');
}

export const win: Level = async player => {
  await choose(player, 10);
  await player.tap('deal');
  await player.wait(1.5);
  await showPoster(player);
  await openAll(player);
};

/** Eighteen bags don't do. Ten more don't either, but there is a poster. */
export const lose: Level = async player => {
  await choose(player, 1);
  await openAll(player);
  await player.revive();
  await showPoster(player);
  await openAll(player);
};
