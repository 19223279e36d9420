// The player who is stuck: he does a few deeds of his own, and from then on only what the hand of the tip shows. That must lead
// to the end. Also the means to do any deed that a tip shows, which other players use as well.

import type { Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { random } from '../engine/random.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { Sprite } from '../engine/sprite.ts';
import { ScrollView } from '../engine/widgets/index.ts';
import { type Gesture, PULLS, STROKES } from '../game/stagecraft/gestures.ts';
import { STANDS_RIGHT } from '../game/stagecraft/WallLevelBase.ts';
import type { WayTo } from '../game/stagecraft/ways.ts';
import type { ZcTipHelper } from '../game/stagecraft/ZcTipHelper.ts';
import { newWorld, pass, quickHands, type Report } from './play.ts';
import type { Hands } from './player.ts';
import { openLevel, type Room } from './room.ts';
import { onScreen, touchPlace } from './sight.ts';

/** A level is endless after so many tips, and a deed is in vain after so many tries. */
const [MOST_TIPS, MOST_VAIN] = [250, 9];
const MOST_REVIVES = 3;
/** A tip without a hand is asked for again so often, as the next wall may be on its way. */
const GIVES_UP_AFTER = 40;
const SWIPE_UNITS = 140;

export type Deed = Pick<WayTo, 'thing' | 'gesture' | 'onto'>;

const isFree = (room: Room) => !room.outcome() && room.component.takesTouches;
/** A deed as text: "carry key onto door". */
export const told = ({ gesture, thing, onto }: Deed) => `${gesture} ${thing.name}${onto ? ` onto ${onto.name}` : ''}`;

/** Waits until the level takes touches, and gives back the time that the clock has lost. False when the level has ended. */
export async function isReady(room: Room, hands: Hands = quickHands): Promise<boolean> {
  for (let i = 0; i < 900 && !room.outcome() && !isFree(room); i++) await hands.wait(0.1);
  const { clock, mistakes } = room.component;
  const { seconds } = mistakes.rule;
  if (seconds && clock && clock.seconds > 0) clock.change(seconds - clock.seconds);
  return isFree(room);
}

async function stroke(hands: Hands, [start, ...way]: readonly Point[], seconds = 0.2): Promise<void> {
  hands.down(start!);
  for (const [i, to] of way.entries()) {
    const from = way[i - 1] ?? start!;
    for (let share = 0; share < 1; await hands.wait(0.03)) {
      share = Math.min(1, share + 0.033 / seconds);
      hands.move({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
    }
  }
}

/** Does a deed as the hand shows it. After `tries` in vain it is done slower, and carried further. */
export async function act(
  room: Room,
  { gesture, thing, onto }: Deed,
  tries = 0,
  hands: Hands = quickHands,
): Promise<void> {
  const middle = thing.worldMiddle;
  const from = touchPlace(thing) ?? middle;
  const by = ({ x, y }: Point, factor = 1) => ({ x: from.x + x * factor, y: from.y + y * factor });
  if (gesture in STROKES) {
    const strokes = STROKES[gesture === 'mark' ? 'tick' : (gesture as keyof typeof STROKES)];
    for (const line of strokes)
      await stroke(
        hands,
        line.map(point => by(point)),
      ).then(hands.up);
    await hands.wait(1.2); // it is read when no more strokes follow
    return;
  }
  if (gesture in PULLS) {
    const pull = PULLS[gesture as keyof typeof PULLS];
    const lane = { x: room.level.toWorld({ x: 122 * pull.x, y: 0 }).x, y: from.y };
    await stroke(hands, [from, thing.name === 'moveRole' ? lane : by(pull, tries > 2 ? 2 * SWIPE_UNITS : SWIPE_UNITS)]);
  } else if (onto) {
    const goal = onto.worldMiddle;
    const to = tries % 2 === 0 ? goal : { x: goal.x + from.x - middle.x, y: goal.y + from.y - middle.y };
    const isListed = thing.closest(ScrollView) && to.y - from.y < 100; // it is pulled out first
    await stroke(hands, isListed ? [from, by({ x: 0, y: 110 }), to] : [from, to], tries > 2 ? 0.6 : 0.2);
    for (let i = 0; gesture === 'hold' && i < 80 && isFree(room) && onto.live; i++) await hands.wait(0.1); // and stays there
    if (tries > 1) await hands.wait(2.5);
  } else {
    hands.down(from);
    await hands.wait(0.05);
    if (gesture === 'double') {
      hands.up();
      await hands.wait(0.05);
      hands.down(from);
    }
    for (let i = 0; gesture === 'hold' && i < 40 && isFree(room) && thing.live; i++) await hands.wait(0.1);
  }
  hands.up();
  await hands.wait(0.5);
}

/** The state of a level as a text, without what is only said: when it stays the same, a deed was in vain. */
export function looks({ component, level }: Room): string {
  const { tipHelper } = component;
  const fields = Object.entries(component).filter(([, value]) => ['number', 'boolean'].includes(typeof value));
  const textOf = (node: Node) =>
    /talk|msg|lblTime/.test(`${node.name} ${node.parent?.name}`) ? '' : node.get(Label)?.text;
  const seen = level.all().filter(({ live, name }) => live && !['tipHand', 'word', 'glint'].includes(name));
  const signs = seen.map(node => `${node.name} ${node.get(Sprite)?.frame?.texture.address} ${textOf(node)}`);
  return JSON.stringify([tipHelper?.delete_ids, fields, signs.sort()]);
}

/** Things that can be touched, with the gesture that they want. With `isBold` also those that can only do harm now. */
export function touchable(room: Room, isBold = false): Deed[] {
  return room.level.all().flatMap(thing => {
    if (!thing.live || !thing.hears('touchStart')) return [];
    const gesture =
      room.component.gestureOn(thing) ?? (isBold && thing.child('move') ? ('carry' as Gesture) : undefined);
    return gesture && touchPlace(thing) ? [{ gesture, thing }] : [];
  });
}

const placesIn = (rows: object = {}): string[] =>
  Object.entries(rows).flatMap(([key, one]) =>
    key === 'onto' ? [one].flat() : one && typeof one === 'object' && !(one instanceof Node) ? placesIn(one) : [],
  );
export const oneOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(random() * list.length)];

/** Any deed that a player might try, right or wrong. */
function ownDeed(room: Room): Deed | undefined {
  const deed = oneOf(touchable(room, true));
  if (deed?.gesture !== 'carry') return deed;
  const onto = oneOf(placesFor(room, deed.thing));
  return onto && { ...deed, onto };
}

/** Places to which a player might carry a thing: people, and all that take anything in this level. */
export function placesFor(room: Room, thing: Node): Node[] {
  const { boxes, table } = room.component;
  const names = new Set([boxes, table].flatMap(placesIn));
  const isPlace = (node: Node) =>
    node.live && !node.isWithin(thing) && onScreen(node.worldMiddle) && (names.has(node.name) || node.get(Skeleton));
  return room.level.all().filter(isPlace);
}

/** The deed that the hand of a tip would show now. */
export function wayShown(room: Room): WayTo | undefined {
  const level = room.component;
  const { guide } = level;
  let shown: WayTo | undefined;
  level.guide = way => void (shown = way);
  level.func_getTips();
  level.guide = guide;
  return shown;
}

/**
 * Returns a function that tells whether a deed has done another step than that of the last tip. That may happen by chance,
 * though not twice.
 */
function stepsBeside(helper: ZcTipHelper | undefined): () => boolean {
  const { told: step, delete_ids: done = [] } = helper ?? {};
  const before = done.length;
  return () => {
    const now = done.slice(before).filter(id => helper!.getData(id)?.tips);
    return step !== undefined && now.length > 0 && !now.some(id => String(id) === String(step));
  };
}

/** Does only what tips show, until the end. Returns what is wrong with them, if anything. */
async function follow(room: Room, steps: string[]): Promise<string | undefined> {
  const level = room.component;
  const guide = level.guide.bind(level);
  let shown: WayTo | undefined;
  level.guide = way => {
    shown = way;
    guide(way);
  };
  let [vain, lonely, before, others] = [0, 0, '', 0];
  for (let tips = 0; tips < MOST_TIPS && (await isReady(room)); tips++) {
    const now = looks(room);
    if (before !== now) vain = 0;
    before = now;
    shown = undefined;
    const text = level.func_getTips();
    const way = shown as WayTo | undefined;
    await pass(0.4); // a list may scroll
    if (way?.thing.live) {
      lonely = 0;
      steps.push(told(way));
      const doesOther = stepsBeside(level.tipHelper);
      await act(room, way, vain);
      if ((await isReady(room)) && doesOther() && others++ > 0)
        return `the tip tells of another step: ${text} (${told(way)})`;
      if (++vain >= MOST_VAIN && looks(room) === before) return `the tip leads nowhere: ${text} (${told(way)})`;
      continue;
    }
    const isToWait = text === STANDS_RIGHT;
    if (!isToWait && (level.tipHelper?.isRinging || !level.showsHow)) return undefined;
    if (!isToWait && lonely++ > GIVES_UP_AFTER)
      return level.tipHelper?.isFailTips ? undefined : `the tip shows no way: ${text}`;
    await pass(isToWait ? 0.3 : 1);
  }
  if (!room.outcome()) return 'the tips never end';
  return undefined;
}

/**
 * Plays a level with tips, after some deeds of his own. He must win, unless he was told of a mistake that he had made himself.
 * A revive must help.
 */
export async function askForTips(level: number, ownDeeds: number): Promise<Report> {
  const problems = newWorld(level);
  const steps: string[] = [];
  try {
    const room = await openLevel(level);
    await isReady(room);
    for (let i = 0; i < ownDeeds && (await isReady(room)); i++) {
      const deed = ownDeed(room);
      if (!deed) break;
      steps.push(`tries: ${told(deed)}`);
      await act(room, deed);
    }
    await isReady(room);
    const { mistakes, tipHelper, showsHow } = room.component;
    const isWarned = () => mistakes.made > 0 || tipHelper?.isFailTips || room.outcome() !== undefined;
    const wasWarned = ownDeeds > 0 && isWarned();
    let fault = room.outcome() ? undefined : await follow(room, steps);
    for (let i = 0; ownDeeds > 0 && !fault && i < MOST_REVIVES && room.outcome() === 'offered a revive'; i++) {
      steps.push('revive');
      await room.revive();
      fault = await follow(room, steps);
    }
    const isLost = room.outcome() === 'lost' || room.outcome() === 'offered a revive';
    if (isLost && showsHow && !(wasWarned && room.outcome() === 'lost'))
      fault = `whoever follows the tips is ${room.outcome()}: ${tipHelper?.show(1)}`;
    if (fault) problems.push(fault);
    room.leave();
    await pass(0.1);
  } catch (error) {
    problems.push((error as Error).message);
  }
  const name = ownDeeds > 0 ? 'stuck after deeds of his own' : 'stuck from the start';
  return { name, problem: problems.join('\n') || undefined, steps };
}
