import type scene from './Level-25131.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** The right sign makes anything an exhibit. Who pushes one sets off the alarm, though not by a tap that wanders. */
const pushed = { id: 9, swipe: 'any', past: 30, stays: true } as const;

export default class Level25131 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    sign1: { id: 1, onto: 'soldiers' },
    sign2: { id: 2, onto: 'frame' },
    sign3: { id: 3, onto: 'dino' },
    sign4: { id: 4, onto: 'pot' },
    sign5: { id: 5, onto: 'rider' },
    sign6: { id: 6, onto: 'lions' },
    sign7: { id: 7, onto: 'vase' },
    sign8: { id: 8, onto: 'guard' },
    soldiers: pushed,
    frame: pushed,
    dino: pushed,
    pot: pushed,
    rider: pushed,
    lions: pushed,
    vase: pushed,
    guard: pushed,
  } as const;
}
