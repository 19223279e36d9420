import type { Play } from '../../../player/player.ts';
import type scene from './Level-28280.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const comes = (player: Player) => player.until(() => player.sees('middle_side'), 'nothing comes');
const lands = (player: Player) => player.until(() => !player.sees('middle_side'), 'it does not arrive');

/** They turn to the one who needs it, the mother at the left and the baby in turn, or to the other one. */
async function face(player: Player, step: number, isRight = true) {
  await comes(player);
  await player.wait(0.5);
  const [behind, , inFront] = player.looksAt('nan_box');
  const looksLeft = inFront!.x < behind!.x;
  const isForMother = step % 2 === 1;
  if ((isForMother === looksLeft) !== isRight) await player.swipe('HSlideRole', 'right');
  await lands(player);
}

async function from(player: Player, step: number) {
  for (let i = step; i <= 6; i++) await face(player, i);
  await comes(player);
  await player.doubleTap('doubleClickPengzai');
}

export const win: Level = player => from(player, 1);

/** The mother gets the incubator, and there is one bottle for two. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await face(player, step, step !== 2);
  await player.revive();
  await from(player, 2);
};
