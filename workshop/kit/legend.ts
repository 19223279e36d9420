// A legend for things that fall on a road: what to catch, what to let past, and a rule below.

import { drawUi, type PropName } from '../../art/index.ts';
import { type Art, fitted } from './art.ts';
import { group, picture, type Thing, words } from './scene.ts';

const LEGEND = { width: 470, row: 86, caption: 72, top: 395, picture: 74 } as const;

/** Hangs over the road until somebody moves. */
export function legend(
  good: readonly (Art | PropName)[],
  bad: readonly (Art | PropName)[],
  rule: string,
  top: number = LEGEND.top,
): Thing {
  const { width, row, caption, picture: size } = LEGEND;
  const height = 2 * row + caption;
  const rows = [good, bad].flatMap((things, i) => {
    const y = height / 2 - (i + 0.5) * row - 14;
    const step = Math.min(96, (width - 130) / things.length);
    return [
      picture(drawUi(i === 0 ? 'right' : 'wrong'), { at: [-width / 2 + 60, y], size: 56 }),
      ...things.map((what, k) => picture(what, { at: [-width / 2 + 150 + k * step, y], size: fitted(what, size) })),
    ];
  });
  const parts = {
    plate: picture(drawUi('messageBox', width, height)),
    ...Object.fromEntries(rows.map((thing, i) => [`told${i}`, thing])),
    rule: words(rule, { letters: 30 }, { at: [0, -height / 2 + 40] }),
  };
  return group(parts, { at: [0, top - height / 2] });
}
