// Looks at the screen while a level is played, and complains of what can't be seen: covered faces, bubbles that point at nobody,
// people who stand in the air, and things that come and are hidden.

import { type Box, boxesMeet, boxUnder, middleOf } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { Sprite } from '../engine/sprite.ts';
import { runningTweens } from '../engine/tween.ts';
import { ScrollView } from '../engine/widgets/index.ts';
import { type Surroundings, tailEnd } from '../game/stagecraft/bubbles.ts';
import {
  boxOfWords,
  everybodyIsBehind,
  isBubble,
  type Sight,
  shareUnder,
  sightsIn,
  thingsToTouch,
  touchedThing,
} from '../game/stagecraft/sights.ts';
import { paperOf } from '../game/stagecraft/talk.ts';
import { isInSight, partsSeen } from './layers.ts';
import type { Hands } from './player.ts';
import type { Room } from './room.ts';
import { onScreen, touchPlace } from './sight.ts';
import { afloat } from './standing.ts';

/** A thing is hidden when this share of it lies under a bubble. */
const HIDDEN = 0.55;
/** The time between two looks, and how long a fault has to last. */
const [GLANCE_SECONDS, NOTICED_SECONDS] = [0.2, 0.8];
/** The same for faults that are `isLate`: people who point have looked round by then. */
const TURNED_SECONDS = 1.6;
/** Things that come under a cover, or from beside the screen, have to be seen after this time. */
const LATE_SECONDS = 3;
/** Smoke and the black cover have gone after this time. */
const PATIENCE_SECONDS = 1;
/** Of a level that is lost only the faults of its last seconds are told. */
const LAST_SECONDS = 3;
/**
 * The share of a face that may be covered, the share of a thing that must be on the screen, and the share of that which nothing
 * may hide.
 */
const [COVERED, ON_SCREEN, IN_SIGHT] = [0.2, 0.6, 0.1];

export interface Fault {
  /** The person or thing that is badly seen. */
  readonly who: string;
  readonly text: string;
  /** It has to last longer, as it may mend itself: people turn, or are on their way. */
  readonly isLate?: true;
  /** Worth telling, but the level passes. */
  readonly isNote?: true;
}
const percent = (share: number) => `${Math.round(share * 100)} %`;

const saidOn = (plate: Node) => plate.child('text')?.get(Label)?.text.replaceAll('\n', '');

/** All that no bubble may cover: faces, counters, clocks and the task. */
function toBeSeen(level: Node): Sight[] {
  const title = level.child('title');
  const words = title?.live && title.opacity > 0 ? title.get(Label) : undefined;
  const task = words ? [{ kind: 'count', node: title!, box: boxOfWords(words) } as const] : [];
  const sights = sightsIn(level).filter(({ kind, node, isOneOfMany }) => kind !== 'head' && !isOneOfMany && node.live);
  return [...sights, ...task];
}

/** Bubbles over faces, counters, clocks or the task. */
function underWords(level: Node, nodes: readonly Node[]): Fault[] {
  const plates = nodes.filter(node => isBubble(node) && node.live && node.opacity === 255);
  if (plates.length === 0) return [];
  const sights = toBeSeen(level);
  return plates.flatMap(plate => {
    const paper = paperOf(plate);
    return sights
      .filter(({ box }) => shareUnder(box, paper) >= COVERED)
      .filter(({ kind, node, box }) => kind !== 'face' || isInSight(node, middleOf(box), level))
      .map(({ kind, node: { name } }) => ({
        who: name,
        text: `“${saidOn(plate)}” lies over ${kind === 'face' ? 'the face of ' : ''}"${name}"`,
      }));
  });
}

/** A tail has to end so near to the speaker. */
const POINTS_AT = 80;
/** Larger pictures are the ground. */
const LARGEST_SPEAKER = 420;

/** Bubbles whose tail ends where nobody and nothing is. */
const pointingAtNobody = (level: Node, nodes: readonly Node[]): Fault[] =>
  nodes.flatMap(plate => {
    if (!plate.child('talkTail')?.live || plate.opacity < 255) return [];
    const { x, y } = tailEnd(plate);
    if (!onScreen({ x, y })) return []; // he has just left
    const around = { x: x - POINTS_AT, y: y - POINTS_AT, width: 2 * POINTS_AT, height: 2 * POINTS_AT };
    const isThere =
      sightsIn(level).some(({ box }) => boxesMeet(box, around)) ||
      nodes.some(node => {
        if (!node.live || node.opacity === 0 || node.isWithin(plate.parent!)) return false;
        const figure = node.get(Skeleton);
        if (!figure && !node.get(Sprite)?.frame) return false;
        const box = boxUnder(node.worldMatrix, node.box);
        return (figure !== undefined || box.width < LARGEST_SPEAKER) && boxesMeet(box, around);
      });
    return isThere
      ? []
      : [{ who: plate.name, text: `“${saidOn(plate)}” points at nobody`, isLate: true, isNote: true }];
  });

/** Bubbles without a tail, though the scene doesn't say that the voice comes from elsewhere. */
const withoutSpeaker = (level: Partial<Surroundings>, nodes: readonly Node[]): Fault[] =>
  nodes.flatMap(plate => {
    const tail = plate.child('talkTail');
    if (!tail || tail.active || !plate.live || plate.opacity < 255 || level.speakersIn?.(plate.name).length === 0)
      return [];
    return [{ who: plate.name, text: `“${saidOn(plate)}” is said by nobody`, isLate: true, isNote: true }];
  });

/** Bubbles over what was touched last, and over what can be touched next. */
function overThings(level: Node, { touchedAt, dropPlaces }: Partial<Surroundings>, nodes: readonly Node[]): Fault[] {
  const plates = nodes.filter(node => node.child('talkTail') && node.live && node.opacity === 255);
  if (plates.length === 0) return [];
  const things: { readonly who: string; readonly box: Box; readonly node?: Node }[] = thingsToTouch(
    level,
    dropPlaces,
  ).map(({ node, box }) => ({ who: node.name, box, node }));
  if (touchedAt) things.push({ who: 'what was touched last', box: touchedThing(level, touchedAt) });
  const isThere = (node: Node) => {
    const parts = partsSeen(node, level);
    return parts ? parts.seen > IN_SIGHT : touchPlace(node) !== undefined;
  };
  return plates.flatMap(plate => {
    const paper = paperOf(plate);
    return things
      .filter(({ node, box }) => shareUnder(box, paper) >= HIDDEN && (!node || isThere(node)))
      .map(({ who }) => ({
        who,
        text: `“${saidOn(plate)}” hides "${who}"`,
        isLate: true as const,
        isNote: true as const,
      }));
  });
}

/** People who point, offer or scold away from everybody. */
const pointingAway = (level: Node, nodes: readonly Node[]): Fault[] =>
  nodes.flatMap(node => {
    const figure = node.live && node.opacity === 255 ? node.get(Skeleton) : undefined;
    const act = figure?.current?.name ?? '';
    const aims = figure?.data?.animations[act]?.aims;
    return aims && everybodyIsBehind(node, figure.isTurned ? -aims : aims) && isInSight(node, node.worldMiddle, level)
      ? [{ who: node.name, text: `"${node.name}" does "${act}" with his back to everybody`, isLate: true }]
      : [];
  });

/** People who stand on nothing. */
const standingOnAir = (level: Node, nodes: readonly Node[]): Fault[] =>
  afloat(level, nodes).map(({ name }) => ({
    who: name,
    text: `"${name}" stands in the air`,
    isLate: true, // he may be on his way
  }));

/** Names of things that cues bring: "after_3", "new_3". */
const BROUGHT = /^(after|new)_/;
/** A thing is noticed when this share of it is seen. */
const NOTICEABLE = 0.05;

/** Things that a cue has brought and that nobody has seen yet. */
class Arrivals {
  readonly #known = new Set<Node>();
  readonly #seconds = new Map<Node, number>();
  readonly #pages = new Set<Node>();

  constructor(level: Node) {
    for (const node of level.all()) if (node.active) this.#known.add(node);
  }

  /** Returns those that have been there for a while without being seen. */
  look(level: Node, nodes: readonly Node[]): Fault[] {
    for (const node of nodes) {
      if (node.live && node.children.length > 0) this.#pages.add(node);
      if (!node.active || this.#known.has(node) || !BROUGHT.test(node.name)) continue;
      this.#known.add(node);
      this.#seconds.set(node, 0);
    }
    const faults: Fault[] = [];
    for (const [node, seconds] of this.#seconds) {
      const parts = node.live ? partsSeen(node, level) : undefined;
      const isSeen = parts ? parts.onScreen * parts.seen > NOTICEABLE : node.live;
      if (parts && parts.behind !== 'blackMask') this.#seconds.set(node, seconds + GLANCE_SECONDS);
      if (!isSeen && node.active && (!node.live || seconds < LATE_SECONDS)) continue; // its page may still come
      this.#seconds.delete(node);
      if (isSeen || !node.active) continue;
      const place = parts?.behind ? `behind "${parts.behind}"` : 'beside the screen';
      faults.push({ who: node.name, text: `"${node.name}" comes, and nobody sees it: it is ${place}` });
    }
    return faults;
  }

  /** Things that have come to a page that was never shown. */
  missing(): Fault[] {
    const waiting = [...this.#seconds.keys()].filter(node => node.valid && node.active && !node.live);
    const isGone = ({ parent }: Node): boolean =>
      parent !== undefined && (parent.active ? isGone(parent) : this.#pages.has(parent));
    return waiting
      .filter(node => !isGone(node))
      .map(({ name }) => ({
        who: name,
        text: `"${name}" comes, and nobody sees it: what it belongs to is hidden`,
      }));
  }
}

/** A line takes so long, after which what it has hidden may move. */
const SHORTLY_SECONDS = 3;

const isDrawn = (node: Node) => {
  const parts = node.all();
  return parts.some(one => one.get(Skeleton) || one.get(Sprite)?.frame) && !parts.some(one => one.get(Label));
};

/** Names of things that cues hide: "before_3", "old_3". */
const TAKEN = /^(before|old)_/;
const isTaken = ({ active, name, parent }: Node): boolean =>
  (!active && TAKEN.test(name)) || (parent !== undefined && isTaken(parent));

/** Things that should move, and that a cue has hidden shortly before. */
class Standstills {
  /** The look at which each thing was last seen. */
  readonly #seen = new Map<Node, number>();
  #looks = 0;
  #all: ReadonlySet<Node> = new Set();

  look(nodes: readonly Node[]): Fault[] {
    const waiting = [...runningTweens()].flatMap(([node, all]) =>
      !node.live && all.some(({ isToMove }) => isToMove) ? [node] : [],
    );
    const wasSeen = (node: Node) =>
      (this.#looks - (this.#seen.get(node) ?? -Infinity)) * GLANCE_SECONDS < SHORTLY_SECONDS;
    const isNew = (node: Node) => wasSeen(node) && isTaken(node) && isDrawn(node);
    this.#all = new Set(waiting.filter(node => this.#all.has(node) || isNew(node)));
    this.#looks++;
    for (const node of nodes) if (node.live && node.opacity > 0) this.#seen.set(node, this.#looks);
    return [...this.#all].map(({ name }) => ({
      who: name,
      text: `"${name}" should move, and nobody sees it: it is hidden`,
    }));
  }
}

const STEP = /^[\w-]+ (\S+)(?: onto (\S+))?/;

interface Watching {
  readonly hands: Required<Hands>;
  /** Looks at what the next step is about, once smoke and covers have gone. */
  onStep(step: string): Promise<void>;
  /** All faults for which the level fails. */
  faults(): Fault[];
  /** All faults with which it passes. */
  notes(): string[];
  /** The faults of the last seconds before the first loss. */
  lastFaults(): Fault[];
}

/** Begins to watch a level. The returned `hands` look at the screen while they let time pass: play with these. */
export function watch(
  { level, firstLoss, component }: Room,
  hands: Required<Hands>,
  onFault = (_: Fault) => {},
): Watching {
  const found = new Map<string, Fault>();
  /** How long a fault has been there without a break. */
  const seconds = new Map<string, number>();
  /** When each of them was last seen, until the level was lost. */
  const lastSeen = new Map<string, number>();
  const arrivals = new Arrivals(level);
  const standstills = new Standstills();
  let [now, sinceGlance] = [0, 0];
  const tell = (fault: Fault) => {
    if (!firstLoss()) lastSeen.set(fault.text, now);
    if (found.has(fault.text)) return;
    found.set(fault.text, fault);
    onFault(fault);
  };
  const glance = () => {
    const nodes = level.all();
    for (const fault of arrivals.look(level, nodes)) tell(fault);
    const faults = [
      ...underWords(level, nodes),
      ...pointingAway(level, nodes),
      ...standingOnAir(level, nodes),
      ...standstills.look(nodes),
      ...pointingAtNobody(level, nodes),
      ...withoutSpeaker((component ?? {}) as Partial<Surroundings>, nodes),
      ...overThings(level, (component ?? {}) as Partial<Surroundings>, nodes),
    ];
    const texts = new Set(faults.map(({ text }) => text));
    for (const text of seconds.keys()) if (!texts.has(text)) seconds.delete(text);
    for (const fault of faults) {
      const time = (seconds.get(fault.text) ?? 0) + GLANCE_SECONDS;
      seconds.set(fault.text, time);
      if (time >= (fault.isLate ? TURNED_SECONDS : NOTICED_SECONDS)) tell(fault);
    }
  };
  const wait = async (time: number) => {
    for (let left = time; left > 1e-9; left -= GLANCE_SECONDS) {
      const step = Math.min(left, GLANCE_SECONDS);
      await hands.wait(step);
      if (!firstLoss()) now += step;
      sinceGlance += step;
      if (sinceGlance < GLANCE_SECONDS - 1e-9) continue;
      sinceGlance = 0;
      glance();
    }
  };
  const onStep = async (step: string) => {
    let waited = 0;
    for (const [i, name] of (STEP.exec(step)?.slice(1) ?? []).entries()) {
      const thing = name ? level.all().find(node => node.name === name) : undefined;
      if (!thing?.live || thing.closest(ScrollView)) continue;
      const isPlace = i > 0; // what lies on it may be what matters
      let parts = partsSeen(thing, level);
      for (; parts && !isPlace && parts.seen < IN_SIGHT && waited < PATIENCE_SECONDS; waited += GLANCE_SECONDS) {
        await hands.wait(GLANCE_SECONDS);
        parts = partsSeen(thing, level);
      }
      if (!parts) continue;
      const { onScreen, seen, behind } = parts;
      if (onScreen < ON_SCREEN)
        tell({ who: name!, text: `"${name}" is cut off by the screen's edge: only ${percent(onScreen)} is there` });
      if (seen < IN_SIGHT && !isPlace)
        tell({ who: name!, text: `"${name}" is hidden behind "${behind}": only ${percent(seen)} is seen` });
    }
  };
  return {
    hands: { ...hands, wait },
    onStep,
    faults: () => [...[...found.values()].filter(({ isNote }) => !isNote), ...arrivals.missing()],
    notes: () => [...found.values()].flatMap(({ isNote, text }) => (isNote ? text : [])),
    lastFaults: () =>
      [...found.values()].filter(
        ({ text, isNote }) => !isNote && now - (lastSeen.get(text) ?? -LAST_SECONDS) < LAST_SECONDS,
      ),
  };
}

/** The faults that the scene doesn't name as `meant`. Also complains of names there without a fault. */
export function unmeant(
  faults: readonly Fault[],
  meant: readonly string[] = [],
  isWhole = true,
  field = 'badlySeen',
): string[] {
  const idle = isWhole ? meant.filter(name => !faults.some(({ who }) => who === name)) : [];
  return [
    ...faults.filter(({ who }) => !meant.includes(who)).map(({ text }) => text),
    ...idle.map(name => `its scene names "${name}" in ${field}, but there is nothing wrong with it`),
  ];
}
