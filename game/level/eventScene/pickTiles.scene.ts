// Each question is answered by tapping those of many small pictures that it means.

import { drawUi, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  fitted,
  group,
  picture,
  type Said,
  type Thing,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { toPress } from '../../stagecraft/tipWords.ts';
import type { TileRow } from './PickTilesLevelBase.ts';

export type Picked = readonly [what: Art | PropName, name: string];
interface Round<B extends string> {
  readonly asks: Said<B>;
  readonly tiles: readonly Picked[];
  /** Said of any other tile. */
  readonly miss: Said<B>;
  /** Said when all are gone. */
  readonly says?: Said<B>;
}
interface Page<B extends string> {
  /** Said when its tiles come. */
  readonly says: Said<B>;
  readonly rounds: readonly Round<B>[];
  /** They answer nothing. */
  readonly others: readonly Picked[];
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

/** Makes an `eventScene` of tiles: its steps, its lines, and the tiles of each page in rows of four round a point. */
export function inTiles<const B extends string, const L extends string>(
  pages: readonly Page<B>[],
  lines: { readonly [line in L]: Said<B> },
  [x, y]: readonly [number, number],
) {
  const rounds = pages.flatMap(({ rounds }, i) => rounds.map(round => ({ ...round, page: i + 1 })));
  const meant = rounds.flatMap(({ tiles, page }, i) =>
    tiles.map(([what, name]) => ({ what, name, round: i + 1, page })),
  );
  const others = pages.flatMap(({ others }, i) => others.map(([what, name]) => ({ what, name, page: i + 1 })));
  const all = [...meant, ...others].map((one, i) => ({ ...one, id: i + 1 }));
  const layOut = (number: number) => {
    const own = all.filter(({ page }) => page === number);
    const rows = Math.ceil(own.length / 4);
    const placeOf = (i: number) => {
      const place = (i * STRIDE) % own.length;
      const [column, row] = [place % 4, Math.floor(place / 4)];
      return [x + (column - 1.5) * (TILE[0] + GAP), y + ((rows - 1) / 2 - row) * (TILE[1] + GAP)] as const;
    };
    return Object.fromEntries(own.map(({ id, what, name }, i) => [`tile${id}`, tile(what, name, placeOf(i))]));
  };
  const said = [
    ...pages.map(({ says }, i) => [`page${i + 1}`, says]),
    ...rounds.flatMap(({ asks, miss, says }, i) => [
      [`ask${i + 1}`, asks],
      [`miss${i + 1}`, miss],
      ...(says ? [[`done${i + 1}`, says]] : []),
    ]),
  ];
  return {
    steps: meant.map(({ name, round, page }, i): TileRow & { readonly id: number; readonly tips: string } => ({
      id: i + 1,
      tips: toPress(name),
      round,
      page,
    })),
    lines: { ...lines, ...(Object.fromEntries(said) as Record<`ask${number}`, Said<B>>) },
    tiles: group(
      Object.fromEntries(pages.map((_, i) => [`page${i + 1}`, group(layOut(i + 1), i > 0 ? { hidden: true } : {})])),
    ) as unknown as Thing<{ readonly [tile in `tile${number}`]: Item }>,
  };
}

/** Says the question again. */
export const sayAgain = (at: readonly [number, number]) => touched('icon:speaker-high-volume', { at, size: 84 });
