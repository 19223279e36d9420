// How somebody phones who forgets that others may listen.

import type { Player } from '../../../player/player.ts';

const call = (player: Player<'phone' | 'nv_box'>) => player.drag('phone', 'nv_box');

/** `closeAll` closes every hiding place. */
export const phoning = <Name extends string>(
  closeAll: (player: Player<Name | 'phone' | 'nv_box'>) => Promise<void>,
) => ({
  async win(player: Player<Name | 'phone' | 'nv_box'>) {
    await closeAll(player);
    await call(player);
  },
  lose: (player: Player<Name | 'phone' | 'nv_box'>) => call(player),
});
