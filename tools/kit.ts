// npm run kit -- sofa 帽: everything in the art kit that fits a word, English or Chinese, as a list and as pictures.
// npm run kit -- moods: all of one kind. Without a word it says which kinds there are.
// npm run kit -- scenes: how levels play, who builds their scenes, and the shortest ones to copy.
// npm run kit -- "somebody asks for things one by one": the kinds of levels that this tells of.
// npm run kit -- words: all that has a name in a tip, on a card or on a button, with that name. Levels and families may follow.

import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import {
  ANIMALS,
  animal,
  boxOf,
  drawBackdrop,
  drawCharacter,
  drawProp,
  PALETTES,
  PROPS,
  type PropName,
  person,
  SCENES,
  type ViewBox,
} from '../art/index.ts';
import { SKINS } from '../art/people/body.ts';
import { OVER, ROLES } from '../art/people/cast.ts';
import { OUTFITS, SHOES } from '../art/people/clothes.ts';
import { MOODS } from '../art/people/face.ts';
import { CLOTH } from '../art/people/garments.ts';
import { HAIR, HAIR_COLOURS } from '../art/people/hair.ts';
import { HATS } from '../art/people/hats.ts';
import { LOOKS } from '../art/people/looks.ts';
import { MOTIONS } from '../art/people/motions.ts';
import { POSES } from '../art/people/poses.ts';
import type { Layer } from '../art/people/recipe.ts';
import { MUSIC } from '../art/sound/music.ts';
import { SOUNDS } from '../art/sound/sounds.ts';
import { MOODS as VOICE_MOODS, VOICES } from '../art/sound/voice.ts';
import { canOpen, iconWords } from '../art/things/icons.ts';
import { THING_MOTIONS } from '../art/things/moving.ts';
import { png } from '../player/painter.ts';
import { drawActor } from '../workshop/kit/figure.ts';
import { describe, kindsFor, listKinds } from './kinds.ts';
import { showWords } from './words.ts';

type Picture = () => { readonly svg: string; readonly box: ViewBox };
interface Entry {
  readonly name: string;
  /** Other words that lead to it, and what it can be asked for. */
  readonly words?: string;
  readonly picture?: Picture;
}

/** A whole person, or the part of one that matters. */
const BODY = { x: -150, y: 0, width: 300, height: 570 };
const HEAD = { x: -110, y: 40, width: 220, height: 220 };
const on = (slots: Readonly<Record<string, Layer>>, box: ViewBox): Picture => {
  const { body, slots: own } = person('woman');
  return () => ({ svg: drawCharacter({ body, slots: { ...own, ...slots } }), box });
};
const fitted = (svg: string) => ({ svg, box: boxOf(svg) });
const keys = <K extends string>(table: Readonly<Record<K, unknown>>) => Object.keys(table) as K[];

/** Both words of each thing that the levels ask for, by its picture. */
const spoken = new Map<string, string>();
for (const row of readFileSync(new URL('../art/things/props.tsv', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .slice(1)) {
  const [thing, chinese, , picture] = row.split('\t');
  const name = picture!.startsWith('draw:') ? picture!.slice(5) : `icon:${picture}`;
  spoken.set(name, `${spoken.get(name) ?? ''} ${thing} ${chinese}`.trim());
}

/** The options that the code of a drawing asks for. */
const optionsOf = (row: readonly unknown[]) => {
  const asked = row
    .map(String)
    .join(' ')
    .matchAll(/\bo\.(\w+)|\{([\w\s,=.'"]+)\}\) =>/g);
  const names = [...asked].flatMap(
    ([, one, several]) => one ?? several!.split(',').map(part => part.trim().split(/\W/)[0]!),
  );
  return [...new Set(names)].filter(Boolean);
};

const prop =
  (name: PropName): Picture =>
  () => {
    const drawing = drawProp(name);
    return { svg: drawing.svg(), box: drawing.box() };
  };

const KINDS: Readonly<Record<string, () => Entry[]>> = {
  people: () => keys(ROLES).map(name => ({ name, picture: () => ({ svg: drawActor(person(name)), box: BODY }) })),
  animals: () => keys(ANIMALS).map(name => ({ name, picture: () => fitted(drawActor(animal(name))) })),
  clothes: () => [
    ...keys(OUTFITS).map(name => ({ name, picture: on({ clothes: { wear: name } }, BODY) })),
    ...OVER.map(name => ({ name, words: 'over other clothes', picture: on({ over: { wear: name } }, BODY) })),
  ],
  shoes: () => keys(SHOES).map(name => ({ name })),
  hair: () => keys(HAIR).map(name => ({ name, picture: on({ hair: { hair: name } }, HEAD) })),
  looks: () => keys(LOOKS).map(name => ({ name, picture: on({ look: { look: name } }, BODY) })),
  hats: () =>
    keys(HATS).map(hat => ({ name: `${hat}Hat`, picture: on({ look: { look: `${hat}Hat` } }, { ...HEAD, y: 0 }) })),
  moods: () => keys(MOODS).map(name => ({ name, picture: on({ face: { face: name } }, HEAD) })),
  motions: () =>
    keys(MOTIONS).map(name => ({
      name,
      picture: () => ({ svg: drawCharacter(person('woman'), { motion: name, t: 0.4 }), box: BODY }),
    })),
  poses: () =>
    keys(POSES).map(pose => ({
      name: pose,
      picture: () => ({ svg: drawActor(person('woman', { pose })), box: BODY }),
    })),
  props: () =>
    keys(PROPS).map(name => {
      const options = optionsOf(PROPS[name]);
      const words = [spoken.get(name), options.length > 0 && `{ ${options.join(', ')} }`].filter(Boolean).join('  ');
      return { name, words, picture: prop(name) };
    }),
  icons: () =>
    [...new Set(iconWords())].map(icon => {
      const name = `icon:${icon}` as const;
      const words = [spoken.get(name), canOpen(icon) && '{ open }'].filter(Boolean).join('  ');
      return { name, words, picture: prop(name) };
    }),
  thingMotions: () => keys(THING_MOTIONS).map(name => ({ name })),
  places: () =>
    keys(SCENES).map(name => ({
      name,
      picture: () => ({ svg: drawBackdrop(name).svg(), box: { x: 0, y: 0, width: 750, height: 1334 } }),
    })),
  palettes: () => keys(PALETTES).map(name => ({ name })),
  colours: () =>
    [
      ...keys(CLOTH),
      ...keys(HAIR_COLOURS).map(name => `${name} (hair)`),
      ...keys(SKINS).map(name => `${name} (skin)`),
    ].map(name => ({ name })),
  sounds: () => keys(SOUNDS).map(name => ({ name })),
  music: () => keys(MUSIC).map(name => ({ name })),
  voices: () => keys(VOICES).map(name => ({ name, words: `in the moods ${keys(VOICE_MOODS).join(', ')}` })),
};

const [CELL, LABEL, COLUMNS, MOST] = [150, 20, 9, 63];

/** A sheet of the pictures, each with its name. */
function sheetOf(entries: readonly (Entry & { readonly picture: Picture })[]): Promise<Uint8Array> {
  const pieces = entries.map(({ name, picture }, i) => {
    const [x, y] = [(i % COLUMNS) * CELL, Math.floor(i / COLUMNS) * (CELL + LABEL)];
    const { svg, box } = picture();
    const view = `${box.x} ${box.y} ${box.width} ${box.height}`;
    return `<svg x="${x + 5}" y="${y + 5}" width="${CELL - 10}" height="${CELL - 10}" viewBox="${view}">${svg}</svg>
<text x="${x + CELL / 2}" y="${y + CELL + 12}" text-anchor="middle" font-size="15" fill="#333">${name.replace('icon:', '')}</text>`;
  });
  const [width, height] = [COLUMNS * CELL, Math.ceil(entries.length / COLUMNS) * (CELL + LABEL)];
  return png(`<rect width="100%" height="100%" fill="#dfe6ee"/>${pieces.join('')}`, width, height);
}

if (process.argv[2] === 'words') {
  await showWords(process.argv.slice(3));
  process.exit();
}
const wishes = process.argv.slice(2).map(word => word.toLowerCase());
/** Kinds of levels that are shown for a question, and for a word that things may have as well. */
const [ANSWERS, ASIDES] = [5, 2];
const question = wishes.filter(wish => wish !== 'scenes').join(' ');
const isQuestion = wishes.includes('scenes') || wishes.some(wish => wish.includes(' '));
const likely = question ? kindsFor(question).slice(0, isQuestion ? ANSWERS : ASIDES) : [];
if (isQuestion) {
  if (question)
    console.log(likely.map(describe).join('\n\n') || 'No kind of level is told like this. Try other words.');
  else console.log(listKinds());
  process.exit();
}
if (wishes.length === 0) {
  console.log('scenes: how levels play, and which to copy');
  for (const [kind, list] of Object.entries(KINDS)) {
    const names = list().map(({ name }) => name);
    console.log(`${kind}: ${kind === 'icons' ? `${names.length} of them, found by a word` : names.join(' ')}`);
  }
  process.exit();
}
const found = Object.entries(KINDS).flatMap(([kind, list]) =>
  list()
    .filter(({ name, words = '' }) =>
      wishes.some(wish => kind === wish || `${name} ${words}`.toLowerCase().includes(wish)),
    )
    .map(entry => ({ kind, ...entry })),
);
for (const { kind, name, words } of found) console.log(`${kind}  ${name}${words ? `  ${words}` : ''}`);
if (likely.length > 0) console.log(`\n${likely.map(describe).join('\n\n')}\n`);
if (found.length === 0) console.log('Nothing fits. Another word, or a new row in the kit.');
const drawn = found.flatMap(entry => (entry.picture ? [{ ...entry, picture: entry.picture }] : []));
if (drawn.length > 0) {
  const file = join(import.meta.dirname, '../photos/kit.png');
  mkdirSync(join(file, '..'), { recursive: true });
  writeFileSync(file, await sheetOf(drawn.slice(0, MOST)));
  const more = drawn.length > MOST ? `, the first ${MOST} of ${drawn.length}` : '';
  console.log(`${relative(process.cwd(), file)}${more}`);
}
process.exit();
