// Guests come one by one, each with something to hide, and a magnifying glass finds it.

import {
  type Actor,
  type Art,
  area,
  button,
  component,
  type Frame,
  figure,
  group,
  type LevelScene,
  lookingGlass,
  picture,
  type Said,
  SHOWS_COUNT,
  type Story,
  story,
  type Told,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, toPress } from '../../stagecraft/tipWords.ts';

/** The secret of a guest: where it is on him, what he wears over it, and what is under that. */
interface Secret<Slots extends string> {
  /** The middle, and width and height, from between his feet. Without it no glass finds it. */
  readonly at?: readonly [x: number, y: number, width: number, height: number];
  readonly shows?: readonly Slots[];
  readonly hides?: readonly Slots[];
  /** How he explains it. */
  readonly says: string;
  readonly tip: string;
}

interface Guest<Slots extends string> {
  /** How the host introduces him. */
  readonly hello: string;
  readonly secrets: readonly Secret<Slots>[];
  /** The host's words when he is sent away. */
  readonly bye: string;
}

/** Somebody at the door. */
export const guest = <Slots extends string>(who: Actor<'animation', Slots>, about: Guest<NoInfer<Slots>>) => ({
  who: who as unknown as Actor,
  ...(about as unknown as Guest<string>),
});

type HostAct = 'daiji2' | 'shuohua2' | 'kaixin2' | 'ku2' | 'shengqi2';

interface Inspection<G extends Items> extends Omit<Told<never, never>, 'bubbles' | 'lines'> {
  readonly place: Art;
  readonly host: Actor<HostAct, string>;
  readonly guests: readonly ReturnType<typeof guest>[];
  /** Things to carry. */
  readonly things: G;
  readonly buttons: readonly [letIn: string, sendAway: string];
  /** The host's first words. */
  readonly start: string;
  /** The words of a guest who is sent away before all is known. */
  readonly disagree2: string;
  readonly agree: string;
  readonly win: string;
  readonly lose: string;
  /** Lines of guests where there is nothing to find, when the glass shows what they hide, and of things. */
  readonly lines: { readonly nothing: string; readonly [line: string]: string };
}

type Parts<G extends Items> = Frame<'talk1' | 'talk2'> & {
  readonly imgNode: Item<G>;
} & {
  readonly [N in
    | 'guest'
    | 'viewNode'
    | 'glassBox'
    | 'choose1'
    | 'choose2'
    | 'mainRole'
    | `area${number}_${number}`]: Item;
};

const GROUND = -410;
const GUEST = 130;
const HOST = -250;
const LENS = 190;
const BUTTON = [230, 92] as const;

export function guestInspection<const G extends Items>({
  place,
  host,
  guests,
  things,
  buttons,
  start,
  disagree2,
  agree,
  win,
  lose,
  lines,
  ...rest
}: Inspection<G>): LevelScene<Parts<G>, string> {
  const layer = (inverted: boolean, more: (step: number) => Items = () => ({})) =>
    group(
      Object.fromEntries(
        guests.map(({ who }, i) => [
          `step${i + 1}`,
          group({ roleSk: figure(who, { at: [GUEST, GROUND] }), ...more(i) }, { hidden: true }),
        ]),
      ),
      { has: [component('Mask', { kind: 'drawn', inverted })] },
    );
  const areasOf = (i: number) => ({
    findArea: group(
      Object.fromEntries(
        guests[i]!.secrets.flatMap(({ at }, k) =>
          at ? [[`area${i + 1}_${k + 1}`, area([at[2], at[3]], { at: [at[0], at[1]] })] as const] : [],
        ),
      ),
      { at: [GUEST, GROUND] },
    ),
  });
  const each = <T>(value: (secret: Secret<string>, id: string) => T) =>
    guests.flatMap(({ secrets }, i) => secrets.map((secret, k) => value(secret, `${i + 1}_${k + 1}`)));
  const told: Record<string, Said<'talk1' | 'talk2'>> = Object.fromEntries([
    ...Object.entries({ start, disagree2, agree, win, lose }).map(([id, text]) => [id, ['talk1', text]]),
    ...guests.flatMap(({ hello, bye }, i) => [
      [`${i + 1}`, ['talk1', hello]],
      [`${i + 1}_disagree1`, ['talk1', bye]],
    ]),
    ...each(({ says }, id) => [id, ['talk2', says]]),
    ...Object.entries(lines).map(([id, text]) => [id, ['talk2', text]]),
  ]);
  const hostess = figure(host, { at: [HOST, GROUND - 20], scale: 0.84 });
  const tell: Story<Items, 'talk1' | 'talk2', string> = {
    view: {
      at: [-40, 0],
      width: 640,
      of: { place: picture(place), hostess, first: figure(guests[0]!.who, { at: [GUEST, GROUND] }) },
    },
    ...rest,
    bubbles: {
      talk1: { at: [HOST + 20, GROUND + 465], who: 'mainRole', voice: 'woman' },
      talk2: { at: [GUEST, GROUND + 575], who: 'roleSk', tail: 'right', voice: 'woman' },
    },
    lines: told,
    data: {
      secrets: Object.fromEntries(each(({ shows, hides }, id) => [id, { shows, hides }])),
      rows: guests.flatMap(({ secrets }, i) => [
        ...secrets.map(({ at, tip }, k) => ({ id: `${i + 1}_${k + 1}`, tips: at ? inTurn(tip, '点击放大镜') : tip })),
        {
          id: i + 1,
          tips: toPress(buttons[1]),
          errorTips: `您的操作已失误，要先照出朋友${i + 1}的全部秘密，再${toPress(buttons[1])}`,
        },
      ]),
    },
    game: {
      place: picture(place),
      roleLayer: layer(false, areasOf),
      roleMaskLayer: layer(true),
      guest: area([240, 560], { at: [GUEST, GROUND + 280] }),
      mainRole: hostess,
      sceneTitle: words('', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [-80, 408], size: [150, 40] }),
      secrets: words(
        '',
        { letters: 30, color: '#ffffff', rim: '#4a3558' },
        { at: [80, 408], size: [170, 40], has: SHOWS_COUNT },
      ),
      imgNode: group(things),
      chooseBtns: group(
        {
          choose1: button(buttons[0], BUTTON, { at: [-150, 0] }, { kind: 'secondary' }),
          choose2: button(buttons[1], BUTTON, { at: [150, 0] }),
        },
        { at: [0, -610], hidden: true },
      ),
      glassBox: lookingGlass(LENS, [-70, -410]),
    },
  };
  return withParts(story(tell));
}
