import { type Runner, running } from './run.play.ts';

const run = running(7);
const handOver = async (player: Runner) => {
  await player.until(() => player.sees('moveJu'), 'there are no oranges');
  await player.drag('moveJu', 'apo');
};

export const win = async (player: Runner) => {
  await run.win(player);
  await handOver(player);
};
export const { lose } = run;
/** Her grandmother doesn't wait for her oranges. */
export const loseByWaiting = run.win;
