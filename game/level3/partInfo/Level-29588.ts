import type scene from './Level-29588.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const [BALLOON, MASSAGE] = [10, 14];
const OPENS = { hides: ['skylight'], brings: ['sky'] } as const;

/** All that comforts him, and a balloon for her. Nobody should wake her seat. */
export default class Level29588 extends PartInfoLevelBase<typeof scene> {
  hasBalloon = false;

  protected override readonly boxes = {
    coffeeBox: {
      ...given(1),
      lifted: () => this.change('nvSk', { hides: ['before_1'] }),
      putBack: () => this.change('nvSk', { shows: ['before_1'] }),
    },
    rightSwitchBox: { id: 2, stays: true },
    soundBox: { id: 3, stays: true },
    foodBox: given(4),
    garbage3Box: given(5),
    clothBox: given(6),
    welletBox: given(7),
    tapeBox: { id: 8, onto: 'nvNode', within: 240 }, // the bin stands before her
    weaponBox: { id: 9, onto: 'weaponNode' },
    /** She flies when she has it and the roof is open, whichever comes first. */
    balloon2Box: {
      uses: [
        { id: BALLOON, onto: 'nvNode', behind: ['skylight'], does: () => this.#give() },
        { onto: 'nvNode', when: () => this.check(BALLOON), does: () => this.#give() },
      ],
    },
    skylightBox: {
      uses: [
        { id: BALLOON, swipe: 'down', when: () => this.hasBalloon, ...OPENS },
        { swipe: 'down', ...OPENS },
      ],
    },
    balloon1Box: { onto: 'mainNode', makes: ['balloon2Box'], does: () => this.#blowUp() },
    leftSwitchBox: { id: MASSAGE, unchecked: true, stays: true },
    garbage1Box: { swipe: 'up', brings: ['garbage1Open', 'foodBox'] },
    garbage2Box: { onto: 'tong', brings: ['garbage3Box'] },
    trunkBox: { doubleTap: 'trunk', brings: ['trunkOpen', 'clothBox'] },
    handbagBox: { swipe: 'up', brings: ['handbagOpen', 'welletBox'] },
    armrestBoxBox: { swipe: 'up', brings: ['armrestBoxOpen', 'tapeBox', 'weaponBox', 'balloon1Box'] },
  } as const;

  #give() {
    this.hasBalloon = true;
    this.change('nvSk', { shows: ['qiqiu'] });
  }

  async #blowUp() {
    this.playAnimation('mainSk', 'blows');
    await this.wait(1.5);
    this.playAnimation('mainSk', 'blown');
    await this.wait(1);
    this.playAnimation('mainSk', 'animation');
  }

  /** She goes up, and can still be heard. */
  protected override async winAnim() {
    await this.glide('nvSk', { y: 700 }, 1.5);
    await super.winAnim();
  }
}
