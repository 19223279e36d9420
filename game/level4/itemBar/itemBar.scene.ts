// Somebody is made over with one of three things at a time, some of which are put together first.

import type { PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Bubble,
  card,
  component,
  dataFor,
  type Frame,
  group,
  type LevelScene,
  pictures,
  type Said,
  type Speech,
  type Story,
  saidBy,
  story,
  tipRow,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Items, Item as Thing } from '../../common/scene.ts';
import { inTurn, toChoose, toDrag } from '../../stagecraft/tipWords.ts';
import type { BarRow, BarTable, Item } from './ItemBarLevelBase.ts';

/** Its name, its picture, and what is said when it has been chosen. */
type Offer = readonly [name: string, what: Art | PropName, says: Speech];

export interface Step {
  readonly things: readonly [Offer, Offer, Offer];
  /** The thing that two of them make, or one of them and a thing of the scene. */
  readonly combination?: Offer;
  readonly of?: readonly [Item, Item];
  readonly answer: Item;
  /** Where the answer takes more than choosing it. */
  readonly tips?: string;
}

interface ItemBarStory<G extends Items, P extends Items, B extends string, L extends string>
  extends Omit<Story<G, B, L>, 'bubbles'> {
  readonly steps: readonly Step[];
  /** Things that are moved, swiped or tapped, by their names. */
  readonly props: P;
  /** Their tips, numbered from 1; those of the steps follow. */
  readonly propTips?: readonly string[];
  /** `talk` is for whoever is made over. */
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk: Bubble };
}
type Slot = Thing<{ readonly icon: Thing; readonly name: Thing }>;
type ItemBarFrame<P, B extends string> = Frame<B> & {
  readonly scene: Thing<P>;
  readonly itemList: Thing<{ readonly [slot in 'slot1' | 'slot2' | 'slot3' | 'slot4']: Slot }>;
};

const SLOT = [222, 236] as const;
const APART = 238;
const BAR = -535;
const PRESSED = [component('Button', { zoom: 1.2 })];

const tipOf = ({ things, combination, of, answer, tips }: Step): string => {
  const name = (item: Item) => things[item - 1]![0];
  if (tips) return tips;
  if (answer !== 4) return toChoose(name(answer));
  return inTurn(toDrag(name(of![0]), name(of![1])), toChoose(combination![0]));
};

export function itemBarScene<
  const G extends Items,
  const P extends Items,
  const B extends string,
  const L extends string,
>({
  steps,
  props,
  propTips = [],
  game,
  lines,
  data,
  ...rest
}: ItemBarStory<G, P, B, L>): LevelScene<G & ItemBarFrame<P, B>, L> {
  const offers = steps.flatMap(({ things, combination }, step) =>
    [...things, combination].flatMap((offer, i) => (offer ? [{ step, item: i + 1, offer }] : [])),
  );
  const said = offers.map(({ step, item, offer: [, , says] }): [string, Said] => [
    `${step + 1}0${item}`,
    saidBy('talk', says),
  ]);
  const store = offers.map(({ step, item, offer: [, what] }) => [`i${step * 3 + item}${item === 4 ? 'a' : ''}`, what]);
  const rows = steps.map(
    ({ things, combination, of }, i): BarRow => ({
      id: `${i + 1}`,
      names: [things[0][0], things[1][0], things[2][0]],
      ...(combination && { combination: combination[0] }),
      ...(of && { of }),
    }),
  );
  const tipRows = [...propTips, ...steps.map(tipOf)].map((tips, i) => tipRow(`${i + 1}`, tips));
  const scene = story({
    ...rest,
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: dataFor<BarTable>({ rows: tipRows, levelConfig: rows }, data),
    game: {
      ...game,
      scene: group(props),
      itemList: group(
        {
          slot1: card(SLOT, { at: [-APART, BAR], has: PRESSED }),
          slot2: card(SLOT, { at: [0, BAR], has: PRESSED }),
          slot3: card(SLOT, { at: [APART, BAR], has: PRESSED }),
          slot4: card(SLOT, { at: [0, BAR], has: PRESSED, hidden: true }, { chosen: true }),
        },
        { hidden: true },
      ),
      popUp: area([10, 10], { at: [0, 60], hidden: true }),
      model: pictures(Object.fromEntries(store)),
    },
  });
  return withParts(scene);
}
