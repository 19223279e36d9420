// People on pages lack something, and a list has what they could get. Each is told in one place: who he is, where, what he
// says, and what becomes of each thing that he gets.

import { rect } from '../../../art/draw.ts';
import {
  type Act,
  type AnimalBody,
  type AnimalKind,
  animal,
  COVERED,
  drawing,
  type Layer,
  type PropName,
  person,
  type RoleName,
} from '../../../art/index.ts';
import type { MoodName, VoiceName } from '../../../art/sound/index.ts';
import {
  type Art,
  component,
  figure,
  figureBox,
  group,
  type LevelScene,
  type Place,
  picture,
  type Said,
  type Thing,
  type Told,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, quoted, toGive } from '../../stagecraft/tipWords.ts';
import type { PageRules } from './ListPlacementLevelBase.ts';
import { type ListRules, listPlacementScene, missed } from './listPlacement.scene.ts';

type MotionName = NonNullable<Act['motion']>;
type PersonLook = Omit<NonNullable<Parameters<typeof person>[1]>, 'acts' | 'slots' | 'idle'>;
type Who = { readonly slots?: Readonly<Record<string, Layer>> } & (
  | ({ readonly role: RoleName } & PersonLook)
  | {
      readonly animal: AnimalKind;
      readonly color?: string;
      readonly mood?: PersonLook['mood'];
      readonly lacks?: AnimalBody['lacks'];
    }
);

/** A thing that somebody gets: worn or held by him, or lying beside him from then on. */
export interface RoleGift {
  readonly name: string;
  readonly icon: Art | PropName;
  /** If not "拖动" that to him. */
  readonly tips?: string;
  /** His words about it. */
  readonly says?: string;
  /** His words when he got something else and this is the next thing that he lacks. */
  readonly wants?: string;
  /** … and what he says then of anything else that he gets. */
  readonly not?: string;
  /** Things that would have been sensible then, by their names: he says why they won't do. */
  readonly almost?: { readonly [gift: string]: string };
  readonly worn?: Layer;
  /** More of it that he wears: the beard that comes with a robe. */
  readonly also?: Layer;
  /** It comes after the thing with this name, or all of them, and this is said when it is too early. */
  readonly after?: string | readonly string[];
  /** How he wears it as long as he has not the thing with this name. */
  readonly without?: { readonly name: string; readonly worn: Layer };
  readonly early?: string;
  /** The layer that he no longer wears then. */
  readonly insteadOf?: Layer;
  readonly lies?: Place;
  /** The thing that he thinks of before he has it. */
  readonly misses?: Art | PropName;
  /** The thing that it was before somebody tapped it twice, and what is said then. */
  readonly was?: { readonly name: string; readonly icon: Art | PropName; readonly tips: string };
}

export interface RolePage {
  /** The name that tips call him by. */
  readonly name: string;
  readonly who: Who;
  /** Another one than that of his body. */
  readonly voice?: VoiceName;
  readonly place: Art;
  readonly at?: readonly [number, number];
  readonly scale?: number;
  /** He is only heard until the thing in the list has changed that becomes his. */
  readonly isAway?: true;
  readonly asks?: string;
  /** Said of whatever he doesn't want. */
  readonly refuses?: string;
  /** … and what he says of certain things that others get, by their names: they tempt. */
  readonly declines?: { readonly [gift: string]: string };
  /** Said when he has everything. */
  readonly thanks?: string;
  /** How he waits, how he takes what is not the last thing, and the last one. */
  readonly waits?: MotionName;
  readonly cheers?: {
    readonly motion: MotionName;
    readonly mood: NonNullable<PersonLook['mood']>;
    readonly pose?: Act['pose'];
  };
  readonly gifts: readonly RoleGift[];
  /** Beside him, with his name: who he lives with, and what he is. */
  readonly card?: { readonly [title: string]: string };
  /** Other things on the page. A name of "raw_" and the number of a thing goes when that comes. */
  readonly things?: Items;
  readonly behind?: Items;
  /** Things that are seen when he has everything. */
  readonly done?: Items;
}

interface RolePages<B extends string, L extends string, F extends Items>
  extends Omit<LevelScene, 'game' | 'lines' | 'voices'>,
    PageRules,
    ListRules {
  readonly pages: readonly RolePage[];
  /** Two of them stand on each page, and the first one brings the place. */
  readonly inPairs?: true;
  /** What things are called is a riddle on their cards, and with "all" that of the pages is one as well: tips quote it. */
  readonly quotes?: 'things' | 'all';
  /** Each page has its name written on it, as a "scene" with its number as well. */
  readonly captions?: 'name' | 'scene';
  /** One long list has all things from the beginning, mixed in the same way each time or always anew. */
  readonly inOneList?: true | 'shuffled';
  /** How high the buttons to other pages are, where faces would be under them. */
  readonly turnersAt?: number;
  readonly bubbles?: {
    readonly [bubble in B]: {
      readonly at: readonly [number, number];
      readonly tail?: 'left' | 'right';
      readonly voice?: VoiceName;
      readonly mood?: MoodName;
      readonly who?: string;
    };
  };
  /** "start", "win" … Whoever speaks on page 2 has the bubble "who2", and whoever is on the page that is open "here". */
  readonly lines?: { readonly [line in L]: Said<NoInfer<B> | `who${number}` | 'here'> };
  /** What is said of scenery that is touched. */
  readonly vain?: Told<string, string>['vain'];
  /** Moves with a line, or with the number of a thing that somebody gets. */
  readonly goes?: Told<string, string>['goes'];
  readonly messageAt?: Told<string, string>['messageAt'];
  /** Things that are seen when everybody has everything, with the lines "win", "win2" and "win3". */
  readonly finale?: F;
}

type Parts<F> = { readonly finale: Item<F> } & {
  readonly [name in `item${number}` | `ren${number}` | `page${number}`]: Item;
};

/** Clothes on a cloth of their own, so that white ones are seen on a white card. */
export const onCloth = (what: Art): Art =>
  drawing(() => {
    const { x, y, width, height } = what.box();
    const side = Math.max(width, height) * 1.1;
    return rect(x + (width - side) / 2, y + (height - side) / 2, side, side, '#aebde8', side * 0.16) + what.svg();
  });

const paper = drawing(() => rect(-120, -62, 240, 124, '#b98a5a', 12) + rect(-114, -56, 228, 112, '#fff6e3', 9));
function nameCard({ number, name, card, cardY }: Numbered): Items {
  if (!card) return {};
  const rows = Object.entries(card).map(([title, text], i) => [
    `row${i}_${number}`,
    words(`${title}：${text}`, { letters: 23, color: '#4a3558' }, { at: [0, -6 - 30 * i], size: [220, 30] }),
  ]);
  const parts = {
    [`paper${number}`]: picture(paper),
    [`name${number}`]: words(name, { letters: 30, color: '#8a2f4a' }, { at: [0, 32] }),
    ...Object.fromEntries(rows),
  };
  return { [`card${number}`]: group(parts, { at: [PAIR[(number - 1) % 2]![0] - (number % 2 === 0 ? 18 : 0), cardY] }) };
}

const plate = drawing(() => rect(-92, -40, 184, 80, '#b98a5a', 12) + rect(-87, -35, 174, 70, '#fff6e3', 9));
function caption({ number, name }: Numbered, kind: 'name' | 'scene'): Items {
  const line = (text: string, y: number) =>
    words(text, { letters: 26, color: '#4a3558' }, { at: [0, y], size: [168, 32] });
  const scene = kind === 'scene' && { [`scene${number}`]: line(`场景${number}`, 16) };
  const parts = { [`plate${number}`]: picture(plate), [`title${number}`]: line(name, scene ? -16 : 0), ...scene };
  return { [`caption${number}`]: group(parts, { at: [0, -402] }) };
}

/** Nothing of a place is seen on the page beside it. */
const PAGE = [750, COVERED.height] as const;
/** So that the tallest leaves room for what he says. */
const SIZE = 0.92;
const HERE = [-125, -330] as const;
const PAIR = [
  [-195, -330],
  [165, -330],
] as const;
/** A list in the order of its numbers must not tell who gets what: this goes through all of them, unless it divides their count. */
const STRIDE = 7;
const BADGES = [
  [85, 60],
  [215, -50],
  [85, -160],
  [220, 165],
] as const;
/** Their cards stand at their feet, where no bubble hides them, unless a second list lies there. */
const CARD_Y = { atFeet: -394, overHead: 258 } as const;
/** Two on a page throw up their hands beside the buttons to other pages, with what they hold. */
const OVER_HANDS = 215;
const beats = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 1.6 });

/** `again` are things that are wanted on several pages: the same name is the same card. */
export function rolePagesScene<const B extends string, const L extends string, const F extends Items>({
  pages,
  inPairs,
  captions,
  quotes,
  inOneList,
  bubbles,
  lines,
  finale,
  ...rest
}: RolePages<B, L, F>): LevelScene<Parts<F>, L> {
  const total = pages.flatMap(({ gifts: own }) => own).length;
  let count = 0;
  const numberOf = (place: number) => (inOneList === true ? ((place * STRIDE) % total) + 1 : place + 1);
  const all = pages.map((page, i) => ({
    ...page,
    ...(inPairs && { at: PAIR[i % 2]! }),
    number: i + 1,
    cardY: inOneList ? CARD_Y.atFeet : CARD_Y.overHead,
    view: inPairs ? Math.floor(i / 2) + 1 : i + 1,
    gifts: page.gifts.map(gift => ({ ...gift, id: numberOf(count++) })),
  }));
  const gifts = all.flatMap(({ number, view, name: who, gifts: own }) =>
    own.map(gift => ({ ...gift, page: view, role: number, who })),
  );
  const tipOf = (name: string, who: string) =>
    toGive(quotes ? quoted(name) : name, quotes === 'all' ? quoted(who) : who);
  const rows = gifts.flatMap(({ id, page, role, name, icon, who, says, was, after, tips = tipOf(name, who) }, i) => {
    const first = gifts.filter(one => one.role === role && [after].flat().includes(one.name)).map(one => one.id);
    const next = gifts.slice(i + 1).find(later => later.name === name)?.id;
    const row = {
      id,
      page,
      ...(inPairs && { role }),
      name,
      icon,
      tips: inTurn(was?.tips ?? '', tips),
      ...(says && { says: [`who${role}`, says] as const }),
      ...(next && { next }),
      ...(first.length > 0 && { after: first }),
    };
    return was ? [row, { id: 100 + id, page: 0, name: was.name, icon: was.icon, tips: '', becomes: id }] : [row];
  });
  const heads = all.map(({ number, who, at = HERE, scale = SIZE, voice, behind = {} }) => {
    const { height } = figureBox(recipeOf(who, {}));
    return [
      `who${number}`,
      {
        at: [at[0] + 12, Math.min(270, at[1] + height * scale + (inPairs ? 14 : 44))] as const,
        who: [`ren${number}`, ...Object.keys(behind).filter(name => name === `before_comes_${number}`)],
        ...(voice && { voice }),
      },
    ] as const;
  });
  const isSaidHere = Object.values<Said<string>>(lines ?? {}).some(([by]) => by === 'here');
  const here = { ...heads[0]![1], who: all.map(({ number }) => `ren${number}`) };
  const scene = listPlacementScene({
    component: 'ListPlacementLevelBase',
    ...rest,
    ...(inOneList && { inOneList }),
    ...(inPairs && inOneList && { turnersAt: rest.turnersAt ?? OVER_HANDS }),
    view: rest.view ?? cover(all),
    bubbles: { ...Object.fromEntries(heads), ...(isSaidHere && { here }), ...bubbles } as Record<
      string,
      (typeof heads)[number][1]
    >,
    lines: {
      ...(lines as Record<string, Said<string>>),
      ...Object.fromEntries(
        gifts.flatMap(({ id, role, early, wants, not, almost = {} }) => [
          ...(early ? [[`not_${id}`, [`who${role}`, early]]] : []),
          ...(wants ? [[`want_${id}`, [`who${role}`, wants]]] : []),
          ...(not ? [[`for_${id}`, [`who${role}`, not]]] : []),
          ...Object.entries(almost).flatMap(([gift, line]) => {
            const same = gifts.filter(({ name }) => name === gift); // wanted on several pages, it has several numbers
            if (same.length === 0) throw new Error(`level ${rest.id} has no gift "${gift}"`);
            return same.map(other => [`for_${id}_${other.id}`, [`who${role}`, line]]);
          }),
        ]),
      ),
      ...Object.fromEntries(
        all.flatMap(({ number, asks, refuses, declines = {}, thanks }) => [
          ...Object.entries(declines).map(([gift, line]) => {
            const id = gifts.find(({ name }) => name === gift)?.id;
            if (!id) throw new Error(`level ${rest.id} has no gift "${gift}"`);
            return [`no_${number}_${id}`, [`who${number}`, line]];
          }),
          ...(asks ? [[`meet_${number}`, [`who${number}`, asks]]] : []),
          ...(refuses ? [[`no_${number}`, [`who${number}`, refuses]]] : []),
          ...(thanks ? [[`page_${number}`, [`who${number}`, thanks]]] : []),
        ]),
      ),
    } as Record<string, Said<string>>,
    gifts: rows,
    pages: Object.fromEntries(
      all
        .filter(({ number }) => !inPairs || number % 2 === 1)
        .map(page => {
          const other = inPairs && all[page.number];
          const { place: _, ...parts } = (other ? partsOf(other) : {}) as Record<string, Thing>;
          return [`page${page.view}`, { ...partsOf(page), ...parts, ...(captions && caption(page, captions)) }];
        }),
    ) as Record<`page${number}`, Items>,
    ...(finale && { finale }),
  });
  return withParts(scene as LevelScene);
}

/** In the list of levels three of them stand side by side, with what they get. */
const cover = ([first, ...others]: readonly Numbered[]) => ({
  at: [0, 10] as const,
  width: 740,
  of: {
    place: picture(first!.place),
    ...Object.fromEntries(
      [first!, ...others].slice(0, 3).map(({ who, gifts, scale = SIZE }, i) => {
        const worn = Object.fromEntries(gifts.flatMap(({ worn: layer }, n) => (layer ? [[`new_${n}`, layer]] : [])));
        const place = { at: [i * 235 - 235, -330] as const, scale, name: `covered${i}` };
        return [`cover${i}`, figure(recipeOf(who, worn as Record<string, Layer>), place)];
      }),
    ),
  },
});

type Numbered = Omit<RolePage, 'gifts'> & {
  readonly number: number;
  readonly cardY: number;
  readonly gifts: readonly (RoleGift & { readonly id: number })[];
};

function partsOf(page: Numbered): Items {
  const { number, who, at = HERE, scale = SIZE, place, gifts, things, behind, waits, cheers, isAway, done } = page;
  const worn = Object.fromEntries(
    gifts.flatMap(({ id, worn: layer, also, insteadOf, without }) => {
      const other = gifts.find(({ name }) => name === without?.name)?.id;
      return [
        ...(insteadOf ? [[`raw_${id}`, insteadOf]] : []),
        ...(layer ? [[`new_${id}${other ? `_with${other}` : ''}`, { ...layer, hidden: true }]] : []),
        ...(also ? [[`new_${id}_also`, { ...also, hidden: true }]] : []),
        ...(other ? [[`new_${id}_without${other}`, { ...without!.worn, hidden: true }]] : []),
      ];
    }),
  ) as Record<string, Layer>;
  const lying = gifts.flatMap(({ id, lies, icon }) =>
    lies ? [[`new_${id}`, picture(icon, { has: [beats], ...lies, hidden: true })] as const] : [],
  );
  const thoughts = gifts.flatMap(({ id, misses }, i) =>
    misses ? [[`raw_${id}`, missed(misses, { at: BADGES[i % BADGES.length] })] as const] : [],
  );
  const recipe = changing(recipeOf(who, worn, waits, cheers), gifts);
  const parts: Record<string, Thing> = {
    place: window(PAGE, { [`place${number}`]: picture(place) }),
    ...(behind as Record<string, Thing>),
    [`ren${number}`]: figure(recipe, { at, scale, ...(isAway && { hidden: true }) }) as Thing,
    ...Object.fromEntries(thoughts),
    ...(things as Record<string, Thing>),
    ...(nameCard(page) as Record<string, Thing>),
  };
  // Somebody may wear one part of a thing while another part of it lies beside him.
  return {
    ...parts,
    ...(lying.length > 0 && { [`lying${number}`]: group(Object.fromEntries(lying)) }),
    ...(done && { [`done_${number}`]: group(done, { hidden: true }) }),
  };
}

/** What covers only a part of somebody is worn with his own clothes. */
const PARTLY = [
  'top',
  'tshirt',
  'blouse',
  'trousers',
  'jeans',
  'shorts',
  'skirt',
  'coat',
  'apron',
  'bib',
  'armSleeves',
];
/** His own clothes go when he gets a whole outfit, or they would look out from under it. */
function changing(recipe: ReturnType<typeof person>, gifts: Numbered['gifts']): typeof recipe {
  const outfit = gifts.find(
    ({ worn, insteadOf }) => worn && 'wear' in worn && !PARTLY.includes(worn.wear) && !insteadOf,
  );
  if (!outfit || !('clothes' in recipe.slots)) return recipe;
  const { clothes, ...others } = recipe.slots;
  return { ...recipe, slots: { ...others, [`raw_${outfit.id}`]: clothes } as unknown as typeof recipe.slots };
}

function recipeOf(
  who: Who,
  worn: Readonly<Record<string, Layer>>,
  waits: MotionName = 'idle',
  cheers: NonNullable<RolePage['cheers']> = { motion: 'happy', mood: 'joy' },
) {
  const acts = { animation: waits, animation2: { motion: 'nod', mood: 'happy' }, animation3: cheers } as const;
  const slots = { ...who.slots, ...worn };
  if ('animal' in who) {
    const { animal: kind, ...look } = who;
    return animal(kind, { ...look, slots, acts } as never) as unknown as ReturnType<typeof person>;
  }
  const { role, ...look } = who;
  return person(role, { ...look, slots, acts }) as unknown as ReturnType<typeof person>;
}
