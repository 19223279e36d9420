// One of everything that can be drawn, in cells of 150 units. The browser test looks at it, and so can you:
// `npx vite`, then /engine/view/showcase.html.

import type { AttachmentsFile, SlotFile } from '../figure/format.ts';
import { readSkeleton } from '../figure/read.ts';
import { Label } from '../label.ts';
import { Mask } from '../mask.ts';
import { Node } from '../node.ts';
import { PICTURE_SCALE, type SpriteFrame, Texture } from '../picture.ts';
import { Skeleton } from '../skeleton.ts';
import { Sprite } from '../sprite.ts';
import { stage } from '../stage.ts';
import { MotionStreak } from '../streak.ts';
import { EditBox } from '../widgets/edit-box.ts';
import { run } from './run.ts';

const [RED, GREEN, BLUE, GOLD, WHITE] = ['#ff0000', '#00ff00', '#0000ff', '#ffcc00', '#ffffff'];

/** A texture painted here and now; sizes are units. */
function paint(width: number, height: number, draw: (pen: CanvasRenderingContext2D) => void): Texture {
  const canvas = document.createElement('canvas');
  canvas.width = width * PICTURE_SCALE;
  canvas.height = height * PICTURE_SCALE;
  const pen = canvas.getContext('2d')!;
  pen.scale(PICTURE_SCALE, PICTURE_SCALE);
  draw(pen);
  return new Texture('painted', width, height, canvas);
}

/** Four colours: red and green above, blue and gold below. */
const quarters = paint(100, 100, pen => {
  for (const [i, color] of [RED, GREEN, BLUE, GOLD].entries()) {
    pen.fillStyle = color;
    pen.fillRect((i % 2) * 50, Math.floor(i / 2) * 50, 50, 50);
  }
});
/** A blue middle in a red rim of 10. */
const framed = paint(40, 40, pen => {
  pen.fillStyle = RED;
  pen.fillRect(0, 0, 40, 40);
  pen.fillStyle = BLUE;
  pen.fillRect(10, 10, 20, 20);
});
/** Half as strong as it could be. */
const glass = paint(40, 40, pen => {
  pen.fillStyle = 'rgb(255 0 0 / 50%)';
  pen.fillRect(0, 0, 40, 40);
});
const disc = paint(100, 100, pen => {
  pen.beginPath();
  pen.arc(50, 50, 50, 0, 7);
  pen.fill();
});
const white = paint(10, 10, pen => {
  pen.fillStyle = WHITE;
  pen.fillRect(0, 0, 10, 10);
});

let cells = 0;

/** The next cell of the screen, as an empty node in its middle. */
function cell(name: string): Node {
  const at = cells++;
  const node = new Node(name);
  stage.root.add(node, { x: ((at % 5) - 2) * 150, y: 590 - Math.floor(at / 5) * 150 });
  return node;
}

function sprite(
  parent: Node,
  frame: SpriteFrame,
  { size = 100, ...look }: Partial<Node> & { size?: number } = {},
): Sprite {
  const node = parent.add(new Node('sprite'));
  Object.assign(node, { width: size, height: size, ...look });
  return node.put(new Sprite(), { frame });
}

function words(name: string, look: Partial<Node>, label: Partial<Label>): void {
  const node = cell(name);
  Object.assign(node, { width: 140, height: 140, ...look });
  node.put(new Label(), label);
}

function masked(name: string, mask: Partial<Mask>, parent = cell(name)): Node {
  const holder = Object.assign(parent.add(new Node('mask')), { width: 60, height: 100 });
  holder.put(new Mask(), mask);
  sprite(holder, { texture: quarters });
  return holder;
}

const ATLAS = `quarters.png
size:100,100
red
bounds:0,0,50,50
green
bounds:50,0,50,50
gold
bounds:50,50,50,50

white.png
size:10,10
white
bounds:0,0,10,10`;

/** A figure whose pictures are 40 wide and high, in a skin of its own and in one for parties. */
function figure(
  name: string,
  slots: Readonly<Record<string, Partial<SlotFile>>>,
  attachments: AttachmentsFile,
  party: AttachmentsFile = {},
): void {
  const sized = (shapes: AttachmentsFile) =>
    Object.fromEntries(
      Object.entries(shapes).map(([slot, named]) => [
        slot,
        Object.fromEntries(Object.entries(named).map(([name, shape]) => [name, { width: 40, height: 40, ...shape }])),
      ]),
    );
  const file = {
    bones: [{ name: 'arm' }],
    slots: Object.entries(slots).map(([name, slot]) => ({ name, bone: 'arm', attachment: 'gold', ...slot })),
    skins: [
      { name: 'default', attachments: sized(attachments) },
      { name: 'party', attachments: sized(party) },
    ],
    animations: { turn: { bones: { arm: { rotate: [{ value: 90 }] } } } },
  };
  cell(name).put(new Skeleton(), { data: readSkeleton(file, ATLAS, [quarters, white]) });
}

function showAll(): void {
  const four = { texture: quarters };

  // Places
  sprite(cell('plain'), four);
  sprite(cell('turned'), four, { angle: 90, scaleX: 0.5 });
  sprite(cell('mirrored'), four, { scaleX: -1 });
  sprite(cell('anchored'), four, { anchorX: 0, anchorY: 0, size: 50 });
  const stack = cell('stack');
  sprite(stack, { texture: white }, { color: RED, zIndex: 1 });
  sprite(stack, { texture: white }, { color: BLUE, x: 30 });
  // Taken out of its window, over what lies there, and under a sign
  const raised = cell('raised');
  const taken = sprite(masked('', {}, raised), { texture: white }, { color: BLUE, x: 30, opacity: 128 }).node;
  sprite(raised, { texture: white }, { color: WHITE });
  taken.drawnUnder = sprite(raised, { texture: white }, { color: RED, size: 20 }).node;

  // Pictures
  // The upper half of a picture of 100 × 100, turned clockwise in its texture: there it is the right half.
  const half = { texture: quarters, area: { x: 50, y: 0, width: 100, height: 50 }, rotated: true };
  sprite(cell('trimmed'), { ...half, sourceWidth: 100, sourceHeight: 100, offsetY: 25 });
  const insets = { left: 10, right: 10, top: 10, bottom: 10 };
  sprite(cell('stretched'), { texture: framed, insets }, { width: 140, height: 60 });
  sprite(cell('tiled'), { texture: framed }, { width: 100, height: 100 }).fill = 'tiled';
  Object.assign(sprite(cell('bar'), four), { fill: 'leftToRight', share: 0.7 });
  Object.assign(sprite(cell('column'), four), { fill: 'bottomToTop', share: 0.7 });
  Object.assign(sprite(cell('clock'), four), { fill: 'round', share: 0.4 });

  const corner = { triangles: [0, 1, 2], x: [0, 100, 0], y: [0, 0, 100], u: [0, 100, 0], v: [0, 0, 100] };
  sprite(cell('polygon'), { ...four, mesh: corner });

  // Colours
  sprite(cell('grey'), four).grey = true;
  sprite(cell('glass'), { texture: glass });
  sprite(cell('light'), { texture: glass }).addsLight = true;
  const faded = sprite(cell('faded'), { texture: white }, { color: RED, opacity: 128 });
  sprite(faded.node, { texture: white }, { color: BLUE, opacity: 128, size: 50 });

  // Words
  words('words', { color: RED }, { fontSize: 40, text: '脑洞\n大开' });
  words('outlined', { color: WHITE }, { fontSize: 60, outline: { color: BLUE, width: 6 }, text: '赢' });
  words('corner', { color: BLUE }, { overflow: 'clip', align: 'right', alignY: 'bottom', fontSize: 30, text: '回家' });
  words(
    'small',
    { color: '#333333' },
    { overflow: 'shrink', fontSize: 30, text: '字太多了就变小，一直小到放得下为止，再小就看不清啦！' },
  );

  const written = cell('written');
  Object.assign(written, { width: 140, height: 60 });
  const text = Object.assign(written.add(new Node('text')), { width: 140, height: 60, color: BLUE });
  text.put(new Label(), { overflow: 'clip', fontSize: 40 });
  written.put(new EditBox(), { placeholder: '猫?', maxLength: 3 });

  // A figure
  figure(
    'figure',
    { left: { attachment: 'red' }, right: { attachment: 'green' }, secret: { color: 'ffffff00' }, hat: {} },
    { left: { red: { x: -30 } }, right: { green: { x: 30 } }, secret: { gold: {} } },
    { hat: { gold: { y: 40 } } },
  );
  // Slots that are drawn in other ways
  figure(
    'slots',
    {
      tinted: { attachment: 'white', color: '0000ffff' },
      dark: { attachment: 'red', color: 'ffcc00ff', dark: '0000ff' },
      multiplied: { attachment: 'white', color: 'ff0000ff', blend: 'multiply' },
      added: { attachment: 'white', color: '00ff00ff', blend: 'additive' },
      hole: { attachment: 'hole' },
      cut: { attachment: 'red' },
    },
    {
      tinted: { white: { x: -50, y: 50 } },
      dark: { red: { y: 50 } },
      multiplied: { white: { x: 50, y: 50 } },
      added: { white: { x: -50 } },
      hole: { hole: { type: 'clipping', end: 'cut', vertexCount: 3, vertices: [0, -20, 40, -20, 40, 20] } },
      cut: { red: { x: 20 } },
    },
  );

  // A streak: somebody has just run from the left to the right
  const runner = cell('streak').add(new Node('runner'));
  runner.put(new MotionStreak(), { texture: white, stroke: 40, fadeSeconds: 1e6 });
  for (const x of [-50, 0, 50]) {
    runner.x = x;
    stage.step(1 / 60);
  }

  // Masks
  masked('rectangle', {});
  masked('picture', { kind: 'picture', frame: { texture: disc } }).width = 100;
  const circle = { circle: { x: 0, y: 20 }, radius: 30 };
  masked('drawn', { kind: 'drawn', shapes: [circle, { corner: { x: -50, y: -50 }, width: 100, height: 30 }] });
  masked('inverted', { kind: 'drawn', inverted: true, shapes: [circle] });
  masked('nothing', { kind: 'drawn' });
  masked('everything', { kind: 'drawn', inverted: true });
  // A hole in a window, and a window in what the hole leaves.
  const window = masked('nested', {});
  const hole = masked('', { kind: 'drawn', inverted: true, shapes: [circle] }, window);
  window.children[0]!.active = false;
  hole.children[0]!.active = false;
  masked('', { kind: 'drawn', shapes: [{ corner: { x: -50, y: 0 }, width: 100, height: 50 }] }, hole);
}

const { view } = await run(document.body, { background: '#dddddd' });
showAll();

type Place = readonly [cell: string, x: number, y: number];

/** The colours of the screen at places, counted in units from the cells' middles; `size` units to the right and down. */
function read(places: readonly Place[], size = 0): Uint8ClampedArray[] {
  const screen = document.querySelector('canvas')!;
  const copy = Object.assign(document.createElement('canvas'), { width: screen.width, height: screen.height });
  const pen = copy.getContext('2d')!;
  stage.step(0);
  view.redraw(); // the pixels can only be read right after they were drawn
  view.draw();
  pen.drawImage(screen, 0, 0);
  const scale = screen.width / stage.width;
  const pixels = Math.max(1, Math.round(size * scale));
  return places.map(([cell, x, y]) => {
    const at = stage.root.child(cell)!.toWorld({ x, y });
    return pen.getImageData(at.x * scale, screen.height - at.y * scale, pixels, pixels).data;
  });
}

/** For the browser test. */
export const showcase = {
  stage,
  colors: (places: readonly Place[]) => read(places).map(pixel => pixel.slice(0, 3).join(' ')),
  /** How much of a cell is dark, as a share. */
  ink(cell: string): number {
    const reds = read([[cell, -70, 70]], 140)[0]!.filter((_, i) => i % 4 === 0);
    return reds.filter(red => red < 128).length / reds.length;
  },
};
Object.assign(window, { showcase });
