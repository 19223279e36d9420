// The empty ground under all screens.

import { component, group } from '../../workshop/kit/scene.ts';
import { ground } from './start/splashScene.scene.ts';

export default group(
  { ground: ground('#c9e9f8') },
  { name: 'Canvas', size: [750, 1334], has: [component('mainScene')] },
);
