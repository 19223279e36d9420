// How somebody plays who catches what is good, and knows on which side to stand for each sign.

import type { Player } from '../../../player/player.ts';

type Runner = Player<'falls' | 'nv_box' | 's2'>;
export type Stand = 'left' | 'middle' | 'right';

const ACROSS = { left: -147, middle: 0, right: 147 };
const UP_AND_DOWN = { left: 130, middle: -140, right: -400 };

/** `sideways` where things come from the right. `does` is told of each sign before he takes his place. */
export const running =
  ({ sideways = false, does }: { readonly sideways?: boolean; readonly does?: (sign: string) => Promise<void> } = {}) =>
  async (player: Runner, signs: readonly Stand[], catches = 'good'): Promise<void> => {
    const to = (place: number) => player.drag('nv_box', sideways ? [-200, place] : [place, -344]);
    const isAhead = ({ x, y }: { x: number; y: number }) => (sideways ? x > -230 && x < 520 : y > -110 && y < 780);
    let sign = -1;
    let before = { name: '', way: 0 };
    if (player.looksAt('falls').length === 0) await player.tap('nv_box'); // nothing comes before
    while (!player.isOver && player.sees('s2')) {
      const [next] = player
        .looksAt('falls')
        .filter(isAhead)
        .sort((a, b) => (sideways ? a.x - b.x : a.y - b.y));
      const { name = '', x = 0, y = 0 } = next ?? {};
      const [lane, way] = sideways ? [y, x] : [x, y];
      const isThing = /^(good|bad)\d/.test(name);
      if (name && !isThing) {
        if (name !== before.name || way > before.way) {
          sign++;
          await does?.(name);
        }
        await to((sideways ? UP_AND_DOWN : ACROSS)[signs[sign] ?? 'middle']);
      } else if (name.startsWith(catches)) await to(lane);
      else if (name.startsWith('bad')) await to(sideways ? (lane > -200 ? -400 : 130) : lane > 0 ? -147 : 147);
      else await player.wait(0.1);
      before = { name, way };
    }
  };
