import type { matchGirl } from './matchGirl.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const JAR = 7;
const DRINK_SECONDS = 1.5;

/** Eight things keep her warm for a moment. The two drinks freeze. */
export class MatchGirlLevelBase extends PartInfoLevelBase<ReturnType<typeof matchGirl>> {
  protected override readonly boxes = {
    streetLampBox: { ...given(1), ...this.drawn('streetLamp') },
    moonBox: given(2),
    woodBox: { ...given(3), brings: ['fireSk'] },
    phoneBox: { ...given(4), ...this.drawn('nvSk', 'nvshouji') },
    snowDriftBox: given(5),
    leavesBox: given(6),
    wineJarBox: given(JAR),
    coffeeBox: { ...given(8), ...this.drawn('nvSk', 'nvbeizi') },
    kettleBox: trap(9),
    colaBox: trap(10),
    pictureBox: { does: () => this.#takeAlong() },
    windowBox: { doubleTap: 'window', brings: ['windowOpen', 'nvSk', 'phoneBox', 'coffeeBox'] },
    treeBox: { doubleTap: 'tree', makes: ['leavesBox'], does: () => this.#shake() },
    doorBox: { doubleTap: 'door', brings: ['door', 'wineJarBox'] },
  } as const;

  async #takeAlong() {
    this.show('picture');
    await this.speak('photo');
  }

  async #shake() {
    this.playAnimation('treeSk', 'animation2');
    await this.wait(0.8);
    this.playAnimation('treeSk', 'animation');
  }

  /** She drinks first, and then it warms her. */
  protected override async act(id: number) {
    if (id !== JAR) return;
    this.playAnimation('mainSk', 'drinks_7');
    await this.wait(DRINK_SECONDS);
    this.playAnimation('mainSk', 'while_7');
  }

  /** What has warmed her is gone. */
  protected override calmDown() {
    super.calmDown();
    this.hide('fireSk', 'while_1', 'while_2', 'while_5', 'while_6');
  }
}
