import type { NodeName } from '../../common/scene.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-27509.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

const [FLAP, CPU, COOLER, SCREWDRIVER] = [2, 3, 5, 7];
/** Behind all other cards. */
const LAST = 99;
const wrong = (why: string) => `您已操作失误，请重新开始游戏！（${why}）`;

/** Parts that lie under something else go in before it. */
export default class Level27509 extends StepGateListLevelBase<typeof scene> {
  protected override initNode(): void {
    super.initNode();
    this.hide('guard');
  }

  /** His wife goes as soon as she has said so. */
  protected override async opening(): Promise<void> {
    await super.opening();
    void this.glide('wife', { x: 620 }, 0.6);
  }

  /** What the screwdriver takes off comes to the end of the shelf. */
  protected override used(use: Use<NodeName<typeof scene>>): void {
    super.used(use);
    if (use.id !== SCREWDRIVER) return;
    this.show('guard');
    this.named('card_guard').zIndex = LAST;
    this.named('shelfCards').get(LongShelf)!.scrollToEnd();
  }

  /** Of what belongs under the cooler, the first thing that is missing. */
  protected override whyRuined(id: number) {
    if (id !== COOLER) return super.whyRuined(id);
    if (!this.completed.has(FLAP)) return wrong('装水冷之前需要向上滑动cpu盖子，安装cpu');
    return wrong(this.completed.has(CPU) ? '装水冷之前需要使用硅脂，处理cpu' : '装水冷之前需要使用cpu，安装cpu');
  }
}
