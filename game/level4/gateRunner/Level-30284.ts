/*
 * Lets a speaker without a skeleton swing while its line is told, and leaves one with a skeleton
 * to the base class.
 */
import { Skeleton } from '../../../engine/skeleton.ts';
import { NodeAnimation } from '../../common/component/NodeAnimation.ts';
import type { NodeName } from '../../common/scene.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type scene from './Level-30284.scene.ts';

/** A mirror that talks sways. */
export default class Level30284 extends GateRunnerLevelBase<typeof scene> {
  protected override async showTalk(
    bubble: NodeName<typeof scene>,
    ...line: [text: string, sound: string, hold?: number]
  ): Promise<void> {
    const speaker = this.speakersIn(bubble).find(({ live }) => live);
    if (!speaker || speaker.get(Skeleton)) return super.showTalk(bubble, ...line);
    const sways = speaker.put(new NodeAnimation(), { motion: 'swing', size: 3, seconds: 0.5 });
    await super.showTalk(bubble, ...line);
    // The swing ends with the line; left on, it would go on and the next line would add another.
    speaker.remove(sways);
  }
}
