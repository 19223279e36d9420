import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-30641.scene.ts';

/** Noodles grow when somebody pulls a tape measure over them. */
export default class Level30641 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    juanchi: { onto: 'miantiao', when: () => this.curStep === 6, does: () => this.reveal('changmian', 'miantiao') },
  } as const;
}
