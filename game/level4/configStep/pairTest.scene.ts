// Two people at a time: a thing is tried on both, and what they make of it tells who is who.

import type { PropName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  button,
  carried,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  type Said,
  story,
  type Thing,
  type Told,
  tipRow,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { PairRow } from './PairTestLevelBase.ts';

/** Does "react" as soon as the thing is tried. */
type Suspect = readonly [who: Actor, says: string];
interface Pair<B extends string> {
  readonly id: number;
  /** What is said when they come. */
  readonly asks: Said<B>;
  /** What is carried to the two, to find out. */
  readonly test: readonly [what: Art | PropName, name: string];
  readonly left: Suspect;
  readonly right: Suspect;
  /** Whom the player should pick, and what is said then. */
  readonly who: 'left' | 'right';
  readonly found: Said<B>;
}
interface PairStory<G extends Items, B extends string, L extends string> extends Told<B, L> {
  /** The place, and who stands behind the pairs. */
  readonly game: G;
  readonly pairs: readonly Pair<NoInfer<B>>[];
  /** On both buttons. */
  readonly pick: string;
}

const FLOOR = -395;
const SIDE = 215;
const LOW = -560;

export function pairTestScene<const G extends Items, const B extends string, const L extends string>({
  game,
  pairs,
  pick,
  bubbles,
  lines,
  data,
  ...rest
}: PairStory<G, B, L>): LevelScene<G & Frame<B> & { readonly both: Item; readonly tools: Item }, L> {
  const stand = (id: number, side: 'left' | 'right', [who]: Suspect) =>
    [`${side}${id}`, figure(who, { at: [side === 'left' ? -SIDE : SIDE, FLOOR], scale: 0.86 })] as const;
  const coupleOf = ({ id, left, right }: Pair<B>) =>
    Object.fromEntries([stand(id, 'left', left), stand(id, 'right', right)]) as Items;
  const couples = pairs.map(pair => [`pair${pair.id}`, group(coupleOf(pair), { hidden: true })]);
  const tests = pairs.map(({ id, test: [what, name] }) => [
    `test${id}`,
    carried(
      what,
      { at: [0, LOW + 20], size: fitted(what, 130), hidden: true },
      { name: words(name, { letters: 30 }, { at: [0, -92] }) },
    ),
  ]);
  const choice = (side: 'left' | 'right') =>
    button(
      pick,
      [190, 92],
      { at: [side === 'left' ? -SIDE : SIDE, LOW], hidden: true },
      { parts: { click: area([0, 0]) } },
    );
  const said = pairs.flatMap(({ id, asks, left, right, found }) => [
    [`${id}`, asks],
    [`left_${id}`, ['left_talk', left[1]]],
    [`right_${id}`, ['right_talk', right[1]]],
    [`found_${id}`, found],
  ]);
  const whole = story({
    ...rest,
    ...(rest.view && { view: { ...rest.view, of: { ...game, ...coupleOf(pairs[0]!) } } }), // for the list
    bubbles: {
      ...bubbles,
      left_talk: { at: [-SIDE, 75], voice: 'man' },
      right_talk: { at: [SIDE, 75], tail: 'right', voice: 'woman' },
    } as unknown as Told<B, L>['bubbles'],
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: {
      ...data,
      pairs: pairs.map(({ id, who }): PairRow => ({ id, who })),
      TipsCfg: pairs.map(({ id, who, test: [, name] }) =>
        tipRow(id, `拖动${name}给两人，点击${who === 'left' ? '左' : '右'}边的【${pick}】`),
      ),
    },
    game: {
      ...game,
      pairs: group(Object.fromEntries(couples) as Items),
      both: area([700, 420], { at: [0, -190] }),
      tools: group({
        ...Object.fromEntries(tests),
        pick_left: choice('left'),
        pick_right: choice('right'),
      } as Items) as Thing,
    },
  });
  return withParts(whole);
}
