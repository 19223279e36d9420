import { HandOutLevelBase } from './HandOutLevelBase.ts';
import type scene from './Level-28873.scene.ts';

/** Each fits the shape that he has left. A notice, a butterfly and a cobweb come first. */
export default class Level28873 extends HandOutLevelBase<typeof scene> {
  protected override readonly needs = { 5: ['ren5Box'], 8: ['butterflyBox'], 11: ['ren11Box'] } as const;
  protected override readonly boxes = {
    ren5Box: { swipe: 'up', does: () => this.makeReady(5) },
    ren11Box: { swipe: 'down', does: () => this.makeReady(11) },
    butterflyBox: { onto: 'area8', does: () => this.makeReady(8) },
  } as const;
}
