// Things are used in one scene, each on what it helps, until all parts of a puzzle are done: carried, tapped, swiped or
// held.

import { rect } from '../../../art/draw.ts';
import { type Act, drawing, drawProp, moving, type PropName, type Recipe } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { carried, touched } from '../../../workshop/kit/boxes.ts';
import {
  type Actor,
  type AreaParts,
  area,
  areas,
  type Bubble,
  backdrop,
  dataFor,
  type Find,
  type Frame,
  figure,
  group,
  type Heap,
  type Known,
  type LevelScene,
  type Named,
  type Opener,
  type Place,
  type PropParts,
  picture,
  type Room,
  type Speech,
  type Step,
  type Story,
  saidBy,
  stepScene,
  type Thing,
  type Tray,
  type TrayParts,
  tray,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { TrayTable } from './TrayLevelBase.ts';

export { carried, touched };

/** The shape of what is missing. */
export const shade = (what: Parameters<typeof picture>[0], place: Place): Thing<Record<never, never>> =>
  picture(what, { tint: '#000000', opacity: 90, ...place });

interface Lot {
  readonly item: Thing;
  /** Where it belongs. */
  readonly room: Room;
  /** The thing that is seen there when it has come. */
  readonly there: Thing;
  /** Things that are seen there before. With "raw" in its name one has to go first, with "new" it has to be there. */
  readonly before?: Items;
}
type Marks<T> = T extends { readonly before: infer B } ? (string extends keyof B ? never : keyof B & string) : never;
type LotParts<L> = { readonly [Id in keyof L & number as `${'cloth' | 'ren' | 'area'}${Id}`]: Item } & {
  readonly [Id in keyof L & number as Marks<L[Id]>]: Item;
};

/** Things that are handed out at `slot`, each with its place in the scene: "places" for the game, "itemRoot" for the boxes. */
export function lots<const L extends { readonly [id: number]: Lot }>(all: L, slot: Place) {
  const rows = Object.entries(all);
  const hide = (thing: Thing) => ({ ...thing, place: { ...thing.place, hidden: true } });
  const each = (name: string, part: (lot: Lot) => Item) =>
    rows.map(([id, lot]) => [`${name}${id}`, part(lot)] as const);
  return {
    places: group(
      Object.fromEntries([
        ...rows.flatMap(([id, { before = {}, there }]) => [
          [`cloth${id}`, group(before)] as const,
          [`ren${id}`, hide(there)] as const,
        ]),
        ...each('area', ({ room: [width, height, place] }) => area([width, height], place)),
      ]),
    ) as unknown as Thing<LotParts<L>>,
    itemRoot: group(
      Object.fromEntries(rows.map(([id, { item }]) => [`item${id}Box`, hide(item)])),
      slot,
    ) as unknown as Thing<{ readonly [Id in keyof L & number as `item${Id}Box`]: Item }>,
  };
}

/** Things that the parts leave behind, by their numbers. Each comes with its part, and the last one lies on top. */
export const results = (things: { readonly [part: number]: Thing }, place: Place = {}): Thing<Record<never, never>> =>
  group(
    Object.fromEntries(
      Object.entries(things).map(([part, thing]) => [
        `part_${part}`,
        { ...thing, place: { ...thing.place, name: part, hidden: true } },
      ]),
    ),
    place,
  );

/** Somebody to tap, swipe or carry, as large as `size`. He stands at its lower edge. */
export const somebody = (
  who: Actor,
  {
    scale = 0.5,
    ...place
  }: Omit<Place, 'scale'> & { readonly size: readonly [number, number]; readonly scale?: number },
): Thing<Record<never, never>> =>
  area(place.size, place, {
    who: figure(who, { at: [0, -place.size[1] / 2], scale }),
    click: area([0, 0]),
  }) as Thing<Record<never, never>>;

/** Ghosts strike whoever they have caught: a "loseNode". */
export const claws = (at: readonly [x: number, y: number], scale: number) =>
  figure(moving({ claw: drawProp('scratches') }, { animation: 'strike' }), { at, scale, loop: false, hidden: true });

/** "drowSk" up to the chest in water. */
export const inWater = <Who extends Actor>(who: Who, scale: number) =>
  group(
    {
      above: window([240, 220], { drowSk: figure(who, { at: [0, -250], scale, starts: 'falls' }) }, { at: [0, 110] }),
      splash: picture('splash', { at: [0, 0], size: 130 }),
    },
    { hidden: true },
  );

/** Something to open by hand, "bagBox", and its open look, "bagOpen", that takes its place. */
export const openable = <const N extends string>(name: N, what: PropName, place: Place) =>
  ({
    [`${name}Open`]: picture(drawProp(what, { open: 1 }), { ...place, hidden: true }),
    [`${name}Box`]: touched(what, place),
  }) as { readonly [Part in `${N}Box` | `${N}Open`]: Thing<Record<never, never>> };

export const partInfoScene = stepScene('imgNode', { component: 'PartInfoLevelBase', above: 'count', timeAt: 372 });

const DOORWAY = { x: -196, width: 22, high: 470 } as const;
const HALL = 168;
const section = (width: number, height: number, colour: string, knob = false) =>
  drawing(
    () =>
      rect(0, 0, width, height, colour) +
      rect(width - 5, 0, 5, height, '#00000022') +
      (knob ? rect(width / 2 - 5, height * 0.48, 10, 34, '#ffd76a', 5) : ''),
    () => ({ x: 0, y: 0, width, height }),
  );

/**
 * The landing to the left of a room, and the door between them, cut open. Whoever is in "guests" knocks there, and comes in
 * when part `door` opens it.
 */
export const landing = <const G extends Items>(
  guests: G,
  door: number,
  floor: number,
  view = backdrop('hallway'),
): { readonly outside: Thing; readonly guests: Thing<G> } => {
  const { x, width, high } = DOORWAY;
  return {
    outside: group({
      view: window([HALL * 2, 2400], { hall: picture(view, { at: [-90, 0] }) }, { at: [x - HALL, 0] }),
      wall: picture(section(width, 1600, '#c9b3a4'), { at: [x, floor + high + 800] }),
      /** From the side nobody would know it for a door. */
      [`before_${door}`]: picture(
        section(width, high, '#b5713c', true),
        { at: [x, floor + high / 2] },
        { plate: words('门', { letters: 40, color: '#ffffff', rim: '#8a4b22', rimWidth: 10 }, { at: [0, high / 4] }) },
      ),
    }),
    guests: group(guests),
  };
};

/** A part done with any of the things that are all alike: where, who answers over his head, and what. Others have no area. */
interface AreaStep {
  readonly id: number;
  readonly tips: string;
  /** The mistake in words: for a trap. */
  readonly errorTips?: string;
  readonly area?: Room;
  readonly says?: Speech;
  readonly voice?: VoiceName;
  /** Where the bubble points, if not to the top of the area; or it is told in the message box. */
  readonly speaks?: readonly [x: number, y: number] | 'message';
  /** Who that is. */
  readonly who?: Bubble['who'];
  /** The place is empty before this is open. */
  readonly behind?: string;
  /** Nothing can be done before these steps. */
  readonly after?: number | readonly number[];
  /** Who is given the thing doesn't keep it in his hand. */
  readonly gone?: true;
}

/**
 * A person whom part `id` feeds eats from then on, and has some in his hand. When all is won that is eaten up, unless it
 * `stays`, as a bowl does.
 */
export const feeding =
  (food: string, size = 110, { stays = false } = {}) =>
  <Who>(id: number, who: Recipe<string, string, Who>): Recipe<string, string, Who> => {
    const inHand = `after_${id}`;
    const atEnd = Object.entries<Act>({ at_win: { motion: 'idle', mood: 'happy' }, ...who.animations }).filter(
      ([name]) => name.startsWith('at_win'),
    );
    const eaten = atEnd.map(([name, act]) => [name, { ...act, hides: [...(act.hides ?? []), inHand] }]);
    return {
      ...who,
      slots: { ...who.slots, [inHand]: { icon: food, at: 'handRight', size, hidden: true } },
      animations: {
        ...who.animations,
        [`at_${id}`]: who.animations?.[`at_${id}`] ?? { motion: 'eat', mood: 'joy' },
        ...(!stays && Object.fromEntries(eaten)),
      },
    };
  };

interface TrayStory<
  G extends Items,
  Boxes extends Items,
  Steps extends readonly AreaStep[],
  T extends Named<Find>,
  O extends Named<Opener>,
  B extends string,
  L extends string,
> extends Story<G, B, L, T, O> {
  /** Other things that players touch. */
  readonly boxes?: Boxes;
  readonly steps: Steps;
  /** Side by side on the shelf at the lower edge, or one on the other in a heap. */
  readonly tray: Tray | Heap;
}
type TrayBoxes<Boxes, Steps extends readonly AreaStep[]> = Boxes & {
  readonly areaRoot: Item<AreaParts<readonly Extract<Steps[number], { readonly area: Room }>[]>>;
} & Omit<TrayParts, 'shelf'>;

export function trayScene<
  const G extends Items,
  const Steps extends readonly AreaStep[],
  const B extends string,
  const L extends string,
  const Boxes extends Items = Record<never, never>,
  const T extends Named<Find> = Record<never, never>,
  const O extends Named<Opener> = Record<never, never>,
>({
  steps,
  tray: things,
  boxes,
  bubbles,
  game,
  ...rest
}: TrayStory<G, Boxes, Steps & Known<Steps, AreaStep>, T & Known<T, Find>, O & Known<O, Opener>, B, L>): LevelScene<
  G &
    Frame<B> & {
      readonly imgNode: Item<TrayBoxes<Boxes, Steps> & PropParts<T, O>>;
      readonly progressLbl: Item;
      readonly lblTime: Item;
    },
  L
> {
  const plates = steps.flatMap(({ id, area: room, voice = 'man', speaks, who, says }): [string, Bubble][] => {
    if (!says || speaks === 'message') return [];
    const [, height, { at = [0, 0] }] = room ?? [0, 0, {}];
    const [x, y] = speaks ?? [at[0], at[1] + height / 2];
    return [
      [
        `over_${id}`,
        { at: [x, y], voice, ...(who !== undefined && { who }), ...(x > 0 && { tail: 'right' as const }) },
      ],
    ];
  });
  const said = steps.map(({ id, tips, errorTips, says, behind, after, gone, speaks }) => {
    const row = {
      id,
      tips,
      ...(errorTips && { errorTips }),
      ...(behind && { behind }),
      ...(after && { after }),
      ...(gone && { gone }),
    };
    return { ...row, ...(says && { says: saidBy(speaks === 'message' ? '' : `over_${id}`, says) }) };
  });
  const places = steps.flatMap(({ id, area: room, behind }): [number, Room][] => {
    if (!room) return [];
    const [width, height, place] = room;
    return [[id, [width, height, { ...place, hidden: behind !== undefined || place.hidden === true }]]];
  });
  const { shelf, gold } = tray(things);
  const scene = partInfoScene({
    component: 'TrayLevelBase',
    ...rest,
    data: dataFor<TrayTable>({ heap: 'heap' in things ? things.heap : undefined }, rest.data),
    bubbles: { ...bubbles, ...Object.fromEntries(plates) } as Record<string, Bubble>,
    steps: said,
    game: { ...game, shelf },
    boxes: { ...boxes, areaRoot: areas(places), gold },
    familyCues: steps.flatMap(({ id }) => Array.from({ length: things.count }, (_, i) => `${id}_${i + 1}`)),
  } as Story<Items, string, string> & { readonly steps: readonly Step[] });
  return withParts(scene);
}
