import type { PartName } from '../../common/scene.ts';
import type scene from './Level-27339.scene.ts';
import { PhotoFixLevelBase } from './PhotoFixLevelBase.ts';

type Thief = Extract<PartName<typeof scene, 'imgNode'>, `thief${number}Box`>;

/** He lies in the corner, and his bubble has its place above him. */
const DOG = 6;

/** Thieves who are found stay where they are, with what they have stolen written on them. */
export default class Level27339 extends PhotoFixLevelBase<typeof scene> {
  protected override readonly boxes = {
    thief1Box: { id: 1, stays: true },
    thief2Box: { id: 2, stays: true },
    thief3Box: { id: 3, stays: true },
    thief4Box: { id: 4, stays: true },
    thief5Box: { id: 5, stays: true },
    thief6Box: { id: 6, stays: true },
    thief7Box: { id: 7, stays: true },
    thief8Box: { id: 8, stays: true },
    thief9Box: { id: 9, stays: true },
    desk: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('thief4Box').active,
      brings: ['thief4Box'],
      sound: 'pulls',
      does: () => this.#pull('desk', 0.4),
    },
    curtainBox: {
      swipe: 'left',
      hides: ['curtain1'],
      brings: ['curtain2', 'neighbour', 'thief5Box'],
      sound: 'swishes',
    },
    pillowBox: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('thief6Box').active,
      brings: ['thief6Box'],
      sound: 'puffs',
      does: () => this.#pull('pillowBox'),
    },
    cosmeticBrushBox: { onto: 'picture1', hides: ['frame'], brings: ['thief7Box'], sound: 'dusts' },
    switchBox: {
      hold: 1,
      hides: ['switch1', 'dim'],
      brings: ['switch2', 'thief8Box'],
      sound: 'lights',
      does: () => this.playFadeOutAnim('screenBlack', 0.5),
    },
    flowerBottleBox: {
      onto: 'bedNode',
      hides: ['bedNode'],
      makes: ['thief9Box'],
      sound: 'tickles',
      does: () => this.#tickle(),
    },
  } as const;

  protected override async initSk() {
    await super.initSk();
    await this.speak('start');
  }

  /** Pulls forward the thing that somebody hides behind. */
  #pull(what: 'desk' | 'pillowBox', share = 1) {
    return this.glide(what, { y: this.at(what).y - this.at(what).height * share }, 0.5);
  }

  async #tickle() {
    this.show('flowerSk');
    await this.playAnimation('flowerSk', 'animation', false);
    this.hide('flowerSk');
    this.playAnimation('quilt', 'still');
  }

  protected override itemSound(id: number) {
    return this.speakFor(this.at(`thief${id}Box` as Thief), id === DOG ? 'talk3' : 'talk1', `${id}`);
  }

  protected override async winAnim() {
    this.playAnimation('mainSk', 'melts');
    await this.speak('end', 'bill');
    this.suc();
  }
}
