// Cards of a list are put into their places in a picture larger than the screen, which can be moved and zoomed.

import { dot } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  artOf,
  component,
  counter,
  type Frame,
  fitted,
  group,
  hearts,
  type ItemListParts,
  itemList,
  itemRows,
  type LevelScene,
  picture,
  type Said,
  SHELF,
  type Story,
  story,
  tag,
  timeLabel,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export interface Seat {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
  /** In the list it is only a word; the thing itself is seen in its place. */
  readonly word?: string;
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

interface ListPicture<Seats extends readonly Seat[], G extends Items, F extends Items>
  extends Omit<Story<Items, never, never>, 'game' | 'bubbles' | 'lines'> {
  /** Behind everything; seen where the picture ends. */
  readonly behind: G;
  readonly map: { readonly size: readonly [width: number, height: number]; readonly parts: Items };
  readonly seats: Seats;
  /** The diameter of a place, and what marks it. */
  readonly seatSize?: number;
  readonly empty?: Art;
  /** Two places and what joins them; it shows when both are filled. */
  readonly links?: readonly (readonly [id: number, id: number, word: string])[];
  /** What several places say together, with the last of them. */
  readonly together?: readonly (readonly [ids: readonly number[], says: string])[];
  /** Told in the message box: "start", "start2" open it, "win", "win2" close it, "wrong" may answer a mistake. */
  readonly lines?: Readonly<Record<string, string>>;
  /** In front of the picture. "after_win" comes with that line. */
  readonly before?: F;
}
type Places<Seats extends readonly Seat[]> = {
  readonly [S in Seats[number] as `slot${S['id']}` | `place${S['id']}`]: Item;
};
type Parts<Seats extends readonly Seat[]> = Frame<never> &
  Places<Seats> & { readonly places: Item; readonly list: Item<ItemListParts<Seats>> };

const told = (lines: Readonly<Record<string, string>>) =>
  Object.fromEntries(Object.entries(lines).map(([name, text]): [string, Said<never>] => [name, ['', text]]));

const tipOf = (name: string, { tip, hint, given }: Partial<Seat>): string =>
  tip ?? (hint && !given ? `拖动${name}到“${hint}”` : '');

/** From the task's plate, or the hearts below it, to the shelf. */
const VIEW = { top: 425, belowHearts: 364, bottom: SHELF.top } as const;
const hole = drawing(
  () => dot(0, 0, 50, '#ffffff', 'opacity=".55"') + dot(0, 0, 45, '#57508a'),
  () => ({ x: -50, y: -50, width: 100, height: 100 }),
);

export function listPicture<
  const Seats extends readonly Seat[],
  const G extends Items,
  const F extends Items = Record<never, never>,
>({
  behind,
  map,
  seats,
  seatSize = 120,
  empty = hole,
  links = [],
  together = [],
  lines = {},
  before,
  data,
  view = { at: [0, 0], width: 620 },
  ...rest
}: ListPicture<Seats, G, F>): LevelScene<G & F & Parts<Seats>, string> {
  const each = (make: (seat: Seat) => Items) => group(Object.assign({}, ...seats.map(make)) as Items);
  const placeOf = (id: number) => seats.find(seat => seat.id === id)!.at;
  const [width, height] = map.size;
  const count = typeof rest.loses?.at === 'number' && rest.loses.at;
  const top = count ? VIEW.belowHearts : VIEW.top;
  const seen = { size: [750, top - VIEW.bottom], at: [0, (top + VIEW.bottom) / 2] } as const;
  const whole = seen.size[1] / height;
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
          [`seat${id}`]: picture(given ? artOf(icon) : empty, { at, size: seatSize }),
        })),
      },
      ...view,
    },
    bubbles: {},
    messageAt: [0, VIEW.bottom + 60],
    lines: told({
      ...lines,
      ...Object.fromEntries(seats.flatMap(({ id, says }) => (says ? [[`cfg${id}`, says]] : []))),
      ...Object.fromEntries(together.map(([ids, says]) => [`cfg${ids.join('_')}`, says])),
    }),
    data: {
      ...data,
      rows: itemRows(
        seats.map(({ id, name, icon, word, ...seat }) => ({
          id,
          name,
          icon,
          ...(word && { word }),
          tips: tipOf(name, seat),
        })),
      ),
    },
    set: { ...rest.set, initShowNodeList: seats.filter(seat => seat.given).map(({ id }) => id) },
    game: {
      ...behind,
      touchNode: area(
        seen.size,
        {
          at: seen.at,
          has: [
            component('Mask'),
            component('doubleFingerScaleCtl', {
              defaultScaling: whole,
              minScale: whole,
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
              places: each(({ id, at }) => ({ [`place${id}`]: picture(empty, { at, size: seatSize }) })),
              hints: each(({ id, at, hint = '' }) => ({
                [`hint${id}`]: words(
                  hint,
                  { letters: 24, color: '#4a3558' },
                  { at: [at[0], at[1] - seatSize / 2 - 18], size: [seatSize + 50, 32] },
                ),
              })),
              bg: each(({ id, icon, at }) => ({
                [`slot${id}`]: picture(artOf(icon), { at, size: fitted(icon, seatSize), hidden: true }),
              })),
              line: group(Object.fromEntries(tags) as Items),
            },
          ),
        },
      ),
      seat: area(seen.size, { at: seen.at }),
      ...(count ? { loveValueRoot: hearts(count) } : { countLabel: counter([0, 405]) }),
      ...before,
      list: itemList(seats.map(seat => (seat.word ? { ...seat, icon: tag } : seat))),
      lblTime: timeLabel([250, 405]),
    },
  });
  return withParts(scene);
}
