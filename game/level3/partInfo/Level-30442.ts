import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-30442.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { ReceptionLevelBase } from './ReceptionLevelBase.ts';

/** Suitors who have lied about themselves. */
const KICKED = [2, 3, 5, 7, 8, 9];

/** Things that are looked at from near. The newspaper stays until he has gone. */
const CLOSE_UPS: { readonly [part: number]: NodeName<typeof scene> } = {
  2: 'bigPhoneRoot',
  8: 'picture',
  9: 'newspaper',
};

/** Each of nine suitors has something that gives him away: given to him, or on him already. Then she goes to the tenth. */
export default class Level30442 extends ReceptionLevelBase<typeof scene> {
  protected override readonly uncounted = [10];

  protected override readonly boxes = {
    posterBox: given(1),
    smallPhoneBox: { id: 2 },
    maskBox: { id: 3 },
    toiletPaperBox: given(4),
    silkStockingsBox: { id: 5, onto: 'legNode', ...this.drawn('sk5', 'sock') },
    bottleBox: given(6),
    dumbbellBox: given(7),
    clothBox: { id: 8, doubleTap: 'cloth' },
    pillowBox: { id: 9, swipe: 'right' },
    nvBox: { ...given(10), ...this.drawn('mainSk'), does: () => this.#joins() },
  } as const;

  /** Liars don't walk: the matchmaker sees to it. */
  protected override async dismiss(who: NodeName<typeof scene>) {
    this.hide('newspaper', 'after_7');
    if (!KICKED.includes(this.curStep + 1)) return super.dismiss(who);
    const { x } = this.at('meiSk');
    await this.glide('meiSk', { x: 60 }, 0.3);
    this.playAnimation('meiSk', 'kicks', false);
    await this.wait(0.3);
    this.playRemoteSound(AUDIO_URL.HIT);
    await tween(this.at(who)).to(0.6, { x: 800, y: 400, angle: -720 }).start().done();
    this.hide(who);
    this.playAnimation('meiSk', 'animation');
    this.glide('meiSk', { x }, 0.3);
  }

  #joins() {
    this.at('mainSk').x = 40;
    this.show('mainSk');
  }

  protected override async act(id: number) {
    const closeUp = CLOSE_UPS[id];
    if (!closeUp) return;
    this.hide('talk1'); // his words would lie over it
    this.show(closeUp);
    await this.wait(2);
    if (closeUp !== 'newspaper') this.hide(closeUp);
  }
}
