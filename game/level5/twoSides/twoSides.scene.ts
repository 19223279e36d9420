// Things come down one by one, and each is for one of two people.

import type { PropName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  carried,
  dataFor,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  picture,
  type Said,
  story,
  type Told,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { corrected, inTurn, quoted, toGive } from '../../stagecraft/tipWords.ts';
import type { Row, SidesTable } from './TwoSidesLevelBase.ts';

type What = Art | PropName;

/** Odd ones are for the left, even ones for the right, unless they say so. */
interface Gift<B extends string> {
  readonly to?: 'left' | 'right';
  /** The words about giving it to the wrong one; unless you say so, what would have been right. */
  readonly errorTips?: string;
  readonly name: string;
  readonly what: What;
  /** The thing that it becomes when it has been got ready, what that is called, and the gesture for it: "双击打开". */
  readonly ready?: readonly [what: What, name: string, gesture: string];
  /** The words of either who gets it before that. */
  readonly raw?: string;
  readonly size?: number;
  /** Their words when they get it. */
  readonly left: string;
  readonly right: string;
  /** The bubble of whoever says that instead: the thing itself may be somebody. */
  readonly by?: B;
}

interface TwoSides<G extends Items, E extends Items, B extends string, L extends string>
  extends Omit<Told<B, L>, 'lines'> {
  /** The two, as tips call them. Whoever keeps thing 5 on him has it in his slot "used5". */
  readonly left: readonly [name: string, who: Actor<'animation' | 'animation2', string>];
  readonly right: readonly [name: string, who: Actor<'animation' | 'animation2', string>];
  readonly gifts: readonly Gift<NoInfer<B>>[];
  /**
   * The things around them. "used1" is thing 1 in its place, hidden until it is there; "unused7" is what the one on the
   * right makes of a thing that was not for him, instead of throwing it away.
   * Somebody called "thrower1" does the throwing for the one on the left.
   */
  readonly scene: G;
  /** Things above it all: the opening "scene1", and the endings "winNode" and "loseNode", hidden. */
  readonly above: E;
  readonly lines: { readonly [line in L]: Said<NoInfer<B> | 'talk1' | 'talk2'> };
}

type Parts<G extends Items, E extends Items> = Frame<'talk1' | 'talk2'> & {
  readonly scene2: Item<G>;
  readonly above: Item<E>;
} & {
  readonly [N in
    | 'cj2_man1Sk'
    | 'cj2_man2Sk'
    | 'itemRoot'
    | 'man1Node'
    | 'man2Node'
    | `item${number}Box`
    | `item${number}_sp0`
    | `item${number}_sp1`]: Item;
};

const GROUND = -400;
const ASIDE = 218;
const SCALE = 0.86;
const SIZE = 130;

const look = (what: What, name: string, size = SIZE, hidden = false) =>
  group(
    {
      thing: picture(what, { size: fitted(what, size) }),
      name: words(name, { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [0, -SIZE / 2 - 12] }),
    },
    { hidden },
  );

export function twoSides<const G extends Items, const E extends Items, const B extends string, const L extends string>({
  left,
  right,
  gifts,
  scene,
  above,
  bubbles,
  lines,
  ...rest
}: TwoSides<G, E, B, L>): LevelScene<Parts<G, E> & Frame<B>, L> {
  const told = gifts.flatMap((gift, i): [string, Said<string>][] => [
    [`${i + 1}_1`, [gift.by ?? 'talk1', gift.left]],
    [`${i + 1}_2`, [gift.by ?? 'talk2', gift.right]],
    ...(gift.raw ? [[`${i + 1}_raw`, [gift.by ?? 'talk1', gift.raw]] as [string, Said<string>]] : []),
  ]);
  const rows = gifts.map(({ name, ready, to: whom, errorTips }, i): Row => {
    const to = whom ?? (i % 2 === 0 ? 'left' : 'right');
    const first = ready ? `${ready[2]}${quoted(name)}` : '';
    const tips = inTurn(first, toGive(quoted(ready?.[1] ?? name), (to === 'left' ? left : right)[0]));
    const wrongtips = errorTips ?? corrected(tips);
    return { id: i + 1, side: to === 'left' ? 1 : 2, tips, wrongtips };
  });
  const boxes = gifts.map(({ name, what, ready, size }, i) => [
    `item${i + 1}Box`,
    carried(
      undefined,
      { at: [0, 270], size: [SIZE + 20, SIZE + 20], hidden: true },
      {
        [`item${i + 1}_sp0`]: look(what, name, size),
        ...(ready && { [`item${i + 1}_sp1`]: look(ready[0], ready[1], SIZE, true) }),
      },
    ),
  ]);
  const place = (side: -1 | 1) => [side * ASIDE, GROUND] as const;
  return withParts(
    story<Items, string, string>({
      component: 'TwoSidesLevelBase',
      ...rest,
      bubbles: {
        talk1: { at: [-ASIDE, GROUND + 500], who: 'cj2_man1Sk' },
        talk2: { at: [ASIDE, GROUND + 500], who: 'cj2_man2Sk', tail: 'right' },
        ...bubbles,
      },
      lines: { ...lines, ...Object.fromEntries(told) },
      data: dataFor<SidesTable>({ rows }),
      game: {
        scene2: group(scene),
        cj2_man1Sk: figure(left[1], { at: place(-1), scale: SCALE }),
        cj2_man2Sk: figure(right[1], { at: place(1), scale: SCALE }),
        man1Node: area([270, 560], { at: [-ASIDE, GROUND + 260] }),
        man2Node: area([270, 560], { at: [ASIDE, GROUND + 260] }),
        itemRoot: group(Object.fromEntries(boxes)),
        above: group(above),
      },
    }),
  );
}
