// Names in a scene are checked when it is built: what is misspelt would be silent in the game.

import type { Items } from '../../game/common/scene.ts';
import type { Deed, Find, Named, Opener } from './deeds.ts';
import type { Thing } from './scene.ts';

const WORDS = {
  thing: 'thing in the scene',
  bubble: 'bubble',
  line: 'line',
  /** Something that is done. */
  deed: 'step or opener',
  /** Something that happens, and changes the scene. */
  cue: 'line, step or thing',
} as const;
type Kind = keyof typeof WORDS;

/** How many letters of one word must change to make it the other. Two that have changed places count as half a letter. */
function lettersApart(one: string, other: string): number {
  const rows = [[...Array(other.length + 1).keys()]];
  for (let i = 1; i <= one.length; i++) {
    const row = [i];
    for (let j = 1; j <= other.length; j++) {
      const isSame = one[i - 1] === other[j - 1];
      const isSwapped = i > 1 && j > 1 && one[i - 1] === other[j - 2] && one[i - 2] === other[j - 1];
      const changes = [row[j - 1]! + 1, rows[i - 1]![j]! + 1, rows[i - 1]![j - 1]! + (isSame ? 0 : 1)];
      row.push(Math.min(...changes, isSwapped ? rows[i - 2]![j - 2]! + 0.5 : Number.POSITIVE_INFINITY));
    }
    rows.push(row);
  }
  return rows.at(-1)!.at(-1)!;
}
export function nearest(name: string, among: Iterable<string>): string | undefined {
  const all = [...among].map(one => [one, lettersApart(name, one)] as const);
  const [first] = all.sort(([, one], [, other]) => one - other);
  return first && first[1] <= Math.max(1, name.length / 3) ? first[0] : undefined;
}
const list = <T>(one: T | readonly T[] | undefined): readonly T[] => (one === undefined ? [] : ([one].flat() as T[]));

/** All names in a scene, by kind. */
export class Names {
  readonly level: number;
  readonly #known: { readonly [kind in Kind]: ReadonlySet<string> };

  constructor(
    level: number,
    known: { readonly [kind in Exclude<Kind, 'cue'>]: Iterable<string> },
    cues: Iterable<string>,
  ) {
    this.level = level;
    const [thing, bubble, line, deed] = [known.thing, known.bubble, known.line, known.deed].map(
      names => new Set(names),
    );
    const cue = new Set([...thing!, ...line!, ...deed!, ...cues]);
    this.#known = { thing: thing!, bubble: bubble!, line: line!, deed: deed!, cue };
  }

  has(kind: Kind, name: string): boolean {
    const isCard = kind === 'thing' && /^item\d+$/.test(name); // its list makes it
    return isCard || this.#known[kind].has(name);
  }

  /** `says` tells where the name stands: "step 3 takes". */
  check(says: string, name: string | number, ...kinds: readonly [Kind, ...Kind[]]): void {
    if (kinds.some(kind => this.has(kind, `${name}`))) return;
    const near = nearest(
      `${name}`,
      kinds.flatMap(kind => [...this.#known[kind]]),
    );
    const what = kinds.map(kind => WORDS[kind]).join(' or ');
    throw new Error(
      `level ${this.level}: ${says} "${name}", but there is no such ${what}${near ? `. Did you mean "${near}"?` : ''}`,
    );
  }
}

/** Checks that the things which steps take, touch and open are there, and so is all that has to come first. */
export function checkDeeds(
  names: Names,
  steps: readonly ({ readonly id: number } & Deed)[],
  openers: Named<Opener> = {},
  things: Named<Find> = {},
): void {
  const rows = [
    ...steps.map(({ id, ...row }) => [`step ${id}`, row] as const),
    ...Object.entries(openers).map(
      ([name, { onto, after, behind, ends }]) => [name, { onto, after, behind, ends }] as const,
    ),
    ...Object.entries(things).map(([name, { behind }]) => [name, { behind }] as const),
  ] as readonly (readonly [string, Deed])[];
  for (const [who, { takes, onto, of, after, behind, unless, ends }] of rows) {
    for (const name of list(takes)) names.check(`${who} takes`, name, 'thing');
    for (const name of list(onto)) names.check(`${who} goes onto`, name, 'thing');
    for (const name of list(of)) names.check(`${who} is done with a touch of`, name, 'thing');
    for (const cue of list(after)) names.check(`${who} comes after`, cue, 'deed');
    for (const cue of list(behind)) names.check(`${who} is behind`, cue, 'deed');
    for (const cue of list(unless)) names.check(`${who} loses unless`, cue, 'deed', 'thing');
    for (const cue of list(ends)) names.check(`${who} ends`, cue, 'deed', 'thing');
  }
}

/** "after_3" comes with step 3, "at_win" is done from the line "win" on. */
const CUED = ['before', 'after', 'at', 'once', 'while'];
/** "wish_3" is said while step 3 is missing, "lift_saw" of the saw. */
const LINES = ['wish', 'not', 'no', 'lift'];
/** Shorter words are near to too many others, and so is "lift": "left_3". */
const LEAST = 4;
const FORM = /^([a-z]+)_(.+)$/;

/** All that has a name in a scene, and what it is. */
function* namesIn(scenery: Items): Generator<readonly [what: 'thing' | 'animation' | 'slot', name: string]> {
  for (const [key, { place, figure, parts }] of Object.entries(scenery as Readonly<Record<string, Thing>>)) {
    yield ['thing', place.name ?? key];
    const recipe = figure?.recipe as { animations?: object; slots?: object } | undefined;
    for (const act of Object.keys(recipe?.animations ?? {})) yield ['animation', act];
    for (const slot of Object.keys(recipe?.slots ?? {})) yield ['slot', slot];
    if (parts) yield* namesIn(parts as Items);
  }
}

/** The names of all things in a scene, and of their parts. */
export const thingsIn = (scenery: Items): string[] =>
  [...namesIn(scenery)].flatMap(([what, name]) => (what === 'thing' ? name : []));

/** The names in a scene that wait for one of its steps or things, with that: "at_3" and "3". */
export function cuesIn(scenery: Items, steps: readonly string[]): ReadonlyMap<string, string> {
  const names = [...namesIn(scenery)];
  const there = new Set([...steps, ...thingsIn(scenery)]);
  return new Map(
    names.flatMap(([, name]) => {
      const [, word, cue] = FORM.exec(name) ?? [];
      return word && cue && CUED.includes(word) && there.has(cue) ? [[name, cue] as const] : [];
    }),
  );
}

/** Names that mean something by their form, or would but for a letter, tell of something that is there. */
export function checkForms(names: Names, scenery: Items, lines: Iterable<string>): void {
  const check = (name: string, what: string, forms: readonly string[]) => {
    const [, word, cue] = FORM.exec(name) ?? [];
    if (!word || !cue) return;
    const isThere = names.has('cue', cue) || (forms === LINES && names.has('cue', cue.split('_')[0]!)); // "no_7_ghost"
    if (forms.includes(word)) {
      if (!isThere) names.check(`the ${what} "${name}" speaks of`, cue, 'cue');
      return;
    }
    const meant = forms.find(form => form.length >= LEAST && form !== 'lift' && lettersApart(form, word) <= 1);
    if (meant && isThere)
      throw new Error(`level ${names.level} has the ${what} "${name}". Did you mean "${meant}_${cue}"?`);
  };
  for (const [what, name] of namesIn(scenery)) check(name, what, CUED);
  for (const line of lines) check(line, 'line', LINES);
}
