// A picture larger than the screen, with places for the cards of a list.

import { dot } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  artOf,
  component,
  counter,
  type Frame,
  group,
  type ItemListParts,
  itemList,
  itemRows,
  type LevelScene,
  picture,
  type Said,
  SHELF,
  type Story,
  story,
  timeLabel,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export interface Seat {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
  /** In the picture. */
  readonly at: readonly [x: number, y: number];
  /** Written under the empty place: what one knows of who belongs there. */
  readonly hint?: string;
  /** Said when the place is filled. */
  readonly says?: string;
  readonly tip?: string;
  /** There from the start. */
  readonly given?: true;
}

interface ListPicture<Seats extends readonly Seat[], G extends Items>
  extends Omit<Story<Items, never, never>, 'game' | 'bubbles' | 'lines'> {
  /** Behind everything; seen where the picture ends. */
  readonly behind: G;
  readonly map: { readonly size: readonly [width: number, height: number]; readonly parts: Items };
  readonly seats: Seats;
  /** The diameter of a place. */
  readonly seatSize?: number;
  /** Two places and what joins them; it shows when both are filled. */
  readonly links?: readonly (readonly [id: number, id: number, word: string])[];
}
type Places<Seats extends readonly Seat[]> = {
  readonly [S in Seats[number] as `slot${S['id']}` | `place${S['id']}`]: Item;
};
type Parts<Seats extends readonly Seat[]> = Frame<never> &
  Places<Seats> & { readonly places: Item; readonly list: Item<ItemListParts<Seats>> };

const tipOf = (name: string, { tip, hint, given }: Partial<Seat>): string =>
  tip ?? (hint && !given ? `拖动${name}到“${hint}”` : '');

/** Between the task's plate and the shelf. */
const VIEW = { top: 425, bottom: SHELF.top } as const;
const HEIGHT = VIEW.top - VIEW.bottom;
const hole = drawing(
  () => dot(0, 0, 50, '#ffffff', 'opacity=".55"') + dot(0, 0, 45, '#57508a'),
  () => ({ x: -50, y: -50, width: 100, height: 100 }),
);

export function listPicture<const Seats extends readonly Seat[], const G extends Items>({
  behind,
  map,
  seats,
  seatSize = 120,
  links = [],
  data,
  view = { at: [0, 0], width: 620 },
  ...rest
}: ListPicture<Seats, G>): LevelScene<G & Parts<Seats>, string> {
  const each = (make: (seat: Seat) => Items) => group(Object.assign({}, ...seats.map(make)) as Items);
  const placeOf = (id: number) => seats.find(seat => seat.id === id)!.at;
  const [width, height] = map.size;
  const tags = links.map(([a, b, word]) => {
    const [[x1, y1], [x2, y2]] = [placeOf(a), placeOf(b)];
    return [
      `line_${a}_${b}`,
      words(
        word,
        { letters: 24, color: '#ffffff', rim: '#e0453a' },
        { at: [(x1 + x2) / 2, (y1 + y2) / 2], hidden: true },
      ),
    ];
  });
  const scene = story({
    ...rest,
    view: {
      of: {
        ...map.parts,
        seats: each(({ id, icon, at, given }) => ({
          [`seat${id}`]: picture(given ? artOf(icon) : hole, { at, size: seatSize }),
        })),
      },
      ...view,
    },
    bubbles: {},
    messageAt: [0, VIEW.bottom + 60],
    lines: Object.fromEntries(
      seats.flatMap(({ id, says }): [string, Said<never>][] => (says ? [[`cfg${id}`, ['', says]]] : [])),
    ) as Record<string, Said<never>>,
    data: {
      ...data,
      rows: itemRows(seats.map(({ id, name, icon, ...seat }) => ({ id, name, icon, tips: tipOf(name, seat) }))),
    },
    set: { ...rest.set, initShowNodeList: seats.filter(seat => seat.given).map(({ id }) => id) },
    game: {
      ...behind,
      touchNode: area(
        [750, HEIGHT],
        {
          at: [0, (VIEW.top + VIEW.bottom) / 2],
          has: [
            component('Mask'),
            component('doubleFingerScaleCtl', {
              defaultScaling: HEIGHT / height,
              minScale: HEIGHT / height,
              maxScale: 750 / width,
            }),
          ],
        },
        {
          root: area(
            [width, height],
            {},
            {
              ...map.parts,
              places: each(({ id, at }) => ({ [`place${id}`]: picture(hole, { at, size: seatSize }) })),
              hints: each(({ id, at, hint = '' }) => ({
                [`hint${id}`]: words(
                  hint,
                  { letters: 24, color: '#4a3558' },
                  { at: [at[0], at[1] - seatSize / 2 - 18], size: [seatSize + 50, 32] },
                ),
              })),
              bg: each(({ id, icon, at }) => ({
                [`slot${id}`]: picture(artOf(icon), { at, size: seatSize, hidden: true }),
              })),
              line: group(Object.fromEntries(tags) as Items),
            },
          ),
        },
      ),
      seat: area([750, HEIGHT], { at: [0, (VIEW.top + VIEW.bottom) / 2] }),
      countLabel: counter([0, 405]),
      list: itemList(seats),
      lblTime: timeLabel([250, 405]),
    },
  });
  return withParts(scene);
}
