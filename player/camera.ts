// Photographs a level on its way through a walkthrough: every line that is said, what each touch does, and who comes and goes meanwhile.

import { assets } from '../engine/assets.ts';
import { type Box, boxesMeet, type Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { Sprite } from '../engine/sprite.ts';
import { DESIGN, stage } from '../engine/stage.ts';
import { heldIn, looksOtherwise } from '../game/stagecraft/inHand.ts';
import { drawnAt } from '../game/stagecraft/seenAt.ts';
import { isBubble } from '../game/stagecraft/sights.ts';
import { sceneOf } from '../workshop/levels.ts';
import { thumbnail } from '../workshop/thumbnail.ts';
import { Between } from './betweenPhotos.ts';
import { drawnFiles, NEAR, png, sketch } from './painter.ts';
import { newWorld, quickHands } from './play.ts';
import { type Hands, type Play, Player } from './player.ts';
import { openLevel, type Room, TOOLS } from './room.ts';

/** A photo's size on its page: small enough for a page to be read as a whole. */
export const SCALE = 0.48;
export const [GAP, CAPTION] = [8, 26];
const [COLUMNS, ROWS] = [4, 2];
const LETTERS_IN_LINE = 46;
/** A line is photographed when it has been there for so long: its speaker has opened his mouth by then. */
const LISTENING_SECONDS = 0.4;
/** A line may come so late, if another one has to be read first. */
const PATIENCE_SECONDS = 3;
/** A touch is photographed after this time, when its answer can be seen. */
const ANSWER_SECONDS = 1.4;
/** For each so many photographs there is one more, of what happened between them. */
const SHARE_BETWEEN = 3;
/** The last photograph is taken so long after the end, when faces and bubbles have come to rest. */
const ENDING_SECONDS = 1;

export interface Photo {
  readonly caption: string;
  readonly picture: Uint8Array;
  /** Where the picture lies: the middle of the photo is (0, 0), y down. */
  readonly box: Box;
}

/** Draws the game's own buttons over the level. */
const tools = TOOLS.map(
  ({ x, y, width, height }) =>
    `<rect x="${x - width / 2}" y="${-y - height / 2}" width="${width}" height="${height}" rx="30" fill="#5b4a6b" opacity=".35"/>`,
).join('');

/** Draws a ring where a finger touched. */
export const mark = ({ x, y }: Point) =>
  `<circle cx="${x - stage.width / 2}" cy="${stage.height / 2 - y}" r="38" fill="none" stroke="#ff00ff" stroke-width="8"/>`;

/** The line that can be read now. */
export const spokenIn = (level: Node) =>
  level
    .all()
    .find(node => isBubble(node) && node.live && node.opacity === 255)
    ?.child('text')
    ?.get(Label)?.text;

/** A photo that isn't painted before `develop`, as it may never be wanted. It shows the moment when it was taken. */
interface Shot {
  readonly caption: string;
  develop(): Promise<Uint8Array>;
  /** The size of what is seen in neither of the photos around it. */
  readonly news?: number;
}
const snap = (caption: string, more = '', scale = SCALE): Shot => ({ caption, develop: sketch(scale, tools + more) });
const developed = async ({ caption, develop }: Shot): Promise<Photo> => ({
  caption,
  picture: await develop(),
  box: NEAR,
});

export const photograph = (...shot: Parameters<typeof snap>): Promise<Photo> => developed(snap(...shot));

/** The level's picture in the list. */
export async function listPicture(level: number): Promise<Photo> {
  const scene = await sceneOf(level);
  if (!scene) throw new Error(`there is no level ${level}`);
  return {
    caption: `${level} ${scene.name}`,
    picture: await thumbnail(scene),
    box: { x: -375, y: -178, width: 750, height: 356 },
  };
}

/** All pictures and figures that can be seen, without bubbles. */
const thingsIn = (node: Node): Node[] => {
  if (!node.active || node.opacity === 0 || node.name === 'talk' || node.name === 'msg') return [];
  const isThing = node.get(Sprite) || node.get(Skeleton);
  return [...(isThing ? [node] : []), ...node.children.flatMap(thingsIn)];
};

/** Whether a thing in the hand has to be looked at: another picture than where it lay shows it, or something lies over it. */
const isNews = (held: Node, level: Node) =>
  looksOtherwise(held) || !drawnAt(level, held.worldMiddle)?.node.isWithin(held);

const lettersOf = (text = '') => text.replaceAll(/\s/g, '');

/** Returns a function that tells what the level has last begun to say, though it may not be seen yet. */
function listenTo({ component }: Room): () => string {
  let last = '';
  const hear = component.hear.bind(component);
  component.hear = line => {
    last = lettersOf(component.table.lines?.[line]?.text ?? line);
    hear(line);
  };
  return () => last;
}

interface Film {
  readonly photos: readonly Photo[];
  readonly problem?: string;
}

/** The means to play a level while it is filmed. */
export interface FilmSet {
  readonly room: Room;
  readonly hands: Hands;
  /** Call it before each deed. */
  tell(deed: string): Promise<void>;
}

/** Plays a walkthrough and returns its photos, from a step on; also when it fails on the way. */
export const film = (level: number, play: (player: Player, set: FilmSet) => Promise<void>, from = 0): Promise<Film> =>
  shootFilm(level, play, from);

/** The same, with only those photos that show how it loses: the mistake, the bad end, and where a revive leads. */
export const filmLoss = (level: number, play: Play): Promise<Film> => shootFilm(level, play, 0, true);

async function shootFilm(
  level: number,
  play: (player: Player, set: FilmSet) => Promise<void>,
  from: number,
  isOnlyLoss = false,
): Promise<Film> {
  const problems = newWorld();
  assets.files = drawnFiles();
  const shots: Shot[] = [];
  const between = new Between<Shot>();
  const isSeen = new Error();
  let decisive = 0;
  let [step, caption, line, heard, untilAnswer] = [0, `${level}, the first moment`, '', 0, 0];
  let finger: Point | undefined;
  let isDown = false;
  let seen: ReadonlySet<Node> = new Set();
  const read = new Set(['']);
  const shoot = async () => {
    const news = between.end(stage.root);
    if (step >= from) {
      if (news && shots.length > 0) shots.push({ ...news.picture, caption: `… ${news.who}`, news: news.size });
      shots.push(snap(caption, finger && mark(finger)));
    }
    read.add(lettersOf(spokenIn(stage.root)));
    seen = new Set(thingsIn(stage.root));
    [caption, untilAnswer] = ['…', Number.POSITIVE_INFINITY];
    finger = undefined;
  };
  try {
    const room = await openLevel(level);
    const said = listenTo(room);
    const wait = async (seconds: number) => {
      for (let left = seconds; left > 1e-9; left -= 0.1) {
        const time = Math.min(0.1, left);
        await quickHands.wait(time);
        if (!isDown) between.watch(stage.root, () => snap(''));
        const now = spokenIn(room.level) ?? '';
        const before = heard;
        [line, heard] = [now, now === line ? heard + time : 0];
        untilAnswer -= time;
        const isHeard = now !== '' && heard >= LISTENING_SECONDS;
        if (isHeard ? before < LISTENING_SECONDS || untilAnswer <= 0 : now === '' && untilAnswer <= 0) await shoot();
      }
    };
    const down = (place: Point) => {
      finger ??= place;
      isDown = true;
      quickHands.down(place);
      untilAnswer = ANSWER_SECONDS;
    };
    await quickHands.wait(0.1);
    await shoot();
    const up = () => {
      isDown = false;
      const held = heldIn(room.level);
      if (step >= from && held && isNews(held, room.level)) shots.push(snap(`… ${held.name} in the hand`));
      quickHands.up();
    };
    const shootEnd = async () => {
      await quickHands.wait(ENDING_SECONDS);
      caption = room.outcome()!;
      await shoot();
    };
    const revive = async () => {
      await shootEnd();
      await room.revive();
      await quickHands.wait(ENDING_SECONDS);
      caption = 'revived';
      await shoot();
      if (isOnlyLoss) throw isSeen;
    };
    const hands = { ...quickHands, down, up, wait };
    const tell = async (next: string) => {
      for (let waited = 0; !read.has(said()) && waited < PATIENCE_SECONDS; waited += 0.1) await wait(0.1); // the next touch may end it
      const hasCome = thingsIn(stage.root).some(thing => !seen.has(thing));
      if (untilAnswer < ANSWER_SECONDS || hasCome) await shoot(); // the answer to the touch before, or what is new since then
      if (!room.outcome()) decisive = shots.length;
      step++;
      caption = `${step} ${next}`;
    };
    const player = new Player({ ...room, revive }, hands, tell);
    const leave = () => room.leave();
    await play(player, { room, hands, tell })
      .then(() => player.outcome())
      .then(shootEnd)
      .catch(error => {
        if (error !== isSeen) throw error;
      })
      .finally(leave);
  } catch (error) {
    problems.push((error as Error).message);
    caption = `✗ ${(error as Error).message}`;
    await shoot();
  }
  const first = isOnlyLoss ? Math.max(0, Math.min(decisive, shots.length - COLUMNS * ROWS)) : 0;
  const photos: Photo[] = [];
  for (const shot of best(shots.slice(first))) photos.push(await developed(shot));
  return { photos, ...(problems.length > 0 && { problem: problems.join('\n') }) };
}

/** Chooses the photos: all that were wanted, and of those between them the ones with the most news. */
function best(shots: readonly Shot[]): readonly Shot[] {
  const extra = shots.filter(({ news }) => news !== undefined).toSorted((one, other) => other.news! - one.news!);
  const many = Math.ceil((shots.length - extra.length) / SHARE_BETWEEN);
  const left = new Set(extra.slice(many));
  return shots.filter(shot => !left.has(shot));
}

// ---- stills --------------------------------------------------------------------------------------

const LONGEST_OPENING = 60;
/** Larger nodes are the ground, and no places. */
const GROUND = 700;

/** Changes what is to be seen: "+food" and "-food" show and hide, "girl=cry" lets somebody act, "girl+hat" puts on. */
function arrange(level: Node, wish: string): void {
  const [, sign, name, how, what] = /^([+-]?)(\w+)(?:([=+-])(\w+))?$/.exec(wish) ?? [];
  const node = level.all().find(node => node.name === name);
  if (!node) throw new Error(`there is no "${name ?? wish}"`);
  if (sign) node.active = sign === '+';
  for (let above = node.parent; sign === '+' && above; above = above.parent) above.active = true;
  const figure = node.get(Skeleton);
  if (how === '=') figure?.play(what!);
  else if (how) figure?.setSlot(what!, how === '+' ? 1 : 0);
}

const isBare = (node: Node) => node.components.length === 0 && node.children.length === 0;

/** Things that take touches, and places where things can be dropped, with their names. */
function placesIn(level: Node): string {
  const isSeen = (node: Node) => boxesMeet(node.worldBox(), { x: 0, y: 0, width: stage.width, height: stage.height });
  const places = level.all().filter(node => node.live && node.width > 0 && node.width < GROUND && isSeen(node));
  return places
    .filter(node => node.hears('touchStart') || (isBare(node) && !node.parent?.hears('touchStart')))
    .map(node => {
      const corners = node.worldCorners().map(({ x, y }) => ({ x: x - stage.width / 2, y: stage.height / 2 - y }));
      const colour = node.hears('touchStart') ? '#00a050' : '#ff6a00';
      const [left, top] = [Math.min(...corners.map(({ x }) => x)), Math.min(...corners.map(({ y }) => y))];
      return `<path d="M${corners.map(({ x, y }) => `${x} ${y}`).join('L')}z" fill="${colour}22" stroke="${colour}" stroke-width="3"/>
<text x="${left + 4}" y="${top + 18}" font-size="19" fill="${colour}" stroke="#fff" stroke-width="4" paint-order="stroke">${node.name}</text>`;
    })
    .join('');
}

/**
 * Photographs a level when it first takes touches, or after so many steps of its walkthrough: once as it is, and once with all
 * places marked.
 */
export async function still(
  level: number,
  wishes: readonly string[],
  play?: Play,
  steps = 0,
  scale = STILL_SCALE,
): Promise<Photo[]> {
  const problems = newWorld();
  assets.files = drawnFiles();
  const room = await openLevel(level);
  for (let waited = 0; !room.component.takesTouches && waited < LONGEST_OPENING; waited += 0.1)
    await quickHands.wait(0.1);
  if (play && steps > 0) {
    const over = new Error();
    let step = 0;
    const player = new Player(room, quickHands, () => {
      if (step++ === steps) throw over;
    });
    await play(player).catch(error => {
      if (error !== over) throw error;
    });
  }
  await quickHands.wait(1);
  for (const wish of wishes) arrange(room.level, wish);
  await quickHands.wait(0.2);
  if (problems.length > 0) throw new Error(problems.join('\n'));
  const caption = [`${level}`, steps > 0 ? `after ${steps} steps` : '', ...wishes].join(' ');
  return [await photograph(caption, '', scale), await photograph('', placesIn(room.level), scale)];
}
export const STILL_SCALE = 0.9;

// ---- pages ---------------------------------------------------------------------------------------

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** Puts photos on pages, as PNGs. */
export function pagesOf(
  photos: readonly Photo[],
  columns = COLUMNS,
  rows = ROWS,
  scale = SCALE,
): Promise<Uint8Array>[] {
  const [wide, high] = [DESIGN.width * scale, DESIGN.height * scale];
  const pages: Promise<Uint8Array>[] = [];
  for (let at = 0; at < photos.length; at += columns * rows) {
    const page = photos.slice(at, at + columns * rows);
    const pieces = page.map(({ caption, picture, box }, i) => {
      const [x, y] = [(i % columns) * (wide + GAP), Math.floor(i / columns) * (high + CAPTION)];
      const href = `data:image/png;base64,${Buffer.from(picture).toString('base64')}`;
      const place = `x="${box.x}" y="${box.y}" width="${box.width}" height="${box.height}"`;
      const view = `${-DESIGN.width / 2} ${-DESIGN.height / 2} ${DESIGN.width} ${DESIGN.height}`;
      return `<text x="${x + 4}" y="${y + 19}" font-size="15" fill="#fff">${escaped(caption.slice(0, LETTERS_IN_LINE))}</text>
<svg x="${x}" y="${y + CAPTION}" width="${wide}" height="${high}" viewBox="${view}"><image ${place} href="${href}"/></svg>`;
    });
    const width = Math.min(columns, page.length) * (wide + GAP) - GAP;
    const height = Math.ceil(page.length / columns) * (high + CAPTION);
    pages.push(png(`<rect width="100%" height="100%" fill="#333"/>${pieces.join('')}`, width, height));
  }
  return pages;
}
