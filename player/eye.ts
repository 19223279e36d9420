// Plays a level as somebody who knows nothing about it: touches places, and sees what comes of it.

import { assets } from '../engine/assets.ts';
import type { Point } from '../engine/geometry.ts';
import { DESIGN, stage } from '../engine/stage.ts';
import type { TipGiver } from '../game/screens/play/gameView_tips.ts';
import { sceneOf } from '../workshop/levels.ts';
import { CAPTION, GAP, type Photo, pagesOf, photograph, SCALE, spokenIn } from './camera.ts';
import { drawnFiles } from './painter.ts';
import { newWorld, quickHands } from './play.ts';
import { openLevel, type Room } from './room.ts';

/** A level is watched until it has been quiet for so long, and never longer than the last number says. */
const [QUIET_SECONDS, WATCHED_SECONDS] = [1.5, 15];
/** When a line is photographed, and what a touch does at once. */
const [LISTENING_SECONDS, ANSWER_SECONDS] = [0.4, 0.6];
const LOOK_SECONDS = 0.1;
const DRAG_STEPS = 8;
const PHOTOS = 4;
const END = ' …';

export class Eye {
  readonly #problems: string[];
  readonly #room: Room;
  #photos: Photo[] = [];
  #news: string[] = [];
  #isBlind = false;
  #isHurried = false;

  private constructor(room: Room, problems: string[]) {
    this.#room = room;
    this.#problems = problems;
  }

  static async open(level: number): Promise<Eye> {
    const scene = await sceneOf(level);
    if (!scene) throw new Error(`there is no level ${level}`);
    const problems = newWorld();
    assets.files = drawnFiles();
    const eye = new Eye(await openLevel(level), problems);
    eye.#news.push(`${scene.name}`);
    await eye.#watch('the opening');
    return eye;
  }

  /** Does deeds without looking. */
  async repeat(deeds: readonly string[]): Promise<void> {
    this.#isBlind = true;
    for (const deed of deeds) await this.does(deed);
    this.#isBlind = false;
    this.#photos = [];
    this.#news = [];
  }

  async does(deed: string): Promise<void> {
    this.#news.push(`${deed}:`);
    const [what = '', ...numbers] = deed.split(' ');
    const values = numbers.map(Number);
    if (what === 'wait') return this.#watch(deed, values[0] ?? WATCHED_SECONDS);
    const isHurried = this.#isHurried;
    this.#isHurried = what === 'quick';
    if (this.#isHurried) return;
    if (what === 'tip') this.#askForTip();
    else if (what === 'revive') await this.#room.revive();
    else {
      const [from, to] = [place(values), place(values.slice(2))];
      if (what === 'tap') await touch(from);
      else if (what === 'hold') await touch(from, values[2] ?? 2);
      else if (what === 'double') {
        await touch(from);
        await quickHands.wait(0.1);
        await touch(from);
      } else if (what === 'drag' || what === 'swipe') await draw(from, to, values[4]);
      else throw new Error(`nobody can "${what}", only tap, double, hold, drag, swipe, wait, quick, tip and revive`);
    }
    await this.#watch(deed, isHurried ? LISTENING_SECONDS : undefined);
  }

  #askForTip(): void {
    for (const part of this.#room.level.components as readonly TipGiver[]) {
      const tip = part.func_getTips?.();
      if (tip) this.#news.push(`tip: ${tip}`);
      else part.func_tips?.();
    }
  }

  /** Photographs each line, and the moment when nothing more comes. */
  async #watch(caption: string, seconds?: number): Promise<void> {
    const isAt = (moment: number, time: number) => Math.abs(time - moment) < LOOK_SECONDS / 2;
    let [line, heard, quiet, shot] = ['', 0, 0, 0];
    for (let time = LOOK_SECONDS; time <= (seconds ?? WATCHED_SECONDS); time += LOOK_SECONDS) {
      await quickHands.wait(LOOK_SECONDS);
      const now = spokenIn(this.#room.level) ?? '';
      heard = now === line ? heard + LOOK_SECONDS : 0;
      line = now;
      if (now && isAt(LISTENING_SECONDS, heard)) {
        this.#news.push(`“${now.replaceAll('\n', ' ')}”`);
        await this.#shoot(`${caption}: ${now}`);
        shot++;
      } else if (!now && shot === 0 && isAt(ANSWER_SECONDS, time)) await this.#shoot(caption);
      quiet = now || this.#room.component.takesTouches === false ? 0 : quiet + LOOK_SECONDS;
      if (seconds === undefined && (quiet >= QUIET_SECONDS || this.#room.outcome())) break;
    }
    const outcome = this.#room.outcome();
    if (outcome) this.#news.push(outcome);
    await this.#shoot(`${caption}${END}`);
    if (this.#problems.length > 0) throw new Error(this.#problems.join('\n'));
  }

  async #shoot(caption: string): Promise<void> {
    if (!this.#isBlind) this.#photos.push(await photograph(caption));
  }

  /** What there is to tell since the last look. */
  news(): readonly string[] {
    return this.#news;
  }

  /** What was seen, on one page that is read without being made smaller: how each deed ended, then what came before. */
  page(): Promise<Uint8Array> {
    const isEnd = ({ caption }: Photo) => caption.endsWith(END);
    const best = [...this.#photos.filter(isEnd).reverse(), ...this.#photos.filter(photo => !isEnd(photo)).reverse()];
    const chosen = new Set(best.slice(0, PHOTOS));
    return pagesOf(
      this.#photos.filter(photo => chosen.has(photo)),
      PHOTOS,
      1,
    )[0]!;
  }
}

/** A place on a page, on the screen. */
function place([x = 0, y = 0]: readonly number[]): Point {
  const [wide, high] = [DESIGN.width * SCALE + GAP, DESIGN.height * SCALE + CAPTION];
  const [right, down] = [(x % wide) / SCALE - DESIGN.width / 2, ((y % high) - CAPTION) / SCALE - DESIGN.height / 2];
  return { x: stage.width / 2 + right, y: stage.height / 2 - down };
}

async function touch(at: Point, seconds = 0.05): Promise<void> {
  quickHands.down(at);
  await quickHands.wait(seconds);
  quickHands.up();
}

/** The finger stays where it ends for some seconds before it lets go. */
async function draw(from: Point, to: Point, seconds = 0.05): Promise<void> {
  quickHands.down(from);
  for (let i = 1; i <= DRAG_STEPS; i++) {
    await quickHands.wait(0.05);
    const share = i / DRAG_STEPS;
    quickHands.move({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
  }
  await quickHands.wait(seconds);
  quickHands.up();
}
