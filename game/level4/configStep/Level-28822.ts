/*
 * Runs the shared pair test, but wakes the sleeping guest before her answer is handled.
 */
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-28822.scene.ts';
import { PairTestLevelBase } from './PairTestLevelBase.ts';

/**
 * The id of the pair in the scene whose truthful guest sleeps; keep the two in step.
 */
const ASLEEP = 3;

export default class Level28822 extends PairTestLevelBase<typeof scene> {
  protected override readonly isFree = true;

  /** A sleeper wakes up to answer. */
  protected override async pick(side: 'left' | 'right'): Promise<void> {
    const sleeper = `${side}${ASLEEP}` as NodeName<typeof scene>;
    // Only the truthful one sleeps, the other is on her phone, so a wrong pick changes nothing
    // here. For the left side the figure is left3. It must come before super.pick, or she would
    // answer asleep.
    if (this.pair === ASLEEP && side === this.who) this.figure(sleeper).play('animation');
    await super.pick(side);
  }
}
