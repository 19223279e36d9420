// People on cards are good or bad, and what each says tells about the others. It stands on the back of his card.

import { rect } from '../../../art/draw.ts';
import { drawing, drawUi } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  component,
  counter,
  dataFor,
  type Frame,
  group,
  hearts,
  type LevelScene,
  picture,
  portrait,
  type Said,
  story,
  type Told,
  timeLabel,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { PeopleTable } from './GoodAndBadLevelBase.ts';

interface Person {
  readonly name: string;
  readonly who: Actor;
  readonly isBad?: true;
  readonly says: string;
  /** Comes out later, in red. */
  readonly hide?: string;
}

interface GoodAndBad<L extends string> extends Omit<Told<never, L>, 'bubbles' | 'lines'> {
  readonly place: Art;
  /** Row by row, three in each. */
  readonly people: readonly Person[];
  /** Each card has its place on it, "B3", and people speak of each other by that. */
  readonly hasSeats?: true;
  /** The news on the banner at the start. */
  readonly banner: string;
  readonly tips: readonly string[];
  /** Over the cards: what the last lines are about. */
  readonly endings?: Items;
  readonly lines: { readonly [line in L]: string };
}

type Parts = Frame<never> & {
  readonly [N in 'btn1' | 'btn2' | `card${number}`]: Item;
};

const COLUMNS = 3;
const [WIDTH, HEIGHT] = [234, 174] as const;
const [STEP_X, STEP_Y] = [242, 181] as const;
/** The host's buttons are above. */
const TOP = 262;
const BUTTON = [300, 96] as const;

const plate = (fill: string, edge: string) =>
  drawing(
    () => rect(0, 0, WIDTH, HEIGHT, edge, 24) + rect(6, 6, WIDTH - 12, HEIGHT - 16, fill, 19),
    () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  );
const bars = drawing(
  () =>
    [0, 1, 2, 3, 4].map(i => rect(20 + i * 46, 0, 10, HEIGHT, '#6f7391', 5)).join('') +
    rect(4, 12, WIDTH - 8, 14, '#585c78', 6) +
    rect(4, HEIGHT - 30, WIDTH - 8, 14, '#585c78', 6),
  () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
);

const cardOf = ({ name, who, says, hide = '' }: Person, at: readonly [number, number], seat = '') => {
  const mark = (text: string, color: string) =>
    words(text, { letters: 22, color: '#ffffff', rim: color }, { at: [-66, -64], size: [90, 30], hidden: true });
  return area(
    [WIDTH, HEIGHT],
    { at },
    {
      face: group({
        good: picture(plate('#ffffff', '#8fcf9f'), {}),
        bad: picture(plate('#ffd9d3', '#f0594e'), { hidden: true }),
        img: picture(portrait(who), seat ? { at: [-60, 20], size: 74 } : { at: [-66, 30], size: 86 }),
        name: words(name, { letters: 24 }, { at: [-66, -32], size: [92, 30] }),
        goodMark: mark('好人', '#2f9e62'),
        badMark: mark('坏人', '#d8342a'),
        says: words(
          says,
          { letters: 23, lineHeight: 27, align: 'left' },
          { at: [46, hide ? 30 : 2], size: [124, hide ? 84 : 140] },
        ),
        hide: words(
          hide,
          { letters: 22, lineHeight: 25, color: '#d8342a', align: 'left' },
          { at: [46, -46], size: [124, 60], hidden: true },
        ),
      }),
      cover: group({
        back: picture(plate('#bfa3e6', '#8a68bd')),
        head: picture(portrait(who), { at: [0, 20], size: 112 }),
        title: words(name, { letters: 30, color: '#ffffff', rim: '#5d3f93' }, { at: [0, -58], size: [200, 40] }),
      }),
      ...(seat && { tit: words(seat, { letters: 26, color: '#ffd95c', rim: '#4a3558' }, { at: [-92, 68] }) }),
      lan: picture(bars, { hidden: true }),
    },
  );
};

const choice = (text: string, x: number) =>
  area(
    BUTTON,
    { at: [x, -600] },
    {
      plain: picture(drawUi('button', 'quiet', ...BUTTON), {}, { text: words(text, { letters: 38 }, { at: [0, 5] }) }),
      chosen: picture(
        drawUi('button', 'primary', ...BUTTON),
        { hidden: true },
        { text: words(text, { letters: 38, color: '#ffffff', rim: '#b8690b' }, { at: [0, 5] }) },
      ),
    },
  );

export function goodAndBad<const L extends string>({
  place,
  people,
  hasSeats,
  banner,
  tips,
  endings,
  lines,
  ...rest
}: GoodAndBad<L>): LevelScene<Parts, L> {
  const rows = Math.ceil(people.length / COLUMNS);
  const middle = TOP - (rows * STEP_Y) / 2;
  const placeOf = (i: number) =>
    [((i % COLUMNS) - 1) * STEP_X, ((rows - 1) / 2 - Math.floor(i / COLUMNS)) * STEP_Y] as const;
  const seatOf = (i: number) => (hasSeats ? `${'ABC'[i % COLUMNS]}${Math.floor(i / COLUMNS) + 1}` : '');
  const said = (text: string): Said<never> => ['', text];
  return withParts(
    story<Items, never, string>({
      component: 'GoodAndBadLevelBase',
      messageAt: [0, 335],
      ...rest,
      bubbles: {},
      lines: Object.fromEntries([
        ...Object.entries<string>(lines).map(([name, text]) => [name, said(text)]),
        ...people.map(({ says }, i) => [`${i + 1}`, said(says)]),
        ...people.flatMap(({ hide }, i) => (hide ? [[`hide${i + 1}`, said(hide)]] : [])),
      ]),
      data: dataFor<PeopleTable>({
        rows: tips.map((text, i) => ({ id: `${i + 1}`, tips: text })),
        people: people.map(({ isBad }, i) => ({ id: i + 1, act: isBad ? '坏人' : '好人' })),
      }),
      game: {
        place: picture(place),
        touchNode: area(
          [750, rows * STEP_Y],
          { at: [0, middle], has: [component('doubleFingerScaleCtl', { maxScale: 1.6 })] },
          {
            bg: area(
              [750, rows * STEP_Y],
              {},
              Object.fromEntries(people.map((one, i) => [`card${i + 1}`, cardOf(one, placeOf(i), seatOf(i))])),
            ),
          },
        ),
        lblCount: counter([rest.loses?.seconds ? -165 : -110, 408]),
        badNum: counter([rest.loses?.seconds ? 165 : 110, 408]),
        ...(rest.loses?.seconds && { lblTime: timeLabel([0, 408]) }),
        loveValueRoot: hearts(5, [185, -505]),
        sutitle: words(
          '先选一个按钮',
          { letters: 30, color: '#ffffff', rim: '#4a3558' },
          { at: [-185, -505], size: [300, 40] },
        ),
        btn1: choice('选好人', -175),
        btn2: choice('选坏人', 175),
        guideHand: picture('pointer', { at: [265, -630], size: 80, hidden: true }),
        ...endings,
        start: picture(
          drawUi('messageBox'),
          { at: [0, -60], size: [620, 190], hidden: true },
          { text: words(banner, { letters: 52 }, { size: [560, 150] }) },
        ),
      },
    }),
  );
}
