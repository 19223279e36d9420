// Photographs a level while its walkthrough is played.

import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { DESIGN } from '../../engine/stage.ts';
import { type Play, Player } from '../../player/player.ts';
import { openLevel } from '../../player/room.ts';
import { canvas, handsWith, newWorld, view } from './theatre.ts';

/** Pixels for a unit: enough to read every word. */
const SCALE = 0.5;
const [WIDTH, HEIGHT] = [DESIGN.width * SCALE, DESIGN.height * SCALE];
const [GAP, CAPTION, COLUMNS] = [8, 44, 6];
const LETTERS_IN_LINE = 44;
/** The last faces and bubbles need a moment. */
const ENDING_SECONDS = 1;
/** After a touch somebody acts and speaks. */
const ANSWER_SECONDS = 1.4;

/** What is told at the beginning and at the end is photographed when it has been said for so long. */
const LISTENING_SECONDS = 1;

/** The words in the bubble or box that is to be seen now. */
const spokenIn = (level: Node) =>
  [...level.all()]
    .find(({ name, parent, live, opacity }) => (name === 'msg' || parent?.name === 'talk') && live && opacity === 255)
    ?.child('text')
    ?.get(Label)?.text;

interface Photo {
  readonly picture: ImageBitmap;
  readonly caption: string;
  /** Where the finger comes down. */
  readonly finger?: Point;
}

async function photograph(caption: string, finger?: Point): Promise<Photo> {
  view.draw();
  return { picture: await createImageBitmap(canvas), caption, ...(finger && { finger }) };
}

/** The photos side by side in their order, as a PNG in base 64. */
function sheetOf(photos: readonly Photo[]): string {
  const columns = Math.min(COLUMNS, photos.length);
  const sheet = document.createElement('canvas');
  sheet.width = columns * (WIDTH + GAP);
  sheet.height = Math.ceil(photos.length / columns) * (HEIGHT + CAPTION);
  const pen = sheet.getContext('2d')!;
  pen.fillStyle = '#333';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  Object.assign(pen, { font: '15px GameFont', fillStyle: '#fff', strokeStyle: '#f0f', lineWidth: 4 });
  photos.forEach(({ picture, caption, finger }, i) => {
    const [x, y] = [(i % columns) * (WIDTH + GAP), Math.floor(i / columns) * (HEIGHT + CAPTION)];
    pen.drawImage(picture, x, y + CAPTION, WIDTH, HEIGHT);
    for (const line of [0, 1]) {
      const words = caption.slice(line * LETTERS_IN_LINE, (line + 1) * LETTERS_IN_LINE);
      pen.fillText(words, x + 4, y + 18 + line * 18, WIDTH - GAP);
    }
    if (!finger) return;
    pen.beginPath();
    pen.arc(x + finger.x * SCALE, y + CAPTION + HEIGHT - finger.y * SCALE, 20, 0, Math.PI * 2);
    pen.stroke();
  });
  return sheet.toDataURL('image/png').split(',')[1]!;
}

/** Plays a walkthrough and answers its photos, also when it fails on the way. */
export async function film(level: number, play: Play): Promise<{ sheet: string; problem?: string }> {
  const problems: string[] = [];
  newWorld(1, problems);
  const photos: Photo[] = [];
  try {
    const room = await openLevel(level);
    const hands = handsWith();
    let step = '';
    let told = '';
    let untilAnswer = Number.POSITIVE_INFINITY;
    let isTold = true;
    let [line, heard] = [spokenIn(room.level), 0];
    const listen = async (seconds: number) => {
      const now = spokenIn(room.level);
      const before = heard;
      [line, heard] = [now, now === line ? heard + seconds : 0];
      if (now && before < LISTENING_SECONDS && heard >= LISTENING_SECONDS) photos.push(await photograph('…'));
    };
    const down = async (place: Point) => {
      isTold = false;
      if (told !== step) photos.push(await photograph(step, place)); // one for both taps of a double tap
      told = step;
      hands.down(place);
      untilAnswer = ANSWER_SECONDS;
    };
    const wait = async (seconds: number) => {
      await hands.wait(seconds);
      if (isTold) await listen(seconds);
      untilAnswer -= seconds;
      if (untilAnswer > 0) return;
      untilAnswer = Number.POSITIVE_INFINITY;
      photos.push(await photograph('…'));
      [line, heard] = [spokenIn(room.level), LISTENING_SECONDS];
    };
    await hands.wait(0.1);
    photos.push(await photograph(`${level}, the first moment`));
    const player = new Player(room, { ...hands, down, wait }, next => void (step = next));
    const revive = player.revive.bind(player);
    player.revive = () => {
      isTold = true; // how it was lost
      return revive();
    };
    await play(player);
    isTold = true;
    const outcome = await player.outcome();
    await hands.wait(ENDING_SECONDS);
    photos.push(await photograph(outcome));
    room.leave();
  } catch (error) {
    problems.push((error as Error).message);
    photos.push(await photograph(`✗ ${(error as Error).message}`));
  }
  return { sheet: sheetOf(photos), ...(problems.length > 0 && { problem: problems.join('\n') }) };
}
