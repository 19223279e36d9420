// The face belongs to the line: whoever scolds frowns, whoever stammers sweats. Scenes name a face where the words don't tell it.

import type { Mood } from '../../art/people/face.ts';
import type { Recipe } from '../../art/people/recipe.ts';
import type { Items, Line } from '../../game/common/scene.ts';
import { ANYBODY, type Speakers } from '../../game/stagecraft/deeds.ts';
import type { Actor } from './figure.ts';
import type { Thing } from './scene.ts';

/** What somebody looks like who says such a thing; the first that fits counts. */
const WORDS: readonly (readonly [RegExp, Mood])[] = [
  [/(^|，)呜/, 'cry'],
  [
    /气死|闭嘴|站住|不许|凭什么|别惹|你故意的|你敢|你还敢|(?<!不)好意思|不要脸|骗子|骗人|白养|离婚|反了你|(^|，)(哼|滚|住手)(，|$)/,
    'angry',
  ],
  [/^([^来走快好对是嗯喂慢行])，\1(?!，|$)/, 'worried'], // stammers
  [/(^|，)(完了|坏了|糟了|糟糕|妈耶|妈呀|天哪|天呀|救命|有鬼|鬼呀)(，|$)/, 'shocked'],
  [/对不起|我错了|是我不好|我认错/, 'sad'],
  [/哈哈|嘻嘻|太好了|芜湖/, 'joy'],
  [/嘿嘿/, 'smug'],
];

const TALKS = ['animation1', 'shuohua', 'talk'];
/** A face that somebody has for another reason than his words stays. */
const CHANGES: readonly (Mood | undefined)[] = [undefined, 'neutral', 'happy', 'smug', 'angry', 'bored', 'worried'];

type Figures = ReadonlyMap<string, readonly Recipe[]>;

/** Everybody by name, and all who stand in a group by that of the group. */
function figuresIn(items: Items, found = new Map<string, Recipe[]>(), within: readonly string[] = []): Figures {
  for (const [key, { place, figure, parts = {} }] of Object.entries(items as Readonly<Record<string, Thing>>)) {
    const names = [...within, place.name ?? key];
    if (figure && !('things' in figure.recipe))
      for (const name of names) found.set(name, [...(found.get(name) ?? []), figure.recipe as Recipe]);
    figuresIn(parts as Items, found, figure ? [] : names);
  }
  return found;
}

const talkOf = ({ animations }: Recipe) => TALKS.find(name => animations[name]);
const restingFace = ({ slots, animations }: Recipe): Mood => {
  const own = Object.values(slots).find(layer => 'face' in layer && !layer.hidden);
  return Object.values(animations)[0]?.mood ?? (own as { face: Mood } | undefined)?.face ?? 'neutral';
};

interface Spoken {
  readonly game: Items;
  readonly lines: Readonly<Record<string, Line>>;
  readonly data?: { readonly speakers?: Speakers };
}

/**
 * Gives each line a face, and each speaker those that he needs. The answer to a reply
 * has the face of the reaction to it; where nothing tells a face, it is the one that the speaker has anyway. The first reply is
 * the right one, unless the step is among those that a deed solves.
 */
export function withFaces<S extends Spoken>(
  scene: S,
  named: Readonly<Record<string, Mood>> = {},
  deeds: readonly (number | string)[] = [],
): S {
  const stranger = Object.keys(named).find(line => !scene.lines[line]);
  if (stranger) throw new Error(`there is no line "${stranger}" that could have a face`);
  const figures = figuresIn(scene.game);
  const moods = new Map<Recipe, Set<Mood>>();
  const faceOf = (name: string, { by = '', text }: Line): Mood | undefined => {
    const speakers = scene.data?.speakers?.[by] ?? [];
    const people = speakers.flatMap(who => figures.get(who === ANYBODY ? 'visitors' : who) ?? []);
    const isAnswer = /^(\d+0[1-4]_1|(right|wrong)(_\d)?)$/.test(name);
    const isFirst = /^\d+01_1$/.test(name) && !deeds.some(id => `${id}01_1` === name);
    const reaction = isFirst || name.startsWith('right') ? 'while_right' : 'while_wrong';
    const reacts = isAnswer ? people.map(one => one.animations[reaction]?.mood).find(mood => mood) : undefined;
    const mood =
      named[name] ?? (reacts === 'dizzy' ? 'shocked' : reacts) ?? WORDS.find(([words]) => words.test(text))?.[1];
    for (const one of mood ? people : []) {
      const own = one.animations[talkOf(one) ?? '']?.mood;
      if (named[name] || CHANGES.includes(own)) moods.set(one, (moods.get(one) ?? new Set()).add(mood!));
    }
    return mood;
  };
  const lines = Object.fromEntries(
    Object.entries(scene.lines).map(([name, line]) => {
      const face = faceOf(name, line);
      return [name, face ? { ...line, face } : line];
    }),
  );
  const made = new Map<Recipe, Recipe>();
  for (const one of new Set([...figures.values()].flat())) {
    const talk = talkOf(one);
    const resting = restingFace(one);
    const beams = talk && one.animations[talk]!.mood === 'happy' && resting !== 'neutral';
    if (!beams && !moods.has(one)) continue;
    made.set(one, {
      ...one,
      slots: {
        ...Object.fromEntries([...(moods.get(one) ?? [])].map(face => [`face:${face}`, { face, hidden: true }])),
        ...one.slots,
      },
      animations: { ...one.animations, ...(beams && { [talk]: { ...one.animations[talk], mood: resting } }) },
    });
  }
  const dressed = (items: Items): Items =>
    Object.fromEntries(
      Object.entries(items as Readonly<Record<string, Thing>>).map(([name, thing]) => {
        const recipe = thing.figure && made.get(thing.figure.recipe as Recipe);
        return [
          name,
          {
            ...thing,
            ...(thing.parts ? { parts: dressed(thing.parts as Items) } : {}),
            ...(recipe && { figure: { ...thing.figure, recipe: recipe as Actor } }),
          },
        ];
      }),
    ) as Items;
  return { ...scene, lines, game: dressed(scene.game) };
}
