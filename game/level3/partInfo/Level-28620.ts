import type scene from './Level-28620.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Things cool either her or the stove, which lights itself again. A fan and an ice cream give her away. */
export default class Level28620 extends PartInfoLevelBase<typeof scene> {
  protected override readonly goes = {
    win: [['nanSk', { x: 560 }, 3]],
    win2: [['mainSk', { x: -40, y: -360 }]],
  } as const;

  protected override readonly boxes = {
    screenBox: given(1),
    cupBox: { id: 2, onto: 'fireNode' },
    watermelonBox: given(3),
    airConditionerBox: { id: 4, doubleTap: 'air', stays: true },
    iceBox: given(5),
    potCoverBox: { id: 6, onto: 'fireNode' },
    cosmeticsBox: given(7),
    extinguisherBox: { id: 8, onto: 'fireNode' },
    herbalTeaBox: given(9),
    fanBox: given(10),
    iceCreamBox: given(11),
    computerBox: { hold: 1, brings: ['screenBox'] },
    refrigeratorBox: { swipe: 'right', brings: ['refrigerator', 'iceBox', 'iceCreamBox'] },
    drawerBox: { swipe: 'down', brings: ['drawerOpen', 'cosmeticsBox'] },
  } as const;
}
