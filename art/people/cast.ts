// One line for a person or an animal: everything that the line leaves out is chosen to suit the rest. Only names live here,
// no drawings, so that a scene may hold its cast.
import type { AnimalBody, AnimalKind } from './animals.ts';
import type { Body, Build, Skin } from './body.ts';
import type { OutfitName, ShoeName } from './clothes.ts';
import type { Mood } from './face.ts';
import type { Colour, Garment } from './garments.ts';
import type { HairColour, HairName } from './hair.ts';
import type { MotionName } from './motions.ts';
import type { PoseName, View } from './poses.ts';
import type { Act, Layer, Recipe } from './recipe.ts';

type Clothes = OutfitName | Garment;
interface Role {
  readonly body: Body;
  readonly hair?: readonly [HairName, HairColour];
  readonly wears?: readonly [Clothes, Colour?];
  readonly shoes?: readonly [ShoeName, Colour];
  readonly mood?: Mood;
  /** Slots that only this role has. */
  readonly also?: Readonly<Record<string, Layer>>;
}

const WOMAN: Body = { kind: 'woman' };
const MAN: Body = { kind: 'man' };
const GIRL: Body = { kind: 'girl' };
const BOY: Body = { kind: 'boy' };
const LONG_AGO: Body = { kind: 'woman', skin: 'fair' };

/** Everybody who can be asked for by one word. */
export const ROLES = {
  woman: { body: WOMAN, hair: ['wavy', 'chestnut'], wears: ['modern'] },
  man: { body: MAN, hair: ['short', 'black'], wears: ['casual'] },
  girl: { body: GIRL, hair: ['twinTails', 'brown'], wears: ['sundress'] },
  boy: { body: BOY, hair: ['spiky', 'brown'], wears: ['playsuit'] },
  baby: { body: { kind: 'baby' }, hair: ['tuft', 'chestnut'], wears: ['nothing'], shoes: ['none', 'white'] },
  oldWoman: { body: { kind: 'oldWoman' }, hair: ['bun', 'grey'], wears: ['cardigan', 'purple'] },
  oldMan: {
    body: { kind: 'oldMan' },
    hair: ['balding', 'grey'],
    wears: ['cardigan', 'green'],
    also: { beard: { look: 'moustache', color: 'grey' } },
  },
  mother: { body: WOMAN, hair: ['bob', 'brown'], wears: ['blouseAndSkirt', 'teal'] },
  father: { body: MAN, hair: ['short', 'brown'], wears: ['cardigan', 'blue'] },
  schoolgirl: { body: GIRL, hair: ['ponytail', 'black'], wears: ['school'] },
  schoolboy: { body: BOY, hair: ['short', 'black'], wears: ['schoolBoy'] },
  teacher: {
    body: WOMAN,
    hair: ['bun', 'brown'],
    wears: ['blouseAndSkirt', 'wine'],
    also: { glasses: { look: 'glasses' } },
  },
  boss: { body: { ...MAN, build: 'fat' }, hair: ['slick', 'black'], wears: ['suit', 'navy'], mood: 'smug' },
  clerk: { body: MAN, hair: ['short', 'brown'], wears: ['suit'] },
  beauty: { body: { ...WOMAN, build: 'slim' }, hair: ['long', 'black'], wears: ['evening', 'wine'] },
  athlete: { body: { ...MAN, build: 'muscular', skin: 'tan' }, hair: ['spiky', 'black'], wears: ['shorts', 'red'] },

  doctor: {
    body: MAN,
    hair: ['short', 'black'],
    wears: ['doctor'],
    also: { stethoscope: { look: 'stethoscope' } },
  },
  nurse: { body: WOMAN, hair: ['bun', 'brown'], wears: ['nurse'], also: { hat: { look: 'nurseHat' } } },
  policeman: { body: MAN, hair: ['short', 'brown'], wears: ['police'], also: { hat: { look: 'policeHat' } } },
  policewoman: { body: WOMAN, hair: ['bun', 'black'], wears: ['police'], also: { hat: { look: 'policeHat' } } },
  detective: {
    body: MAN,
    hair: ['short', 'brown'],
    wears: ['trenchCoat'],
    mood: 'smug',
    also: { hat: { look: 'detectiveHat' } },
  },
  thief: {
    body: MAN,
    hair: ['none', 'black'],
    wears: ['burglar'],
    also: { mask: { look: 'thiefMask' }, hat: { look: 'beanieHat', color: 'black' } },
  },
  prisoner: { body: MAN, hair: ['short', 'black'], wears: ['prisoner'], mood: 'sad' },
  captain: {
    body: MAN,
    hair: ['short', 'black'],
    wears: ['suit', 'white'],
    also: { hat: { look: 'captainHat' }, beard: { look: 'moustache', color: 'black' } },
  },
  chef: { body: MAN, hair: ['short', 'brown'], wears: ['chef'], also: { hat: { look: 'chefHat' } } },
  maid: { body: WOMAN, hair: ['bun', 'black'], wears: ['maid'] },
  worker: { body: MAN, hair: ['short', 'black'], wears: ['overalls'], also: { hat: { look: 'builderHat' } } },
  farmer: {
    body: { ...MAN, skin: 'tan' },
    hair: ['short', 'black'],
    wears: ['overalls', 'green'],
    also: { hat: { look: 'strawHat' } },
  },
  soldier: { body: MAN, hair: ['short', 'black'], wears: ['soldier'], also: { hat: { look: 'soldierHat' } } },
  beggar: {
    body: MAN,
    hair: ['messy', 'brown'],
    wears: ['rags'],
    mood: 'sad',
    also: { dirt: { look: 'dirty' }, beard: { look: 'beard', color: 'brown' } },
  },
  poorGirl: {
    body: WOMAN,
    hair: ['tangled', 'brown'],
    wears: ['raggedDress'],
    mood: 'sad',
    also: { dirt: { look: 'dirty' } },
  },

  bride: {
    body: WOMAN,
    hair: ['bun', 'brown'],
    wears: ['wedding'],
    mood: 'happy',
    also: { veil: { look: 'longVeil' }, wreath: { look: 'veilHat' } },
  },
  groom: { body: MAN, hair: ['slick', 'brown'], wears: ['suit'], mood: 'happy' },
  princess: {
    body: WOMAN,
    hair: ['wavy', 'blonde'],
    wears: ['princess'],
    also: { crown: { icon: 'crown', at: 'head' } },
  },
  prince: {
    body: MAN,
    hair: ['short', 'blonde'],
    wears: ['suit', 'white'],
    also: { crown: { icon: 'crown', at: 'head' }, cape: { look: 'cape' } },
  },

  consort: { body: LONG_AGO, hair: ['palace', 'black'], wears: ['palace', 'pink'] },
  empress: {
    body: LONG_AGO,
    hair: ['palace', 'black'],
    wears: ['palace', 'red'],
    also: { crown: { look: 'phoenixHat' } },
  },
  emperor: {
    body: MAN,
    hair: ['topknot', 'black'],
    wears: ['emperor'],
    also: { hat: { look: 'emperorHat' }, beard: { look: 'beard', color: 'black' } },
  },
  official: {
    body: MAN,
    hair: ['topknot', 'black'],
    wears: ['scholar', 'wine'],
    also: { hat: { look: 'officialHat' } },
  },
  eunuch: {
    body: { ...MAN, skin: 'fair' },
    hair: ['slick', 'black'],
    wears: ['scholar', 'navy'],
    mood: 'smug',
    also: { hat: { look: 'officialHat' } },
  },
  scholar: { body: MAN, hair: ['topknot', 'black'], wears: ['scholar'] },
  servant: { body: LONG_AGO, hair: ['buns', 'black'], wears: ['palace', 'teal'] },
  oldBride: {
    body: LONG_AGO,
    hair: ['palace', 'black'],
    wears: ['palace', 'red'],
    also: { veil: { look: 'redVeil' } },
  },

  ghost: {
    body: { kind: 'ghost' },
    hair: ['fringe', 'black'],
    wears: ['nothing'],
    shoes: ['none', 'white'],
    mood: 'sad',
  },
  zombie: {
    body: { kind: 'zombie' },
    hair: ['messy', 'green'],
    wears: ['rags'],
    shoes: ['none', 'brown'],
    mood: 'angry',
  },
  /** Hops, and stands still under a charm. */
  undead: {
    body: { kind: 'zombie' },
    hair: ['slick', 'black'],
    wears: ['scholar', 'navy'],
    mood: 'angry',
    also: { hat: { look: 'officialHat' }, talisman: { look: 'talisman' } },
  },
  vampire: {
    body: { ...MAN, skin: 'pale' },
    hair: ['slick', 'black'],
    wears: ['suit'],
    mood: 'smug',
    also: { cape: { look: 'cape', color: 'wine' }, fangs: { look: 'fangs' } },
  },
  monster: {
    body: { kind: 'monster' },
    hair: ['none', 'black'],
    wears: ['nothing'],
    shoes: ['none', 'brown'],
    mood: 'happy',
  },
  devil: {
    body: { ...MAN, skin: 'red' },
    hair: ['slick', 'black'],
    wears: ['suit'],
    mood: 'evil',
    also: { horns: { look: 'devilHornsHat' } },
  },
  angel: {
    body: WOMAN,
    hair: ['wavy', 'blonde'],
    wears: ['sundress', 'white'],
    shoes: ['flats', 'white'],
    also: { wings: { look: 'wings' }, halo: { look: 'haloHat' } },
  },
  mermaid: { body: WOMAN, hair: ['wavy', 'red'], wears: ['mermaid'], shoes: ['none', 'white'] },
  witch: {
    body: WOMAN,
    hair: ['long', 'purple'],
    wears: ['evening', 'black'],
    mood: 'smug',
    also: { hat: { look: 'witchHat' } },
  },
  santa: {
    body: { kind: 'oldMan', build: 'fat' },
    hair: ['short', 'white'],
    wears: ['santa'],
    also: { hat: { look: 'santaHat' }, beard: { look: 'longBeard' } },
  },
} satisfies Record<string, Role>;
export type RoleName = keyof typeof ROLES;

/** Garments that dress nobody: they are worn over clothes. */
export const OVER = ['apron', 'bib', 'armSleeves'] as const;

/** Shoes that go with clothes; sneakers with all others. */
const SHOES: { readonly [C in Clothes]?: readonly [ShoeName, Colour] } = {
  modern: ['heels', 'wine'],
  evening: ['heels', 'gold'],
  wedding: ['heels', 'white'],
  princess: ['heels', 'pink'],
  blouseAndSkirt: ['heels', 'black'],
  suit: ['loafers', 'black'],
  doctor: ['loafers', 'brown'],
  nurse: ['flats', 'white'],
  trenchCoat: ['loafers', 'brown'],
  cardigan: ['loafers', 'brown'],
  school: ['flats', 'black'],
  schoolBoy: ['loafers', 'black'],
  maid: ['flats', 'black'],
  chef: ['loafers', 'black'],
  police: ['boots', 'black'],
  burglar: ['sneakers', 'black'],
  prisoner: ['flats', 'grey'],
  soldier: ['boots', 'brown'],
  overalls: ['boots', 'brown'],
  santa: ['boots', 'black'],
  palace: ['flats', 'gold'],
  robe: ['flats', 'gold'],
  emperor: ['flats', 'wine'],
  scholar: ['boots', 'black'],
  pyjamas: ['slippers', 'pink'],
  nothing: ['none', 'white'],
  rags: ['none', 'brown'],
  raggedDress: ['flats', 'brown'],
};

/** People don't go out in a T-shirt only: without any of these it comes with trousers. */
const LEGWEAR: readonly string[] = ['trousers', 'jeans', 'shorts', 'skirt', 'dress', 'robe', 'bib', 'fishTail'];

const HALF: readonly string[] = ['trousers', 'jeans', 'shorts', 'skirt'];
/** A woman in shorts has a vest on. */
const VEST: Layer = { wear: 'top', color: 'white', neck: 'strap', sleeve: 'none' };

/** A motion by its name, or an act in full. */
type ActLike<Slots extends string> = MotionName | Act<Slots>;
type Acts<Names extends string, Slots extends string> = { readonly [A in Names]: ActLike<Slots> };
type Layers<Names extends string> = { readonly [S in Names]: Layer };

/** Slots that every person has, whatever it looks like. */
type PersonSlot = 'hair' | 'face' | 'clothes' | 'shoes';
type RoleSlot<Who extends RoleName> = (typeof ROLES)[Who] extends { also: infer Also } ? keyof Also & string : never;

interface Common<A extends string, S extends string, All extends string, Idle extends string> {
  readonly mood?: Mood;
  /** The name of the first animation, the one that always runs; "animation" unless you say so. */
  readonly idle?: Idle;
  /** Further animations; one with the name of the first takes its place. */
  readonly acts?: Acts<A, All>;
  /** Further slots; one with the name of a usual slot takes its place. */
  readonly slots?: Layers<S>;
}
interface PersonOptions<A extends string, S extends string, All extends string, Idle extends string>
  extends Common<A, S, All, Idle> {
  /** An apron, a bib or sleeves alone are put on over the usual clothes. */
  readonly wears?: Clothes;
  /** Of what he `wears`. */
  readonly color?: Colour;
  readonly hair?: HairName;
  readonly hairColor?: HairColour;
  readonly shoes?: ShoeName;
  readonly shoeColor?: Colour;
  readonly skin?: Skin;
  readonly build?: Build;
  readonly pose?: PoseName;
  readonly view?: View;
}

const inFull = <A extends string, S extends string>(acts: Acts<A, S> | undefined) =>
  Object.fromEntries(
    Object.entries<ActLike<S>>(acts ?? {}).map(([name, act]) => [
      name,
      typeof act === 'string' ? { motion: act } : act,
    ]),
  ) as { [N in A]: Act<S> };

export function person<
  Who extends RoleName,
  A extends string = never,
  S extends string = never,
  Idle extends string = 'animation',
>(
  who: Who,
  options: PersonOptions<A, S, NoInfer<PersonSlot | RoleSlot<Who> | S>, Idle> = {},
): Recipe<A | Idle, PersonSlot | RoleSlot<Who> | S> {
  const role: Role = ROLES[who];
  const { skin, build, pose, view } = options;
  const [hair, hairColor] = role.hair ?? ['short', 'brown'];
  const [usual, usualColor] = role.wears ?? ['nothing'];
  const over = OVER.find(garment => garment === options.wears);
  const wears = over ? usual : (options.wears ?? usual);
  const color = (over ? undefined : options.color) ?? (wears === usual ? usualColor : undefined);
  const suiting = SHOES[wears] ?? ['sneakers', 'red'];
  const [shoes, shoeColor] = (wears === usual && role.shoes) || suiting;
  const brings = Object.values<Layer>({ ...role.also, ...options.slots });
  const hasLegwear = brings.some(layer => 'wear' in layer && LEGWEAR.includes(layer.wear));
  const hasTop = brings.some(layer => 'wear' in layer && !layer.hidden && !LEGWEAR.includes(layer.wear));
  const needsVest = role.body.kind === 'woman' && HALF.includes(wears) && !hasTop;
  const slots: Readonly<Record<string, Layer>> = {
    ...(needsVest && { vest: VEST }),
    hair: { hair: options.hair ?? hair, color: options.hairColor ?? hairColor },
    face: { face: options.mood ?? role.mood ?? 'neutral' },
    clothes: { wear: wears === 'tshirt' && !hasLegwear ? 'casual' : wears, ...(color && { color }) },
    ...(over && { over: { wear: over, ...(options.color && { color: options.color }) } }),
    shoes: { shoes: options.shoes ?? shoes, color: options.shoeColor ?? shoeColor },
    ...role.also,
    ...options.slots,
  };
  return {
    body: {
      ...role.body,
      ...(skin && { skin }),
      ...(build && { build }),
      ...(pose && { pose }),
      ...(view && { view }),
    },
    slots,
    animations: { [options.idle ?? 'animation']: { motion: 'idle' }, ...inFull(options.acts) },
  } as Recipe<A | Idle, PersonSlot | RoleSlot<Who> | S>;
}

interface AnimalOptions<A extends string, S extends string, All extends string, Idle extends string>
  extends Common<A, S, All, Idle> {
  readonly color?: Colour;
  readonly view?: AnimalBody['view'];
  readonly lacks?: AnimalBody['lacks'];
}

export function animal<A extends string = never, S extends string = never, Idle extends string = 'animation'>(
  kind: AnimalKind,
  options: AnimalOptions<A, S, NoInfer<'face' | S>, Idle> = {},
): Recipe<A | Idle, 'face' | S, AnimalBody> {
  const { color, view, lacks, mood = 'neutral' } = options;
  return {
    body: { kind, ...(color && { color }), ...(view && { view }), ...(lacks && { lacks }) },
    slots: { face: { face: mood }, ...options.slots },
    animations: { [options.idle ?? 'animation']: { motion: 'idle' }, ...inFull(options.acts) },
  } as Recipe<A | Idle, 'face' | S, AnimalBody>;
}
