import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-30917.scene.ts';

/** What the restaurant lacks is the pot itself. */
export default class Level30917 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    ti: {
      onto: 'diliao',
      when: () => this.curStep === 6,
      does: () => {
        this.show('ding');
        this.reveal('laohuoguo', 'diliao');
      },
      lifted: () => this.hide('ding'),
      putBack: () => this.show('ding'),
    },
  } as const;
}
