import type scene from './Level-24553.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** The hole in the wall is behind a poster. */
export default class Level24553 extends MakeoverLevelBase<typeof scene> {
  protected override readonly boxes = {
    poster: { swipe: 'down', brings: ['area_8'] },
  } as const;
}
