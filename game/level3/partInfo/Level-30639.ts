import type scene from './Level-30639.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** An ice cream for each of ten. Four of them have to be found first. */
export default class Level30639 extends TrayLevelBase<typeof scene> {
  protected override readonly goals = {
    5: { needs: ['door2'] },
    6: { needs: ['carbinet2'] },
    8: { needs: ['screen2'] },
    9: { needs: ['window2'] },
  } as const;

  protected override readonly boxes = {
    carbinetBox: { doubleTap: 'cabinet', hides: ['carbinet1'], brings: ['carbinet2'] },
    tvBox: { doubleTap: 'tv', hides: ['screen1'], brings: ['screen2'] },
    doorBox: { swipe: 'left', hides: ['door1'], brings: ['door2'] },
    windowBox: { swipe: 'right', hides: ['window1'], brings: ['window2'] },
  } as const;
}
