import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-28216.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

const AT_FIRST = 0.5;
const BY_STEP = 0.085;
/** The steps that are done in each, the last of which makes it ready, and where it waits while the other one is in use. */
const VESSELS = {
  basinRoot: { first: 1, last: 11, aside: { x: -113, scale: 0.55 } },
  dishRoot: { first: 12, last: 20, aside: { x: 225, scale: 0.55 } },
} as const;
const IN_USE = { x: 70, scale: 1 } as const;

/** The dough grows with everything that goes in. The basin and the plate make place for each other. */
export default class Level28216 extends StepGateListLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    this.#bring(Number(use.id));
    super.used(use);
    const scale = AT_FIRST + BY_STEP * this.completed.size;
    this.at('lump').scale = scale;
    this.at('batter').scale = Math.min(1, scale);
  }

  #bring(step: number) {
    for (const name of ['basinRoot', 'dishRoot'] as const) {
      const { first, last, aside } = VESSELS[name];
      const isOther = step < first || step > last;
      const isOtherReady = Object.values(VESSELS).some(one => one.last === step);
      tween(this.at(name))
        .to(0.3, isOther && !isOtherReady ? aside : IN_USE, 'sineInOut')
        .start();
    }
  }
}
