import type { Play } from '../../../player/player.ts';
import type scene from './Level-28280.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const comes = (player: Player) => player.until(() => player.sees('middle_side'), 'nothing comes');
const lands = (player: Player) => player.until(() => !player.sees('middle_side'), 'it does not arrive');

/** They turn to what comes, or their back to it: any push turns them round. */
async function face(player: Player, isCaught = true) {
  await comes(player);
  await player.wait(0.5);
  const isLeft = player.looksAt('signs').find(sign => sign.name === 'middle_side')!.x < 0;
  const [behind, , inFront] = player.looksAt('nan_box');
  const looksLeft = inFront!.x < behind!.x;
  if ((isLeft === looksLeft) !== isCaught) await player.swipe('HSlideRole', 'right');
  await lands(player);
}

async function from(player: Player, step: number) {
  for (let i = step; i <= 6; i++) await face(player);
  await comes(player);
  await player.doubleTap('doubleClickPengzai');
}

export const win: Level = player => from(player, 1);

/** They miss the second thing, and catch one bottle for two. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await face(player, step !== 2);
  await player.revive();
  await from(player, 2);
};
