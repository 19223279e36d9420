import type scene from './Level-30197.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Two people are in the lion. */
export default class Level30197 extends TrayLevelBase<typeof scene> {
  protected override readonly partInfo = 11;
  protected override readonly wants = { 7: 2 };

  protected override readonly goals = {
    4: { when: () => this.at('squirrel').active },
    6: { when: () => this.at('door2').active },
    10: { when: () => !this.at('cloudBox').active },
  };

  protected override readonly boxes = {
    cloudBox: { swipe: 'sideways', does: () => {} },
    holeBox: { tap: 60, does: () => this.show('squirrel') },
    doorBox: { doubleTap: 'door', does: () => this.show('door2') },
  } as const;
}
