// Photographs levels while their walkthroughs are played, in a real browser but not in real time.

import { assets } from '../engine/assets.ts';
import { onError } from '../engine/errors.ts';
import type { Point } from '../engine/geometry.ts';
import { findComponentsWith } from '../engine/prefab.ts';
import { seed } from '../engine/random.ts';
import { DESIGN, stage } from '../engine/stage.ts';
import { fingers } from '../engine/touch.ts';
import { webFiles } from '../engine/view/files.ts';
import { View } from '../engine/view/view.ts';
import { findModule } from '../game/modules.ts';
import { type Play, Player } from '../player/player.ts';
import { openLevel } from '../player/room.ts';

const FRAME = 1 / 30;
/** Pixels for a unit: enough to read every word. */
const SCALE = 0.5;
const [WIDTH, HEIGHT, CAPTION] = [DESIGN.width * SCALE, DESIGN.height * SCALE, 44];
const COLUMNS = 5;
/** Speech bubbles and faces need a moment after the last event. */
const AFTER_SECONDS = 1;

const plays = import.meta.glob<Readonly<Record<string, Play>>>('../game/**/Level-*.play.ts');

let view: View;
let canvas: HTMLCanvasElement;

async function open(): Promise<void> {
  const font = new FontFace('GameFont', 'url(/font/GameFont.woff2)');
  document.fonts.add(await font.load());
  canvas = document.createElement('canvas');
  view = await View.on(canvas);
  assets.files = webFiles('/');
  findComponentsWith(findModule);
}

/** Lets promises and arriving files go on without waiting for a timer's least delay. */
const turn = () =>
  new Promise<void>(resolve => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(0);
  });

async function wait(seconds: number): Promise<void> {
  for (let left = seconds; left > 1e-9; left -= FRAME) {
    do await turn();
    while (assets.loading > 0);
    stage.step(FRAME);
  }
}

interface Photo {
  readonly picture: ImageBitmap;
  readonly caption: string;
  readonly finger?: Point;
}

async function photograph(caption: string, finger?: Point): Promise<Photo> {
  view.draw();
  return { picture: await createImageBitmap(canvas), caption, ...(finger && { finger }) };
}

/** All photos on one sheet, in their order. */
function sheetOf(photos: readonly Photo[]): string {
  const columns = Math.min(COLUMNS, photos.length);
  const sheet = document.createElement('canvas');
  sheet.width = columns * (WIDTH + 8);
  sheet.height = Math.ceil(photos.length / columns) * (HEIGHT + CAPTION);
  const pen = sheet.getContext('2d')!;
  pen.fillStyle = '#333';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  pen.font = '15px GameFont, sans-serif';
  photos.forEach(({ picture, caption, finger }, i) => {
    const [x, y] = [(i % columns) * (WIDTH + 8), Math.floor(i / columns) * (HEIGHT + CAPTION)];
    pen.drawImage(picture, x, y + CAPTION, WIDTH, HEIGHT);
    pen.fillStyle = '#fff';
    const words = caption.split('\n')[0]!;
    for (const line of [0, 1]) pen.fillText(words.slice(line * 46, line * 46 + 46), x + 4, y + 18 + line * 18, WIDTH - 8);
    if (!finger) return;
    pen.strokeStyle = '#f0f';
    pen.lineWidth = 4;
    pen.beginPath();
    pen.arc(x + finger.x * SCALE, y + CAPTION + HEIGHT - finger.y * SCALE, 20, 0, Math.PI * 2);
    pen.stroke();
  });
  return sheet.toDataURL('image/png').split(',')[1]!;
}

/** Plays a walkthrough and answers its photos, also when it fails on the way. */
async function film(play: Play, level: number): Promise<{ sheet: string; problem?: string }> {
  stage.reset();
  seed(1);
  stage.fit(WIDTH, HEIGHT);
  view.resize(WIDTH * 2, HEIGHT * 2);
  const photos: Photo[] = [];
  const problems: string[] = [];
  onError(error => problems.push(error instanceof Error ? error.message : String(error)));
  try {
    const room = await openLevel(level);
    let step = '';
    const hands = {
      async down(place: Point) {
        photos.push(await photograph(step, place));
        fingers.start(stage.root, 0, place);
      },
      move: (place: Point) => fingers.move(0, place),
      up: () => fingers.end(0),
      wait,
    };
    const player = new Player(room, hands, told => void (step = told));
    await wait(FRAME);
    photos.push(await photograph(`${level}: the first moment`));
    await play(player);
    const outcome = await player.outcome();
    await wait(AFTER_SECONDS);
    photos.push(await photograph(outcome));
    room.leave();
  } catch (error) {
    problems.push((error as Error).message);
    photos.push(await photograph(`✗ ${(error as Error).message}`));
  }
  return { sheet: sheetOf(photos), ...(problems.length > 0 && { problem: problems.join('\n') }) };
}

export interface Camera {
  /** The names of a level's walkthroughs. */
  plays(level: number): Promise<string[]>;
  film(level: number, play: string): Promise<{ sheet: string; problem?: string }>;
}

const playsOf = async (level: number) =>
  (await Object.entries(plays).find(([path]) => path.endsWith(`/Level-${level}.play.ts`))?.[1]()) ?? {};

await open();
Object.assign(window, {
  camera: {
    plays: async level => Object.keys(await playsOf(level)),
    film: async (level, name) => film((await playsOf(level))[name]!, level),
  } satisfies Camera,
});
