import type scene from './Level-30186.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Whoever is at the window, on television, in the wall and at the door is hungry, too. */
export default class Level30186 extends TrayLevelBase<typeof scene> {
  protected override readonly goals = {
    7: { when: () => this.at('window2').active },
    8: { when: () => this.at('screen2').active },
    9: { when: () => this.at('mouseSk').active },
    11: { when: () => this.at('door2').active },
  };

  protected override readonly boxes = {
    windowBox: { doubleTap: 'window', hides: ['window1'], brings: ['window2'] },
    tvNode: { doubleTap: 'telly', hides: ['screen1'], brings: ['screen2'] },
    holeBox: { tap: 60, brings: ['mouseSk'] },
    doorBox: { swipe: 'sideways', hides: ['door1'], brings: ['door2'] },
  } as const;
}
