import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-27471.scene.ts';

/** The best thing in the shop isn't for sale: it's the keeper's own tea. */
export default class Level27471 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    chouti: { swipe: 'down', when: () => this.curStep === 7, brings: ['kai', 'bei'], hides: ['zhe'] },
    bei: { id: 7, onto: 'guan' },
  } as const;
}
