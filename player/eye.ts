// Lets somebody play a level by pictures alone, for `npm run eye`: he says what to touch, and sees what comes of it.

import { assets } from '../engine/assets.ts';
import type { Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { DESIGN, stage } from '../engine/stage.ts';
import { takersAt } from '../engine/touch.ts';
import type { TipGiver } from '../game/screens/play/gameView_tips.ts';
import { heldIn } from '../game/stagecraft/inHand.ts';
import { isBubble } from '../game/stagecraft/sights.ts';
import { sceneOf } from '../workshop/levels.ts';
import { CAPTION, GAP, mark, type Photo, pagesOf, photograph, SCALE, spokenIn } from './camera.ts';
import { drawnFiles } from './painter.ts';
import { newWorld, quickHands } from './play.ts';
import { openLevel, type Room } from './room.ts';
import { onScreen } from './sight.ts';

/** All that he can do, with examples. A place is two numbers, read off the last picture, or words that are seen there. */
export const DEEDS = {
  tap: 'tap 180 400',
  double: 'double 180 400',
  hold: 'hold 180 400 2 (seconds)',
  swipe: 'swipe 60 580 up (or down, left, right)',
  drag: 'drag 60 580 200 300, and 3 behind it keeps the finger down there for so many seconds',
  draw: 'draw 170 390 185 405 215 370 (one line through all of these; "/" lifts the finger: draw 100 100 140 140 / 140 100 100 140)',
  pinch: 'pinch 180 300 2 (makes a picture that can be zoomed twice as large; 0.5 half)',
  wait: 'wait 3 (seconds; without them until all is quiet)',
  quick: 'quick tap 180 400 (does not watch until all is quiet: for walls and runners)',
  look: 'look (one large picture)',
  tip: 'tip',
  revive: 'revive',
} as const;
type Verb = keyof typeof DEEDS;
const isVerb = (word: string): word is Verb => Object.hasOwn(DEEDS, word);

/** Takes a line apart: "tap 180 400 wait 3" are two deeds. */
export function deedsIn(words: readonly string[]): string[] {
  const deeds: string[] = [];
  for (const word of words)
    if (isVerb(word) && deeds.at(-1) !== 'quick') deeds.push(word);
    else if (deeds.length === 0)
      throw new Error(`nobody can "${word}", only ${Object.keys(DEEDS).join(', ')} and back`);
    else deeds.push(`${deeds.pop()} ${word}`);
  return deeds;
}

const WAYS: Readonly<Record<string, Point>> = {
  up: { x: 0, y: 1 },
  down: { x: 0, y: -1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
};
const SWIPE_UNITS = 200;

/** The level is watched until it has been quiet for `QUIET_SECONDS`, but no longer than `WATCHED_SECONDS`. */
const [QUIET_SECONDS, WATCHED_SECONDS] = [1.5, 15];
/** A line is photographed when it has been there for `LISTENING_SECONDS`, and a touch without one after `ANSWER_SECONDS`. */
const [LISTENING_SECONDS, ANSWER_SECONDS] = [0.4, 0.6];
const LOOK_SECONDS = 0.1;
/** What comes to the player and passes by: walls, and what falls in a run. He sees it for `SEEN_SECONDS`, then it is his turn. */
const COMERS = ['wall', 'itemLayout'];
const SEEN_SECONDS = 1;
const DRAG_STEPS = 8;
const PHOTOS = 4;
const END = ' …';
const HELD = ': in the hand';
const LARGE = 2 * SCALE;
const RULER = 50;

const oneLine = (text: string) => text.replaceAll('\n', ' ');

export class Eye {
  readonly #problems: string[];
  readonly #room: Room;
  #photos: Photo[] = [];
  #large: Photo | undefined;
  #news: string[] = [];
  #touched: readonly Point[] = [];
  #isBlind = false;
  /** How long something has been coming, and where it was at the last look. */
  #comesFor = 0;
  #heights = '';

  private constructor(room: Room, problems: string[]) {
    this.#room = room;
    this.#problems = problems;
  }

  static async open(level: number): Promise<Eye> {
    const scene = await sceneOf(level);
    if (!scene) throw new Error(`there is no level ${level}`);
    const problems = newWorld(level);
    assets.files = drawnFiles();
    const eye = new Eye(await openLevel(level), problems);
    eye.#news.push(`${scene.name}`);
    await eye.#watch('the opening');
    return eye;
  }

  /** Does these deeds again, without photographs. */
  async repeat(deeds: readonly string[]): Promise<void> {
    this.#isBlind = true;
    for (const deed of deeds) await this.does(deed);
    this.#isBlind = false;
    this.#photos = [];
    this.#news = [];
  }

  async does(deed: string): Promise<void> {
    this.#news.push(`${deed}:`);
    const isHurried = deed.startsWith('quick ');
    const [verb = '', ...words] = (isHurried ? deed.slice('quick '.length) : deed).split(' ');
    this.#touched = [];
    if (verb === 'wait') return this.#watch(deed, words[0] === undefined ? undefined : Number(words[0]));
    if (verb === 'look') return this.#lookClosely();
    if (verb === 'tip') this.#askForTip();
    else if (verb === 'revive') await this.#room.revive();
    else await this.#touch(verb, words);
    await this.#watch(deed, isHurried ? LISTENING_SECONDS : undefined);
  }

  async #touch(verb: string, words: readonly string[]): Promise<void> {
    if (verb === 'draw') return this.#draw(words.join(' ').split('/'));
    const [from, rest] = this.#place(words);
    const way = WAYS[rest[0] ?? ''];
    const [to, [seconds]] =
      verb !== 'drag' && verb !== 'swipe'
        ? [from, rest]
        : way
          ? [{ x: from.x + way.x * SWIPE_UNITS, y: from.y + way.y * SWIPE_UNITS }, rest.slice(1)]
          : this.#place(rest);
    this.#touched = to === from ? [from] : [from, to];
    const amount = seconds === undefined ? undefined : Number(seconds);
    if (verb === 'tap') await press(from);
    else if (verb === 'hold') await press(from, amount ?? 2);
    else if (verb === 'pinch') await quickHands.pinch(from, amount ?? 2);
    else if (verb === 'double') {
      await press(from);
      await quickHands.wait(0.1);
      await press(from);
    } else await draw([from, to], amount, () => this.#shootHeld(verb));
  }

  /** Draws lines, one soon after the other. */
  async #draw(strokes: readonly string[]): Promise<void> {
    for (const stroke of strokes) {
      const numbers = stroke.trim().split(/\s+/).map(Number);
      if (numbers.length < 4 || numbers.length % 2 > 0 || numbers.some(Number.isNaN))
        throw new Error(`a line goes through two places or more, each two numbers, not "${stroke.trim()}"`);
      const corners = numbers.flatMap((x, i) => (i % 2 === 0 ? [onPicture(x, numbers[i + 1]!)] : []));
      this.#touched = [...this.#touched, ...corners];
      await draw(corners);
      await quickHands.wait(0.2);
    }
  }

  /** Reads a place, two numbers or the words on something. Returns it with the words that follow. */
  #place([first = '', ...rest]: readonly string[]): [Point, readonly string[]] {
    if (/^\d/.test(first)) return [onPicture(Number(first), Number(rest[0])), rest.slice(1)];
    const signs = this.#signs();
    const exactly = signs.filter(({ text }) => text === first);
    const fitting = exactly.length > 0 ? exactly : signs.filter(({ text }) => text.includes(first));
    const [sign] = fitting;
    if (!sign)
      throw new Error(`"${first}" is not to be read anywhere: a place is two numbers, or what is written there`);
    if (fitting.length > 1)
      throw new Error(`"${first}" is to be read in ${fitting.length} places: say where, in numbers`);
    return [sign.node.worldMiddle, rest];
  }

  /** All words that can be read now. */
  #signs(): { readonly node: Node; readonly text: string }[] {
    return this.#room.level.all().flatMap(node => {
      const text = node.live && node.opacity > 0 && onScreen(node.worldMiddle) && node.get(Label)?.text;
      return text ? [{ node, text }] : [];
    });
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
        this.#news.push(`“${oneLine(now)}”`);
        await this.#shoot(`${caption}: ${now}`);
        shot++;
      } else if (!now && shot === 0 && isAt(ANSWER_SECONDS, time)) await this.#shoot(caption);
      quiet = now || !this.#room.component.takesTouches ? 0 : quiet + LOOK_SECONDS;
      this.#comesFor = this.#isComing() ? this.#comesFor + LOOK_SECONDS : 0;
      const isHisTurn = isAt(SEEN_SECONDS, this.#comesFor);
      if (isHisTurn) this.#news.push('it comes closer, and waits here for what you do');
      if (seconds === undefined && (isHisTurn || quiet >= QUIET_SECONDS || this.#room.outcome())) break;
    }
    const outcome = this.#room.outcome();
    if (outcome) this.#news.push(outcome);
    await this.#shoot(`${caption}${END}`);
    if (this.#problems.length > 0) throw new Error(this.#problems.join('\n'));
  }

  /** The first picture of a deed shows where it touched. */
  async #shoot(caption: string): Promise<void> {
    if (this.#isBlind) return;
    this.#photos.push(await photograph(caption, this.#touched.map(mark).join('')));
    this.#touched = [];
  }

  /** What is carried, just before it is let go. */
  async #shootHeld(verb: string): Promise<void> {
    if (heldIn(this.#room.level)) await this.#shoot(`${verb}${HELD}`);
  }

  #isComing(): boolean {
    const parts = COMERS.flatMap(name => this.#room.component.dict.get(name) ?? []);
    const heights = parts
      .flatMap(part => [part, ...part.children])
      .flatMap(one => (one.live ? one.worldPosition.y : []));
    const before = this.#heights;
    this.#heights = heights.join();
    return heights.length > 0 && before !== this.#heights;
  }

  async #lookClosely(): Promise<void> {
    if (!this.#isBlind) this.#large = await photograph('', rulers(), LARGE);
  }

  /** News since the last look, and the words on things that take touches. */
  news(): readonly string[] {
    const isSpeech = ({ parent }: Node) => parent && isBubble(parent);
    const takesTouches = (node: Node) => !takersAt(stage.root, node.worldMiddle).next().done;
    const drawn = this.#room.level.all().filter(node => node.live && node.opacity > 0);
    const isOnBack = (node: Node) =>
      drawn
        .slice(drawn.indexOf(node) + 1)
        .some(one => one.get(Sprite) && one.width < DESIGN.width && one.holds(node.worldMiddle));
    const words = this.#signs().flatMap(({ node, text }) =>
      !isSpeech(node) && takesTouches(node) && !isOnBack(node) ? oneLine(text) : [],
    );
    const isSearched = words.some(word => word.length === 1); // a text in pieces would tell which letters are wrong
    const told = words.length > 0 && !isSearched;
    return [...this.#news, ...(told ? [`to be touched: ${[...new Set(words)].join(', ')}`] : [])];
  }

  /** Puts the photos on one page: how each deed ended, and if there is room also what was in the hand, and what came before. */
  page(): Promise<Uint8Array> {
    if (this.#large) return pagesOf([this.#large], 1, 1, LARGE)[0]!;
    const rankOf = ({ caption }: Photo) => [HELD, END].findIndex(end => caption.endsWith(end));
    const best = this.#photos.toReversed().toSorted((one, other) => rankOf(other) - rankOf(one));
    const chosen = new Set(best.slice(0, PHOTOS));
    return pagesOf(
      this.#photos.filter(photo => chosen.has(photo)),
      PHOTOS,
      1,
    )[0]!;
  }
}

/** The point on the screen that is seen at a point of a page. */
function onPicture(x: number, y: number): Point {
  const [wide, high] = [DESIGN.width * SCALE + GAP, DESIGN.height * SCALE + CAPTION];
  const [right, down] = [(x % wide) / SCALE - DESIGN.width / 2, ((y % high) - CAPTION) / SCALE - DESIGN.height / 2];
  return { x: stage.width / 2 + right, y: stage.height / 2 - down };
}

/** Draws rulers, by which places are read off a large picture. */
function rulers(): string {
  const line = (at: number, isAcross: boolean) => {
    const place = onPicture(isAcross ? 0 : at, isAcross ? at : CAPTION);
    const [x, y] = [place.x - stage.width / 2, stage.height / 2 - place.y];
    const path = isAcross ? `M${x} ${y}h${DESIGN.width}` : `M${x} ${y}v${DESIGN.height}`;
    return `<path d="${path}" stroke="#00000055"/><text x="${x + 3}" y="${y + 18}" font-size="18" fill="#fff" stroke="#000" stroke-width="4" paint-order="stroke">${at}</text>`;
  };
  const marks = (end: number) => Array.from({ length: Math.floor(end / RULER) }, (_, i) => (i + 1) * RULER);
  const across = marks(DESIGN.height * SCALE + CAPTION).map(at => line(at, true));
  return [...across, ...marks(DESIGN.width * SCALE).map(at => line(at, false))].join('');
}

async function press(at: Point, seconds = 0.05): Promise<void> {
  quickHands.down(at);
  await quickHands.wait(seconds);
  quickHands.up();
}

/** Moves a finger through all of these places. It stays at the last one for some seconds, and `ends` there, before it lets go. */
async function draw([from, ...corners]: readonly Point[], seconds = 0.05, ends = async () => {}): Promise<void> {
  quickHands.down(from!);
  let last = from!;
  for (const to of corners) {
    for (let i = 1; i <= DRAG_STEPS; i++) {
      await quickHands.wait(0.05);
      const share = i / DRAG_STEPS;
      quickHands.move({ x: last.x + (to.x - last.x) * share, y: last.y + (to.y - last.y) * share });
    }
    last = to;
  }
  await quickHands.wait(seconds);
  await ends();
  quickHands.up();
}
