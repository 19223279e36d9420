import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30183.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { placeOf, QueueLevelBase } from './QueueLevelBase.ts';

const COUPLETS = 5;
const THEFT = 8;
const CRACKERS = 10;
/** A kowtow, and how far he leans over besides the bow. */
const [NOD_SECONDS, DOWN] = [0.66, 30];

/** Ten ways to get a red envelope out of an uncle. He pays for nine of them. */
export default class Level30183 extends QueueLevelBase<typeof scene> {
  protected override readonly boxes = {
    basinBox: given(1),
    dictionaryBox: given(2),
    scissorsBox: given(3),
    phoneBox: given(4),
    writingBrushBox: given(COUPLETS),
    beltBox: given(6),
    microphoneBox: given(7),
    broomBox: { ...given(9), ...this.drawn('auntSk', 'saoba') },
    firecrackerBox: given(10),
    doorBox: { id: THEFT, doubleTap: 'door', hides: ['door'], brings: ['broomBox', 'auntSk'] },
    closetBox: {
      doubleTap: 'closet',
      hides: ['closet'],
      brings: ['closet2', 'scissorsBox', 'microphoneBox'],
    },
    windowBox: { doubleTap: 'window', hides: ['window1'], brings: ['window2', 'dictionaryBox'] },
    pocketBox: { swipe: 'up', brings: ['phoneBox'], does: () => this.change('badManSk', { hides: ['phone'] }) },
  } as const;

  protected override async sayStep(id: number): Promise<void> {
    if (id === COUPLETS) await this.#write();
    if (id !== THEFT) return super.sayStep(id);
    this.acts(this.first, 'gets_8');
    await this.itemSound(THEFT);
    await this.#steal();
    this.acts(this.first, 'gets_8_2');
    await this.itemSound(THEFT, 2);
  }

  /** His head meets the basin three times. */
  protected override acts(role: Node, animation: string, loop = true): void {
    super.acts(role, animation, loop);
    if (animation !== 'gets_1_2') return;
    tween(role)
      .to(NOD_SECONDS / 3, { angle: -DOWN })
      .call(() => this.playSound('bang'))
      .wait(NOD_SECONDS / 3)
      .to(NOD_SECONDS / 3, { angle: 0 })
      .repeat(3)
      .start();
  }

  /** Over to the door and back. */
  async #write(): Promise<void> {
    const home = placeOf(this.first);
    this.acts(this.first, 'leaves');
    await this.walks(this.first, this.at('coupletPos'));
    this.acts(this.first, 'writes');
    await this.wait(0.8);
    await this.playFadeInAnim('couplet2');
    this.acts(this.first, 'leaves');
    await this.walks(this.first, home);
  }

  /** While uncle explains himself at the door. */
  async #steal(): Promise<void> {
    this.acts(this.first, 'sneaks');
    await this.walks(this.first, this.at('stolenPos'));
    this.change('badManSk', { hides: ['money'] });
    this.setOnFirst('envelope', 1);
  }

  /** By way of uncle, who pays. */
  protected override async leaves(role: Node, id: number): Promise<void> {
    if (id !== THEFT) {
      await this.walks(role, this.at('movePos1'));
      this.playAnimation('badManSk', 'gives');
      await this.wait(0.5);
      this.setOnFirst('envelope', 1);
      if (id === CRACKERS) this.change('badManSk', { shows: ['crackers'] });
      this.playAnimation('badManSk', 'animation');
    }
    await super.leaves(role, id);
  }
  protected override calmDown(): void {
    super.calmDown();
    this.change('badManSk', { shows: ['money'] });
  }

  protected override async winAnim(): Promise<void> {
    this.change('badManSk', { hides: ['money'] });
    await this.speak('win');
    await this.comesIn('granny', 'left');
    await this.speak('win2', 'win3');
    this.suc();
  }
}
