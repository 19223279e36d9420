import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-24675.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const GOAL = 25;
const COVER_UNITS = 15;
const PILLOW = 19;
/** How much room each of them takes on the pile. */
const COVER = { width: 230, height: 130 } as const;
const PILE = { x: 10, y: -545 } as const;
const PILE_Z = 300;

/** Everything that lies on him stays there, and is worth a degree. */
export default class Level24675 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    yicha_yifu1: this.#covers(59, 'yicha_yifu1'),
    yicha_yifu2: this.#covers(60, 'yicha_yifu2'),
    yicha_yifu4: this.#covers(58, 'yicha_yifu4'),
    yicha_yifu3: this.#covers(57, 'yicha_yifu3'),
    gou_yifu: this.#covers(61, 'gou_yifu'),
    yigui_door_close: { tap: 50, brings: ['yigui_open', 'beizi_yigui', 'yifu1_yigui', 'yifu2_yigui'] },
    beizi_yigui: this.#covers(5, 'beizi_yigui'),
    yifu1_yigui: this.#covers(62, 'yifu1_yigui'),
    yifu2_yigui: this.#covers(63, 'yifu2_yigui'),
    tv: this.#covers(7, 'tv'),
    desk_bu: this.#covers(6, 'desk_bu'),
    chufang_door: { doubleTap: 'kitchen', brings: ['chugui_open', 'chuju'] },
    chuju: this.#covers(11, 'chuju'),
    caishenye: this.#covers(16, 'caishenye'),
    maotang: this.#covers(17, 'maotang'),
    gap_top: { swipe: 'right', past: 10, brings: ['gap', 'beizi_gap'] },
    beizi_gap: this.#covers(65, 'beizi_gap'),
    gap: this.#covers(64, 'gap', () => this.completed.has(65)),
    jiandao: {
      onto: 'shafa_baozhen',
      hides: ['shafa_baozhen'],
      brings: ['shafa_baozhen_po'],
      does: () => this.playSound('cut'),
    },
    shafa_baozhen_po: { id: 19, onto: 'nan_box', stays: true, does: () => this.#layUnderHead() },
    pisa_gaizi: { swipe: 'up', past: 5, brings: ['pisa_box'] },
    pisa_box: this.#covers(13, 'pisa_box'),
    shafa: this.#covers(12, 'shafa', () => this.completed.has(13) && this.completed.has(19)),
  } as const;

  #covers(id: number, name: NodeName<typeof scene>, when = () => true) {
    return { id, onto: 'nan_box', stays: true, when, does: () => void this.#lay(name) } as const;
  }

  #lay(name: NodeName<typeof scene>) {
    const thing = this.at(name);
    const count = this.completed.size - (this.completed.has(PILLOW) ? 1 : 0);
    this.clearEvent(thing);
    thing.zIndex = PILE_Z + count;
    const place = { x: PILE.x + ((count * 47) % 110) - 55, y: PILE.y + count * COVER_UNITS };
    const grown = Math.min(COVER.width / thing.width, COVER.height / thing.height);
    tween(thing)
      .to(0.25, { ...place, scale: grown })
      .start();
    this.#warm();
  }

  /** It warms him as well, but lies under the pile. */
  #layUnderHead() {
    const pillow = this.at('shafa_baozhen_po');
    this.clearEvent(pillow);
    pillow.zIndex = 0;
    this.#warm();
    tween(pillow).to(0.25, { x: -225, y: -572, scale: 1.4 }).start();
  }

  #warm() {
    this.setText('wendu', `${GOAL - this.stepCount + this.completed.size + 1}度`);
  }

  protected override async winAnim() {
    this.playAnimation('nan', 'warm');
    await this.speak('win');
    await this.glide('remote', { x: 300, y: -560 }, 0.4);
    await this.speak('win2');
    this.suc();
  }
}
