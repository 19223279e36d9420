// Every prop by name or by word: drawn ones, animals, and the icon set for the rest.
import { readFileSync } from 'node:fs';
import type { Svg } from '../draw.ts';
import { ANIMALS, type AnimalBody, type AnimalKind, drawAnimal, makeAnimal } from '../people/animals.ts';
import type { Moment } from '../people/assemble.ts';
import type { Body } from '../people/body.ts';
import { drawCharacter, makeCharacter } from '../people/character.ts';
import type { Mood } from '../people/face.ts';
import { type Colour, colour } from '../people/garments.ts';
import type { Recipe } from '../people/recipe.ts';
import { boxOf } from '../render.ts';
import { type Drawing, drawing, lazy, shared } from './drawing.ts';
import type { EFFECTS } from './effects.ts';
import { moved } from './forms.ts';
import { canOpen, findIcon, icon, iconName, iconWords, mouth, tellingWords } from './icons.ts';
import { unknown } from './nearest.ts';
import type { Options, Row, Rows } from './row.ts';
import { PROPS } from './rows.ts';
import { touchable, trueScale } from './sizes.ts';
import { above, STATES, type State } from './states.ts';

export { PROPS };

type EffectName = keyof typeof EFFECTS;
/** An icon of the set by its name or by any word for it, as in `icon:bento-box`. */
type IconWord = `icon:${string}`;
/** Names of all that is drawn here, of animals, and of icons. */
export type PropName = keyof typeof PROPS | AnimalKind | IconWord;

type States = { readonly [S in State]?: boolean | number };
export interface PropOptions extends Options, States {
  readonly color?: Colour;
  /** Two pictures with somebody between them: for what people sit, lie or ride in. */
  readonly part?: 'front' | 'back';
  /** Steam, flies, sparks … above the picture. */
  readonly over?: EffectName;
  /** An animal's face. */
  readonly mood?: Mood;
  readonly view?: AnimalBody['view'];
}

/** These know better how they break. */
const BREAKS_ITS_OWN_WAY: ReadonlySet<string> = new Set(['bridge', 'pipe', 'wire']);

const isAnimal = (name: string): name is AnimalKind => Object.hasOwn(ANIMALS, name);
const isDrawn = (name: string): name is keyof typeof PROPS => Object.hasOwn(PROPS, name);
const isIcon = (name: string): name is IconWord => name.startsWith('icon:');

// Words that the levels ask for, in English and Chinese, and the picture for each.
let words: ReadonlyMap<string, PropName> | undefined;
function vocabulary() {
  if (words) return words;
  const rows = readFileSync(new URL('props.tsv', import.meta.url), 'utf8')
    .trim()
    .split('\n')
    .slice(1);
  words = new Map(
    rows.flatMap(row => {
      const [thing, chinese, , picture] = row.split('\t') as [string, string, string, string];
      const name = (picture.startsWith('draw:') ? picture.slice(5) : `icon:${picture}`) as PropName;
      return [thing, chinese].map(word => [word.toLowerCase(), name] as const);
    }),
  );
  return words;
}

/** The name of the picture for any English or Chinese word. Throws with the nearest words when there is none. */
export function findProp(word: string): PropName {
  if (isAnimal(word) || isDrawn(word)) return word;
  if (isIcon(word)) return `icon:${iconName(word)}`;
  // "dirty towel" is a towel; whoever wants it dirty says so in the options.
  const listed = vocabulary().get(word.toLowerCase()) ?? vocabulary().get(tellingWords(word).join(' '));
  if (listed) return listed;
  const found = findIcon(word);
  if (found) return `icon:${found}`;
  throw unknown('picture', word, [
    ...Object.keys(PROPS),
    ...Object.keys(ANIMALS),
    ...vocabulary().keys(),
    ...iconWords(),
  ]);
}

/** Icons float a little in their squares. */
const grounded = (svg: Svg) => {
  const { y, height } = boxOf(svg, 0);
  return moved(0, -y - height, svg);
};

function drawn(name: PropName, { part, color, mood = 'neutral', view = 'side', ...o }: PropOptions): Svg {
  if (isAnimal(name)) {
    return moved(0, -560, drawAnimal({ body: { kind: name, color, view }, slots: { face: { face: mood } } }));
  }
  if (!isDrawn(name)) {
    const plain = name.slice('icon:'.length);
    return grounded(icon(name, -50, -100, 100)) + (o.open && canOpen(plain) ? mouth(plain) : '');
  }
  const [usual, front, behind]: Row = PROPS[name];
  const c = colour(color ?? usual);
  const back = part === 'front' ? undefined : behind?.(c, o, picture);
  return (back ?? '') + (part === 'back' ? '' : front(c, o, picture));
}

/** A prop as SVG, standing on 0,0 in true size beside people; icons are 100 high. */
export function prop(name: PropName, options: PropOptions = {}): Svg {
  const found = findProp(name);
  const states = (Object.keys(STATES) as State[]).filter(
    state => options[state] && !(state === 'broken' && BREAKS_ITS_OWN_WAY.has(found)),
  );
  const svg = states.reduce((all, state) => STATES[state](all, boxOf(all, 0)), drawn(found, options));
  return options.over ? above(svg, boxOf(svg, 0), prop(options.over)) : svg;
}

/** The picture for any word, fitted into a square whose top left corner is x, y: for trays, cards, things inside things. */
export function picture(word: string, x: number, y: number, size: number, options?: PropOptions): Svg {
  const name = findProp(word);
  if (isIcon(name) && !options) return icon(name, x, y, size);
  const svg = prop(name, options);
  const b = boxOf(svg, 0);
  const k = size / Math.max(b.width, b.height);
  return moved(x + (size - b.width * k) / 2 - b.x * k, y + (size - b.height * k) / 2 - b.y * k, svg, k);
}

/** How a prop comes into a scene: in true size beside people, or `high` as asked. */
interface Sized extends PropOptions {
  readonly high?: number;
}
/**
 * A prop as a picture for a scene. It stands on 0,0, and its box is never too small for a finger. A word that names
 * nothing throws at once; for words in Chinese, or of which you are not sure, ask `findProp` first.
 */
export function drawProp(word: PropName, options: Sized = {}): Drawing {
  const name = findProp(word);
  const { high, ...look } = options;
  const { open, ...closed } = options;
  const shut = open ? drawProp(word, closed) : undefined;
  return shared(['prop', name, options], () => {
    const svg = lazy(() => {
      const plain = prop(name, look);
      const box = boxOf(open ? prop(name, { ...look, open: undefined }) : plain, 0);
      const scale = high ? high / box.height : trueScale(name, box);
      return scale === 1 ? plain : moved(0, 0, plain, scale);
    });
    const shown = drawing(svg, () => touchable(boxOf(svg())));
    return { ...shown, shows: name, ...(shut && { shut: shut.box }) };
  });
}
/** Any icon of the set: `drawIcon('bento-box')`. */
export const drawIcon = (word: string, options?: Sized): Drawing =>
  drawProp(`icon:${word.replace(/^icon:/, '')}`, options);

type Seating<T extends Rows> = {
  [N in keyof T]: T[N] extends readonly [unknown, unknown, unknown, unknown] ? N : never;
}[keyof T];
/** Props with a place for somebody. */
export type SeatName = Seating<typeof PROPS>;
type Still<Who> = Pick<Recipe<string, string, Who>, 'body' | 'slots'>;
const isBeast = (who: Still<Body> | Still<AnimalBody>): who is Still<AnimalBody> => isAnimal(who.body.kind ?? '');

/** A person or animal lying, sitting or riding in a prop that has a place for one. */
export function occupied(
  name: SeatName,
  who: Still<Body> | Still<AnimalBody>,
  options: PropOptions = {},
  moment?: Moment,
): Svg {
  const [x, y, scale] = PROPS[name][3];
  const { bones } = isBeast(who) ? makeAnimal({ ...who, animations: {} }) : makeCharacter({ ...who, animations: {} });
  const neck = bones.find(bone => bone.name === 'head')!;
  const svg = isBeast(who) ? drawAnimal(who, moment) : drawCharacter(who, moment);
  const figure = moved(x - neck.x * scale, y - neck.y * scale, svg, scale);
  // Legs end where the thing stands.
  const clip = '<clipPath id="aboard"><rect x="-999" y="-999" width="1998" height="937"/></clipPath>';
  return (
    prop(name, { ...options, part: 'back' }) +
    `${clip}<g clip-path="url(#aboard)">${figure}</g>` +
    prop(name, { ...options, part: 'front' })
  );
}
