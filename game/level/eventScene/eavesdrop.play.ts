// How somebody phones who forgets at first that others may listen.

import type { Player } from '../../../player/player.ts';

const call = (player: Player<'phone' | 'nv_box'>) => player.drag('phone', 'nv_box');

/** `closeAll` closes every hiding place. */
export const phoning = <Name extends string>(
  closeAll: (player: Player<Name | 'phone' | 'nv_box'>) => Promise<void>,
) => ({
  async win(player: Player<Name | 'phone' | 'nv_box'>) {
    await call(player);
    await closeAll(player);
    await call(player);
  },
  async lose(player: Player<Name | 'phone' | 'nv_box'>) {
    for (let tries = 3; tries > 0; tries--) await call(player);
    await player.revive();
    await closeAll(player);
    await call(player);
  },
});
