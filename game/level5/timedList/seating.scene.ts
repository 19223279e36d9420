// People out of a list are seated, each in a place of his own. What they say when they are lifted tells which.

import { dot, group as svgGroup } from '../../../art/draw.ts';
import { drawing, drawProp, type occupied, type PropName, type SeatName } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Actor,
  type Art,
  area,
  type CardParts,
  cardShelf,
  component,
  type Frame,
  figure,
  fitted,
  group,
  type Known,
  type LevelScene,
  type Place,
  picture,
  portrait,
  type Said,
  SHELF,
  type Story,
  seatIn,
  story,
  timeLabel,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';

export interface Guest {
  readonly id: number;
  readonly name: string;
  readonly who: Parameters<typeof occupied>[1] & Actor;
  readonly voice: VoiceName;
  /** Said when a finger lifts the card. */
  readonly says: string;
  /** Said when the right seat is refused for now: the line "5_2". */
  readonly sulks?: string;
  /** Where the seat stands. */
  readonly at: readonly [x: number, y: number];
  /** The thing that lies on the empty seat and tells whose it is. */
  readonly mark: Art | PropName;
  /** The tip's name for the seat, or a tip of its own. */
  readonly seat: string;
  readonly tip?: string;
}

interface Seating<Guests extends readonly Guest[], Before extends Items, Behind extends Items>
  extends Omit<Story<Items, never, never>, 'game' | 'bubbles' | 'lines'> {
  readonly guests: Guests;
  readonly chair: SeatName;
  readonly scale?: number;
  readonly behind: Behind;
  /** Said when the time is up. */
  readonly late?: Said<string>;
  /** Said when the last try is gone. */
  readonly lose?: Said<string>;
  /** Said when everybody sits. */
  readonly win?: Said<string>;
  readonly win2?: Said<string>;
  /** Behind the hearts and whatever is carried: what is written of the seats. */
  readonly info?: Items;
  /** In front of whoever sits there. What can be touched or carried is here. */
  readonly before: Before;
}
type Parts<Guests extends readonly Guest[]> = Frame<'talk1'> & {
  readonly [G in Guests[number] as `slot${G['id']}` | `place${G['id']}`]: Item;
} & { readonly list: Item<CardParts<Guests>> };

/** The number of a seat that is taken. */
const badge = drawing(
  () => dot(18, 18, 18, '#3f9a55') + dot(18, 18, 14, '#ffffff'),
  () => ({ x: 0, y: 0, width: 36, height: 36 }),
);

const cries = (who: Guest['who']): Guest['who'] => ({ ...who, slots: { ...who.slots, face: { face: 'cry' } } });

/** So high above the ground legs end, and so much is seen of whoever sits. */
const [FOOT, ROOM] = [62, 360] as const;

const BOTTOM = SHELF.top;
const TOP = 425;

export function seating<const Guests extends readonly Guest[], const Before extends Items, const Behind extends Items>({
  guests,
  chair,
  scale = 0.6,
  behind,
  info = {},
  before,
  late,
  lose,
  win,
  win2,
  data,
  ...rest
}: Seating<Guests & Known<Guests, Guest>, Before, Behind>): LevelScene<Before & Behind & Parts<Guests>, string> {
  const inScale = (svg: () => string) => drawing(() => svgGroup(`scale(${scale})`, svg()));
  const empty = inScale(drawProp(chair).svg);
  const { width, height } = empty.box();
  const size = [width, height] as const;
  /** The middle of a seat, which cards are dropped on. */
  const middle = ({ at: [x, y] }: Guest) => [x, y + height / 2] as const;
  const part = (name: 'back' | 'front') =>
    picture(inScale(drawProp(chair, { part: name }).svg), { stands: [0, -height / 2] });
  const seated = (guest: Guest, place: Place = {}) =>
    area(
      size,
      { at: middle(guest), ...place },
      {
        [`back${guest.id}`]: part('back'),
        [`window${guest.id}`]: area(
          [ROOM, ROOM],
          { at: [0, FOOT * scale + (ROOM - height) / 2], has: [component('Mask')] },
          {
            [`sits${guest.id}`]: figure(guest.who, seatIn(chair, [0, -FOOT * scale - ROOM / 2], guest.who, scale)),
          },
        ),
        [`front${guest.id}`]: part('front'),
      },
    );
  const each = (make: (guest: Guest) => Items) => group(Object.assign({}, ...guests.map(make)) as Items);
  const wares = guests.map(({ id, name, who }) => {
    const on = { [`cries${id}`]: picture(portrait(cries(who)), { size: 92, hidden: true }) };
    return { id, name, icon: portrait(who), on };
  });
  const scene = story({
    component: 'TimedListLevelBase',
    ...rest,
    view: {
      at: [0, 200],
      width: 730,
      of: { ...behind, seated: each(guest => ({ [`guest${guest.id}`]: seated(guest) })) },
      ...rest.view,
    },
    bubbles: { talk1: { at: [0, 0], who: 'anybody', voice: 'woman' } },
    lines: Object.fromEntries([
      ...guests.flatMap(({ id, says, sulks }) => [
        [`${id}`, [`guest${id}`, says]],
        ...(sulks ? [[`${id}_2`, [`guest${id}`, sulks]]] : []),
      ]),
      ...(late ? [['late', late]] : []),
      ...(lose ? [['lose', lose]] : []),
      ...(win ? [['win', win]] : []),
      ...(win2 ? [['win2', win2]] : []),
    ]) as Record<string, Said<'talk1'>>,
    data: {
      ...data,
      rows: guests.map(({ id, name, seat, tip }) => ({ id, name, tips: tip ?? toDrag(name, seat) })),
    },
    game: {
      ...behind,
      places: each(guest => ({
        [`place${guest.id}`]: picture(
          empty,
          { at: middle(guest) },
          {
            number: words(`${guest.id}`, { letters: 24 }, { at: [0, height * 0.37] }),
            mark: picture(guest.mark, { at: [0, height * 0.06], size: fitted(guest.mark, width * 0.64) }),
          },
        ),
      })),
      bg: each(guest => ({ [`slot${guest.id}`]: seated(guest, { hidden: true }) })),
      pos: each(guest => ({
        [`mark${guest.id}`]: area(
          size,
          { at: middle(guest), hidden: true, through: true },
          {
            number: picture(
              badge,
              { at: [width / 2 - 14, height / 2 - 16] },
              { written: words(`${guest.id}`, { letters: 22 }) },
            ),
            mark: picture(guest.mark, { at: [22 - width / 2, 34 - height / 2], size: fitted(guest.mark, 52) }),
          },
        ),
      })),
      info: group(info),
      things: group(before),
      seat: area([750, TOP - BOTTOM], { at: [0, (TOP + BOTTOM) / 2], through: true }),
      list: cardShelf(wares),
      lblTime: timeLabel([184, 405]),
    },
  });
  // All of them speak in one bubble, which goes where their card is, but with voices of their own.
  const voices = Object.fromEntries(guests.map(({ id, voice }) => [`guest${id}`, { voice }]));
  return withParts({ ...scene, voices: { ...scene.voices, ...voices } });
}
