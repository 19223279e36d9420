import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-26173.scene.ts';

type Name = NodeName<typeof scene>;

const GIFTS = ['lingshi', 'shubao', 'shouji', 'menpiao'] as const;
/** Before a kick strikes. */
const DRAWS_BACK = 0.45;
const STEP = { x: -15, y: -36.6, scale: 0.067 };

/** Each thing that he can offer brings him a pace closer to her. His mother has something to say to each that she gets hold of. */
export default class Level26173 extends NamedGestureLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: { onto: 'nan', id: 1, does: () => this.#hold('lingshi') },
    move2: { onto: 'nan', id: 2, does: () => this.#hold('shubao') },
    move3: [
      { onto: 'xiaohai', id: 3, does: () => this.#comfort() },
      { onto: 'xiaohai', within: 130, id: 3, does: () => this.#comfort() }, // his mother's arm is before her feet
    ],
    move4: { onto: 'nan', id: 4, does: () => this.#hold('shouji') },
    USlide5: { stays: true, sound: 'bag', brings: ['move5'] },
    move5: { onto: 'nan', id: 5, does: () => this.#hold('menpiao') },
    LSlide6: { id: 6, does: () => this.#kick(), says: '601' },
  } as const;

  protected async startGame() {
    await this.speak('10001', '10002', '10003');
    this.state = 'waitTouch';
  }

  /** Things that are let go on his mother are hers, but not what only lies at her feet. */
  protected override boxOf(thing: Node): Handling<Name> {
    const box = super.boxOf(thing);
    if (!thing.name.startsWith('move')) return box;
    return {
      uses: [...usesOf(box), { onto: 'body', harms: true, does: () => void this.#goToMother(thing.name) }],
    };
  }

  #hold(gift: (typeof GIFTS)[number]) {
    this.change('nan', { hides: GIFTS, shows: [gift] });
  }

  #comfort() {
    this.change('xiaohai', { shows: ['chuangketie'] });
    this.playAnimation('xiaohai', 'hao');
    this.show('glad');
  }

  /** He draws back, and then his leg grows as long as it takes. */
  async #kick() {
    const [leg, nainai] = [this.at('leg'), this.at('nainai')];
    const goal = this.at('nan').toLocal(nainai.toWorld({ x: 0, y: nainai.height / 2 }));
    const [dx, dy] = [leg.x - goal.x, leg.y - goal.y];
    leg.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
    leg.scaleX = 0;
    this.playAnimation('nan', 'ti', false);
    await this.wait(DRAWS_BACK);
    this.playAnimation('nan', 'ti2'); // or he would kick with three legs
    leg.active = true;
    this.playLevelSound('kick');
    const stretch = Math.hypot(dx, dy) / leg.width;
    const rest = () => this.playAnimation('nan', 'daiji');
    tween(leg)
      .to(0.15, { scaleX: stretch })
      .wait(0.3)
      .to(0.15, { scaleX: 0 })
      .set({ active: false })
      .call(rest)
      .start();
    await this.wait(0.15);
    this.playAnimation('nainai', 'tifei');
    tween(nainai).to(0.5, { x: -800 }).set({ active: false }).start();
    await this.tell('6');
  }

  protected override async finishCurStep() {
    this.at('heartList').child(`heart${this.curStep + 1}`)!.active = true;
    const nan = this.at('nan');
    this.playAnimation('nan', 'pao');
    this.glide('nodeTalk2', { x: this.at('nodeTalk2').x + STEP.x });
    const closer = { x: nan.x + STEP.x, y: nan.y + STEP.y, scale: nan.scale + STEP.scale };
    await tween(nan).to(0.3, closer).start().done();
    this.playAnimation('nan', 'daiji');
    super.finishCurStep();
  }

  protected override async winAnim() {
    await this.wait(0.3);
    await this.speak('100002');
    this.playAnimation('nan', 'kaixin');
    this.playAnimation('nv', 'daiji2');
    this.at('nv').siblingIndex = this.at('wall').siblingIndex; // back in the room
    await this.speak('safe', 'last');
    return this.suc(0);
  }

  #goToMother(thing: string) {
    this.change('nainai', { shows: [thing as 'move1'] });
    this.mistake('您已操作失误，请重新开始游戏', ['nags']);
  }
  protected override async loseAnim() {
    this.change('nan', { hides: GIFTS });
    this.playAnimation('nan', 'gui');
    this.playAnimation('nv', 'diao');
    await this.glide('nv', { y: -1300 });
    this.playLevelSound('honk');
    this.glide('truck', { x: 0 }, 0.8);
    Object.assign(this.at('nv'), { x: 760, y: -560 });
    await this.glide('nv', { x: 60 }, 0.8);
    await this.speak('100001');
  }
}
