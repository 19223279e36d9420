import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-25492.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** No coin gets nearer to the line. */
const LINE = 22;
const EDGE = 375;
const MOTHER = { x: 285, y: -200 } as const;

/** Coins stay in their half of the family. */
export default class Level25492 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    tray: {
      uses: [],
      lifted: () => this.change('t_qmm_qbb10', { hides: ['tea'] }),
      putBack: () => this.change('t_qmm_qbb10', { shows: ['tea'] }),
    },
  } as const;

  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(thing);
    if (!/^(zuo|you|money\d)/.test(thing.name)) return box;
    const [from, to] = thing.name.startsWith('zuo') ? [-EDGE, -LINE] : [LINE, EDGE];
    return { ...box, follows: by => ({ x: Math.min(Math.max(thing.x + by.x, from), to) - thing.x, y: by.y }) };
  }

  /** The boys grow up where they are, and six coins go back to their mother before there are new ones. */
  protected override async turnPage() {
    if (this.chapter === 2) {
      this.hide('young', 'money');
      this.show('grown');
    }
    await super.turnPage();
    if (this.chapter !== 3) return;
    this.state = 'checkWin';
    const said = this.tell('701');
    for (const coin of this.at('liu').children) {
      coin.active = true;
      tween(coin).to(0.5, MOTHER).set({ active: false }).start();
      await this.wait(0.15);
    }
    await said;
    this.show('money');
    this.state = 'waitTouch';
  }

  protected override async winAnim() {
    await this.changeScene(() => {
      this.hide('scene2');
      this.show('jieju');
    });
    await this.tell('win');
    this.playAnimation('nv', 'animation7');
    await this.tell('win2');
    this.suc(1);
  }
}
