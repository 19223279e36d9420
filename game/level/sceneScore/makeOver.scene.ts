// Somebody is made over step by step, each time with one of three cards.

import { group as moved, oval } from '../../../art/draw.ts';
import { type Drawing, drawing, drawUi, type Layer, type PropName } from '../../../art/index.ts';
import { MOTIONS } from '../../../art/people/motions.ts';
import { THING_MOTIONS } from '../../../art/things/moving.ts';
import {
  type Art,
  area,
  artOf,
  dataFor,
  type Frame,
  group,
  type Known,
  type LevelScene,
  picture,
  type Said,
  type Says,
  type Step,
  type Story,
  saidBy,
  story,
  type Thing,
  tipRow,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { toChoose } from '../../stagecraft/tipWords.ts';
import type { Upgrade, UpgradeTable } from '../cardTale/UpgradeLevelBase.ts';
import type { CardRow, ChoiceTable, CueRow } from './MakeOverLevelBase.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

/** Whoever skips jumps through it. */
export const SWINGING_ROPE = drawing(
  () => oval(0, 0, 150, 260, 'none', 'stroke="#ff8a2b" stroke-width="10"'),
  () => ({ x: -165, y: -280, width: 330, height: 560 }),
);

/** Something that is seen on a person, or on a thing that is made over. */
type Look =
  | (Layer & Bound)
  | Drawing
  | (Bound & {
      readonly what: Drawing | PropName;
      readonly at?: readonly [number, number];
      readonly scale?: number;
      /** Nothing that comes later hides it. */
      readonly front?: true;
    });
interface Bound {
  /** Only seen on who has chosen these cards: it shows how they look from now on. */
  readonly on?: readonly string[];
}

/** The words about it, what is seen on the one who is made over from now on, and what no longer. */
type Result<B extends string> = readonly [
  says: string | Says<B>,
  shows?: Look | readonly Look[],
  hides?: readonly string[],
];
/** A card: its name, its picture, if it has one, and what comes of it. */
type Card<B extends string> = readonly [name: string, icon: Art | PropName | '', ...Result<B>];

interface MakeOverStep<B extends string> {
  /** Says what is wanted, so that the right card can be thought out. Without it the picture tells. */
  readonly asks?: string | Said<B>;
  /** Names the right card unless you say more. */
  readonly tips?: string;
  /** The words about a loss here; unless you say so, what would have been right. */
  readonly errorTips?: string;
  /** The `extras` that must be done in the scene first; the line "not_5" of step 5 says so. */
  readonly after?: readonly number[];
  /** Somebody else than `who` is made over now. */
  readonly on?: string;
  /** Slots that go with any card. The looks of a card are called like the card. */
  readonly hides?: readonly string[];
  /** The right one first. Their names are those of the nodes. */
  readonly cards?: { readonly [card: string]: Card<B> };
  /** No card is right: the right thing is done in the scene, by a box with the number of the step. */
  readonly deed?: Result<B>;
  /** Wrong things to do in the scene, by the names of their boxes. */
  readonly lures?: { readonly [box: string]: Result<B> };
  /** No card is right, and nothing else either. */
  readonly hopeless?: true;
  /**
   * The right card, which only comes when those named in `of` are pushed into one. If that is a single one, something in the
   * scene makes it whole, and the level calls `reveal`.
   */
  readonly made?: { readonly [card: string]: Card<B> };
  readonly of?: readonly string[];
  /** Only the first of them can be pushed into the others. */
  readonly isOneWay?: true;
  /** Of three that belong together two are a card, too, and this is said when it is chosen. */
  readonly halfway?: string | Says<B>;
  /** So the cards lie. Without it they are dealt out anew each time. */
  readonly order?: readonly string[];
}

/**
 * Cues while a line is said: somebody is shown or hidden, does something, or goes somewhere and `does` something on the
 * way. Who `comes` is seen from then on.
 */
type Cue = {
  readonly [node: string]:
    | boolean
    | string
    | { readonly x?: number; readonly y?: number; readonly does?: string; readonly comes?: true };
};

interface MakeOver<
  G extends Items,
  Boxes extends Items,
  Steps extends readonly MakeOverStep<B>[],
  B extends string,
  L extends string,
> extends Story<G, B, L>,
    Pick<ChoiceTable, 'comes' | 'joint'> {
  /** The figure that changes. */
  readonly who: string;
  /** The speaker where nothing else is said. */
  readonly speaks: NoInfer<B> | '';
  /** Things that players touch besides the cards, above the rest of the scene. */
  readonly boxes?: Boxes;
  readonly steps: Steps;
  /** Things to do that no step counts, and what they say. */
  readonly extras?: readonly Step<NoInfer<B>>[];
  /** Cues that come with a line, by its name. */
  readonly cues?: { readonly [line: string]: Cue };
  /** Something in the scene makes the first card of any step into something better: for an `UpgradeLevelBase`. */
  readonly upgrade?: Upgrade<string>;
  /** The words about a mistake in a step, if not the usual ones. */
  readonly errorTipOf?: (step: number, tip: string) => string;
}
type KeysOf<T, Group extends string> = T extends { readonly [G in Group]: infer Cards } ? keyof Cards : never;
type CardsOf<Steps extends readonly MakeOverStep<string>[]> = Extract<
  KeysOf<Steps[number], 'cards'> | KeysOf<Steps[number], 'made'>,
  string
>;
type MakeOverFrame<Boxes, Cards extends string, B extends string> = Frame<B> & {
  readonly imgNode: Item<Boxes>;
  readonly chooseLayer: Item<{ readonly [card in Cards]: Item }>;
  readonly effectLayer: Item;
};

/** Several things as one picture: for cards that are made of others. */
export function together(...things: readonly (Art | PropName)[]): Drawing {
  const [high, wide] = [100, 84];
  const drawings = things.map(artOf);
  return drawing(
    () =>
      drawings
        .map(thing => {
          const { x, y, width, height } = thing.box();
          return { svg: thing.svg(), x: x + width / 2, y: y + height / 2, scale: high / Math.max(width, height) };
        })
        .map(({ svg, x, y, scale }, i) =>
          moved(`translate(${i * wide} ${i * 26}) scale(${scale}) translate(${-x} ${-y})`, svg),
        )
        .join(''),
    () => ({ x: -52, y: -52, width: 104 + (things.length - 1) * wide, height: 104 + (things.length - 1) * 26 }),
  );
}

type Build = Extract<Layer, { readonly body: unknown }>['body'];
/**
 * The look of a card on somebody whose figure another card has changed before:
 * the slot "la_of_tiao" is seen in place of "la" on who has chosen "tiao".
 */
export const onFigures = (
  builds: Readonly<Record<string, Build>>,
  looks: Readonly<Record<string, (build: Build) => Layer>>,
): Readonly<Record<string, Layer>> =>
  Object.fromEntries(
    Object.entries(looks).flatMap(([card, look]) =>
      Object.entries(builds).map(([figure, build]) => [`${card}_of_${figure}`, { ...look(build), hidden: true }]),
    ),
  );

/** The body in a colour. */
export const painted =
  (skin: Layer['skin']) =>
  (body: Build): Layer => ({ body, ...(skin && { skin }) });

// ---- the cards -----------------------------------------------------------------------------------

const CARD = { width: 232, height: 226, gap: 8, y: -545, icon: [176, 136] } as const;

function pictureSize(icon: Art | PropName): readonly [number, number] {
  const { width, height } = artOf(icon).box();
  const scale = Math.min(CARD.icon[0] / width, CARD.icon[1] / height);
  return [width * scale, height * scale];
}

const cardThing = (name: string, [caption, icon]: Card<string>, isMovable: boolean, hidden: boolean): Thing =>
  picture(
    drawUi('card', CARD.width, CARD.height),
    { hidden },
    {
      ...(icon === ''
        ? { [`${name}_name`]: words(caption, { letters: 44 }, { size: [CARD.width - 30, CARD.height - 40] }) }
        : {
            [`${name}_sp`]: picture(icon, { at: [0, 24], size: pictureSize(icon) }),
            [`${name}_name`]: words(
              caption,
              { letters: 32 },
              { at: [0, 46 - CARD.height / 2], size: [CARD.width - 40, 40] },
            ),
          }),
      [isMovable ? 'move' : 'click']: area([0, 0]),
    },
  );

/**
 * Three places, which each step deals out anew, with a card on each. One that is made of others takes the place of one of them.
 */
function groupOf({ cards = {}, made = {}, of = [], order }: MakeOverStep<string>, step: number): Thing {
  const names = order ?? Object.keys(cards);
  const place = (x: number, parts: Items) => group(parts, { at: [x, 0] });
  const x = (i: number) => (i - (names.length - 1) / 2) * (CARD.width + CARD.gap);
  return group(
    {
      ...Object.fromEntries(
        names.map((name, i) => [
          `place${step}_${i + 1}`,
          place(x(i), { [name]: cardThing(name, cards[name]!, of.includes(name), false) }),
        ]),
      ),
      ...Object.fromEntries(
        Object.entries(made).map(([name, card]) => [
          `made${step}`,
          place(0, { [name]: cardThing(name, card, true, true) }),
        ]),
      ),
    },
    { at: [0, CARD.y], hidden: true },
  );
}

// ---- looks ---------------------------------------------------------------------------------------

type Looks = Readonly<Record<string, Look>>;
const isList = (shows: Look | readonly Look[]): shows is readonly Look[] => Array.isArray(shows);
const slotsFor = (name: string, shows: Look | readonly Look[] = []): Looks =>
  Object.fromEntries(
    (isList(shows) ? shows : [shows]).map((look, i) => [i === 0 ? name : `${name}_${i + 1}`, look] as const),
  );
function hiddenLook(look: Look) {
  if ('svg' in look) return { what: look, hidden: true };
  const { on, ...layer } = look;
  if (!('what' in layer)) return { ...layer, hidden: true };
  const { front, ...thing } = layer;
  return { ...thing, hidden: true };
}
const isInFront = (look: Look) => 'front' in look && look.front === true;

type Recipe = NonNullable<Thing['figure']>['recipe'];

/** The scene, with everything that figures will come to wear. Notes who there is. */
function dressed(items: Items, looks: ReadonlyMap<string, Looks>, people: Map<string, Recipe | undefined>): Items {
  const dress = ([name, item]: [string, Item]): [string, Item] => {
    const thing = item as Thing;
    const parts = thing.parts ? dressed(thing.parts as Items, looks, people) : undefined;
    const { figure } = thing;
    people.set(name, figure?.recipe);
    if (!figure) return [name, { ...thing, ...(parts && { parts }) }];
    const { recipe } = figure;
    const key = 'things' in recipe ? 'things' : 'slots';
    const own = (recipe as unknown as Record<string, Looks>)[key]!;
    const more = Object.fromEntries(
      Object.entries(looks.get(name) ?? {})
        .sort(([, one], [, other]) => Number(isInFront(one)) - Number(isInFront(other)))
        .map(([slot, look]) => [slot, hiddenLook(look)]),
    );
    const worn = { ...recipe, [key]: { ...own, ...more } } as Recipe;
    people.set(name, worn);
    return [name, { ...thing, ...(parts && { parts }), figure: { ...figure, recipe: worn } } as Item];
  };
  return Object.fromEntries(Object.entries(items).map(entry => dress(entry as [string, Item])));
}

const slotsOf = (recipe: Recipe) => Object.keys('things' in recipe ? recipe.things : recipe.slots);

/** Motions that play once and stay as they end. */
const ONCE = new Set(
  Object.entries({ ...THING_MOTIONS, ...MOTIONS }).flatMap(([name, motion]) => ('once' in motion ? name : [])),
);

function cueRow(
  level: number,
  people: ReadonlyMap<string, Recipe | undefined>,
  node: string,
  cue: Cue[string],
): CueRow {
  if (!people.has(node)) throw new Error(`level ${level} has no "${node}" for its cues`);
  if (typeof cue === 'boolean') return { node, shown: cue };
  if (typeof cue === 'object') {
    const { does, comes, ...to } = cue;
    return { ...(does ? cueRow(level, people, node, does) : { node }), ...(comes && { shown: true }), to };
  }
  const act = people.get(node)?.animations[cue] as { motion?: string; loop?: boolean } | undefined;
  if (!act) throw new Error(`"${node}" of level ${level} cannot do "${cue}"`);
  return { node, act: cue, once: act.loop === undefined ? ONCE.has(act.motion ?? 'idle') : !act.loop };
}

// ---- the scene -----------------------------------------------------------------------------------

export function makeOverScene<
  const G extends Items,
  const B extends string,
  const L extends string,
  const Steps extends readonly MakeOverStep<B>[],
  const Boxes extends Items = Record<never, never>,
>({
  who,
  speaks,
  steps,
  boxes,
  extras = [],
  cues = {},
  comes,
  upgrade,
  joint = '',
  errorTipOf,
  game,
  lines,
  data,
  ...rest
}: MakeOver<G, Boxes, Steps & Known<Steps, MakeOverStep<B>>, B, L>): LevelScene<
  G & MakeOverFrame<Boxes, CardsOf<Steps>, B>,
  L
> {
  const said = (what: string | Says<B>): Said<B>[] =>
    what === ''
      ? []
      : typeof what === 'string'
        ? [saidBy(speaks, what)]
        : typeof what[0] === 'string'
          ? [what as Said<B>]
          : [...(what as readonly Said<B>[])];
  const spoken: Record<string, Said<B>> = {};
  const looks = new Map<string, Record<string, Look>>();
  const rows: Record<string, CardRow> = {};
  const results = steps.flatMap(
    (
      { cards = {}, made = {}, lures = {}, deed, hopeless, of = [], isOneWay, halfway = [], hides = [], on = who },
      index,
    ) => {
      const step = index + 1;
      const right = deed ? `did${step}` : (Object.keys(made)[0] ?? Object.keys(cards)[0]);
      const all = [
        ...Object.entries({ ...cards, ...made }).map(([name, [, , ...result]]) => [name, result] as const),
        ...Object.entries(lures),
        ...(deed ? [[`did${step}`, deed] as const] : []),
      ];
      for (const [i, line] of said(halfway).entries()) spoken[`half_${step}${i === 0 ? '' : `_${i + 1}`}`] = line;
      return all.map(([name, [says, shows, alsoHides = []]]) => {
        for (const [i, line] of (says === '' ? [] : said(says)).entries())
          spoken[i === 0 ? name : `${name}_${i + 1}`] = line;
        const slots = slotsFor(name, shows);
        looks.set(on, { ...looks.get(on), ...slots });
        const bound = Object.entries(slots).flatMap(([slot, look]) =>
          'on' in look && look.on ? [[slot, look.on]] : [],
        );
        const row = {
          step,
          isRight: name === right && !hopeless,
          who: on,
          shows: Object.keys(slots),
          ...(bound.length > 0 && { on: Object.fromEntries(bound) }),
          ...(of.includes(name) && {
            meets: isOneWay && name !== of[0] ? [] : of.filter(other => other !== name),
            makes: Object.keys(made)[0]!,
          }),
        };
        return { name, row, hides: [...hides, ...alsoHides] };
      });
    },
  );
  const people = new Map<string, Recipe | undefined>();
  const scenery = dressed({ ...game, ...boxes }, looks, people);
  for (const { name, row, hides } of results) {
    const recipe = people.get(row.who);
    if (!recipe) throw new Error(`level ${rest.id} makes over "${row.who}", who is not in its scene`);
    const slots = slotsOf(recipe);
    const isOf = (slot: string, look: string) => slot === look || (slot.startsWith(`${look}_`) && /_\d$/.test(slot));
    const gone = hides.map(look => {
      const found = slots.filter(slot => isOf(slot, look));
      if (found.length === 0) throw new Error(`"${row.who}" of level ${rest.id} has no "${look}" to hide`);
      return found;
    });
    rows[name] = { ...row, hides: gone.flat() };
  }
  const scene = story({
    component: 'MakeOverLevelBase',
    ...rest,
    lines: { ...spoken, ...lines } as Record<string, Said<B>>,
    steps: [
      ...steps.map(({ asks, tips, errorTips, after, cards = {} }, i) => {
        const [name = ''] = Object.values(cards)[0] ?? [];
        return {
          ...tipRow(i + 1, tips ?? toChoose(name)),
          ...(asks && { says: said(asks) }),
          ...(after && { after }),
          ...(errorTipOf && { errorTips: errorTipOf(i + 1, tips ?? toChoose(name)) }),
          ...(errorTips && { errorTips }),
        };
      }),
      ...extras.map(step => ({ extra: true as const, ...step })),
    ] as Step<B>[],
    data: dataFor<UpgradeTable>(
      {
        upgrade,
        comes,
        isInOrder: steps.some(({ order }) => order) || undefined,
        joint,
        cards: rows,
        cues: Object.fromEntries(
          Object.entries(cues).map(([line, cue]) => [
            line,
            Object.entries(cue).map(([node, what]) => cueRow(rest.id, people, node, what)),
          ]),
        ),
      },
      data,
    ),
    game: {
      ...Object.fromEntries(Object.entries(scenery).filter(([name]) => name in game)),
      imgNode: group(Object.fromEntries(Object.entries(scenery).filter(([name]) => !(name in game)))),
      chooseLayer: group(Object.fromEntries(steps.map((step, i) => [`group${i + 1}`, groupOf(step, i + 1)]))),
      effectLayer: group({}),
    } as Items,
  });
  return withParts(scene);
}
