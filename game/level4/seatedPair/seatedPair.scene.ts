// Two look alike, and one of them is not what she seems: things test them, and in the end it turns out who was sent away.

import type { PropName } from '../../../art/index.ts';
import {
  type Actor,
  area,
  type Bubble,
  button,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  portrait,
  type Said,
  type Story,
  story,
  type Thing,
  tipRow,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** A test for a pair: whoever makes it speaks, then the impostor and the other one answer. */
interface Test<B extends string> {
  readonly id: number;
  readonly tips: string;
  readonly says: Said<B>;
  readonly impostor: string;
  readonly other: string;
  /** By which the player could have told the impostor. */
  readonly sign: string;
}

interface LineUp<G extends Items, Boxes extends Items, B extends string, L extends string>
  extends Omit<Story<G, B, L>, 'data' | 'lines'> {
  readonly lines: { readonly [line in L]: Said<NoInfer<B> | 'left' | 'right'> };
  readonly boxes: Boxes;
  readonly impostor: Actor;
  readonly other: Actor;
  /** How both come in. */
  readonly walker: Actor;
  /** What the impostor really is. */
  readonly unmasked: Actor;
  /** What they sit on. */
  readonly chair?: PropName;
  readonly voice: Bubble['voice'];
  /** The button under each of them. */
  readonly pick: string;
  readonly tests: readonly Test<NoInfer<B>>[];
  /** Another test, which must not be made. It takes the place of the one that it spoils. */
  readonly forbidden: Omit<Test<NoInfer<B>>, 'tips' | 'sign'> & {
    readonly errorTips: string;
    readonly spoils?: number;
  };
  /** What the accused says. Without a word he is led away as he is, and nobody learns before the end who he was. */
  readonly right?: string;
  readonly wrong?: string;
}

type LineUpFrame<Boxes, B extends string> = Frame<B | 'left' | 'right'> & {
  readonly imgNode: Item<Boxes>;
  readonly mainNode: Item;
  readonly unmasked: Item;
  readonly chooseRoot: Item<{ readonly choose1: Item; readonly choose2: Item }>;
};

const FLOOR = -300;
const SEAT_SCALE = 0.92;
const X = 155;
/** As much as fits between the buttons of the screen. */
const MARKS_WIDTH = 490;
const standing = (who: Actor): Thing<unknown, string, string> =>
  figure(who, { at: [0, FLOOR], scale: SEAT_SCALE, hidden: true });

/** Who was sent away, in the order of play. */
function marks(count: number, right: Actor, wrong: Actor, isTold: boolean): Thing {
  const room = MARKS_WIDTH / count;
  const size = Math.min(58, room - 4);
  const head = (who: Actor) => picture(portrait(who), { size });
  const mark = (i: number) =>
    group(
      { caught: head(right), innocent: head(wrong), ...(!isTold && { disguise: head(wrong) }) },
      { at: [(i - (count - 1) / 2) * room, 0], hidden: true },
    );
  return group(Object.fromEntries(Array.from({ length: count }, (_, i) => [`mark${i + 1}`, mark(i)])), {
    at: [0, 396],
  });
}

export function seatedPairScene<
  const G extends Items,
  const Boxes extends Items,
  const B extends string,
  const L extends string,
>({
  game,
  boxes,
  bubbles,
  lines,
  impostor,
  other,
  walker,
  unmasked,
  chair,
  voice,
  pick,
  tests,
  forbidden,
  right,
  wrong,
  ...rest
}: LineUp<G, Boxes, B, L>): LevelScene<G & LineUpFrame<Boxes, B>, L> {
  const answers = [...tests, forbidden].flatMap(({ id, says, ...test }) => [
    [`${id}`, says],
    [`${id}_1`, ['left', test.impostor]],
    [`${id}_2`, ['left', test.other]],
  ]);
  const accuse = () => button(pick, [150, 84], { at: [0, -345], hidden: true }, { parts: { click: area([0, 0]) } });
  const seat = (x: number) => chair && { [`chair${x}`]: picture(chair, { stands: [x, FLOOR + 8], scale: SEAT_SCALE }) };
  const scene = story({
    ...rest,
    ...(rest.view && {
      view: {
        ...rest.view,
        of: {
          ...game,
          ...seat(-X),
          ...seat(X),
          one: figure(impostor, { at: [-X, FLOOR], scale: SEAT_SCALE }),
          two: figure(other, { at: [X, FLOOR], scale: SEAT_SCALE }),
        },
      },
    }),
    bubbles: {
      ...bubbles,
      left: { at: [-X, 150], voice },
      right: { at: [X, 150], tail: 'right', voice },
    },
    lines: {
      ...lines,
      ...Object.fromEntries(answers),
      ...(right && { right: ['left', right, 1.5] }),
      ...(wrong && { wrong: ['left', wrong, 1.5] }),
    } as unknown as Record<string, Said<B>>,
    data: {
      pick,
      rows: [
        ...tests.map(({ id, tips, sign }) => ({ ...tipRow(id, `抓走${sign}`), tips })),
        { id: forbidden.id, extra: true, errorTips: forbidden.errorTips, spoils: forbidden.spoils },
      ],
    },
    game: {
      ...game,
      ...seat(-X),
      ...seat(X),
      seat1Sk: standing(impostor),
      seat2Sk: standing(other),
      stand1Sk: standing(walker),
      stand2Sk: standing(walker),
      unmasked: standing(unmasked),
      mainNode: area([2 * X + 200, 400], { at: [0, -110] }),
      itemRoot: marks(tests.length + (forbidden.spoils ? 0 : 1), unmasked, other, right !== undefined),
      imgNode: group(boxes),
      itemShowRoot: group({}, { at: [0, -100] }),
      chooseRoot: group({ choose1: accuse(), choose2: accuse() }),
    },
  });
  return withParts(scene);
}
