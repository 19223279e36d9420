// Something broken is put together again from its pieces, which lie about.

import type { PropName } from '../../../art/index.ts';
import {
  type Art,
  artOf,
  carried,
  dataFor,
  type Frame,
  group,
  type LevelScene,
  picture,
  type Shard,
  type Story,
  story,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { PieceTable } from './PiecesLevelBase.ts';

const THUMB = 64;

type At = readonly [x: number, y: number];
export interface Part {
  readonly art: Art | PropName;
  /** Its number, where that isn't its place among them all. */
  readonly id?: number;
  /** Its place in the whole, and where it lies at first. */
  readonly at: At;
  readonly lies: At;
  /** Its width, if it is not as large as it is drawn. */
  readonly size?: number;
  readonly tip?: string;
  /** These come first. */
  readonly needs?: readonly number[];
  /** Comes to light only when something has been opened. */
  readonly hidden?: true;
}

/** Pieces strewn over a room, side by side as far as they fit. */
export const strewn = (
  pieces: readonly Shard[],
  middle: At,
  [left, bottom, width, height]: readonly [number, number, number, number],
): Part[] => {
  const columns = Math.ceil(Math.sqrt((pieces.length * width) / height));
  const rows = Math.ceil(pieces.length / columns);
  return pieces.map(({ art, at: [x, y] }, i) => {
    const place = (i * 7 + 3) % pieces.length; // neighbours don't lie side by side
    const [column, row] = [place % columns, Math.floor(place / columns)];
    return {
      art,
      at: [middle[0] + x, middle[1] + y],
      lies: [left + (width * (column + 0.5)) / columns, bottom + (height * (row + 0.5 + (column % 2) * 0.2)) / rows],
    };
  });
};

/** The pieces as a picture of their own: in their places, or where they lie at first. */
export const shown = (pieces: readonly Part[], where: 'at' | 'lies'): Items =>
  Object.fromEntries(
    pieces.map((part, i) => [
      `shown${i}`,
      picture(part.art, { at: part[where], ...(part.size && { size: part.size }) }),
    ]),
  );

interface PieceStory<G extends Items, B extends Items, F extends Items, P extends string, L extends string>
  extends Omit<Story<G, P, L>, 'game'> {
  readonly picture: G;
  readonly pieces: readonly Part[];
  /** Each place shows faintly what belongs there. */
  readonly traces?: true;
  /** The thing on which a piece in a wrong place is answered; elsewhere it only lies about. */
  readonly answers?: string;
  /** `touched` and `carried` things that are no pieces. */
  readonly boxes?: B;
  /** Before the whole, and behind the loose pieces. */
  readonly front?: F;
}
type PieceParts<B> = {
  readonly boxes: Item<B>;
  readonly pieces: Item<{ readonly [piece in `piece${number}`]: Item }>;
  readonly slots: Item<{ readonly [slot in `slot${number}`]: Item }>;
};

/** The first piece is number 1, if it doesn't say so itself. */
export function piecesScene<
  const G extends Items,
  const P extends string,
  const L extends string,
  const B extends Items = Record<never, never>,
  const F extends Items = Record<never, never>,
>({
  picture: below,
  pieces,
  boxes = {} as B,
  front = {} as F,
  data,
  traces,
  answers,
  ...rest
}: PieceStory<G, B, F, P, L>): LevelScene<G & F & PieceParts<B> & Frame<P>, L> {
  const idOf = (part: Part) => part.id ?? pieces.indexOf(part) + 1;
  /** All that has to be there before it, and before that. */
  const under = ({ needs = [] }: Part): readonly number[] =>
    needs.flatMap(id => [id, ...under(pieces.find(part => idOf(part) === id)!)]);
  /** A piece that waits for others lies on them. */
  const layers = pieces
    .map(part => ({ part, id: idOf(part), waits: new Set(under(part)).size }))
    .toSorted((one, other) => one.waits - other.waits);
  const numbered = (make: (part: Part, id: number) => Items) =>
    group(Object.assign({}, ...layers.map(({ part, id }) => make(part, id))) as Items);
  const sized = ({ size }: Part) => (size ? { size } : {});
  /** Thin ones have room for a thumb. */
  const reachOf = ({ art, size }: Part) => {
    const { width, height } = artOf(art).box();
    const [wide, high] = [size ?? width, (size ?? width) * (height / width)];
    return Math.min(wide, high) < THUMB && { reach: [Math.max(wide, THUMB), Math.max(high, THUMB)] as const };
  };
  const twinsOf = ({ art, size }: Part) =>
    pieces.flatMap(other => (other.art === art && other.size === size ? [idOf(other)] : []));
  const scene = story({
    component: 'PiecesLevelBase',
    ...rest,
    data: dataFor<PieceTable>(
      {
        answers,
        rows: pieces.map(part => {
          const { tip = '拖动这一块到它的位置', needs } = part;
          return {
            id: idOf(part),
            tips: tip,
            ...(needs && { needs }),
            ...(twinsOf(part).length > 1 && { twins: twinsOf(part) }),
          };
        }),
      },
      data,
    ),
    game: {
      ...below,
      ...(traces && {
        traces: numbered((part, id) => ({
          [`trace${id}`]: picture(part.art, { at: part.at, ...sized(part), opacity: 80 }),
        })),
      }),
      slots: numbered((part, id) => ({
        [`slot${id}`]: picture(part.art, { at: part.at, ...sized(part), hidden: true }),
      })),
      ...front,
      boxes: group(boxes),
      pieces: numbered((part, id) => ({
        [`piece${id}`]: carried(part.art, {
          at: part.lies,
          ...sized(part),
          ...reachOf(part),
          ...(part.hidden && { hidden: true }),
        }),
      })),
    },
  } as unknown as Story<Items, string, L>);
  return withParts(scene);
}
