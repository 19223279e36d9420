import type scene from './Level-30731.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** A phone for each of ten. Four of them have to be found first. */
export default class Level30731 extends TrayLevelBase<typeof scene> {
  protected override readonly goals = {
    1: { needs: ['carbinet2'] },
    6: { needs: ['door2'] },
    7: { needs: ['window2'] },
    8: { needs: ['screen2'] },
    9: { needs: ['view'] },
  } as const;

  protected override readonly boxes = {
    carbinetBox: { swipe: 'left', hides: ['carbinet1'], brings: ['carbinet2'] },
    tvBox: { doubleTap: 'tv', hides: ['screen1'], brings: ['screen2'] },
    doorBox: { swipe: 'left', hides: ['door1'], brings: ['door2'] },
    windowBox: { swipe: 'left', hides: ['window1'], brings: ['window2'] },
    grassNode: { hold: 1, hides: ['grass'], brings: ['view'] },
  } as const;
}
