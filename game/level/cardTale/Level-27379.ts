import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-27379.scene.ts';

const ANY_WAY = 2000;

/** Somebody is at the door, and something is in his pocket. */
export default class Level27379 extends MakeOverLevelBase<typeof scene> {
  protected override readonly onlyHeld = ['wuge', 'tuoxie', 'banshou', 'longzi', 'diaotou', 'zhengkuai'];
  protected override readonly boxes = {
    men: { id: 7, doubleTap: 'men' },
    kou: {
      swipe: 'up',
      when: () => this.curStep === 8,
      hides: ['dou'],
      brings: ['ping'],
      does: () => this.change('nan', { shows: ['shouji'] }),
    },
    ping: { id: 8, tap: ANY_WAY }, // also when he wants to hand it to her
  } as const;
}
