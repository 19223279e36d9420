// Plays one walkthrough of a level without a screen, as fast as the machine can, and reports all that is wrong with it.

import { assets } from '../engine/assets.ts';
import { clock } from '../engine/clock.ts';
import { onError, tell } from '../engine/errors.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { findComponentsWith } from '../engine/prefab.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { stage } from '../engine/stage.ts';
import { fingers } from '../engine/touch.ts';
import { levelEvents } from '../game/common/levelEvents.ts';
import { followed } from '../game/stagecraft/cues.ts';
import { sceneOf } from '../workshop/levels.ts';
import { quickFiles } from '../workshop/quick.ts';
import { watchLoss } from './loss.ts';
import { findModule } from './modules.ts';
import { type Hands, type Play, Player } from './player.ts';
import { openLevel, type Room } from './room.ts';
import { unmeant, watch } from './seen.ts';
import { tooSmall } from './sight.ts';
import { emptyWorld, finger } from './world.ts';

export interface Report {
  /** The walkthrough's name, "win" or "lose…", or the kind of player. */
  readonly name: string;
  /** Nothing if all is well. */
  readonly problem?: string | undefined;
  readonly steps?: readonly string[];
  /** What could be better, though the level passes. */
  readonly notes?: readonly string[];
  /** The lines that were said, and all other cues (`cues.ts`). */
  readonly heard?: ReadonlySet<string>;
  /** Whether the level was lost at the mistake that its row `loses` names. */
  readonly losesByRule?: boolean;
  /** The time of the game, and not that of the machine. */
  readonly seconds?: number;
}

// Levels tell their stories in promises; what fails there belongs to the level that is played.
process.on('unhandledRejection', tell);

const FRAME = 1 / 30;
/** After the end, a finger goes on tapping for so long. */
const AFTERMATH_SECONDS = 2;

/** Lets one frame pass, and before it all files arrive that are on their way. */
export async function frame(seconds = FRAME): Promise<void> {
  while (assets.loading > 0) await new Promise(setImmediate); // only then: it takes as long as the frame itself
  stage.step(seconds);
  await promisesKept();
}
/** Resolves when all promises have gone as far as they can. */
export const promisesKept = () => new Promise(resolve => process.nextTick(resolve));

/** Lets so much time of the game pass. */
export async function pass(seconds: number): Promise<void> {
  for (let left = seconds; left > 1e-9; left -= FRAME) await frame();
  await new Promise(setImmediate); // only then does Node tell of promises that nobody awaits and that have failed
}

/** The shorter distance between the two fingers of a pinch, and the steps of their way. */
const [PINCH_UNITS, PINCH_STEPS] = [120, 8];

/** The hands of all players in Node: time passes as fast as the machine can. */
export const quickHands: Required<Hands> = {
  ...finger,
  wait: pass,
  async pinch(around, factor) {
    const [first, last] = factor > 1 ? [PINCH_UNITS, PINCH_UNITS * factor] : [PINCH_UNITS / factor, PINCH_UNITS];
    const at = (apart: number, finger: number) => ({ x: around.x + (finger - 0.5) * apart, y: around.y });
    for (const finger of [0, 1]) fingers.start(stage.root, finger, at(first, finger));
    for (let i = 1; i <= PINCH_STEPS; i++) {
      await this.wait(0.05);
      for (const finger of [0, 1]) fingers.move(finger, at(first + ((last - first) * i) / PINCH_STEPS, finger));
    }
    for (const finger of [0, 1]) fingers.end(finger);
  },
};

/** Begins anew for the next level. Returns the list to which all errors are added from now on. */
export function newWorld(chance = 1): string[] {
  const problems: string[] = [];
  emptyWorld(chance);
  assets.files = quickFiles();
  const { sound } = assets.files;
  assets.files.sound = address =>
    sound(address).catch(error => {
      const name = address.replace(/^.*_|\.\w+$/g, '');
      problems.push(
        `there is no sound "${name}": a level's own ones stand in the \`sounds\` of its scene (${address})`,
      );
      throw error;
    });
  findComponentsWith(findModule);
  onError(error => problems.push(error instanceof Error ? (error.stack ?? error.message) : String(error)));
  Skeleton.unknown = (figure, animation) => problems.push(`"${figure.node.name}" has no animation "${animation}"`);
  levelEvents.on('game_asset_download_fail', () => problems.push('a file of the level cannot be had'));
  return problems;
}

/** Leaves a level that has ended. It must take no more touches, and leave nothing behind. */
async function leave(room: Room, problems: string[]): Promise<void> {
  const results = room.results();
  const places = [0.2, 0.5, 0.8].flatMap(x =>
    [0.2, 0.4, 0.6, 0.8].map(y => ({ x: x * stage.width, y: y * stage.height })),
  );
  for (const place of places) {
    quickHands.down(place);
    await pass(AFTERMATH_SECONDS / places.length);
    quickHands.up();
  }
  if (room.results() !== results) problems.push('the level ended a second time');
  room.leave();
  levelEvents.off('game_asset_download_fail');
  await pass(0.1);
  const left = Object.entries(stage.alive()).filter(([, count]) => count > 0);
  if (left.length > 0)
    problems.push(`the level leaves behind: ${left.map(([what, count]) => `${count} ${what}`).join(', ')}`);
}

/**
 * Complains when the level asks for a name that two nodes share, as it may get the wrong one. Two inside each other are allowed:
 * the inner one counts.
 */
function watchNames({ level, component }: Room, problems: string[]): void {
  const outer = new Map<string, Node>();
  const doubles = new Set<string>();
  for (const node of level.all()) {
    const first = outer.get(node.name);
    if (!first) outer.set(node.name, node);
    else if (!node.isWithin(first)) doubles.add(node.name);
  }
  const named = component.named.bind(component);
  component.named = name => {
    if (doubles.delete(name))
      problems.push(`two nodes are called "${name}", and the level asks for one: rename the other`);
    return named(name);
  };
}

/** Collects the lines that are said in a level. Complains about those after its end. */
function listen({ component }: Room, problems: string[]): Set<string> {
  const heard = new Set<string>();
  const follow = component.follow.bind(component);
  component.follow = cue => {
    heard.add(cue);
    follow(cue);
  };
  const hear = component.hear.bind(component);
  component.hear = line => {
    if (component.isEnd && component.table.lines?.[line]) problems.push(`"${line}" is said after the level has ended`);
    hear(line);
  };
  return heard;
}

/** Complains when a touch finishes a step and is answered as one in vain. */
function watchRefusals({ component }: Room, steps: readonly string[], problems: string[]): Required<Hands> {
  const stepsDone = () => component.tipHelper?.delete_ids.length ?? 0;
  let before = 0;
  const refuse = component.refuse.bind(component);
  component.refuse = (...touch) => {
    if (stepsDone() > before)
      problems.push(`"${steps.at(-1)}" finishes a step and is refused as well: what it does calls answered()`);
    refuse(...touch);
  };
  const down = (place: Point) => {
    before = stepsDone();
    return quickHands.down(place);
  };
  return { ...quickHands, down };
}

/** Plays a walkthrough of a level. One called "lose…" has to lose, and to win after a revive. All others have to win. */
export async function playThrough(level: number, name: string, play: Play): Promise<Report> {
  const problems = newWorld();
  const begun = clock.now();
  const notes = new Set<string>();
  let steps: readonly string[] = [];
  let losesByRule = false;
  let heard = new Set<string>();
  try {
    const room = await openLevel(level);
    watchNames(room, problems);
    heard = listen(room, problems);
    const touched: string[] = [];
    steps = touched;
    const watching = watch(room, watchRefusals(room, touched, problems));
    const player = new Player(room, watching.hands, async step => {
      touched.push(step);
      if (!name.startsWith('lose')) await watching.onStep(step);
      for (const note of tooSmall(room.level)) notes.add(note);
    });
    const isLostByRule = watchLoss(room);
    await play(player as never);
    const outcome = await player.outcome();
    for (const cue of followed(room.component.dict)) heard.add(cue);
    losesByRule = isLostByRule();
    const loses = name.startsWith('lose');
    if (!loses && outcome !== 'won') problems.push(`the level is ${outcome}`);
    if (loses && !room.firstLoss()) problems.push('nothing was lost');
    if (loses && steps.includes('revive') && outcome !== 'won') problems.push(`after the last revive it is ${outcome}`);
    const scene = await sceneOf(level);
    for (const note of watching.notes()) notes.add(note);
    const seen = loses ? watching.lastFaults() : watching.faults();
    problems.push(...unmeant(seen, scene?.badlySeen, name === 'win'));
    const rule = scene?.loses;
    const meant = rule?.back && !name.startsWith('loseForGood') ? 'offered a revive' : 'lost';
    if (loses && rule && room.firstLoss() && room.firstLoss() !== meant)
      problems.push(`by its scene the level would be ${meant}, but it was ${room.firstLoss()}`);
    await leave(room, problems);
  } catch (error) {
    problems.push((error as Error).message);
  }
  const seconds = Math.round((clock.now() - begun) / 100) / 10;
  return { name, problem: problems.join('\n') || undefined, steps, notes: [...notes], heard, losesByRule, seconds };
}
