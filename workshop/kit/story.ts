// Parts that all levels with a story share in their scenes: talk bubbles, the message box, the black cover, and who says what.

import { rect } from '../../art/draw.ts';
import { type Drawing, drawing, drawUi } from '../../art/index.ts';
import type { MoodName, VoiceName } from '../../art/sound/index.ts';
import type { Item, Items, Line } from '../../game/common/scene.ts';
import { ANYBODY, type Goes, type Speakers } from '../../game/stagecraft/deeds.ts';
import type { StepRow } from '../../game/stagecraft/StepLevel.ts';
import { corrected } from '../../game/stagecraft/tipWords.ts';
import type { VainRow } from '../../game/stagecraft/VainLines.ts';
import type { LevelTable } from '../../game/stagecraft/ZovivLevelBase.ts';
import {
  type Deed,
  deedOf,
  type Find,
  type Named,
  type Opener,
  type Props,
  pagesOf,
  propTable,
  type Sight,
  workSounds,
} from './deeds.ts';
import { gripsIn, withHands } from './hands.ts';
import { checkDeeds, checkForms, Names, thingsIn } from './names.ts';
import type { Said, Says } from './said.ts';
import { group, holdOf, type LevelScene, type Place, picture, type Thing, words } from './scene.ts';
import { hearts, timeLabel } from './scores.ts';
import { voicesFor } from './voices.ts';

export interface Bubble {
  /** Where its tail points: a little above the speaker's head. */
  readonly at: readonly [x: number, y: number];
  /** The end at which the tail is; the bubble grows to the other side. */
  readonly tail?: 'left' | 'right';
  /**
   * Who speaks in it: "man" in "man_talk", or a name from the scene. Several are one person in other pictures: whichever is seen
   * speaks. "anybody" is whoever is served, asked or driven at that moment, and '' a voice from elsewhere.
   */
  readonly who?: string | readonly string[];
  /** Another one than that of his body. Animals, things and voices from elsewhere need it; people who share the bubble keep theirs. */
  readonly voice?: VoiceName;
  readonly mood?: MoodName;
  /** Not said but thought. */
  readonly thinks?: true;
}

/** A numbered step of a level, or a trap: its tip, what is said, and how it is done, if the row tells it. */
export interface Step<B extends string = string> extends Deed, Sight {
  readonly id: number;
  readonly tips?: string;
  /** The mistake in words: for those that lose in the end. */
  readonly errorTips?: string;
  /** Possible, but not one of the steps that finish the level. */
  readonly extra?: true;
  readonly says?: Says<B>;
  /** A second line: short for a list of two. */
  readonly next?: Said<B>;
}

/** Lines by the name of a step or an opener: "3", then "3_2", "3_3" … */
const linesOf = <B extends string>(name: number | string, says: Says<B> = [], next?: Said<B>) =>
  [...((typeof says[0] === 'string' ? [says] : says) as readonly Said<B>[]), ...(next ? [next] : [])].map(
    (said, i) => [i === 0 ? `${name}` : `${name}_${i + 1}`, said] as const,
  );

/** The rows that the level's code reads, and the lines by the steps' ids. */
export function tableOf<B extends string>(steps: readonly Step<B>[]) {
  const lines = steps.flatMap(({ id, says, next }) => linesOf(id, says, next));
  return {
    rows: steps.map((step): StepRow & { readonly tips: string } => {
      const { says: _, next: __, at, on, size, was, now, gets, moves, area, front, tips = '', ...row } = step;
      return { ...row, ...deedOf(step), tips };
    }),
    lines: Object.fromEntries(lines) as Record<string, Said<B>>,
  };
}

/** The row of a step: its tip, and what the player hears when he got it wrong. */
export const tipRow = <Id extends number | string>(id: Id, tips: string) => ({
  id,
  tips,
  errorTips: tips && corrected(tips),
});

/** One of the scene's lines by its name, a line, or several that come in turn. */
type Retort = string | Says<string>;
/**
 * Said of what is tried in vain: with a thing, on a place (which may tell things apart), or `else`. What is `brought` speaks of
 * the thing that was brought, and is not said to an empty hand: `{ brought: ['man', '这个我不要'], else: ['man', '别摸我'] }`.
 * What holds only until step 3 is done, or only from then on, stands in a table of its own: `before_3: { man: … }, after_3: { … }`.
 * So it is with the line of any name.
 */
export interface Vain {
  readonly [thingOrPlaceOrTime: string]: Retort | Vain;
}
const TIME = /^(before|after)_(.+)$/;

/** The rows that the level's code reads, the most particular ones first, and their lines: "vain_1", "vain_2" … */
function vainTable(vain: Vain, names: Names) {
  const lines: Record<string, Said> = {};
  const row = (says: Retort, where: Omit<VainRow, 'lines'>): VainRow => {
    for (const name of [where.thing, where.place]) if (name) names.check('a try in vain is of', name, 'thing');
    if (typeof says === 'string') {
      names.check('a try in vain is answered with', says, 'line');
      return { ...where, lines: [says] };
    }
    const all = (typeof says[0] === 'string' ? [says] : says) as readonly Said[];
    const said = all.map(one => {
      if (one[0]) names.check('a try in vain is answered by', one[0], 'bubble');
      const name = `vain_${Object.keys(lines).length + 1}`;
      lines[name] = one;
      return name;
    });
    return { ...where, lines: said };
  };
  const isRetort = (says: Vain[string]): says is Retort => typeof says === 'string' || Array.isArray(says);
  const about = (name: string): Omit<VainRow, 'lines'> =>
    name === 'else' ? {} : name === 'brought' ? { brought: true } : { thing: name };
  const rowsOf = (table: Vain, time: Pick<VainRow, 'before' | 'after'> = {}): VainRow[] =>
    Object.entries(table).flatMap(([name, says]) => {
      const [, when, cue] = TIME.exec(name) ?? [];
      if (!isRetort(says)) {
        if (when && cue) names.check(`what is tried in vain ${when}`, cue, 'cue');
        if (when && cue) return rowsOf(says, { ...time, [when]: [...(time[when as 'after'] ?? []), cue] });
        return Object.entries(says).map(([thing, one]) =>
          row(one as Retort, { place: name, ...about(thing), ...time }),
        );
      }
      if (!about(name).thing) return [row(says, { ...about(name), ...time })];
      const asThing = row(says, { thing: name, ...time });
      return [asThing, { place: name, lines: asThing.lines, ...time }];
    });
  const rows = rowsOf(vain);
  const weight = ({ thing, place, brought, before, after }: VainRow) =>
    (thing ? 4 : 0) + (place ? 4 : 0) + (brought ? 2 : 0) + (before || after ? 1 : 0);
  return { lines, rows: rows.sort((one, other) => weight(other) - weight(one)) };
}

/** Who speaks in each bubble, for the level's code. */
function speakersIn(names: Names, bubbles: Readonly<Record<string, Bubble>>): Speakers {
  const speakers = Object.entries(bubbles).map(([bubble, { who = /^(.+)_talk$/.exec(bubble)?.[1] }]) => {
    if (who === undefined) throw new Error(`level ${names.level} doesn't say \`who\` speaks in the bubble "${bubble}"`);
    const people = who === '' ? [] : [who].flat();
    for (const name of people) if (name !== ANYBODY) names.check(`in the bubble "${bubble}" speaks`, name, 'thing');
    return [bubble, people] as const;
  });
  return Object.fromEntries(speakers);
}

type Talk<Bubbles extends string> = { readonly [bubble in Bubbles]: Item };
/** Things that the level's code finds in every story's scene. */
export type Frame<Bubbles extends string> = {
  readonly talk: Item<Talk<Bubbles>>;
  readonly msg: Item;
  readonly blackMask: Item;
};

/** The widest line of a bubble: eight or nine characters. */
const BUBBLE_WIDTH = 310;
const MESSAGE_WIDTH = 560;
/** From the end of a bubble to its tail. */
const TAIL = 86;

const black = {
  ...drawing(
    () => rect(0, 0, 32, 32, '#1c1426'),
    () => ({ x: 0, y: 0, width: 32, height: 32 }),
  ),
  insets: { left: 12, right: 12, top: 12, bottom: 12 }, // stretched as a whole, its soft edge would cover half the screen
};
/** Covers more than any window shows. */
export const cover = (place: Place = {}): Thing => picture(black, { size: [2400, 1800], ...place });

/** A plate that grows with its words. */
const plate = (art: Drawing, widest: number, place: Place, tail: Items = {}): Thing =>
  picture(
    art,
    { hidden: true, ...place },
    { ...tail, text: words('', { overflow: 'growDown' }, { size: [widest, 44] }) },
  );

const bubble = ({ at, tail = 'left', thinks }: Bubble): Thing => {
  const art = drawUi('speech', thinks);
  const width = art.box().width;
  const anchorX = (tail === 'left' ? TAIL - 24 : width - TAIL + 24) / width;
  return plate(
    art,
    BUBBLE_WIDTH,
    { at, anchor: [anchorX, 0] },
    {
      talkTail: picture(drawUi('speechTail', thinks), { at: [0, 76], scale: [1, 0.76], anchor: [0.5, 1] }),
    },
  );
};

/** A story without its things: families arrange those by themselves. */
export interface Told<B extends string, L extends string> extends Omit<LevelScene, 'game' | 'lines' | 'voices'> {
  readonly bubbles: { readonly [bubble in B]: Bubble };
  readonly lines: { readonly [line in L]: Said<NoInfer<B>> };
  readonly vain?: Vain;
  /** Moves of people and bubbles, with a step, an opener or a line. */
  readonly goes?: Goes;
  /** Cues that only the level's own code gives, so that things and animations may be called after them. */
  readonly ownCues?: readonly string[];
  /**
   * The voice in the message box. Several have names, with which their lines begin there, "妈妈：吃饭了", or those of their lines; all
   * others are told by ''.
   */
  readonly teller?: VoiceName | { readonly [name: string]: VoiceName };
  /** The middle of the message box. */
  readonly messageAt?: readonly [x: number, y: number];
}
export interface Story<
  G extends Items,
  B extends string,
  L extends string,
  T extends Named<Find> = Named<Find>,
  O extends Named<Opener> = Named<Opener>,
> extends Told<B, L>,
    Props<T, O> {
  readonly game: G;
}

/** A level's scene with everything that its people need to talk. Numbered steps bring their lines and their tips. */
export function story<const G extends Items, const B extends string, const L extends string>({
  game,
  bubbles,
  lines,
  teller = 'woman',
  messageAt = [0, -500],
  steps,
  vain,
  things,
  openers,
  goes,
  pages,
  ownCues = [],
  familyCues = [],
  ...level
}: Story<G, B, L> & {
  readonly steps?: readonly Step<NoInfer<B>>[];
  /** Cues that the family's class gives. */
  readonly familyCues?: readonly string[];
}): LevelScene<G & Frame<B>, L> {
  const table = steps && tableOf(steps);
  const rows = (table?.rows ?? level.data?.rows ?? []) as readonly StepRow[];
  const isGiving = rows.some(({ given }) => given);
  const props = propTable({ things, openers });
  const opened = Object.fromEntries(Object.entries(openers ?? {}).flatMap(([name, { says }]) => linesOf(name, says)));
  const spoken = Object.keys({ ...lines, ...table?.lines, ...opened });
  const scenery = { ...game, ...pagesOf(pages) };
  const names = new Names(
    level.id,
    {
      thing: thingsIn(scenery),
      bubble: Object.keys(bubbles),
      line: spoken,
      deed: [...rows.map(({ id }) => `${id}`), ...Object.keys(openers ?? {})],
    },
    [...ownCues, ...familyCues],
  );
  const twice = Object.keys(bubbles).find(name => names.has('thing', name));
  if (twice) throw new Error(`level ${level.id} has a thing and a bubble called "${twice}"`);
  checkDeeds(names, steps ?? [], openers, things);
  checkForms(names, scenery, spoken);
  for (const [cue, moves] of Object.entries(goes ?? {})) {
    names.check('somebody goes with', cue, 'cue');
    for (const who of Object.keys(moves)) if (who !== 'msg') names.check(`with "${cue}" goes`, who, 'thing', 'bubble');
  }
  const tries = vain && vainTable(vain, names);
  const { at, seconds } = level.loses ?? {};
  const counts = ['hearts', 'loveValueRoot', 'remainLbl'].some(name => names.has('thing', name));
  const counted = typeof at === 'number' && at > 1 && !counts && { hearts: hearts(at) };
  const speakers = speakersIn(names, bubbles);
  const named = <V, W>(record: object, change: (value: V) => W) =>
    Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value as V)]));
  return {
    ...level,
    sounds: { ...workSounds([...(steps ?? []), ...Object.values(openers ?? {})]), ...level.sounds },
    data: {
      ...(Object.keys(bubbles).length > 0 && { speakers }),
      ...level.data,
      ...(table && { rows: table.rows }),
      ...(isGiving && { grips: gripsIn(game) }),
      ...props,
      ...({ goes, vain: tries?.rows } satisfies LevelTable),
    },
    lines: named(
      { ...lines, ...table?.lines, ...opened, ...tries?.lines },
      ([by, text, seconds = holdOf(text)]: Said): Line => ({ ...(by && { by }), text, seconds }),
    ) as Record<L, Line>,
    voices: {
      ...(typeof teller === 'string' ? { '': { voice: teller } } : named(teller, (voice: VoiceName) => ({ voice }))),
      ...voicesFor(level.id, bubbles, speakers, scenery),
    },
    game: {
      ...(isGiving ? withHands(game) : game),
      ...counted,
      ...(seconds && !names.has('thing', 'lblTime') && { lblTime: timeLabel() }),
      ...pagesOf(pages),
      talk: group(named(bubbles, bubble)),
      msg: plate(drawUi('messageBox'), MESSAGE_WIDTH, { at: messageAt }),
      blackMask: { ...cover({ hidden: true }), parts: { caption: words('', { letters: 64, color: '#ffffff' }) } },
    } as unknown as G & Frame<B>,
  };
}

/** A scene as the levels of its family know it: with the parts that the family's builder adds under computed names. */
export const withParts = <S extends LevelScene>(scene: LevelScene): S => scene as unknown as S;
