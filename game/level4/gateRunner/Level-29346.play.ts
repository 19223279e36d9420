import type { Play } from '../../../player/player.ts';
import type scene from './Level-29346.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Runs into one of the two, wherever it stands. */
async function meet(player: Player, item: 'item1' | 'item2') {
  await player.until(() => player.sees('wall'), 'no wall comes');
  const [one, other] = (['item1', 'item2'] as const).map(
    name => player.looksAt('wall').find(seen => seen.name === name)!,
  );
  const isAbove = one!.y > other!.y === (item === 'item1');
  await player.swipe('HSlideRole', isAbove ? 'up' : 'down');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

async function fromStep(player: Player, step: number, onto: 'roleCheckArea' | 'mainSk2') {
  for (let i = step; i <= 8; i++) await meet(player, 'item1');
  await player.drag('moveSunBox', onto);
}

export const win: Level = player => fromStep(player, 1, 'roleCheckArea');

/** She takes the pan, sleeps, and never sees the sun again. Then all goes well from the pan on. */
export const lose: Level = async player => {
  for (let i = 1; i <= 9; i++) await meet(player, i === 3 || i === 8 ? 'item2' : 'item1');
  await player.revive();
  await fromStep(player, 3, 'mainSk2');
};
