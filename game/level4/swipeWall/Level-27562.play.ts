import type { Play } from '../../../player/player.ts';
import type scene from './Level-27562.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];
type Side = 'left' | 'right';

const SIDES: readonly Side[] = ['right', 'right', 'left', 'left', 'left', 'right'];

async function seat(player: Player, side: Side) {
  await player.swipe('HSlideRole', side);
  await player.until(() => !player.sees('wall'), 'the wall does not come');
}

async function fromTheCarOn(player: Player) {
  await player.swipe('LSlideWall', 'left');
  await player.swipe('RSlideWall', 'right');
  await player.until(() => !player.sees('wall'), 'the wall does not come');
  await seat(player, 'left');
  await seat(player, 'right');
  await player.swipe('LSlideWall2', 'left');
}

export const win: Level = async player => {
  for (const side of SIDES) await seat(player, side);
  await fromTheCarOn(player);
};

/** The rubbish bag, the motorbike and the apron: she is taken for the waitress. Then all goes well from the bag on. */
export const lose: Level = async player => {
  for (const side of ['right', 'right', 'right', 'right', 'left', 'left', 'left', 'right', 'left', 'right'] as const) {
    await seat(player, side);
  }
  await player.revive();
  for (const side of SIDES.slice(2)) await seat(player, side);
  await fromTheCarOn(player);
};
