// The scene of a level in steps: what players touch, what is shown above it, and the photo at its end.

import type { Item, Items } from '../../game/common/scene.ts';
import { type Find, type Known, laidOut, type Named, type Opener, type PropParts, type StepParts } from './deeds.ts';
import { flash, print, viewfinder } from './photo.ts';
import { group, type LevelScene } from './scene.ts';
import { counter, scoreBar, timeLabel } from './scores.ts';
import { type Frame, type Step, type Story, story, withParts } from './story.ts';

interface StepStory<
  G extends Items,
  Boxes extends Items,
  Steps,
  T extends Named<Find>,
  O extends Named<Opener>,
  B extends string,
  L extends string,
> extends Story<G, B, L, T, O> {
  /** Behind everything. */
  readonly room?: Items;
  /** Other things that players touch, above the rest of the scene. */
  readonly boxes?: Boxes;
  /** Parts, traps and whatever else has a line. Their order is that of the tips. */
  readonly steps: Steps;
  /** The subject of the bar above the scene; `false` for no bar, where the task counts by itself. */
  readonly bar?: string | false;
  /** Ends with a photo, and a bar shows how content people are with it. A text is written below the print. */
  readonly photo?: true | string;
}

/** A family's settings for scenes that don't bring their own. */
interface Usual<Rules> {
  /** Its options, which its class finds in the table. */
  readonly rules?: readonly (keyof Rules)[];
  readonly component: string;
  readonly TimerNum?: number;
  readonly above?: 'bar' | 'count';
  /** Where the time is shown. */
  readonly timeAt?: number;
}

/** The time makes way for a bar. */
const BAR = 26;

/** Of "maskNode" players may touch everything in the scene, of "imgNode" only the boxes and what the steps bring. */
type Parts<Root, G, Boxes, Touched> = Root extends 'maskNode'
  ? { readonly maskNode: Item<G & Boxes & Touched> }
  : G & { readonly imgNode: Item<Boxes & Touched> };
type Above = { readonly progressLbl: Item; readonly progress: Item; readonly lblTime: Item };

/** A family's scene builder. `root` holds what players touch. A `Row` may know more words than other steps. */
export const stepScene =
  <const Root extends 'maskNode' | 'imgNode', Row = Step, Rules extends object = object>(
    root: Root,
    { above, timeAt, rules = [], ...usual }: Usual<Rules>,
  ) =>
  <
    const G extends Items,
    const Steps extends readonly Step<NoInfer<B>>[],
    const B extends string,
    const L extends string,
    const Boxes extends Items = Record<never, never>,
    const T extends Named<Find> = Record<never, never>,
    const O extends Named<Opener> = Record<never, never>,
  >({
    boxes,
    game,
    room,
    bar,
    photo,
    data,
    ...rest
  }: StepStory<G, Boxes, Steps & Known<Steps, Row>, T & Known<T, Find>, O & Known<O, Opener>, B, L> &
    Rules): LevelScene<Parts<Root, G, Boxes, StepParts<Steps> & PropParts<T, O>> & Frame<B> & Above, L> => {
    const isAllTouched = root === 'maskNode';
    const touched = isAllTouched ? { ...game, ...boxes } : (boxes ?? {});
    const measures = bar ?? (photo ? '满意度：' : undefined);
    const hasBar = measures !== false && (measures !== undefined || above === 'bar');
    const scene = story({
      ...usual,
      ...rest,
      data: { ...data, ...Object.fromEntries(rules.map(rule => [rule, (rest as Rules)[rule]])) },
      game: {
        ...(!isAllTouched && game),
        [root]: group(laidOut(touched, rest.steps, { ...rest, ...(room && { room }) })),
        ...(above === 'count' && !hasBar && { progressLbl: counter() }),
        ...(hasBar && { progress: scoreBar(measures) }),
        ...(photo && {
          shoot: photo === true ? viewfinder() : print(photo, [730, 970], { at: [0, -115] }),
          flash: flash(),
        }),
        ...(timeAt !== undefined && { lblTime: timeLabel([0, above === 'count' && bar ? timeAt - BAR : timeAt]) }),
      },
    });
    return withParts(scene);
  };
