// Lines and sounds that nobody can ever say or play: neither the scene nor the code that plays it has a name for them.

import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseAst } from 'vite';
import { GAME, namesLike, placesOf } from './files.ts';
import { nearest, thingsIn } from './kit/names.ts';
import type { LevelScene } from './kit/scene.ts';

interface Syntax {
  readonly type: string;
  readonly importKind?: 'type' | 'value';
  readonly source?: { readonly value: string };
  readonly value?: unknown;
  readonly key?: { readonly name?: string };
  readonly quasis?: readonly { readonly value: { readonly cooked: string } }[];
}

/** The names in a file of code: "win2", `not_${step}` as the texts around its gaps, and /^cfg\d/, by which it finds lines. */
class Source {
  readonly names = new Set<string>();
  readonly templates: (readonly string[])[] = [];
  readonly patterns: RegExp[] = [];
  readonly imports: string[] = [];

  constructor(file: string) {
    this.#read(parseAst(readFileSync(file, 'utf8'), { lang: 'ts' }), dirname(file));
  }
  #read(code: unknown, folder: string): void {
    if (typeof code !== 'object' || code === null) return;
    const { type, importKind, source, value, key, quasis } = code as Syntax;
    if (importKind === 'type') return;
    if (value instanceof RegExp) return void this.patterns.push(value);
    if (source && type.endsWith('Declaration')) this.imports.push(join(folder, source.value));
    else if (quasis) this.templates.push(quasis.map(({ value }) => value.cooked));
    else if (type === 'Literal') this.names.add(`${value}`);
    else if (type === 'Property' && key?.name) this.names.add(key.name);
    for (const part of Object.values(code)) this.#read(part, folder);
  }
}

const sources = new Map<string, Source>();

/** A class, and all that it stands on. */
function codeOf(file: string, found = new Map<string, Source>()): ReadonlyMap<string, Source> {
  if (found.has(file) || !file.startsWith(GAME)) return found;
  const source = sources.get(file) ?? new Source(file);
  sources.set(file, source);
  found.set(file, source);
  for (const one of source.imports) codeOf(one, found);
  return found;
}

/** All texts in the scene's tables. */
const textsIn = (table: unknown): string[] =>
  typeof table === 'object' && table !== null
    ? Object.entries(table).flatMap(([name, value]) => [name, ...textsIn(value)])
    : [`${table}`];

/** A pattern that has a word, and not only the form of one. */
const NAMED = /^\^.*[a-z]{3}/;

/** The names that a level can say. */
class Vocabulary {
  readonly #names: ReadonlySet<string>;
  readonly #templates: readonly (readonly string[])[];
  readonly #patterns: readonly RegExp[];

  constructor(file: string, { game, data, set }: LevelScene) {
    const code = [...codeOf(file).values()];
    this.#names = new Set([...code.flatMap(({ names }) => [...names]), ...thingsIn(game), ...textsIn([data, set])]);
    this.#templates = code.flatMap(({ templates }) => templates);
    this.#patterns = code.flatMap(({ patterns }) => patterns).filter(({ source }) => NAMED.test(source));
  }

  has(name: string, depth = 2): boolean {
    return (
      this.#names.has(name) ||
      /^\d+$/.test(name) ||
      (depth > 0 && this.#patterns.some(pattern => pattern.test(name))) ||
      (depth > 0 && this.#templates.some(template => this.#fits(name, template, depth - 1)))
    );
  }
  /** Other names fill the gaps. */
  #fits(name: string, [text = '', ...more]: readonly string[], depth: number): boolean {
    if (!name.startsWith(text)) return false;
    const left = name.slice(text.length);
    if (more.length === 0) return left === '' || (text.endsWith('_') && this.has(left, depth));
    return [...left].some(
      (_, i) => this.has(left.slice(0, i + 1), depth) && this.#fits(left.slice(i + 1), more, depth),
    );
  }

  /** "hint_3" for "hnit_3". */
  nearest(name: string): string | undefined {
    const [, word = name, number = ''] = /^(.+)(_\d+)$/.exec(name) ?? [];
    const words = [...this.#names, ...this.#templates.flatMap(([text = '']) => text.replace(/_$/, ''))];
    const near = nearest(
      word,
      words.filter(one => one !== word),
    );
    return near && near + number;
  }
}

const orRather = (near: string | undefined) => (near ? `. Did you mean "${near}"?` : '');

/** One message for each. */
export function unheardIn(scene: LevelScene): string[] {
  const { id, component } = scene;
  const [place] = placesOf(`${component}.ts`);
  if (!place) {
    const near = nearest(`${component}`, namesLike(/^(\w+)\.ts$/));
    return [`level ${id}: there is no class "${component}"${orRather(near)}`];
  }
  const vocabulary = new Vocabulary(join(GAME, place), scene);
  const told = (names: readonly string[], fault: string) =>
    names.flatMap(name =>
      vocabulary.has(name) ? [] : `level ${id}: ${fault} "${name}"${orRather(vocabulary.nearest(name))}`,
    );
  const sounds = Object.keys(scene.sounds ?? {}).filter(name => !(name in scene.lines));
  return [
    ...told(Object.keys(scene.lines), 'nobody ever says the line'),
    ...told(sounds, 'nothing ever plays the sound'),
  ];
}
