import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-28870.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

const COMES_SECONDS = 1;
/** The shelf hangs on top: a lady let go so far below it was meant for somebody. */
const BELOW_SHELF = 80;

const LADIES = ['cold', 'rain', 'hungry', 'pretty', 'music', 'sleepy', 'brave', 'reader', 'empress'] as const;

/** A lady is seated, and then an emperor stands beside her. A tap on her is enough to hear what she wants. */
export default class Level28870 extends StepGateListLevelBase<typeof scene> {
  protected override readonly boxes = Object.fromEntries(
    LADIES.map(lady => [lady, { tap: 20, stays: true, does: () => void this.tell(`lift_${lady}`) }]),
  );

  protected override isMistake(lady: Node): boolean {
    return this.homeOf(lady).y - lady.y > BELOW_SHELF;
  }
  /** The lady who is being seated. */
  protected seated = 0;

  protected override async sayStep(id: number): Promise<void> {
    for (const [name, bubble] of this.dict) if (name.startsWith('of_')) bubble.active = false; // said on the way
    this.playRemoteSound(AUDIO_URL.RIGHT);
    await this.wait(COMES_SECONDS);
    this.setShown(`nan${id}`, true);
    this.seated = id;
    await super.sayStep(id);
    this.seated = 0;
  }

  /** Each lady has an emperor of her own. */
  override speakersIn(bubble: string) {
    const pair = { talk1: `nan${this.seated}`, talk2: `after_${this.seated}` }[bubble];
    const speaker = pair && this.dict.get(pair);
    return speaker ? [speaker] : super.speakersIn(bubble);
  }
}
