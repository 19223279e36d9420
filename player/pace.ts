// The player who is revived three times in a row, and looks around each time: what moves for ever, such as a road, has to move as
// it did before the mistake.

import type { Node } from '../engine/node.ts';
import { runningTweens } from '../engine/tween.ts';
import { SHADOW } from '../game/stagecraft/Ground.ts';
import { newWorld, pass, quickHands, type Report } from './play.ts';
import { type Play, Player } from './player.ts';
import { openLevel, type Room } from './room.ts';

const REVIVES = 3;
/** After a revive somebody may still be on his way back. Then the player looks around. */
const [SETTLE_SECONDS, LOOK_SECONDS] = [2.5, 4];
const FRAME_SECONDS = 1 / 30;
/** The time before a mistake that he remembers, and the least that he must have seen of it. */
const [MEMORY_FRAMES, LEAST_FRAMES] = [180, 60];
/** What moves in this share of all frames moves for ever. */
const ALWAYS = 0.75;
/** This share of all steps is no larger than the pace. The others may be jumps back to the start. */
const NO_JUMPS = 0.8;
/** Nobody notices a pace that is less than so many times as fast, or as slow. */
const NOTICED = 1.4;

const WAYS = ['moves', 'turns', 'grows', 'fades'] as const;
const stateOf = ({ x, y, angle, scaleX, scaleY, opacity }: Node) => [[x, y], [angle], [scaleX, scaleY], [opacity]];
type State = ReturnType<typeof stateOf>;
const stepsBetween = (one: State, other: State) =>
  one.map((values, way) => Math.hypot(...values.map((value, i) => value - other[way]![i]!)));

/** How far each node has gone in one frame, in each of the `WAYS`. */
type Frame = ReadonlyMap<Node, readonly number[]>;

/** How fast a node moves in one of the `WAYS`: 0 unless it moves for ever. */
function paceOf(node: Node, way: number, frames: readonly Frame[]): number {
  const steps = frames.flatMap(frame => frame.get(node)?.[way] || []).sort((a, b) => a - b);
  return steps.length < ALWAYS * frames.length ? 0 : steps[Math.floor(NO_JUMPS * steps.length)]!;
}

/** Thrown when he has seen enough. */
const ENOUGH = new Error();

class RevivedPlayer extends Player {
  readonly faults = new Map<string, string>();
  #states: ReadonlyMap<Node, State> = new Map();
  /** The last frames. */
  #frames: readonly Frame[] = [];
  /** The last ones before the moment to which the revive leads. */
  #before: readonly Frame[] = [];
  /** Leads back there once more. */
  #goBack = () => {};

  constructor(room: Room) {
    const wait = async (seconds: number) => {
      for (let left = seconds; left > 1e-9; left -= FRAME_SECONDS) {
        await pass(FRAME_SECONDS);
        this.#look();
      }
    };
    super(room, { ...quickHands, wait });
    const { component } = room;
    const { mistakes } = component;
    const begins = mistakes.begins.bind(mistakes);
    mistakes.begins = (goBack, isStep) => {
      const frames = this.#frames;
      begins(() => {
        goBack();
        [this.#before, this.#goBack] = [frames, component.moment()];
      }, isStep);
    };
  }

  #look(): void {
    const states = new Map<Node, State>();
    const frame = new Map<Node, readonly number[]>();
    const movements = runningTweens();
    for (const node of this.room.level.allLive()) {
      if (node.name === SHADOW) continue; // it lies under one thing now, and under another then
      const state = stateOf(node);
      states.set(node, state);
      const steps = stepsBetween(state, this.#states.get(node) ?? state);
      const willArrive = movements.get(node)?.some(movement => !movement.isEndless);
      if (!willArrive && steps.some(step => step > 0)) frame.set(node, steps);
    }
    this.#states = states;
    this.#frames = [...this.#frames, frame].slice(-MEMORY_FRAMES);
  }

  override async revive(): Promise<void> {
    await super.revive();
    for (let revives = 1; revives <= REVIVES && this.#before.length >= LEAST_FRAMES; revives++) {
      if (revives > 1) await this.#reviveAgain();
      await this.wait(SETTLE_SECONDS);
      this.#frames = [];
      await this.wait(LOOK_SECONDS);
      this.#compare(revives === 1 ? 'a revive' : `${revives} revives in a row`);
    }
    throw ENOUGH;
  }

  /** The same mistake would lead back to the same moment. */
  async #reviveAgain(): Promise<void> {
    await this.free();
    if (this.room.outcome() === 'offered a revive') return super.revive(); // who only looks may lose, too
    if (this.isOver) throw ENOUGH;
    const { component } = this.room;
    this.#goBack();
    this.#goBack = component.moment();
    component.resume();
  }

  #compare(what: string): void {
    for (const node of new Set(this.#before.flatMap(frame => [...frame.keys()]))) {
      if (!node.live) continue;
      for (const [way, moves] of WAYS.entries()) {
        const before = paceOf(node, way, this.#before);
        const deed = `"${node.name}" ${moves}`;
        if (before === 0 || this.faults.has(deed)) continue;
        const times = paceOf(node, way, this.#frames) / before;
        if (times < 1 / NOTICED || times > NOTICED)
          this.faults.set(deed, `after ${what} ${deed} ${times.toFixed(1)} times as fast as before`);
      }
    }
  }
}

/** Plays a walkthrough that loses, up to its revive. Returns nothing where the level never offers one. */
export async function reviveOften(level: number, lose: Play): Promise<Report | undefined> {
  const problems = newWorld();
  const room = await openLevel(level);
  const player = new RevivedPlayer(room);
  const { back } = room.component.mistakes.rule;
  try {
    if (back) await lose(player as never);
    if (back && (await player.outcome()) === 'offered a revive') await player.revive();
  } catch (error) {
    if (error !== ENOUGH) problems.push((error as Error).message);
  }
  room.leave();
  await pass(0.1);
  problems.push(...player.faults.values());
  return back && { name: 'revived again and again', problem: problems.join('\n') || undefined, steps: player.steps };
}
