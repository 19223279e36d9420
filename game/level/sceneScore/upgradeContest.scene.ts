// Two sides want to get better, and things that are all alike are shared out between them: whatever they are spent on
// becomes better.

import { rect } from '../../../art/draw.ts';
import { drawing, drawUi, type Kind, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  carried,
  dataFor,
  type Frame,
  fitted,
  group,
  type LevelScene,
  picture,
  row,
  type Said,
  SHOWS_COUNT,
  type Step,
  type Story,
  shelf,
  story,
  type Thing,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { toPress } from '../../stagecraft/tipWords.ts';
import type { ContestTable } from './UpgradeContestLevelBase.ts';

type SideName = 'left' | 'right';

/** A step spends one of the things on what it `betters`. What is named several times gets better several times. */
export interface Upgrade<B extends string> extends Step<B> {
  /** The side it belongs to, and the thing of the scene that gets better. */
  readonly side?: SideName;
  readonly betters?: string;
}

interface Side<B extends string> {
  /** Beside its score. */
  readonly who: string;
  /** On the button that shows what has become of it. */
  readonly button: string;
  /** The mistake when it got too much. */
  readonly errorTips: string;
  /** Said to whatever it gets, where the step has no line. */
  readonly says?: Said<B>;
}

/** The end of each side: as it should be, and, where that is seen, with too much and with too little. */
type Ends = { readonly [end in `win_${SideName}`]: Items } & {
  readonly [end in `${'fail' | 'few'}_${SideName}`]?: Items;
};

interface Contest<
  Left extends Items,
  Right extends Items,
  E extends Ends,
  G extends Items,
  Boxes extends Items,
  B extends string,
  L extends string,
> extends Omit<Story<G, B, L>, 'steps' | 'data'>,
    Pick<ContestTable, 'wants' | 'limits'> {
  /** With `found`, the last of them isn't in the tray: the level shows "pre_item" once it has been found. */
  readonly props: { readonly what: Art | PropName; readonly found?: true };
  readonly sides: { readonly [side in SideName]: Side<NoInfer<B>> };
  /** Things that belong to each side, and go when its button is pressed. */
  readonly left: Left;
  readonly right: Right;
  readonly ends: E;
  readonly boxes?: Boxes;
  readonly steps: readonly Upgrade<NoInfer<B>>[];
}
type ContestFrame<Left, Right, E, Boxes, B extends string> = Frame<B> & {
  readonly [end in keyof E]: Item<E[end]>;
} & {
  readonly border: Item;
  readonly mask_left: Item<Left>;
  readonly mask_right: Item<Right>;
  readonly imgNode: Item<Boxes>;
  readonly moneyLayer: Item<{ readonly [prop in `moneyLayer${number}` | 'pre_item']: Item }>;
  readonly buttons: Item<{ readonly btnLeft: Item; readonly btnRight: Item }>;
};

/** The looks of a thing, one after the other; each fills the same square. */
export const looks = (
  size: number,
  at: readonly [x: number, y: number],
  ...pictures: readonly (Art | PropName)[]
): Thing<Record<never, never>> =>
  group(
    Object.fromEntries(
      pictures.map((what, i) => [`look${i}`, picture(what, { size: fitted(what, size), hidden: i > 0 })]),
    ),
    { at, size: [size, size] },
  ) as Thing<Record<never, never>>;

const MIDDLE = { left: -187, right: 187 } as const;
const COLOURS: { readonly [side in SideName]: Kind } = { left: 'video', right: 'plum' };
const BAR = [224, 32] as const;
const BAR_X = 120;
const BUTTON_Y = -566;
const PROP = 86;
const white = { letters: 24, color: '#ffffff', rim: '#4a3558' };

const border = drawing(
  () => rect(0, 0, 10, 840, '#ffffff', 5),
  () => ({ x: 0, y: 0, width: 10, height: 840 }),
);

/** Its fill is as wide as "bar_left", which the level stretches; "score_left" has the points. */
const bar = (side: SideName, who: string): Thing =>
  picture(
    drawUi('track', BAR[0] + 10, BAR[1] + 10),
    { at: [Math.sign(MIDDLE[side]) * BAR_X, 402] },
    {
      [`bar_${side}`]: window(
        BAR,
        { fill: picture(drawUi('fill', COLOURS[side], ...BAR), { at: [BAR[0] / 2, 0] }) },
        { at: [-BAR[0] / 2, 0], anchor: [0, 0.5] },
      ),
      who: words(who, white, { at: [-52, 1], size: [100, 34] }),
      [`score_${side}`]: words('', white, { at: [58, 1], size: [96, 34], has: SHOWS_COUNT }),
    },
  );

const pressed = (side: SideName, text: string): Thing =>
  picture(
    drawUi('button', COLOURS[side], 320, 110),
    { at: [MIDDLE[side], BUTTON_Y] },
    { click: area([0, 0]), text: words(text, { ...white, letters: 40 }, { at: [0, 4] }) },
  );

export function upgradeContest<
  const Left extends Items,
  const Right extends Items,
  const E extends Ends,
  const G extends Items,
  const Boxes extends Items,
  const B extends string,
  const L extends string,
>({
  wants,
  props,
  limits,
  sides,
  left,
  right,
  ends,
  boxes,
  game,
  steps,
  ...rest
}: Contest<Left, Right, E, G, Boxes, B, L>): LevelScene<G & ContestFrame<Left, Right, E, Boxes, B>, L> {
  const places = Object.entries(row({ ...props, count: 2 * wants }, 'moneyLayer').parts as Record<string, Thing>);
  const all = places.map(([name, { place }]): [string, Thing] => [
    name,
    carried(props.what, { at: place.at!, size: fitted(props.what, PROP), reach: [PROP, PROP] }),
  ]);
  const [last, thing] = all.pop()!;
  const money = Object.fromEntries([
    ...all,
    props.found ? ['pre_item', { ...thing, place: { ...thing.place, hidden: true } }] : [last, thing],
  ]);
  const button = (side: SideName) => ({ tips: `${toPress(sides[side].button)}按钮`, extra: true }) as const;
  const tooMuch = (side: SideName) => ({ errorTips: sides[side].errorTips, extra: true }) as const;
  const scene = story({
    component: 'UpgradeContestLevelBase',
    TimerNum: 150,
    view: { at: [0, 50], width: 740 },
    ...rest,
    data: dataFor<ContestTable>({ wants, limits }),
    steps: [
      ...steps.map(step => ({ ...(step.side && { says: sides[step.side].says }), ...step })),
      { id: 101, ...button('left') },
      { id: 102, ...button('right') },
      { id: 103, ...tooMuch('left') },
      { id: 104, ...tooMuch('right') },
    ],
    game: {
      ...game,
      border: picture(border, { at: [0, -40], opacity: 190 }),
      mask_left: group(left),
      mask_right: group(right),
      ...Object.fromEntries(Object.entries(ends).map(([end, things]) => [end, group(things, { hidden: true })])),
      yanwu_left: picture('smoke', { at: [MIDDLE.left, -60], size: 420, hidden: true }),
      yanwu_right: picture('smoke', { at: [MIDDLE.right, -60], size: 420, hidden: true }),
      shelf,
      imgNode: group({
        ...boxes,
        moneyLayer: group(money),
        buttons: group(
          { btnLeft: pressed('left', sides.left.button), btnRight: pressed('right', sides.right.button) },
          { hidden: true },
        ),
      }),
      progress: group({ left_bar: bar('left', sides.left.who), right_bar: bar('right', sides.right.who) }),
    },
  });
  return withParts(scene);
}
