/*
 * Plays the level by tapping each order onto the tray, serving it and dealing with the last guest;
 * the runs share the same helpers and differ in one mistake or none.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29046.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];
type Food = Parameters<Player['tap']>[0];

/**
 * In the order of the guests, and the same as AnswerCfg in the scene; a food wanted twice is
 * listed twice.
 */
const ORDERS = [
  ['fan', 'yu'],
  ['cai', 'gao'],
  ['tui', 'tui'],
  ['fan', 'tang'],
  ['yu', 'dan'],
  ['jiao', 'tang'],
  ['fan', 'cai', 'tui', 'tang'],
] as const satisfies readonly (readonly Food[])[];

async function serve(player: Player, orders: readonly (readonly Food[])[]): Promise<void> {
  for (const order of orders) {
    // The button shows only once a guest has ordered, and taps on food count for nothing before
    // that.
    await player.until(() => player.sees('okBtn'), 'nobody orders');
    for (const food of order) {
      await player.tap(food);
      await player.wait(0.2); // a second tap within 0.1 s doesn't count
    }
    await player.tap('okBtn');
  }
}
async function catchHim(player: Player): Promise<void> {
  await player.until(() => player.sees('touchArea'), 'nobody steals away');
  await player.tap('touchArea');
}

export const win: Level = async player => {
  await serve(player, ORDERS);
  await catchHim(player);
};
/** The third one wants two legs, and gets one. */
export const lose: Level = async player => {
  await serve(
    player,
    ORDERS.map((order, i) => (i === 2 ? order.slice(1) : order)),
  );
  await catchHim(player);
};
/** The revive leads back to the door. */
export const loseByLettingGo: Level = async player => {
  await serve(player, ORDERS);
  await player.revive();
  await catchHim(player);
};
