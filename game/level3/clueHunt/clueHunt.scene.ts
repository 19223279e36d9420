// A detective story: clues are searched for in one picture after the other, and a question at the end of each wants a
// verdict.

import { oval, path } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, moving, type PropName } from '../../../art/index.ts';
import { written as letters } from '../../../art/lettering.ts';
import {
  type Art,
  area,
  type Bubble,
  button,
  cardRow,
  component,
  counter,
  cover,
  dataFor,
  type Frame,
  figure,
  group,
  type Known,
  type LevelScene,
  type Place,
  picture,
  type Said,
  type Speech,
  type Story,
  saidBy,
  shadowless,
  shelf,
  story,
  type Thing,
  timeLabel,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { ChoiceRow, ClueRow, HuntTable, SceneRow } from './ClueHuntLevelBase.ts';

type None = Record<never, never>;

/** The thing that strikes whoever has lost, as large as the room allows. */
export function struckBy(what: Art | PropName) {
  const thing = shadowless(what);
  const { width, height } = thing.box();
  return figure(moving({ thing }, { animation: 'strike' }), {
    at: [0, -300],
    scale: 520 / Math.max(width, height),
    loop: false,
  });
}

interface Found {
  readonly of: string | undefined;
  readonly name: string;
  readonly says: Speech;
  readonly tip: string;
  readonly closeUp?: Items | undefined;
}
type Clue = Thing<None> & { readonly found: Found };

/** Has the words on it that are read out: "告示写着：红月亮之夜，耳塞自备". */
function withWords(what: Art | PropName, says: Speech): Art | PropName {
  const text = typeof says === 'string' ? /写着：(.+)$/.exec(says)?.[1] : undefined;
  const isNotice = what === 'sign' || what === 'poster' || what === 'banner' || what === 'sheet';
  return isNotice && text ? drawProp(what, { text: text.replaceAll('，', '/') }) : what;
}

/**
 * A thing to find: its name in the list, what is said of it, and its tip. `unseen`: it is a part of the picture, and shows
 * itself only when it is found. A tap on what it is a part `of` finds it, too: on him whose face it is. With a `closeUp` it is
 * looked at before it counts: a tap opens that, the next one closes it.
 */
export const clue = (
  what: Art | PropName,
  { unseen, of, ...place }: Place & { readonly unseen?: true; readonly of?: string },
  name: string,
  says: Speech,
  tip: string,
  closeUp?: Items,
): Clue => {
  const found: Found = { of, name, says, tip, closeUp };
  return { ...picture(withWords(what, says), { ...place, ...(unseen && { opacity: 0 }) }), found } as Clue;
};

/** One is left of the pair. */
export const sock = drawing(
  () =>
    path('M22 6H62V62L92 84C106 96 96 116 78 112L30 96C22 92 20 86 20 78Z', '#4a9bff') +
    path('M72 74L92 84C106 96 96 116 78 112L68 108Z', '#3b5bdb') +
    path('M22 6H62V26H22Z', '#ffd43b'),
  () => ({ x: 18, y: 4, width: 84, height: 112 }),
);

/** Words that hang in the air where somebody has said them. */
export const balloon = (text: string) =>
  drawing(
    () =>
      path('M20 74L8 116L62 88Z', '#ffffff', 'stroke="#5b4668" stroke-width="5"') +
      oval(70, 52, 68, 46, '#ffffff', 'stroke="#5b4668" stroke-width="5"') +
      path('M24 72L14 106L60 86Z', '#ffffff') +
      letters(text, 22, 22, 96, 60, '#5b4668', 32),
    () => ({ x: 0, y: 2, width: 141, height: 118 }),
  );

/** A sheet of paper as it is looked at from close by. */
export const written = (text: string) => ({
  sheet: picture(drawProp('sheet', { high: 560 }), { at: [0, 60] }),
  writing: words(text, { letters: 50, lineHeight: 72 }, { at: [0, 60], size: [370, 480] }),
});

interface Answer {
  /** The words after the wrong answer, if it isn't only shown. */
  readonly answer?: Speech;
  /** The one who comes then, out of `wrong`; the first one there if nothing else is said. */
  readonly comes?: string;
  /** The words are a notice to read, which stays under the offer to go on: nobody comes, and no lightning strikes. */
  readonly notice?: true;
  /** The words are read on a black page, and then lightning strikes: nobody comes. */
  readonly page?: true;
}
interface Question extends Answer {
  readonly asks: string;
  /** An answer that is missing has no button. */
  readonly right?: string;
  readonly wrong?: string;
  /** The text of the offer to go on. Without one a wrong answer loses nothing: the question comes again. */
  readonly revive?: string;
  /** The wrong answer changes nothing: its `answer` is only heard, and the question stays. */
  readonly idle?: true;
  /** Both answers are wrong, and this tip says what to do instead. */
  readonly trap?: string;
  /** The events after the second of two wrong answers. */
  readonly other?: Answer;
  /** This wrong answer can only be given once, also after a revive. */
  readonly onlyOnce?: 'right' | 'wrong';
}
interface HuntScene {
  readonly title: string;
  /** The story so far, on a black screen. */
  readonly opens: Speech;
  /** Below the clues, in the order of drawing. */
  readonly picture: Items;
  readonly clues?: { readonly [name: string]: Clue };
  /** Things that cover clues, and the tools. */
  readonly above?: Items;
  /** Without one, the next scene follows the last clue. Of several, each right answer brings the next. */
  readonly question?: Question | readonly Question[];
}

type Scenes = Readonly<Record<number, HuntScene>>;
type Parts<T> = T extends Items ? T : None;
type Marks<T> = T extends Items
  ? { readonly [Clue in keyof T & string as `${Clue}Tip` | `${Clue}Window`]: Item }
  : None;
type InPicture<T> = T extends HuntScene
  ? Item<T['picture'] & Parts<T['clues']> & Marks<T['clues']> & Parts<T['above']>>
  : never;
type Hunt<S extends Scenes> = { readonly [N in keyof S as `scene_${N & number}`]: InPicture<S[N]> };
type HuntFrame<B extends string> = Frame<B> & {
  readonly [N in 'lb_clue_count' | 'btnLayer' | 'choosetext' | 'btnConfirm' | 'btnCancel' | 'choosemsg']: Item;
};

/**
 * Lines that come by themselves, where the scene has them: "2_key_said" is somebody's answer to what is said of the clue "key" in
 * scene 2, "2_end" is said before its question and "2_right" after the right answer.
 */
interface HuntStory<S extends Scenes, Wrong extends Items, B extends string, L extends string>
  extends Omit<Story<Items, B, L>, 'game' | 'bubbles' | 'title'> {
  readonly scenes: S;
  /** For whoever speaks in the picture itself. */
  readonly bubbles?: Story<Items, B, L>['bubbles'];
  /** People who come after a wrong answer, below the words of the question. Hidden until then. */
  readonly wrong?: Wrong;
  /** Plays its "animation" at the very end of a wrong answer, over everything. */
  readonly kill?: Thing<None, 'animation', string>;
}

/** Said where nothing lies, and of a clue that something else still covers. */
const NOTHING = ['这里没有，再找找', '白忙一场，换个地方', '不在这儿，在哪我也不知道'];
/** Said of a tool. */
const NO_USE = '这儿用不上，换个地方试试';
const COVERED = '现在拿不出来，先找别的';

const BUTTON = [290, 100] as const;
const tick = shadowless(drawUi('mark', 'tick', 'right', 30));

const SLOT = [134, 156] as const;

/** The list's slot: empty, or with what was found. */
const slot = group(
  {
    bg: picture(drawUi('card', ...SLOT), {}, { ask: words('?', { letters: 64, color: '#cdb5d6' }, { at: [0, 6] }) }),
    bg2: picture(drawUi('card', ...SLOT, { chosen: true }), { hidden: true }),
    imgIcon: area([0, 0], { at: [0, 20] }),
    lbl: words('', { letters: 24, color: '#ffffff', rim: '#000000' }, { at: [0, -48], size: [124, 34] }),
  },
  { size: SLOT },
);

const CLOSE = { at: [0, -455], hidden: true } as const;
const closeUpOf = (what: Items): Thing =>
  group(
    { bg: cover({ opacity: 190 }), ...what, close: words('点一下收起来', { letters: 34, color: '#ffffff' }, CLOSE) },
    { hidden: true, has: [component('PictureWindow')] },
  );

/** Beside the middle of the thing, where it hides least. A face keeps its eyes. */
const markOf = ({ place }: Clue): Thing => {
  const [x, y] = place.at ?? place.stands ?? [0, 0];
  const out = place.opacity === 0 && typeof place.size === 'number' ? 0.4 * place.size : 0;
  return picture(tick, { at: [x + Math.max(34, out), y + (place.stands ? 20 : -Math.max(24, out))], hidden: true });
};

/** The body, hair and clothes that tell who somebody is; an animal needs none. */
function personIn(thing: Thing): string | undefined {
  const { body, slots } = (thing.figure?.recipe ?? {}) as { body?: object; slots?: Readonly<Record<string, object>> };
  const looks = Object.values(slots ?? {});
  const worn = looks.filter(one => ('hair' in one || 'wear' in one) && !('hidden' in one));
  return looks.some(one => 'face' in one) ? JSON.stringify([body, worn]) : undefined;
}
/** The same person in these pictures, whoever comes forward. */
function twinsOf(who: Thing, pictures: Items): string[] {
  const person = personIn(who);
  return Object.entries(pictures as Readonly<Record<string, Thing>>).flatMap(([name, thing]) => [
    ...(person && personIn(thing) === person ? [name] : []),
    ...twinsOf(who, (thing.parts ?? {}) as Items),
  ]);
}

export function clueHunt<
  const S extends Scenes,
  const L extends string,
  const Wrong extends Items = None,
  const B extends string = never,
>({
  scenes,
  wrong,
  kill,
  lines,
  bubbles,
  ...rest
}: HuntStory<S & Known<S, Scenes[number]>, Wrong, B, L>): LevelScene<Hunt<S> & Wrong & HuntFrame<B>, L> {
  const said: Record<string, Said> = {};
  const tables: {
    scene: Record<string, SceneRow>;
    choose: Record<string, ChoiceRow>;
    [clues: `clue${number}`]: Record<string, ClueRow>;
  } = { scene: {}, choose: {} };
  const pictures: Record<string, Thing> = {};
  const closeUps: Record<string, Thing> = {};
  const [someone] = Object.keys(wrong ?? {});
  for (const [n, { title, opens, picture: below, clues = {}, above = {}, question }] of Object.entries(
    scenes as Scenes,
  )) {
    const found = Object.entries(clues);
    const say = (name: string, text: Speech) => {
      said[name] = saidBy('', text);
      return name;
    };
    tables.scene[n] = { clueCount: found.length, sceneTitle: title, audioName: say(`${n}_open`, opens) };
    tables[`clue${Number(n)}`] = Object.fromEntries(
      found.map(([name, { found }], i): [number, ClueRow] => [
        i + 1,
        {
          id: i + 1,
          clueName: found.name,
          anserTips: found.tip,
          audioName: say(`${n}_${name}`, found.says),
          ...(found.of && { of: found.of }),
        },
      ]),
    );
    for (const [name, { found: clue }] of found) if (clue.closeUp) closeUps[`${name}Window`] = closeUpOf(clue.closeUp);
    for (const [i, asked] of ([question ?? []].flat() as Question[]).entries()) {
      const { asks, right = 'e', wrong: mistaken = 'e', revive = '', trap, other, idle, onlyOnce } = asked;
      const place = i === 0 ? n : `${n}_${i + 1}`;
      const reply = (
        { answer, notice, page, comes = notice || page ? undefined : someone }: Answer,
        name = `${place}_fail`,
      ) => ({
        audioName: answer === undefined ? '' : say(name, answer),
        ...(comes && { comes }),
        ...(notice && { notice }),
        ...(page && { page }),
      });
      tables.choose[place] = {
        chooseTips: asks,
        win: right,
        fail: mistaken,
        uitext: revive,
        ...reply(asked),
        ...(trap && { trap }),
        ...(idle && { idle }),
        ...(other && { other: reply(other, `${place}_fail2`) }),
        ...(onlyOnce && { onlyOnce: onlyOnce === 'right' ? 'win' : 'fail' }),
      };
    }
    pictures[`scene_${n}`] = area(
      [750, 1334],
      { hidden: true },
      {
        ...below,
        [`scene_${n}_clue`]: group(clues),
        ...above,
        [`scene_${n}_clue_tips`]: group(Object.fromEntries(found.map(([name, clue]) => [`${name}Tip`, markOf(clue)]))),
      },
    );
  }
  const first = Object.values(scenes as Scenes)[0]!;
  const { view = { at: [0, -60], width: 620 } } = rest;
  const clues = Object.values(scenes as Scenes).flatMap(({ clues = {} }) => Object.keys(clues));
  const scene = story({
    component: 'ClueHuntLevelBase',
    ...rest,
    vain: {
      ...Object.fromEntries(clues.map(name => [name, { brought: 'noUse', else: 'covered' }])),
      brought: 'noUse',
      else: NOTHING.map(text => saidBy('', text)),
      ...rest.vain,
    },
    view: { of: { ...first.picture, ...first.clues, ...first.above }, ...view },
    title: first.title,
    messageAt: [0, -566],
    bubbles: (bubbles ?? {}) as Record<string, Bubble>,
    lines: { ...said, covered: saidBy('', COVERED), noUse: saidBy('', NO_USE), ...lines } as Record<string, Said>,
    data: dataFor<HuntTable>(
      {
        ...tables,
        twins: Object.fromEntries(
          Object.entries((wrong ?? {}) as Readonly<Record<string, Thing>>).map(([name, who]) => [
            name,
            Object.values(scenes as Scenes).flatMap(({ picture, above = {} }) =>
              twinsOf(who, { ...picture, ...above }),
            ),
          ]),
        ),
      },
      rest.data,
    ),
    sounds: {
      bgm: { music: 'tense' },
      jianjiao: { sound: 'scream' },
      ...rest.sounds,
    },
    game: {
      imgParentNode: area([750, 1334], { has: [component('doubleFingerScaleCtl')] }, { scenes: group(pictures) }),
      shelf,
      nodeList: cardRow,
      pre_listItem: { ...slot, place: { ...slot.place, hidden: true } },
      lb_clue_count: counter(),
      lblTime: timeLabel([0, 372]),
      centerNode: group({}, { at: [0, 60] }),
      green_light: picture(drawUi('rays', 150, '#9be8b4'), { at: [0, 60], hidden: true, opacity: 200 }),
      clue_anim: group({}),
      btnLayer: group(
        {
          dim: cover({ opacity: 150, has: [component('BlockInput')] }),
          ...wrong,
          // close below the task and the game's buttons: the faces under it are what the question is about
          choosemsg: picture(drawUi('messageBox'), { at: [0, 196], size: [640, 140] }),
          choosetext: words('', { letters: 40 }, { at: [0, 199], size: [580, 108] }),
          fullchoosemsg: picture(
            drawUi('messageBox'),
            { at: [0, 60], size: [660, 380], hidden: true },
            { fullchoosetext: words('', { letters: 48, lineHeight: 72 }, { size: [560, 320] }) },
          ),
          choosebtnlayout: group(
            {
              btnConfirm: button('', BUTTON, { at: [-165, 0] }),
              btnCancel: button('', BUTTON, { at: [165, 0] }),
              unread: area([750, 140], { hidden: true, has: [component('BlockInput')] }),
            },
            { at: [0, 76] },
          ),
        },
        { hidden: true },
      ),
      closeUps: group(closeUps),
      ...(kill && { kill: { ...kill, place: { ...kill.place, hidden: true } } }),
      noTouch: area([2400, 1800], { hidden: true, has: [component('BlockInput')] }),
      opening: group({
        dark: cover({ has: [component('BlockInput')] }),
        opening_text: words('', { letters: 42, color: '#ffffff', lineHeight: 66 }, { size: [700, 400] }),
      }),
      tipNode: picture(
        drawUi('toast'),
        { hidden: true },
        {
          lbTip: words('', { letters: 36, color: '#ffffff' }, { size: [360, 50] }),
        },
      ),
    },
  });
  return scene as never;
}
