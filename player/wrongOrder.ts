// Films a level, for `npm run photo`, as its walkthrough doesn't play it: with the last possible deed first, each time, and with
// every wrong choice.

import { assets } from '../engine/assets.ts';
import { boxHolds, distance } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { Sprite } from '../engine/sprite.ts';
import { ScrollView } from '../engine/widgets/index.ts';
import { hurdlesOn, type Move } from '../game/stagecraft/ways.ts';
import { type FilmSet, film, mark, type Photo, photograph, spokenIn } from './camera.ts';
import { findPlays } from './levels.ts';
import { drawnFiles } from './painter.ts';
import { quickHands as hands, newWorld } from './play.ts';
import { Player, type Step } from './player.ts';
import { openLevel, type Room } from './room.ts';
import { hindrance, onScreen, touchPlace } from './sight.ts';
import { act, type Deed, isReady, looks, placesFor, told, wayShown } from './stuck.ts';

const [MOST_PLAYS, MOST_DEEDS, MOST_VAIN, MOST_CHOICES, MOST_PHOTOS] = [12, 150, 4, 60, 24];
/** Places that are nearer to each other are the same, and larger things are the ground. */
const [SAME_PLACE, GROUND] = [70, 560];
/**
 * A choice is photographed after `ANSWER_SECONDS`, and not before its line has been there for `LISTENING_SECONDS`. All has come of
 * it after `WATCHED_SECONDS`.
 */
const [ANSWER_SECONDS, LISTENING_SECONDS, WATCHED_SECONDS] = [1.4, 0.5, 2.5];

/** Deeds that lead on now, in the order of the tips. Where no step has any, it is what the hand of a tip shows. */
function waysOn(room: Room): readonly Deed[] {
  const level = room.component;
  if (level.extraTip) return [level.extraTip];
  const ways = (level.tipHelper?.openSteps ?? []).flatMap(tip => level.wayTo(level.stepOf(tip)) ?? []);
  const open = ways.filter(way => way.thing.live && !way.waits);
  const shown = open.length > 0 ? undefined : wayShown(room);
  return shown?.thing.live ? [shown] : open;
}

/** Scrolls lists to the thing and its place. */
async function bringIntoSight({ thing, onto }: Deed, wait = hands.wait): Promise<void> {
  const isMoved = [thing, onto].map(node => node?.parent?.closest(ScrollView)?.show(node));
  if (isMoved.some(Boolean)) await wait(0.1);
}

/** Notes the steps of a walkthrough. */
class Scribe extends Player {
  readonly deeds: Step[] = [];

  protected override async make(step: Step, act: () => Promise<void>): Promise<void> {
    await act();
    this.deeds.push(step);
  }
}

/** All deeds of the walkthrough "win", for levels whose tips have no hand that leads to the end. */
async function deedsOf(level: number): Promise<readonly Step[]> {
  newWorld();
  const room = await openLevel(level);
  const scribe = new Scribe(room, hands);
  await (await findPlays(level))?.win?.(scribe);
  room.leave();
  return scribe.deeds;
}

/** Does the last of the deeds that lead on, each time. It learns from play to play which of them were in vain or lost. */
class LastFirst {
  readonly #known: readonly Step[] | undefined;
  readonly #bans = new Set<string>();
  #done: string[] = [];
  #vain = 0;
  /** The number of the first deed that the tips would have put off. */
  firstOther = 0;

  /** Without `known` deeds it does what tips show. */
  constructor(known?: readonly Step[]) {
    this.#known = known;
  }

  #waysIn(room: Room): readonly Deed[] {
    if (!this.#known) return waysOn(room);
    const all = room.level.all();
    const node = (name: unknown) => all.find(one => one.name === name && one.live);
    const there = this.#known.flatMap(({ gesture, ...step }): Deed[] => {
      const [thing, onto] = [node(step.thing), node(step.onto)];
      const isThere = thing && (typeof step.onto !== 'string' || onto) && hindrance(thing) === undefined;
      return isThere ? [{ gesture, thing, ...(onto && { onto }) }] : [];
    });
    const done = [...this.#done];
    const left = there.filter(deed => {
      const before = done.indexOf(told(deed));
      if (before >= 0) done.splice(before, 1);
      return before < 0;
    });
    return left.length > 0 ? left : there; // one of them came too early
  }

  begin(): void {
    [this.#done, this.#vain, this.firstOther] = [[], 0, 0];
  }
  #keyOf = (deed: Deed) => [...this.#done, told(deed)].join();

  /** Does one deed. False at the end, or where nothing is left to do. */
  async next(room: Room, set: Pick<FilmSet, 'hands' | 'tell'> = { hands, tell: async () => {} }): Promise<boolean> {
    let ways: readonly Deed[] = [];
    for (let i = 0; i < 40 && ways.length === 0 && (await isReady(room, set.hands)); i++) {
      ways = this.#waysIn(room).filter(way => !this.#bans.has(this.#keyOf(way)));
      if (ways.length === 0) await set.hands.wait(0.5);
    }
    const way = ways.at(-1);
    if (!way) return false;
    const [before, key] = [looks(room), this.#keyOf(way)];
    if (told(way) !== told(ways[0]!)) this.firstOther ||= this.#done.length + 1;
    if (this.#vain === 0) await set.tell(told(way));
    await bringIntoSight(way, set.hands.wait);
    await act(room, way, this.#vain, set.hands);
    await isReady(room, set.hands);
    const isChanged = looks(room) !== before;
    this.#vain = isChanged ? 0 : this.#vain + 1;
    if (isChanged) this.#done.push(told(way));
    if (this.#vain >= MOST_VAIN || (room.outcome() && room.outcome() !== 'won')) this.#bans.add(key);
    if (this.#vain >= MOST_VAIN) this.#vain = 0;
    return !room.outcome();
  }
}

/** What is seen on the screen, and what people wear and hold. */
export function thingsSeen({ level }: Room): ReadonlyMap<Node, string> {
  const isSign = ({ name, parent }: Node) => /talk|msg|tipHand|tipRing|word|glint/.test(`${name} ${parent?.name}`);
  const isSeen = (node: Node) => node.live && node.opacity > 0 && !isSign(node) && onScreen(node.worldMiddle);
  const things = level.all().filter(node => (node.get(Skeleton) || node.get(Sprite)) && isSeen(node));
  const worn = (node: Node) =>
    [...(node.get(Skeleton)?.look ?? [])].filter(([slot, alpha]) => alpha && !/^face/.test(slot));
  return new Map(things.map(node => [node, `${node.name} ${node.get(Sprite)?.frame?.texture.address} ${worn(node)}`]));
}

const isSamePlace = (one: Node, other: Node) => distance(one.worldMiddle, other.worldMiddle) < SAME_PLACE;
const isOnPlace = (place: Node, other: Node) =>
  isSamePlace(place, other) || boxHolds(place.worldBox(), other.worldMiddle);

/** All wrong deeds that are possible now: on things that can be touched, and on the other cards of a list. */
function choicesIn(room: Room): readonly Deed[] {
  const level = room.component;
  const leadsOn = (move: Move) => hurdlesOn(move) === 0 && (move.step !== undefined || move.brings.length > 0);
  const right: readonly Deed[] = [...waysOn(room), ...level.doable().filter(leadsOn)];
  const isRight = ({ thing, onto }: Deed) =>
    right.some(way => way.thing === thing && (!onto || !way.onto || isOnPlace(onto, way.onto)));
  const kindOf = ({ name }: Node) => name.replaceAll(/\d+/g, '');
  const alike = (thing: Node) =>
    [...(thing.parent?.closest(ScrollView)?.content.all() ?? [])].filter(one => kindOf(one) === kindOf(thing));
  const onCards = right.flatMap(({ thing, gesture }) => alike(thing).map((one): Deed => ({ gesture, thing: one })));
  const gestureOn = (thing: Node) => level.gestureOn(thing) ?? (thing.child('move') ? 'carry' : 'tap');
  const touched = room.level.all().filter(thing => thing.hears('touchStart'));
  const wanted = right.flatMap(({ onto }) => (onto?.live ? onto : []));
  const onto = (deed: Deed): readonly Deed[] => {
    const all = deed.gesture === 'carry' ? [...wanted, ...placesFor(room, deed.thing)] : [];
    const places = all.filter((one, i) => !all.slice(0, i).some(other => isSamePlace(one, other)));
    return deed.gesture === 'carry' ? places.map(place => ({ ...deed, onto: place })) : [deed];
  };
  return [...onCards, ...touched.map((thing): Deed => ({ gesture: gestureOn(thing), thing }))]
    .filter(({ thing }) => thing.live && thing.width < GROUND && (touchPlace(thing) || thing.closest(ScrollView)))
    .flatMap(onto)
    .filter(deed => !isRight(deed));
}

class Choices {
  /** Photos of choices that show or say something new. */
  readonly photos: Photo[] = [];
  /** The words that were said, and the choices that they answered. */
  readonly told = new Map<string, string[]>();
  readonly #tried = new Set<string>();
  /** How often each thing and place was chosen: the least come first. */
  readonly #times = new Map<Node['name'], number>();
  #timesOf = ({ thing, onto }: Deed) =>
    [thing, onto].reduce((sum, one) => sum + (this.#times.get(one?.name ?? '') ?? 0), 0);

  #keyOf(deed: Deed): string {
    const words = [...deed.thing.all()].flatMap(node => (node.live && node.get(Label)?.text) || []);
    return [told(deed), ...words.slice(0, 1)].join(' ');
  }

  /** Makes a choice that is new. False where none is left. */
  async next(room: Room): Promise<boolean> {
    for (let i = 0; i < 50 && spokenIn(room.level); i++) await hands.wait(0.1);
    if (this.#tried.size >= MOST_CHOICES || !(await isReady(room))) return false;
    const fresh = choicesIn(room).filter(one => !this.#tried.has(this.#keyOf(one)));
    const deed = fresh.toSorted((one, other) => this.#timesOf(one) - this.#timesOf(other))[0];
    if (!deed) return false;
    for (const node of [deed.thing, deed.onto])
      if (node) this.#times.set(node.name, (this.#times.get(node.name) ?? 0) + 1);
    const key = this.#keyOf(deed);
    this.#tried.add(key);
    await this.#make(room, deed, key);
    return true;
  }

  async #make(room: Room, deed: Deed, key: string): Promise<void> {
    await bringIntoSight(deed);
    const { tipHelper, mistakes } = room.component;
    const progress = () => `${tipHelper?.delete_ids.length} ${mistakes.made}`;
    const [before, done] = [thingsSeen(room), progress()];
    const marks = [touchPlace(deed.thing), deed.onto?.worldMiddle].map(place => (place ? mark(place) : '')).join('');
    const words: string[] = [];
    let photo: Photo | undefined;
    let [line, heard, time] = ['', 0, 0];
    const wait = async (seconds: number) => {
      await hands.wait(seconds);
      const now = (spokenIn(room.level) ?? '').replaceAll('\n', '');
      [time, heard] = [time + seconds, now === line ? heard + seconds : 0];
      if (now && now !== line) words.push(now);
      line = now;
      if (photo || room.outcome() || time < ANSWER_SECONDS || (line && heard < LISTENING_SECONDS)) return;
      const isNew = words.length > 0 && !this.told.has(words.join(' / '));
      if (isNew || [...thingsSeen(room).values()].join() !== [...before.values()].join())
        photo = await photograph(key, marks);
    };
    await act(room, deed, 0, { ...hands, wait });
    while (time < WATCHED_SECONDS) await wait(0.1);
    await isReady(room, { ...hands, wait });
    if (room.outcome()) return;
    const now = thingsSeen(room);
    const gone = [...before.keys()].filter(node => node.get(Skeleton) && !now.has(node)).map(({ name }) => name);
    if (gone.length > 0 && done === progress()) {
      words.push(`✗ gone: ${gone}`);
      photo = await photograph(`${key}, gone: ${gone}`, marks);
    }
    this.told.set(words.join(' / '), [...(this.told.get(words.join(' / ')) ?? []), key]);
    if (photo && this.photos.length < MOST_PHOTOS) this.photos.push(photo);
  }
}

/** Plays a level until it is won, and does something else `meanwhile`, before each deed. */
async function playOn(level: number, player: LastFirst, meanwhile = async (_room: Room) => {}): Promise<void> {
  for (let plays = 0, isWon = false; !isWon; plays++) {
    if (plays === MOST_PLAYS) throw new Error(`${level} is never won by the last deed first`);
    const problems = newWorld();
    assets.files = drawnFiles();
    const room = await openLevel(level);
    player.begin();
    let deeds = 0;
    do await meanwhile(room);
    while (deeds++ < MOST_DEEDS && (await player.next(room)));
    isWon = room.outcome() === 'won';
    room.leave();
    if (problems.length > 0) throw new Error(problems.join('\n'));
  }
}

/** Films a level that is won in another order, from the first deed on that the usual order has later. */
export async function filmLastFirst(level: number): ReturnType<typeof film> {
  let player = new LastFirst();
  try {
    await playOn(level, player).catch(async () => {
      player = new LastFirst(await deedsOf(level));
      await playOn(level, player);
    });
  } catch (error) {
    return { photos: [], problem: (error as Error).message };
  }
  const from = player.firstOther;
  player.begin();
  const playAgain = async (_: unknown, { room, ...set }: FilmSet) => {
    while (await player.next(room, set));
  };
  return from > 0 ? film(level, playAgain, from) : { photos: [] };
}

/** Makes each wrong choice once. Those that end the level are not filmed. */
export async function filmChoices(level: number): Promise<Choices> {
  const choices = new Choices();
  const chooseAll = async (room: Room) => {
    while (await choices.next(room)) if (room.outcome() === 'offered a revive') await room.revive();
  };
  await playOn(level, new LastFirst(), chooseAll).catch(async () => {
    const byHeart = new LastFirst(await deedsOf(level));
    await playOn(level, byHeart, chooseAll).catch(error => choices.told.set(`✗ ${error.message}`, []));
  });
  return choices;
}
