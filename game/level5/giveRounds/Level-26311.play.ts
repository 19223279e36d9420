import type { Play } from '../../../player/player.ts';
import type scene from './Level-26311.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const LEFT = [1, 3, 5, 7, 9, 11];
const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

/** The one that has come by now. */
async function next(player: Player) {
  await player.until(() => ALL.some(id => player.sees(`dong${id}`)), 'no next thing comes');
  return ALL.find(id => player.sees(`dong${id}`))!;
}
/** As they come, up to `last`. Those in `wrong` go to the other one. */
async function share(player: Player, wrong: readonly number[] = [], last = 12, slides = true) {
  for (let id = 0; id !== last; ) {
    const thing = await next(player);
    id = thing;
    if (id === 8 && slides) await player.swipe('chuang', 'up');
    await player.drag(`dong${thing}`, LEFT.includes(id) !== wrong.includes(id) ? 'nv1' : 'nv2');
  }
}

export const win: Level = player => share(player);
/** A sickle for the one who throws it away. */
export const lose: Level = player => share(player, [3, 4, 5, 6, 7, 9, 10, 11, 12]);
export const loseByWine: Level = player => share(player, [1], 1);
export const loseByBroom: Level = player => share(player, [2], 2);
/** There is no place for the sword yet. From then on she gets nothing more. */
export const loseBySword: Level = async player => {
  await share(player, [], 8, false);
  for (let id = 0; id !== 12 && id !== 2; ) {
    const thing = await next(player);
    id = thing;
    await player.drag(`dong${thing}`, 'nv2');
    await player.drag(`dong${thing}`, 'nv1');
  }
};
