// One or two people are looked at with a magnifying glass until all that they hide is found, and then judged. The glass sees
// through clothes and smiles; other things are lifted, tapped, or found with a tool.

import { drawing, drawProp, type PropName } from '../../../art/index.ts';
import type { Mood } from '../../../art/people/face.ts';
import type { Colour } from '../../../art/people/garments.ts';
import { MOTIONS, type Motion, type MotionName, WITH_LEFT } from '../../../art/people/motions.ts';
import {
  type Actor,
  type Art,
  area,
  type Bubble,
  button,
  carried,
  component,
  dataFor,
  type Frame,
  figure,
  figureBox,
  fitted,
  group,
  type LevelScene,
  lookingGlass,
  picture,
  portrait,
  type Said,
  type Story,
  standee,
  story,
  type Thing,
  tipRow,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, missed, quoted, toDo, toDrag, toPress, toTap } from '../../stagecraft/tipWords.ts';
import type { SecretRow, Touch } from './secrets.ts';
import type { GlassRules, GlassTable } from './UnderGlassLevelBase.ts';

/** Where somebody can hide something: the middle, width and height, for a grown-up, from between his feet. */
const SPOTS = {
  head: [0, 510, 150, 100],
  face: [0, 415, 130, 100],
  neck: [0, 335, 130, 70],
  chest: [0, 285, 140, 110],
  belly: [0, 248, 140, 146],
  left: [-92, 205, 130, 150],
  right: [92, 205, 130, 150],
  legs: [0, 100, 170, 150],
  feet: [0, 45, 190, 120],
  behind: [0, 270, 330, 300],
  all: [0, 270, 440, 560],
} as const;

interface Secret<Tool extends string> {
  /** The thing that everybody sees there, for the tip. */
  readonly name: string;
  /** Where on his body. */
  readonly at: keyof typeof SPOTS;
  /** Without one, the glass finds it. */
  readonly by?: Touch | NoInfer<Tool>;
  /** A tap does what the swipe does. */
  readonly orTap?: true;
  /** It is found by taking this off, and putting it on something of the scene. He no longer wears the slots that it `hides`. */
  readonly takeOff?: string;
  /** A private thing: his words when the glass is on it, and the fail tip for players who tap it all the same. */
  readonly private?: readonly [says: string, failTip: string];
  /** May be found, but needn't. */
  readonly spare?: true;
  /** Only to be found after the one before it; or what he says to who looks too soon. */
  readonly deeper?: true | string;
  /** … or after those of his with these numbers. */
  readonly after?: readonly number[];
  /** Slots of whoever hides it. */
  readonly shows?: readonly string[];
  readonly hides?: readonly string[];
  readonly act?: readonly [motion: MotionName, mood: Mood];
  /** The picture from close by before he speaks. */
  readonly closeUp?: Thing;
  /** Somewhere else in the scene: middle and size. */
  readonly where?: readonly [x: number, y: number, width: number, height: number];
  readonly says: string | Said<'talk1' | 'talk2' | 'talk3'>;
}
interface Suspect<Tool extends string> {
  readonly who: Actor<string, string>;
  readonly secrets: readonly Secret<Tool>[];
  /** His figure in the list of those who are done. */
  readonly kept?: Actor;
}
interface Check<B extends string, Tool extends string> {
  /** Where it is, and what that place is called. */
  readonly place?: readonly [what: Art, name: string];
  readonly hello?: Said<B>;
  /** The answer of the one who has come. */
  readonly hi?: string;
  /** His name, for the sign above. */
  readonly title?: string;
  readonly people: readonly Suspect<Tool>[];
  /** Done on either of the two before anything can be found, and both change. */
  readonly before?: Omit<Secret<Tool>, 'at' | 'deeper' | 'private' | 'act'>;
  /**
   * The right one of the two buttons; 2 for both at once: one button is dragged onto the other. With one person 2 means neither
   * of them: what is found last ends the check.
   */
  readonly right: 0 | 1 | 2;
  /** Said to the right verdict. */
  readonly bye: Said<B | 'one' | 'two'>;
  /** His answer to that. */
  readonly last?: string;
  /** Instead of the level's own, why the other button is wrong. Without it one of two who both have to be picked seems right. */
  readonly no?: Said<B | 'one' | 'two'>;
  /** The same before all has been found; where it is final, said to the second button. */
  readonly early?: Said<B | 'one' | 'two'>;
}
interface Checks<
  G extends Items,
  B extends string,
  L extends string,
  Tool extends string,
  D extends Items = Items,
  F extends Items = Items,
> extends Omit<Story<G, B, L>, 'data' | 'lines'>,
    GlassRules {
  readonly lines: { readonly [line in L]: Said<NoInfer<B> | 'one' | 'two'> };
  /** One for each of two people, or two verdicts about one. Where there is only one button, it ends the check. */
  readonly buttons: readonly [string, string?];
  /** Things that can be touched all the time, for the level's own code. */
  readonly desk?: D;
  /** Things that stand before people. */
  readonly front?: F;
  /** Children are drawn larger. */
  readonly scale?: number;
  readonly voice: Bubble['voice'];
  /**
   * The third word is the number of a secret that brings the tool to
   * light: "611" is the first one of the first person in check 6.
   */
  readonly tools?: {
    readonly [T in Tool]: readonly [
      what: Art | PropName,
      name: string,
      behind?: string,
      at?: readonly [x: number, y: number],
    ];
  };
  /** Only what somebody hides who is to be picked must be found. */
  readonly onlyGuilty?: true;
  /** Some levels do without the glass. */
  readonly hasGlass?: false;
  /** How whoever stands there alone takes it: caught, caught too early, held for nothing, or not caught. */
  readonly reacts?: {
    readonly [verdict in 'caught' | 'wronged' | 'innocent' | 'spared']?: readonly [MotionName, Mood, holds?: string];
  };
  /** The place of the first words, behind "mainSk". Then all is dark for a moment. */
  readonly opening?: Art;
  /** Pairs wait in the background until it is their turn. Where several have the same place, only the next one is seen. */
  readonly queue?: readonly (readonly [x: number, y: number, scale: number])[];
  readonly checks: readonly Check<NoInfer<B>, Tool>[];
}

/** The motion takes a hand from where it is, and what it hides with it. */
const moves = (motion: MotionName, hand: 'left' | 'right') => {
  const { arms, armL, armR, aims }: Motion = MOTIONS[motion];
  return Boolean(aims === true || arms || (hand === 'left' ? armL : armR));
};

/** So narrow that a sheet over somebody hides nobody beside him. */
const NARROW = 0.55;
export const sheetOver = (color?: Colour) => {
  const sheet = drawProp('dustSheet', color ? { color } : {});
  return drawing(
    () => `<g transform="scale(${NARROW} 1)">${sheet.svg()}</g>`,
    () => {
      const { x, y, width, height } = sheet.box();
      return { x: x * NARROW, y, width: width * NARROW, height };
    },
  );
};

const GROUND = -395;
const PAIR = [-185, 185] as const;
const SINGLE = [125] as const;
/** How close together those stand who wait. */
const CLOSE = 68;
const LENS = 190;
const LOW = -612;
/** Said to the right verdict that came too soon, or after a look at what is nobody's business. */
const HASTY = { early: ['', '选是选对了，可还没查完'], pried: ['', '选是选对了，可不该偷看'] } as const;
/** Parts that make a box of a button. */
const PRESSED = { click: area([0, 0]), move: area([0, 0]) };

export function underGlass<
  const G extends Items,
  const B extends string,
  const L extends string,
  const Tool extends string = never,
  const D extends Items = Record<never, never>,
  const F extends Items = Record<never, never>,
>({
  game,
  bubbles,
  lines,
  buttons,
  voice,
  tools = {} as Checks<G, B, L, Tool>['tools'] & object,
  onlyGuilty,
  hasGlass,
  waits,
  returns,
  covers,
  isQuiet,
  guesses,
  deals,
  desk,
  front,
  isFinal,
  reacts = {},
  queue = [],
  opening,
  checks,
  scale = 0.94,
  ...rest
}: Checks<G, B, L, Tool, D, F>): LevelScene<G & D & F & Frame<B | 'one' | 'two'> & { readonly glassBox: Item }, L> {
  const xs = checks[0]!.people.length === 2 ? PAIR : SINGLE;
  /** People with full hands can't hide their face behind them. */
  const moved = (who: Actor, motion: MotionName): MotionName => {
    const holds = (layer: object) => 'icon' in layer && /^hand/.test((layer as { at?: string }).at ?? 'handRight');
    const isFull = 'slots' in who && Object.values(who.slots).some(holds);
    return isFull && ['coverEyes', 'cry'].includes(motion) ? 'shake' : motion;
  };
  const motionOf = (who: Actor, { act, at }: Secret<Tool>): MotionName => {
    const motion = moved(who, act![0]);
    if (at !== 'left') return motion;
    // Whoever asks stands at the left of who is there alone.
    return WITH_LEFT[motion] ?? (xs.length === 1 && motion === 'point' ? 'giveLeft' : motion);
  };
  /** What else he has in hands that the act would take away. */
  const inHands = (who: Actor, secrets: readonly Secret<Tool>[], k: number): readonly number[] => {
    const mine = secrets[k]!;
    if (!mine.act) return [];
    const motion = motionOf(who, mine);
    const isTaken = ({ at, where }: Secret<Tool>) => !where && (at === 'left' || at === 'right') && moves(motion, at);
    return secrets.flatMap((other, i) => (i !== k && isTaken(other) ? [i] : []));
  };
  const acting = ({ who, secrets }: Suspect<Tool>): Actor =>
    ({
      ...who,
      slots: {
        ...('slots' in who && who.slots),
        ...Object.fromEntries(
          Object.entries(reacts).flatMap(([name, [, , icon]]) =>
            icon ? [[`holds_${name}`, { icon, at: 'handRight', size: 90, hidden: true }]] : [],
          ),
        ),
      },
      animations: {
        ...who.animations,
        ...Object.fromEntries(
          Object.entries(reacts).flatMap(([name, [motion, mood, icon]]) =>
            name in who.animations ? [] : [[name, { motion, mood, ...(icon && { shows: [`holds_${name}`] }) }]],
          ),
        ),
        ...Object.fromEntries(
          secrets.flatMap((secret, k) =>
            secret.act
              ? [
                  [
                    `found${k + 1}`,
                    {
                      motion: motionOf(who, secret),
                      mood: secret.act[1],
                      shows: secret.shows,
                      hides: secret.hides,
                      ...(secret.at === 'left' && { away: true }), // what he shows there stays there
                      ...who.animations[`found${k + 1}`],
                    },
                  ],
                  ...(inHands(who, secrets, k).length > 0
                    ? [[`found${k + 1}_still`, { motion: 'still', mood: secret.act[1] }]]
                    : []),
                ]
              : [],
          ),
        ),
      },
    }) as Actor;
  const ofBoth = checks.flatMap(({ before }, i) =>
    before
      ? [
          {
            ...before,
            at: 'all' as const,
            step: i + 1,
            person: 0,
            k: 0,
            id: `${i + 1}01`,
            spot: area([600, 420], { at: [0, GROUND + 230] }),
          },
        ]
      : [],
  );
  const all = checks.flatMap(({ people }, i) =>
    people.flatMap(({ who, secrets }, p) => {
      const tall = figureBox(who as Actor).height / 560;
      return secrets.map((secret, k) => {
        const [x, y, width, height] = SPOTS[secret.at];
        const spot = secret.where
          ? area([secret.where[2], secret.where[3]], { at: [secret.where[0], secret.where[1]] })
          : area([Math.max(90, width * scale), Math.max(80, height * scale)], {
              at: [xs[p]! + x * scale, GROUND + y * scale * Math.min(1, tall)],
            });
        const others = inHands(who, secrets, k).map(other => `${i + 1}${p + 1}${other + 1}`);
        const keepsStill = others.length > 0 ? others : undefined;
        return { ...secret, step: i + 1, person: p + 1, k: k + 1, id: `${i + 1}${p + 1}${k + 1}`, spot, keepsStill };
      });
    }),
  );
  type Found = Secret<Tool> &
    Pick<(typeof all)[number], 'step' | 'person' | 'k' | 'id' | 'spot'> & { readonly keepsStill?: readonly string[] };
  const each: readonly Found[] = [...ofBoth, ...all];
  const people = (i: number) =>
    Object.fromEntries(
      checks[i]!.people.map((one, p) => [
        `person${p + 1}`,
        figure(acting(one), { at: [xs[p]!, GROUND], scale }) as unknown as Thing,
      ]),
    ) as Items;
  const layer = (inverted: boolean, more: (i: number) => Items = () => ({})) =>
    group(
      Object.fromEntries(
        checks.map((_, i) => [`step${i + 1}`, group({ ...people(i), ...more(i) }, { hidden: true })]),
      ) as Items,
      { has: [component('Mask', { kind: 'drawn', inverted })] },
    );
  const ofStep = (i: number, isForGlass: boolean) =>
    each.filter(({ step, by, takeOff }) => step === i + 1 && ((by ?? takeOff) === undefined) === isForGlass);
  const areasOf = (i: number) => ({
    findArea: group(Object.fromEntries(ofStep(i, true).map(({ id, spot }) => [`area${id}`, spot])) as Items),
  });
  const touches = checks.map((_, i) => [
    `touch${i + 1}`,
    group(
      Object.fromEntries(
        ofStep(i, false).map(({ id, spot, by, takeOff }) => [
          `spot${id}`,
          takeOff
            ? carried(undefined, spot.place)
            : !(by! in tools)
              ? touched(spot.place!.size as [number, number], { at: spot.place!.at! })
              : spot,
        ]),
      ) as Items,
      { hidden: true },
    ),
  ]);
  /** Of two only one is to be picked, and the other one hides what is nobody's business. */
  const isInnocent = (step: number, person: number) => {
    const { right, people } = checks[step - 1]!;
    return onlyGuilty === true && people.length === 2 && right < 2 && person > 0 && person !== right + 1;
  };
  const toolNames = Object.keys(tools) as Tool[];
  const kit = toolNames.map((tool, i) => [
    `tool_${tool}`,
    carried(
      tools[tool][0],
      {
        at: tools[tool][3] ?? [
          xs.length === 2
            ? 275 - i * 550
            : hasGlass === false
              ? (i - (toolNames.length - 1) / 2) * Math.min(190, 700 / toolNames.length)
              : 100 + i * 150,
          -478,
        ],
        size: fitted(tools[tool][0], toolNames.length > 5 ? 80 : 105),
        reach: toolNames.length > 5 ? [92, 100] : [110, 110],
        hidden: tools[tool][2] !== undefined,
      },
      { name: words(tools[tool][1], { letters: 27, color: '#ffffff', rim: '#4a3558' }, { at: [0, -66] }) },
    ),
  ]);
  const tipOf = ({ name: called, by, takeOff }: Found) => {
    const name = xs.length === 2 ? called.replace(/^([左右]边)的/, '$1那位的') : called;
    if (by === undefined) return takeOff ? toDo('carry', name) : inTurn(toDrag('放大镜', name), '点击放大镜');
    return by in tools ? toDrag(tools[by as Tool][1], name) : toDo(by as Touch, name);
  };
  const told: Record<string, Said<string>> = Object.fromEntries([
    ...checks.flatMap(({ hello, hi, bye, last, no, early }, i) => [
      ...(hello ? [[`${i + 1}`, hello]] : []),
      ...(hi ? [[`hi_${i + 1}`, ['one', hi]]] : []),
      [`bye_${i + 1}`, bye],
      ...(last ? [[`last_${i + 1}`, ['one', last]]] : []),
      ...(no ? [[`no_${i + 1}`, no]] : []),
      ...(early ? [[`early_${i + 1}`, early]] : []),
    ]),
    ...each.flatMap(({ id, person, says, private: own, deeper }) => {
      const by = person === 1 ? 'one' : 'two';
      return [
        [`found_${id}`, typeof says === 'string' ? [by, says] : says],
        ...(own ? [[`shy_${id}`, [by, own[0]]]] : []),
        ...(typeof deeper === 'string' ? [[`not_${id}`, [by, deeper]]] : []),
      ];
    }),
  ]);
  const buttonAt = xs.length === 2 ? PAIR : ([-150, 150] as const);
  const choice = (i: 0 | 1) =>
    button(buttons[i] ?? '', [210, 90], { at: [buttons[1] ? buttonAt[i] : 0, LOW], hidden: true }, { parts: PRESSED });
  const closeUps = all.flatMap(({ id, closeUp }) =>
    closeUp ? [[`look_${id}`, { ...closeUp, place: { ...closeUp.place, hidden: true } }]] : [],
  );
  const places = checks.flatMap(({ place }, i) =>
    place ? [[`place${i + 1}`, picture(place[0], { hidden: i > 0 })] as const] : [],
  );
  const waiting = queue.map(([x, y, far], i) => [
    `next${i + 1}`,
    group(
      Object.fromEntries(
        checks[i]!.people.map(({ who }, p) => [
          `waits${p + 1}`, // a bubble looks for "person1"
          picture(standee(who as Actor, scale), { stands: [(p * 2 - 1) * CLOSE, 0] }),
        ]),
      ) as Items,
      { at: [x, y], scale: far, hidden: queue.slice(0, i).some(other => other[0] === x) },
    ),
  ]);
  const view = rest.view && {
    ...rest.view,
    of: { ...Object.fromEntries(places.slice(0, 1)), ...game, ...people(0) },
  };
  const scene = story({
    component: 'UnderGlassLevelBase',
    ...rest,
    familyCues: ['next', 'right', 'wrong', 'caught', 'wronged', 'innocent', 'spared', 'end'],
    ...(view && { view }),
    bubbles: {
      ...bubbles,
      one: {
        at: [xs[0] - (xs.length === 2 ? -10 : 0), GROUND + 545],
        who: 'person1',
        ...(xs.length === 1 && { tail: 'right' }),
        voice,
      },
      ...(xs.length === 2 && { two: { at: [PAIR[1] - 10, GROUND + 545], who: 'person2', tail: 'right', voice } }),
    } as Story<G, B, L>['bubbles'],
    lines: { ...(!isFinal && HASTY), ...lines, ...told } as Record<string, Said<B>>,
    data: dataFor<GlassTable>({
      hasNoGlass: hasGlass === false ? true : undefined,
      isFinal,
      toolsBehind: Object.fromEntries(toolNames.flatMap(tool => (tools[tool][2] ? [[tool, tools[tool][2]]] : []))),
      waits,
      returns,
      covers,
      isQuiet,
      guesses,
      deals,
      right: checks.map(({ right }) => right),
      places: checks.map(({ place }) => place?.[1] ?? ''),
      titles: checks.map(({ title }) => title ?? ''),
      secrets: Object.fromEntries(
        each.map(
          ({
            id,
            step,
            person,
            k,
            by,
            orTap,
            takeOff,
            private: own,
            spare,
            deeper,
            after,
            shows,
            hides,
            keepsStill,
            closeUp,
            act,
          }): [string, SecretRow] => [
            id,
            {
              step,
              person,
              act: `found${k}`,
              keepsStill,
              isDone: (act && !(by ?? takeOff ?? own ?? deeper ?? after ?? shows ?? hides ?? closeUp)) || undefined,
              by: takeOff ? 'off' : by,
              orTap,
              onto: takeOff,
              after: (after ?? (deeper === undefined ? [] : [k - 1])).map(one => `${step}${person}${one}`),
              isPrivate: own !== undefined,
              isSpare: spare === true || isInnocent(step, person),
              shows,
              hides,
            },
          ],
        ),
      ),
      rows: checks.flatMap(({ right }, i) => [
        ...each
          .filter(({ step }) => step === i + 1)
          .map(one =>
            one.private || one.spare || isInnocent(one.step, one.person)
              ? { id: Number(one.id), errorTips: one.private?.[1] }
              : { ...tipRow(Number(one.id), tipOf(one)), errorTips: missed(tipOf(one)) },
          ),
        tipRow(
          i + 1,
          right === 2 && xs.length === 1
            ? ''
            : right === 2
              ? inTurn(toDrag(`一个${quoted(buttons[0])}`, '另一个上面'), toPress('两个都选'))
              : toTap(`${xs.length === 2 ? ['左边的', '右边的'][right] : ''}${quoted(buttons[right]!)}`),
        ),
      ]),
    }),
    game: {
      ...(places.length > 0 && { places: group(Object.fromEntries(places) as Items) }),
      ...(waiting.length > 0 && { place: game.place, ...Object.fromEntries(waiting) }), // behind all but the place
      ...Object.fromEntries(
        Object.entries(game).flatMap(([name, thing]) => [
          ...(opening && name === 'mainSk' ? [['opening', picture(opening)]] : []),
          [name, thing],
        ]),
      ),
      roleLayer: layer(false, areasOf),
      roleMaskLayer: layer(true),
      body: area(xs.length === 2 ? [640, 500] : [260, 500], { at: [xs.length === 2 ? 0 : xs[0], GROUND + 250] }),
      ...front,
      touches: group(Object.fromEntries(touches) as Items),
      things: group({
        ...desk,
        ...Object.fromEntries(kit),
        choose1: choice(0),
        ...(buttons[1] && { choose2: choice(1) }),
        ...(xs.length === 2 && {
          choose3: button('两个都选', [230, 90], { at: [0, LOW], hidden: true }, { parts: PRESSED }),
        }),
      } as Items),
      ...(!isFinal && {
        marks: group(
          Object.fromEntries(
            checks.flatMap(({ people: all, right }, i) => {
              const { who, kept } = all[right % all.length] ?? all[0]!;
              const at = [(i - (checks.length - 1) / 2) * 56, 0] as const;
              const wrong = portrait((all.length === 2 && right < 2 ? all[1 - right]! : all[0]!).who as Actor);
              return [
                [`mark${i + 1}`, picture(portrait((kept ?? who) as Actor), { at, size: 52, hidden: true })],
                [
                  `miss${i + 1}`,
                  group(
                    { who: picture(wrong, { size: 52 }), cross: picture('icon:cross-mark', { size: 40 }) },
                    { at, hidden: true },
                  ),
                ],
              ];
            }),
          ) as Items,
          { at: [0, 385] },
        ),
      }),
      ...(checks.some(({ title }) => title) && {
        sceneTitle: words(
          '',
          { letters: 34, color: '#ffffff', rim: '#4a3558' },
          { at: [xs.length === 1 ? -190 : 0, 335], size: [300, 44] },
        ),
      }),
      ...Object.fromEntries(closeUps),
      glassBox: lookingGlass(LENS, [xs.length === 2 ? 0 : -110, waits === 'all' ? -455 : -405]),
    },
  });
  return withParts(scene);
}
