// The kinds of levels there are, read off the files: how they play, what they stand on, and which to copy.

import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const ROOT = join(import.meta.dirname, '..');

/** A level that can be copied. */
export interface Copy {
  readonly id: number;
  /** Of its files together. */
  readonly lines: number;
  readonly story: string;
  /** The other files that its scene uses besides the builder, and what those say of themselves. */
  readonly with: readonly string[];
}

export interface Kind {
  /** The function that its scenes call, and the file that has it. */
  readonly builder: string;
  readonly file: string;
  /** The first line of that file. */
  readonly played: string;
  readonly base: string;
  readonly baseDoes: string;
  /** The shortest first. */
  readonly levels: readonly Copy[];
}

const plain = (comment = '') => comment.replace(/\s*\n\s*(?:\*|\/\/)?\s*/g, ' ').trim();
/** The comment at the head of a file. */
const headOf = (text: string) => plain(/^\/\/ ((?:.*\n\/\/ )*.*)/.exec(text)?.[1]);
const commentOf = (type: string, text: string) =>
  plain(
    new RegExp(String.raw`/\*\*((?:(?!\*/)[^])*)\*/\s*export (?:default |abstract )*class ${type}\b`).exec(text)?.[1],
  );

/** The files of its family that a scene is made with. */
const partsOf = (file: string, text: string) =>
  [...text.matchAll(/ from '([^']+\.scene\.ts)';/g)].map(([, place]) => join(file, '..', place!).replaceAll('\\', '/'));

const BUILDER = /^(?:export default|const scene =) (?:withParts(?:<.*>)?\(\s*)?(\w+)\(/m;
const BASE = /\bclass \w+(?:<[\s\S]*?>)?\s+extends (\w+)/;
const COMPONENT = /\bcomponent: '([A-Z]\w+)'/;

function readAll(): Map<string, string> {
  const texts = new Map<string, string>();
  for (const room of ['game', 'workshop/kit'])
    for (const path of readdirSync(join(ROOT, room), { recursive: true, encoding: 'utf8' })) {
      const file = `${room}/${path}`.replaceAll('\\', '/');
      if (file.endsWith('.ts')) texts.set(file, readFileSync(join(ROOT, file), 'utf8'));
    }
  return texts;
}

export function findKinds(): Kind[] {
  const texts = readAll();
  const builders = new Map<string, { readonly file: string; readonly component: string | undefined }>();
  const classes = new Map<string, string>();
  for (const [file, text] of texts) {
    if (/\/Level-\d+\./.test(file)) continue;
    if (file.startsWith('workshop/') || file.endsWith('.scene.ts'))
      for (const code of text.split(/^(?=export )/m)) {
        const name = /^export (?:function|const) (\w+)/.exec(code)?.[1];
        if (name) builders.set(name, { file, component: COMPONENT.exec(code)?.[1] });
      }
    else classes.set(basename(file, '.ts'), text);
  }
  const kinds = new Map<string, Kind & { readonly levels: Copy[] }>();
  for (const [file, text] of texts) {
    const id = /\/Level-(\d+)\.scene\.ts$/.exec(file)?.[1];
    const builder = BUILDER.exec(text)?.[1];
    const { file: place, component } = builders.get(builder ?? '') ?? {};
    if (!id || !builder || !place) continue;
    const files = ['scene.ts', 'ts', 'play.ts'].map(ending => texts.get(file.replace('scene.ts', ending)) ?? '');
    const base = BASE.exec(files[1]!)?.[1] ?? COMPONENT.exec(text)?.[1] ?? component ?? 'ZovivLevelBase';
    const name = `${builder} ${base}`;
    if (!kinds.has(name)) {
      const baseDoes = commentOf(base, classes.get(base) ?? '');
      kinds.set(name, { builder, file: place, played: headOf(texts.get(place)!), base, baseDoes, levels: [] });
    }
    const others = partsOf(file, text).flatMap(part => (part === place ? [] : headOf(texts.get(part) ?? '')));
    const lines = files.reduce((sum, one) => sum + one.split('\n').length - 1, 0);
    kinds.get(name)!.levels.push({ id: Number(id), lines, story: headOf(text), with: others });
  }
  for (const { levels } of kinds.values()) levels.sort((a, b) => a.lines - b.lines);
  return [...kinds.values()].sort((a, b) => b.levels.length - a.levels.length);
}

/** The levels that stand on a class, however many others are between. */
export function levelsOn(base: string): number[] {
  const above = new Map([...readAll()].map(([file, text]) => [basename(file, '.ts'), BASE.exec(text)?.[1]]));
  const standsOn = (type: string | undefined): boolean => type === base || (!!type && standsOn(above.get(type)));
  return findKinds().flatMap(kind => (standsOn(kind.base) ? kind.levels.map(({ id }) => id) : []));
}

/** Words that tell nothing apart. */
const SMALL_WORDS = new Set(
  `a about after all an and another are as at be belong belongs both but by can come comes do does each else for from get
  gets go goes has have he her him his how i if in into is it its level levels made make may no not of on once one or other
  out player put scene she so some somebody something spot that the their them then there they thing things this to two until up
  want wants was what when where which who whoever whatever whom with you`.split(/\s+/),
);
const stem = (word: string) => word.replace(/(?:ings?|ers?|ed|es|s|e)$/, '').replace(/(.)\1$/, '$1');
/** Words that people use for the same thing, in a question and in the files. */
const SAME = `
  visitor guest customer caller client
  give lend borrow serve hand deliver offer fetch
  want ask request need order wish
  door gate entrance bell
  find search seek discover hunt
  hide hidden conceal
  quarrel argue argument dispute duel fight
  talk conversation chat dialogue speak
  reply answer respond response
  dress clothe outfit costume wardrobe
  makeover makeup beauty beautify pretty stylist ugly
  choose choice pick select decide
  detective clue mystery crime case murder investigate evidence
  typo misspelt spelling wrong mistake error
  word character letter
  impostor fake alike twin lookalike double disguise
  mend repair fix restore broken
  ready prepare tidy clean decorate furnish
  photo photograph camera portrait
  flee escape chase pursuer
  job work craft tool
  match pair merge combine
  piece jigsaw torn
  mark grade exam homework
  sell shop shelf
  phone telephone
  glass lens magnify inspect examine
  draw line connect
  queue row
  run race runner
  map walk room
  sort divide share
  swap change exchange
  card list chart
  listen eavesdrop spy`
  .trim()
  .split('\n')
  .map(row => row.trim().split(' ').map(stem));
const meaningOf = (word: string) => SAME.find(row => row.includes(word))?.[0] ?? word;
/** "One by one", "one guest after the other" and "one after another" say the same. */
const IN_TURN = /\bone (?:\w+ )?(?:by one|after (?:the other|another))\b/gi;
const wordsOf = (...texts: readonly string[]) =>
  new Set(
    (
      texts
        .join(' ')
        .replace(IN_TURN, 'successively')
        .replace(/([a-z])([A-Z])/g, '$1 $2')
        .toLowerCase()
        .match(/[a-z]+/g) ?? []
    ).flatMap(word => (SMALL_WORDS.has(word) ? [] : meaningOf(stem(word)))),
  );
const firstSentence = (text: string) => text.split(/(?<=\.)\s/)[0]!;

/**
 * The kinds that a question tells of, the likeliest first. What is played counts most, then all else that is said of it, then
 * the stories of the levels; those that fit best come first.
 */
export function kindsFor(question: string, kinds: readonly Kind[] = findKinds()): Kind[] {
  const asked = [...wordsOf(question)];
  const hits = kinds.map(({ builder, played, base, baseDoes, levels }) => {
    const first = wordsOf(builder, base, firstSentence(played), firstSentence(baseDoes));
    const more = wordsOf(played, baseDoes, ...levels.flatMap(level => level.with));
    const stories = levels.map(({ story }) => wordsOf(story));
    return asked.map(word => {
      const share = stories.filter(story => story.has(word)).length / stories.length;
      return (first.has(word) ? 2 : more.has(word) ? 1 : 0) + share;
    });
  });
  const rarity = asked.map((_, i) => Math.log((kinds.length + 1) / (1 + hits.filter(hit => hit[i]! >= 1).length)));
  const fitness = (level: Copy) => {
    const told = wordsOf(level.story, ...level.with);
    return asked.filter(word => told.has(word)).length;
  };
  return kinds
    .map((kind, i) => ({ kind, score: rarity.reduce((sum, rare, word) => sum + rare * hits[i]![word]!, 0) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map(({ kind }) => ({
      ...kind,
      levels: kind.levels.toSorted((a, b) => fitness(b) - fitness(a) || a.lines - b.lines),
    }));
}

const clipped = (text: string, letters: number) => (text.length > letters ? `${text.slice(0, letters - 2)} …` : text);
const COPIES = 3;
const STORY_LETTERS = 150;

/** Everything about a kind, with the levels that can be copied. */
export function describe({ builder, file, played, base, baseDoes, levels }: Kind): string {
  const copies = levels
    .slice(0, COPIES)
    .map(({ id, lines, story }) => `  copy ${id}, ${lines} lines: ${clipped(story, STORY_LETTERS)}`);
  const does = baseDoes && `  ${base}: ${firstSentence(baseDoes)}`;
  const count = levels.length === 1 ? '1 level' : `${levels.length} levels`;
  return [`${firstSentence(played)}`, does, `  ${builder} in ${file}, ${count}`, ...copies].filter(Boolean).join('\n');
}

/** All kinds, a few words each; what several bases make of one file of builders stands together. */
export function listKinds(kinds: readonly Kind[] = findKinds()): string {
  const byFile = new Map<string, Kind[]>();
  for (const kind of kinds) byFile.set(kind.file, [...(byFile.get(kind.file) ?? []), kind]);
  const sum = (some: readonly Kind[]) => some.reduce((all, { levels }) => all + levels.length, 0);
  return [...byFile.values()]
    .sort((a, b) => sum(b) - sum(a))
    .map(some => {
      const builders = new Set(some.map(({ builder }) => builder));
      const rows = some.map(({ builder, base, baseDoes, levels }) => {
        const copies = levels.slice(0, COPIES).map(({ id }) => id);
        const does = some.length > 1 && baseDoes ? `: ${firstSentence(baseDoes)}` : '';
        return `  ${builders.size > 1 ? `${builder}, ` : ''}${base}, ${levels.length} × (${copies.join(', ')})${does}`;
      });
      return [`${[...builders].join(', ')}: ${firstSentence(some[0]!.played)}`, ...rows].join('\n');
    })
    .join('\n');
}
