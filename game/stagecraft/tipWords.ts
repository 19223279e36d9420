// The words of a tip: its clauses tell one deed after the other, and what is done is told no more.

import type { Gesture } from './gestures.ts';

const swipe = (way: string) => `(?:.滑或)?${way}[滑划]|将.+滑`;
/** Somebody goes to a side, by a swipe. */
const stand = (side: string) => `让.+站在?${side}边`;
/** The verbs by which a clause tells a gesture. "Swipe up or down" tells both. */
const VERBS: Readonly<Partial<Record<Gesture, string>>> = {
  carry: '拖|拿走|把(?!它)|将(?!.+滑)|先用|夹|涂|擦',
  tap: '点|选|抓|留|翻开|按(?!住)',
  double: '双击',
  hold: '长按|按住',
  up: swipe('上'),
  down: swipe('下'),
  left: `${swipe('左')}|${stand('左')}`,
  right: `${swipe('右')}|${stand('右')}`,
  sideways: `${swipe('[左右]*')}|${stand('[左右]')}`,
  any: swipe('[上下左右]*'),
};
/** Tells any of them. */
const USES = '使用';
/** "Then", and the number of the step. */
const FIRST = '^(?:再|随后|然后|先|最后|[^，：]{1,4}：)?';
/** A clause that says what to do. Any other one belongs to the clause before it. */
const DEED = new RegExp(
  `${FIRST}(?:出现|看到|${USES}|${Object.values(VERBS).join('|')})|^[^或].*(?:拖(?!鞋|把)|击|长按|.滑)`,
);

/** Between two clauses. "Open the door and fetch it" are two as well. */
const CUT = '\n\n';

/** The clauses of a tip, a deed each, with all that belongs to it: "they are fed, give the bone to the dog". */
function deedsIn(text: string): readonly string[] {
  const deeds: string[] = [];
  for (const clause of text.replace(/([，。,]|打开.(?=拖动))(?!$)/g, `$1${CUT}`).split(CUT)) {
    const last = deeds.at(-1);
    if (last === undefined || (DEED.test(clause) && DEED.test(last))) deeds.push(clause);
    else deeds.splice(-1, 1, last + clause);
  }
  return deeds;
}
/** The words of a tip from one of its deeds on; from the end it is counted down from -1. */
export function fromDeed(text: string, first: number): string {
  const deeds = deedsIn(text);
  const words = deeds.slice(Math.min(first, deeds.length - 1)).join('');
  return words.replace(/^(再|随后|然后|(出现|看到).+?，)/, '').replace(/^([^（]*)）$/, '$1'); // its bracket began before
}
/** "Dressed, give him the cloth": said of what had to be ready before. */
const READY = /^[^，：]*好[^后了，]{1,2}，再?/;
/** The words begin with the deed that the hand shows, after which so many are still to be done. */
export function wordsFor(text: string, gesture: Gesture, after: number): string {
  const deeds = deedsIn(text);
  const next = Math.max(0, deeds.length - 1 - after);
  const away = (i: number) => Math.abs(i - next);
  const verb = new RegExp(`${FIRST}(?:${USES}|${VERBS[gesture] ?? '画'})`);
  const told = [...deeds.keys()].filter(i => verb.test(deeds[i]!)).toSorted((one, other) => away(one) - away(other));
  const words = fromDeed(text, told[0] ?? next);
  const rest = words.replace(READY, '');
  return after === 0 && DEED.test(rest) && !DEED.test(words.split('，')[0]!) ? rest : words;
}
