import type { Play } from '../../../player/player.ts';
import type scene from './Level-27848.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const PLACES = { left: -147, middle: 0, right: 147 };

/** Runs under what is good; `signs` says where to stand for the signs, one after the other. */
async function run(player: Player, signs: readonly (keyof typeof PLACES)[]): Promise<void> {
  const jumped = new Set<string>();
  let sign = -1;
  let before = '';
  await player.tap('nv_box'); // nothing comes before
  while (!player.isOver && player.sees('s2')) {
    const coming = player.looksAt('falls').filter(({ name, y }) => y > -60 && y < 780 && !jumped.has(name));
    const { name = '', x = 0 } = coming.sort((a, b) => a.y - b.y)[0] ?? {};
    const isSign = name === 'daoju' || name.startsWith('kan');
    if (isSign && name !== before) sign++;
    before = name;
    if (name === 'laobao') await player.doubleTap('qita');
    if (name === 'laobao' || name === 'bingtanghulu') {
      await player.swipe('nv_box', 'up');
      jumped.add(name);
    } else if (isSign) await player.drag('nv_box', [PLACES[signs[sign]!], -344]);
    else if (name.startsWith('good')) await player.drag('nv_box', [x, -344]);
    else if (name.startsWith('bad')) await player.drag('nv_box', [x > 0 ? -147 : 147, -344]);
    else await player.wait(0.1);
  }
}

export const win: Level = player => run(player, ['right', 'middle', 'left', 'left', 'left', 'right']);

/** One wrong turn: the storybooks on the right are too good. */
export const loseToBooks: Level = player => run(player, ['right', 'right', 'left', 'left', 'left', 'right']);

/** She stays where she is, and the emperor notices. */
export const lose: Level = async player => {
  await player.tap('nv_box');
  while (player.sees('s2')) await player.wait(1);
};
