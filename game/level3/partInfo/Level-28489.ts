import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28489.scene.ts';
import { given, trap } from './PartInfoLevelBase.ts';
import { SteppingLevelBase } from './SteppingLevelBase.ts';

const HAM = 5;
const LIGHTER = 11;

/** Ten things lie on top of each other, and she on top of them. Only the lighter brings it all down. */
export default class Level28489 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = Array.from({ length: 11 }, (_, i) => ({ x: i % 2 ? 14 : -14, y: -590 + i * 50 }));

  protected override readonly boxes = {
    swimRingBox: given(1),
    broomBox: given(2),
    walkingStickBox: {
      ...given(3),
      lifted: () => this.change('zombie1Sk', { hides: ['guaizhang'] }),
      putBack: () => this.change('zombie1Sk', { shows: ['guaizhang'] }),
    },
    pipeBox: given(4),
    foodBox: { ...given(HAM), lifted: () => this.hide('ham'), putBack: () => this.show('ham') },
    clothBox: given(6),
    umbrella2Box: given(7),
    cloudBox: given(8),
    plantBox: given(9),
    zombie2Box: given(10),
    strawBox: trap(LIGHTER),
    umbrellaBox: { swipe: 'down', brings: ['umbrella2Box'] },
    gunBox: {
      onto: 'zombie2Node',
      when: () => this.completed.has(HAM),
      lifted: () => this.hide('gunInside'),
      putBack: () => this.show('gunInside'),
      makes: ['zombie2Box'],
      does: () => this.#squirt(),
    },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('helps');
    this.state = 'waitTouch';
  }

  async #squirt() {
    this.show('squirt');
    this.playAnimation('zombie2Node', 'spins');
    await this.wait(1);
    this.hide('squirt');
    const { x, y } = this.at('zombie2Box');
    await tween(this.at('zombie2Node'))
      .to(0.5, { x: x + 105, y, angle: 90, scale: 0.42 }) // falls over: there are his feet
      .start()
      .done();
    this.hide('zombie2Node');
  }

  protected override async loseAnim(trap: number) {
    this.state = 'over';
    this.resultOf(trap)!.active = false;
    this.playAnimation('mainSk', 'falls');
    await this.glide('mainSk', this.at('downRef').position, 0.5);
  }

  protected override async winAnim() {
    await this.walks({ x: -10, y: 60 }, 0.6);
    this.swap('mainSk', 'aboard');
    this.hide('ladder');
    await this.speak('13');
    this.playAnimation('zombie1Sk', 'calls');
    await this.speak('phone');
    await this.speak('back');
    this.suc();
  }
}
