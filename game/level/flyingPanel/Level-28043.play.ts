import type { Play } from '../../../player/player.ts';
import type scene from './Level-28043.scene.ts';

type Level = Play<typeof scene>;
type Couple = Parameters<Level>[0];

const lands = (player: Couple) => player.until(() => !player.sees('wall'), 'the panel does not land');
const comes = (player: Couple) => player.until(() => player.sees('wall'), 'no panel comes');

async function changePlaces(player: Couple) {
  await comes(player);
  await player.swipe('HSlideRole', 'left');
  await lands(player);
}

/** He starts on the left, and from the second panel on they change places before each. */
async function from(player: Couple, first: number) {
  for (let step = first; step <= 6; step++) await changePlaces(player);
  await comes(player);
  await player.swipe('RSlideWall', 'right');
  await player.swipe('LSlideWall', 'left');
  await lands(player);
  await comes(player);
  await player.swipe('HSlideRole', 'right');
  await player.tap('clickWall');
}

export const win: Level = async player => {
  await comes(player);
  await lands(player);
  await from(player, 2);
};

/** They stand still all morning, and he marries in half a dress. What the last two panels hide stays there. */
export const lose: Level = async player => {
  for (let step = 1; step <= 6; step++) {
    await comes(player);
    await lands(player);
  }
  for (let step = 7; step <= 8; step++) await changePlaces(player);
  await player.revive();
  await from(player, 2);
};
