// Measures how a level opens and runs.

import { Node } from '../../engine/node.ts';
import { Texture } from '../../engine/picture.ts';
import { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import { type Play, Player } from '../../player/player.ts';
import { openLevel, type Room } from '../../player/room.ts';
import { canvas, filesArrive, handsWith, newWorld, view } from './theatre.ts';

/** The code's time counts. Where a processor draws in place of a graphics card, pixels would take far longer. */
const PIXELS = 0.1;
/** Waits for the card. If it lagged behind, the code of a later frame would have to. */
function finishDrawing(): void {
  const card = canvas.getContext('webgl2')!;
  card.readPixels(0, 0, 1, 1, card.RGBA, card.UNSIGNED_BYTE, new Uint8Array(4));
}

const now = performance.now.bind(performance);
let rested = 0;
performance.now = () => now() + rested;
/** Lets the renderer believe that so many seconds have gone by, and draws: what nobody has shown since leaves the memory. */
export async function rest(seconds: number): Promise<void> {
  rested += seconds * 1000;
  await new Promise(requestAnimationFrame); // the renderer looks at the clock
  await new Promise(requestAnimationFrame);
}

/** The screen without the level, as players see it next. What the graphics card still has to do is done then. */
function leave(room: Room): void {
  room.leave();
  stage.step(0);
  view.draw();
  finishDrawing();
}

/** Milliseconds from the tap on a level until its first picture can be drawn. */
export async function timeToOpen(level: number): Promise<number> {
  newWorld(PIXELS);
  const tapped = performance.now();
  const room = await openLevel(level);
  stage.step(0);
  await filesArrive();
  stage.step(0);
  const taken = performance.now() - tapped;
  view.draw();
  leave(room);
  return taken;
}

const CROWD = 1600;
const CROWD_FRAMES = 400;

/** Milliseconds that the code of each frame takes while a crowd of pictures moves and turns, no two made alike. */
export async function timeOfCrowd(): Promise<number[]> {
  newWorld(PIXELS);
  const pixels = await createImageBitmap(new ImageData(60, 60));
  const frame = { texture: new Texture('crowd', 40, 40, pixels) };
  const looks = [{}, { opacity: 200 }, { color: '#ff8800' }, { anchorX: 0, scaleX: -1 }, { width: 50, scaleY: 2 }];
  const crowd = Array.from({ length: CROWD }, (_, i) => {
    const node = stage.root.add(new Node());
    Object.assign(node, { width: 40, height: 40 }, looks[i % looks.length]);
    node.put(new Sprite()).frame = frame;
    return node;
  });
  return Array.from({ length: CROWD_FRAMES }, (_, time) => {
    const begun = performance.now();
    for (const [i, node] of crowd.entries()) {
      node.x = ((i * 37 + time * 3) % 750) - 375;
      node.y = ((i * 53 + time * 2) % 1334) - 667;
      node.angle = time + i;
    }
    stage.step(1 / 60);
    view.draw();
    return performance.now() - begun;
  });
}

/** Milliseconds that the code of each frame takes during a walkthrough. */
export async function timeOfFrames(level: number, play: Play): Promise<number[]> {
  newWorld(PIXELS);
  const times: number[] = [];
  const room = await openLevel(level);
  const hands = handsWith(seconds => {
    const begun = performance.now();
    stage.step(seconds);
    view.draw();
    times.push(performance.now() - begun);
    finishDrawing();
  });
  const player = new Player(room, hands);
  await play(player);
  await player.outcome();
  leave(room);
  return times;
}
