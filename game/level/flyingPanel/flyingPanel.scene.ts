// Panels fly down with two things each, and the player steps in front of the right one.

import { moving, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  dataFor,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  SHOWS_COUNT,
  type Story,
  shadowless,
  story,
  timeLabel,
  type WallParts,
  type WallStep,
  wall,
  wallTables,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { MakeoverTable } from '../../stagecraft/SwipeWallLevelBase.ts';
import { toDo, toSteer } from '../../stagecraft/tipWords.ts';
import type { ToolMotion } from '../../stagecraft/toolWork.ts';

export interface PanelStep extends WallStep {
  /** How the third thing comes out, in the words of the tip. */
  readonly tip?: string;
  /** The whole tip, where it says something else. */
  readonly tips?: string;
}
export interface FlyingPanelStory<M extends Items, R extends Items, B extends string, L extends string>
  extends Omit<Story<M, B, L>, 'game'> {
  readonly steps: readonly PanelStep[];
  /** The place with the role, and the place of the result. */
  readonly s1: M;
  readonly s2: R;
  /** The words about a mistake, if not the usual ones. */
  readonly mistake?: (tip: string, step: number) => string;
  /** The effect around somebody who has just changed. */
  readonly effect?: PropName;
  /** How high the panels are when they have come. */
  readonly lands?: number;
  /** The first thing of a panel may stand on either side, and no tip can name it. */
  readonly shuffles?: boolean;
  /** There is no music. */
  readonly isSilent?: true;
  /** The name of the value that is counted from 20 to 100. */
  readonly counts?: string;
  /** Lies in the scene, and is carried to a panel. */
  readonly tool?: {
    readonly what: Art | PropName;
    readonly at: readonly [x: number, y: number];
    readonly size?: number;
    readonly works?: ToolMotion;
  };
}
export type FlyingPanelFrame<M, R, B extends string> = Frame<B> & {
  readonly s1: Item<M>;
  readonly s2: Item<R>;
  readonly scene: Item<{ readonly HSlideRole: Item; readonly moveTool: Item }>;
  readonly wall: Item<WallParts>;
  readonly wallEnd: Item;
  readonly shengji: Item<unknown, 'animation'>;
};

const COUNTS = { letters: 34, color: '#ffffff', rim: '#4a3558' } as const;

const withMistakes = <Row extends { readonly tips: string }>(
  rows: readonly Row[],
  mistake: (tip: string, step: number) => string,
) => rows.map((row, i) => ({ ...row, errorTips: mistake(row.tips, i + 1) }));

export function flyingPanelScene<
  const M extends Items,
  const R extends Items,
  const B extends string,
  const L extends string,
>({
  steps,
  s1,
  s2,
  data,
  effect = 'puff',
  mistake,
  lands = -113,
  shuffles,
  counts,
  tool,
  isSilent,
  ...rest
}: FlyingPanelStory<M, R, B, L>): LevelScene<FlyingPanelFrame<M, R, B>, L> {
  const { icons, ...tables } = wallTables(steps, ({ left, right, third, tip, tips, stands, answer }, operate) => {
    const [way, thing] =
      answer === 'third'
        ? [stands, third!]
        : answer === 'left'
          ? ([answer, left] as const)
          : ([answer, right] as const);
    const goes = shuffles
      ? toSteer(['left', 'right'], '角色', thing[0])
      : `${toDo(way === 'left' ? 'left' : 'right', '角色')}：${thing[0]}`;
    if (tips) return tips;
    if (answer !== 'third') return goes;
    return way ? `${tip ?? operate}，再|${goes}` : `${tip ?? operate}：${thing[0]}`;
  });
  const scene = story({
    ...rest,
    sounds: { ...(!isSilent && { bgm: { music: 'playful' } }), ...rest.sounds },
    data: dataFor<MakeoverTable>(
      { ...tables, rows: mistake ? withMistakes(tables.rows, mistake) : tables.rows, toolWorks: tool?.works },
      data,
    ),
    game: {
      s1: group(s1),
      shengji: figure(moving({ effect: shadowless(effect) }, { animation: 'pop' }), {
        at: [0, -560],
        scale: 3,
        hidden: true,
      }),
      scene: group({
        HSlideRole: area([750, 865], { at: [0, -227] }), // up to the panel
        ...(tool && { moveTool: picture(tool.what, { at: tool.at, size: tool.size ?? 130 }) }),
      }),
      wallEnd: area([0, 0], { at: [0, lands] }),
      wall: wall({ at: [0, 320], hidden: true }),
      guideHand: picture('pointer', { at: [0, -420], size: 110, hidden: true }),
      s2: group(s2, { hidden: true }),
      ...(counts && {
        numBox: group(
          { labeb: words(counts, COUNTS, { at: [0, 44] }), blockNum: words('', COUNTS, { has: SHOWS_COUNT }) },
          { at: [-270, -430] },
        ),
      }),
      lblTime: timeLabel(),
      iconSpriteNodes: icons,
    },
  });
  return withParts(scene);
}
