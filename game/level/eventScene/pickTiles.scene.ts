// Each question is answered by tapping those of many small pictures that it means.

import { drawUi, type PropName } from '../../../art/index.ts';
import { type Art, area, fitted, group, picture, type Said, type Thing, words } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import type { TileRow } from './PickTilesLevelBase.ts';

export type Picked = readonly [what: Art | PropName, name: string];
interface Round<B extends string> {
  /** Stays on the screen until all its tiles are gone. */
  readonly asks: Said<B>;
  readonly tiles: readonly Picked[];
  /** Said of any other tile. */
  readonly miss: Said<B>;
  /** Said when all are gone. */
  readonly says?: Said<B>;
}

const TILE = [168, 128] as const;
const GAP = 10;
/** Has no factor in common with any usual number of tiles, so that the tiles of a question lie apart. */
const STRIDE = 7;

const tile = (what: Art | PropName, name: string, at: readonly [number, number]): Thing<Record<never, never>> =>
  group(
    {
      card: picture(drawUi('card', ...TILE)),
      look: picture(what, { at: [0, 20], size: fitted(what, 80) }),
      called: words(name, { letters: 26 }, { at: [0, -34], size: [TILE[0] - 10, 32] }),
      click: area([0, 0]),
    },
    { at, size: TILE },
  );

/**
 * What an `eventScene` needs for them: its steps, its lines, and the tiles in rows of four round a point. `others` answer
 * nothing.
 */
export function inTiles<const B extends string, const L extends string>(
  rounds: readonly Round<B>[],
  lines: { readonly [line in L]: Said<B> },
  [x, y]: readonly [number, number],
  others: readonly Picked[] = [],
) {
  const meant = rounds.flatMap(({ tiles }, i) => tiles.map(([what, name]) => ({ what, name, round: i + 1 })));
  const all = [...meant, ...others.map(([what, name]) => ({ what, name }))];
  const rows = Math.ceil(all.length / 4);
  const placeOf = (i: number) => {
    const place = (i * STRIDE) % all.length;
    const [column, row] = [place % 4, Math.floor(place / 4)];
    return [x + (column - 1.5) * (TILE[0] + GAP), y + ((rows - 1) / 2 - row) * (TILE[1] + GAP)] as const;
  };
  const said = rounds.flatMap(({ asks, miss, says }, i) => [
    [`ask${i + 1}`, asks],
    [`miss${i + 1}`, miss],
    ...(says ? [[`done${i + 1}`, says]] : []),
  ]);
  return {
    steps: meant.map(({ name, round }, i): TileRow & { readonly id: number; readonly tips: string } => ({
      id: i + 1,
      tips: `点击${name}`,
      round,
    })),
    lines: { ...lines, ...(Object.fromEntries(said) as Record<`ask${number}`, Said<B>>) },
    tiles: group(
      Object.fromEntries(all.map(({ what, name }, i) => [`tile${i + 1}`, tile(what, name, placeOf(i))])),
    ) as Thing<{ readonly [tile in `tile${number}`]: Item }>,
  };
}
