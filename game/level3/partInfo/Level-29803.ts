import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29803.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const HAMMER = 10;
/** How far he walks up and down. */
const BEAT = 60;

/** Every lock opens without a sound to whoever knows it. */
export default class Level29803 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = 9;

  protected override readonly boxes = {
    featherBox: { id: 1, onto: 'before_1' },
    scarfBox: { id: 2, onto: 'before_2' },
    pillowBox: { id: 3, onto: 'before_3' },
    lollipopBox: { id: 4, onto: 'before_4' },
    mirrorBox: { id: 5, onto: 'before_5' },
    tissueBox: { id: 6, onto: 'before_6' },
    mouseBox: { id: 7, onto: 'before_7' },
    photoBox: { id: 8, onto: 'before_8' },
    coinBox: { id: 9, onto: 'before_9' },
    hammerBox: { id: HAMMER, onto: 'mainNode', unchecked: true },
  } as const;

  protected override async initSk() {
    this.#patrol();
    await super.initSk();
  }

  #patrol() {
    const villain = this.at('badManSk');
    const { x } = villain;
    tween(villain)
      .to(3, { x: x + BEAT })
      .set({ scaleX: -villain.scaleX })
      .to(3, { x: x - BEAT })
      .set({ scaleX: villain.scaleX })
      .forever()
      .start();
  }

  /** He comes nearer, and the bars go. */
  protected override async winAnim() {
    this.at('badManSk').stopTweens();
    this.hide('tiechuang');
    await this.glide('badManSk', { x: 220 });
    await super.winAnim();
  }
}
