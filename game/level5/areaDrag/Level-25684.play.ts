import type { Play } from '../../../player/player.ts';
import type scene from './Level-25684.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function sink(player: Player) {
  for (const thing of ['kuzi', 'beizi', 'zipai', 'jiafa', 'gousheng'] as const) await player.drag(thing, 'mainRole');
  await player.swipe('lachangQu', 'right');
  await player.drag('lachanggou', 'mainRole');
  await player.drag('miantiao', 'louxia');
  for (const thing of ['hongyi', 'lanyi'] as const) await player.drag(thing, 'mainRole');
  await player.swipe('chuanglian', 'right');
  for (const thing of ['tanzi', 'weijin'] as const) await player.drag(thing, 'mainRole');
}

export const win: Level = async player => {
  await sink(player);
  await player.swipe('xiaofangTouch', 'left');
  await player.doubleTap('nvclick');
};
export const lose: Level = async player => {
  await sink(player);
  await player.doubleTap('nvclick');
};
export const loseByNoodles: Level = async player => {
  for (const thing of ['beizi', 'kuzi', 'zipai', 'jiafa', 'gousheng'] as const) await player.drag(thing, 'mainRole');
  await player.swipe('lachangQu', 'right');
  await player.drag('lachanggou', 'mainRole');
  await player.drag('miantiao', 'mainRole');
};
