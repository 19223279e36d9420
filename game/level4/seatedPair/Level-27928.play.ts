/*
 * Lists the moves that win and lose level 27928, which has no trap.
 */
import type scene from './Level-27928.scene.ts';
import { pairPlays } from './seatedPair.play.ts';

/**
 * A step written with '>' uses one piece on another: `liandao` goes to `taoshu` before the sword
 * of test 6 can be given, and `beizi` to `gou` before the cup of test 9. Test 4 needs the purse
 * `qianbao` tapped open first. The other six tests are a plain give.
 */
export const { win, lose } = pairPlays<typeof scene>([
  'give',
  'give',
  'give',
  ['qianbao tap', 'give'],
  'give',
  ['liandao > taoshu', 'give'],
  'give',
  'give',
  ['beizi > gou', 'give'],
]);
