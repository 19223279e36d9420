import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-27526.scene.ts';

/** A man who boasts of a shop should know who answers its phone. */
export default class Level27526 extends MakeOverLevelBase<typeof scene> {
  protected override readonly leaver = 'nv';
  protected override readonly boxes = {
    bao: { swipe: 'up', when: () => this.curStep === 8, hides: ['lou'], brings: ['dianhua'] },
    dianhua: { id: 8, tap: 30 },
  } as const;
}
