// How the player is doing: a count, the time that is left, hearts, and bars that fill or drain.

import { drawUi, type Kind } from '../../art/index.ts';
import type { Item } from '../../game/common/scene.ts';
import { component, group, type Place, picture, type Thing, window, words } from './scene.ts';

/** As wide as a level fills it; its caption stands before it. */
const BAR = [290, 30] as const;
const BAR_X = 60;
const white = { letters: 26, color: '#ffffff', rim: '#4a3558' };
const large = { ...white, letters: 30 };
/** Below the task's plate. */
const TOP = [0, 412] as const;

/** Tells the house that the scene shows how far the player is. */
export const SHOWS_COUNT = [component('Counter')];

/** The count of the level, written on the scene itself. */
export const counter = (at: readonly [x: number, y: number] = TOP): Thing<Record<never, never>> =>
  words('', large, { at, size: [300, 40], has: SHOWS_COUNT });

/** Wrong tries that are left; the number is "remainLbl". */
export const triesLeft = (
  count: number,
  at: readonly [x: number, y: number] = TOP,
  caption: '错误次数：' | '剩余错误次数:' | '剩余次数：' = '错误次数：',
): Thing<{ readonly remainLbl: Item }> =>
  group(
    {
      caption: words(caption, large, { at: [-18, 0] }),
      remainLbl: words(`${count}`, large, { at: [caption.length * 18 - 18, 0] }),
    },
    { at },
  );

/** Over jobs that nobody should do at home. */
export const dontImitate = (y: number): Thing =>
  words('危险动作,请勿模仿', { letters: 22, color: '#ffffff', rim: '#4a3558' }, { at: [0, y] });

/** "lblTime", for levels that count down by themselves. */
export const timeLabel = (at: readonly [x: number, y: number] = TOP): Thing<Record<never, never>> =>
  words('', large, { at, hidden: true });

/** Its fill is as wide as "progressMask", which the level stretches; "labProgress" has the points. */
export const scoreBar = (
  caption = '完成度：',
  at: readonly [x: number, y: number] = [0, 404],
): Thing<{ readonly progressMask: Item; readonly labProgress: Item }> =>
  group(
    {
      track: picture(drawUi('track', BAR[0] + 10, BAR[1] + 10), { at: [BAR_X, 0] }),
      progressMask: window(
        BAR,
        { fill: picture(drawUi('fill', 'video', ...BAR), { at: [BAR[0] / 2, 0] }) },
        { at: [BAR_X - BAR[0] / 2, 0], anchor: [0, 0.5] },
      ),
      caption: words(caption, white, { at: [-150, 1], size: [116, 34] }),
      labProgress: words('', white, { at: [BAR_X, 1], size: [200, 34], has: SHOWS_COUNT }),
    },
    { at },
  );

/** Hearts around a middle, `apart` from each other. */
export const heartRow = (count: number, isFull: boolean, size: number, apart: number, hidden: boolean) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i): [string, Thing] => [
      `heart${i + 1}`,
      picture(drawUi('heart', isFull, size), { at: [(i - (count - 1) / 2) * apart, 0], hidden }),
    ]),
  );

/** A row of hearts that mistakes break: "hearts", or "loveValueRoot" where the level has a list. */
export function hearts(count: number, at: readonly [x: number, y: number] = [0, 395], apart = 66): Thing {
  const row = (isFull: boolean) => group(heartRow(count, isFull, apart * 0.4, apart, !isFull));
  return group({ kouxue1: row(false), xuetiao1: row(true) }, { at, has: [component('Hearts')] });
}

const SIDE = [246, 30] as const;
/** The words that one side still has to say; wrong replies drain the second bar, right ones the first. */
export const bar = <const N extends 'progress1' | 'progress2'>(
  name: N,
  kind: Kind,
  place: Place,
): Thing<{ [K in N]: Item }> =>
  picture(
    drawUi('track', SIDE[0] + 10, SIDE[1] + 10),
    { ...place, has: SHOWS_COUNT },
    {
      still: window(SIDE, { [name]: picture(drawUi('fill', kind, ...SIDE), { at: [0, 0] }) }),
    },
  ) as unknown as Thing<{ [K in N]: Item }>;
