import type scene from './Level-24494.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Seven things spoil the flat in any order; somebody lives in the bed already. */
export default class Level24494 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    cobweb: { id: 1, onto: 'ceiling' },
    hammer: { id: 2, onto: 'glass' },
    ice: { id: 3, onto: 'bed' },
    fan: { id: 4, onto: 'before_4' },
    cat: { id: 5, onto: 'sofa' },
    water: { id: 6, onto: 'before_6' },
    quilt: { id: 7, onto: 'window' },
    cover: { id: 8, swipe: 'up' },
    sun: {
      uses: [
        { id: 9, onto: 'lady' },
        { id: 9, onto: 'flat' },
      ],
    },
  } as const;
}
