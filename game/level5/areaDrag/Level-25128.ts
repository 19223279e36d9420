import type scene from './Level-25128.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** A squirrel sits behind the branch, and nobody would know the lucky cat under its dust. */
export default class Level25128 extends MakeoverLevelBase<typeof scene> {
  protected override readonly boxes = {
    branch: { swipe: 'right', brings: ['area_7'] },
    dust: { tap: 30, brings: ['area_8'] },
  } as const;
}
