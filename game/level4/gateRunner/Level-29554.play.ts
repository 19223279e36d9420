import { type Choice, type Runner, runs, walls } from './run.play.ts';

const handOver = async (player: Runner) => {
  await player.until(() => player.sees('moveJu'), 'there are no oranges');
  await player.drag('moveJu', 'apo');
};

export const win = async (player: Runner) => {
  await runs(walls(7))(player);
  await handOver(player);
};
/** She wears a skirt, and the oranges don't help. */
export const lose = async (player: Runner) => {
  await runs(['item2', ...walls(6)])(player);
  await handOver(player);
};
/** Her grandmother counts, and doesn't wait for her oranges. */
export const loseByWaiting = async (player: Runner) => {
  await runs(walls(7))(player);
  await player.until(() => player.reads('shu') === '1', 'nobody counts');
};
const bag: Choice = 'item2';
export const loseWithBag = runs(walls(7, bag));
