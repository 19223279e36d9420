import type { Play } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

type Walk = Play<Scene>;

const give =
  (id: number): Walk =>
  player =>
    player.drag(`propBox_${id}`, 'area_role');

/** All guests of a level get what they want, and somebody else's thing is tried first. One thing loses. */
export function servingGuests(count: number): { readonly win: Walk; readonly lose: Walk } {
  const win: Walk = async player => {
    await give(2)(player);
    for (let id = 1; id <= count; id++) await give(id)(player);
  };
  const lose: Walk = async player => {
    await give(count + 1)(player);
    await player.revive();
    await win(player);
  };
  return { win, lose };
}

/** Nobody gets anything, and the time is over. */
export const dawdling =
  (win: Walk): Walk =>
  async player => {
    for (let i = 0; i < 4; i++) await player.wait(50);
    await player.revive();
    await win(player);
  };
