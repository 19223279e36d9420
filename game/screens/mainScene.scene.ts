// The empty ground under all screens.

import { ground } from '../../workshop/kit/interface.ts';
import { component, group } from '../../workshop/kit/scene.ts';

export default group(
  { ground: ground('#c9e9f8') },
  { name: 'Canvas', size: [750, 1334], has: [component('mainScene')] },
);
