import type { Play } from '../../../player/player.ts';
import type scene from './Level-28280.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const WANTED = [true, false, true, true, false, true] as const;

const comes = (player: Player) => player.until(() => player.sees('middle_side'), 'nothing comes');
const lands = (player: Player) => player.until(() => !player.sees('middle_side'), 'it does not arrive');

/** Turns to what is wanted, and the back to everything else. */
async function face(player: Player, isWanted: boolean) {
  await comes(player);
  await player.wait(0.5);
  const isLeft = player.looksAt('signs').find(sign => sign.name === 'middle_side')!.x < 0;
  await player.swipe('HSlideRole', isLeft === isWanted ? 'left' : 'right');
  await lands(player);
}

async function from(player: Player, step: number) {
  for (const isWanted of WANTED.slice(step - 1)) await face(player, isWanted);
  await comes(player);
  await player.doubleTap('doubleClickPengzai');
}

export const win: Level = player => from(player, 1);

/** They catch whatever comes: a gong, and one pillow for two. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await face(player, true);
  await player.revive();
  await from(player, 2);
};
