import type scene from './Level-28595.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Eleven are fed, and one slice is left. */
export default class Level28595 extends TrayLevelBase<typeof scene> {
  protected override readonly partInfo = 11;

  protected override readonly goals = {
    8: { when: () => this.at('door2').active },
    9: { when: () => this.at('screen2').active },
    10: { when: () => this.at('window2').active },
  };

  protected override readonly boxes = {
    blindBox: { swipe: 'left', does: () => this.swap('window1', 'window2') },
    tvNode: { tap: 60, does: () => this.swap('screen1', 'screen2') },
    doorBox: { doubleTap: 'door', does: () => this.swap('door1', 'door2') },
  } as const;

  protected override async winAnim() {
    await this.speak('win', 'win2');
    for (let i = 1; i <= 12; i++) this.setShown(`gold${i}`, false);
    this.hide('after_win2');
    await this.speak('win3');
    this.suc();
  }
}
