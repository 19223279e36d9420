// A sentence that comes letter by letter, with whatever is found or done, until everybody can read what nobody was to know.

import { rect } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import { group, picture, type Thing, words } from './scene.ts';

const TILE = 42;
const paper = drawing(
  () => rect(0, 0, 40, 40, '#e6d3a8', 7) + rect(2, 2, 36, 36, '#fffaf0', 6),
  () => ({ x: 0, y: 0, width: 40, height: 40 }),
);

/** Letters that are next to each other come far from each other. */
const STRIDES = [7, 5, 11, 3, 1];

/**
 * The letters wait blank in a row around `at`, or in two where there is no room. Each comes with one of the `cues`, names of
 * steps, cards or lines, and some of these may bring none.
 */
export function secret(
  text: string,
  cues: readonly (string | number)[],
  at: readonly [x: number, y: number],
  width = 12 * TILE,
): Thing {
  const letters = [...text];
  const count = letters.length;
  if (count > cues.length) throw new Error(`"${text}" has more letters than there are things that bring them`);
  const stride = STRIDES.find(one => count % one > 0 || one === 1)!;
  const cueOf = (i: number) => cues[Math.floor((((i * stride) % count) * cues.length) / count)]!;
  const [rows, perRow] = count * TILE > width ? [2, Math.ceil(count / 2)] : [1, count];
  return group(
    Object.fromEntries(
      letters.map((letter, i) => {
        const row = Math.floor(i / perRow);
        const wide = row === rows - 1 ? count - row * perRow : perRow;
        const x = ((i % perRow) - (wide - 1) / 2) * TILE;
        const come = words(letter, { letters: 32, color: '#d0342c' }, { name: `after_${cueOf(i)}`, hidden: true });
        return [`letter${i + 1}`, picture(paper, { at: [x, (rows - 1) * (TILE / 2) - row * TILE] }, { come })];
      }),
    ),
    { at },
  );
}
