// The sentences of tips. Families and levels say which deed is meant; its words and marks stand here, and nowhere else.
//
// - What is read on a button, a card or a sign stands in marks: 选“谁在吃呀”, 拖动妈妈到“走楼梯”下面.
// - What is seen stands bare, under the name on its card: 拖动苹果到桌子.
// - 【】 stands only around the whole deed after a mistake.
// - A mark that no player sees, "|", stands before each deed after the first.

import type { Drawn, Gesture, Way } from './gestures.ts';

const BEGINS = '|';
const [OPENS, CLOSES] = ['“', '”'];
const AND = '、';

// ---- deeds ---------------------------------------------------------------------------------------

/** Words that the player reads in the picture. */
export const quoted = (words: string): string => `${OPENS}${words.replaceAll('\n', '')}${CLOSES}`;

const GESTURES: Readonly<Record<'tap' | 'double' | 'hold' | 'carry' | Way, string>> = {
  tap: '点击',
  double: '双击',
  hold: '长按',
  carry: '拖动',
  up: '上滑',
  down: '下滑',
  left: '左滑',
  right: '右滑',
  sideways: '滑动',
  any: '滑动',
};
/** A gesture on a thing, a place or a person. */
export const toDo = (gesture: Exclude<Gesture, Drawn>, thing: string): string => `${GESTURES[gesture]}${thing}`;
export const toTap = (thing: string): string => toDo('tap', thing);
/** A button, by what is written on it. */
export const toPress = (button: string): string => toTap(quoted(button));

/** A reply or a card, by what is written on it. */
export const toChoose = (words: string): string => `选${quoted(words)}`;

/** Somebody is steered to the side, or up and down, to what is written there. Where that isn't the same each time, several ways are told. */
export const toSteer = (ways: Way | readonly Way[], who: string, words: string): string =>
  `${[ways]
    .flat()
    .map(way => GESTURES[way])
    .join('或')}${who}，${toChoose(words)}`;

/** Something goes to a place, and to a person with `toGive`. Several things stand in a list. */
export const toDrag = (things: string | readonly string[], place: string): string => `拖动${listed(things)}到${place}`;
export const toGive = (things: string | readonly string[], who: string): string => `拖动${listed(things)}给${who}`;
const listed = (names: string | readonly string[]) => [names].flat().join(AND);

/** Deeds of one step, one after the other. Those that aren't needed are left out. */
export const inTurn = (...deeds: readonly string[]): string => deeds.filter(Boolean).join(`，${BEGINS}`);

// ---- after a mistake -----------------------------------------------------------------------------

interface Mistake {
  /** Some levels count the steps. */
  readonly step?: number;
  /** What else there is to say, with its mark. */
  readonly because?: string;
  /** Some levels tell the deed after a colon. */
  readonly after?: '：';
}
/** The deed that would have been right. */
export function corrected(tip = '', { step, because = '', after }: Mistake = {}): string {
  const deed = after || tip.includes('【') ? `${after ?? ''}${tip}` : `【${tip}】`;
  return `您的${step ? `第${step}步` : '操作'}已失误，${because}正确操作为${deed}`;
}
/** The deed that had to come before. */
export const overdue = (tip = '', when: '先' | '早点' = '先'): string => `您的操作已失误，应该${when}${tip}`;
export const missed = (tip = ''): string => `缺少步骤：${tip}`;
export const forbidden = (deed: string): string => `您已游戏失败，不能${deed}`;

// ---- reading them --------------------------------------------------------------------------------

/** The deeds of a tip, in their order. Without a mark it tells only one. */
export const deedsIn = (tip: string): readonly string[] => tip.split(BEGINS);

/** The words of a tip from one of its deeds on: 0 is the first one, -1 the last one. The last one is always told. */
export function wordsFrom(tip: string, first = 0): string {
  const deeds = deedsIn(tip);
  return deeds.slice(Math.min(first, deeds.length - 1)).join('');
}

const VERB = /^.*?(?:拖动|双击|点击|长按|按住|[上下左右]滑|滑动|使用|选择|选)(?:打开|掉|开)?/;
const CARRIED = /^(“[^”]*”|.+?)放?(?:到|给|去|在)(.*)$/;
/** The names in one deed, without their marks: "drag the key to the door" names two things. */
export function namesIn(deed: string, isCarried: boolean): readonly [thing: string, onto?: string] {
  const words = deed.replace(VERB, '');
  const [, thing, onto] = (isCarried && CARRIED.exec(words)) || [undefined, words];
  const bare = (name: string) => name.replaceAll(/[“”]/g, '');
  return onto === undefined ? [bare(thing!)] : [bare(thing!), bare(onto)];
}

/** A tip that lists names, without those that are done. */
export const without = (tip: string, done: readonly string[]): string =>
  done.reduce((rest, name) => rest.replace(`${AND}${name}`, '').replace(`${name}${AND}`, ''), tip);

/** The reply that a tip tells to choose. */
export const replyIn = (tip: string): string => /^选“(.*)”$/.exec(tip)?.[1] ?? tip;
