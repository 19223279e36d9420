// The empty ground under all screens.

import { rect } from '../art/draw.ts';
import { drawing } from '../art/index.ts';
import { component, group, picture } from '../workshop/scene.ts';

const ground = drawing(
  () => rect(0, 0, 8, 8, '#c9e9f8'),
  () => ({ x: 0, y: 0, width: 8, height: 8 }),
);

export default group(
  { ground: picture(ground, { at: [0, 0], size: [2400, 1800] }) },
  { name: 'Canvas', size: [750, 1334], has: [component('mainScene')] },
);
