import type scene from './Level-25917.scene.ts';
import { PhotoFixLevelBase } from './PhotoFixLevelBase.ts';

/** People who are found go down to the others, and say there what they have to say. */
export default class Level25917 extends PhotoFixLevelBase<typeof scene> {
  protected override readonly boxes = {
    thief1Box: { id: 1 },
    thief2Box: { id: 2 },
    thief3Box: { id: 3, hides: ['thief3Sk'] },
    thief4Box: { id: 4 },
    thief5Box: { id: 5 },
    thief6Box: { id: 6 },
    thief7Box: { id: 7 },
    thief8Box: { id: 8 },
    thief9Box: { id: 9 },
    thief10Box: { id: 10 },
    refrigeratorBox: { swipe: 'left', hides: ['refrigerator1'], brings: ['refrigerator2', 'thief4Box'] },
    cabinetBox: { doubleTap: 'cabinet', hides: ['cabinet'], brings: ['cabinet1', 'thief5Box'] },
    deskBox: { swipe: 'up', brings: ['thief6Box'] },
    curtainBox: { swipe: 'left', hides: ['curtain1'], brings: ['curtain2', 'thief7Box'] },
    doorBox: { swipe: 'right', hides: ['door1'], brings: ['door2', 'thief9Box'] },
    plantBox: {
      swipe: 'any',
      past: 30,
      stays: true,
      makes: ['thief3Box'],
      does: () => this.playFadeOutAnim('plantBox', 0.5),
    },
    chopsticksBox: { onto: 'floorNode', hides: ['floorNode'], makes: ['pit', 'thief8Box'], does: () => this.#lever() },
    cheeseBox: { onto: 'holdNode', hides: ['holdNode'], makes: ['thief10Box'], does: () => this.#lure() },
  } as const;

  protected override async initSk() {
    await super.initSk();
    await this.speak('11');
  }

  async #lever() {
    this.show('floorSk');
    await this.playAnimation('floorSk', 'animation2', false);
    this.hide('floorSk');
    this.hide('crack');
  }

  async #lure() {
    this.show('cheese');
    await this.wait(1);
    this.hide('cheese');
  }

  protected override itemSound(id: number) {
    return this.speakFor(this.resultOf(id)!, 'talk1', `${id}`);
  }

  /** The flat is empty at last, and nobody needs a plant to hide behind. */
  protected override async winAnim() {
    this.playAnimation('girl', 'calm');
    this.playFadeInAnim('plantBox');
    await this.speak('12', 'plants');
    this.suc();
  }
}
