import type scene from './Level-24553.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const MOUSE = 5;

/** The hole in the wall is behind a poster, and no lamp burns while the mouse gnaws at its wire. */
export default class Level24553 extends RenovationLevelBase<typeof scene> {
  protected override readonly boxes = {
    poster: { swipe: 'down', brings: ['area_8'] },
  } as const;
  protected override readonly reactions = { 7: { when: () => this.completed.has(MOUSE) } } as const;
}
