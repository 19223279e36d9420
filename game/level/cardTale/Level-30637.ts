import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-30637.scene.ts';

/** Four times they didn't mean it. This time they do. */
export default class Level30637 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    shou: { id: 5, onto: 'hongbao' },
    hongbao: { id: 5, onto: 'shou' },
  } as const;
}
