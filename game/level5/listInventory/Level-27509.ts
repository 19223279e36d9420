import type scene from './Level-27509.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const [FLAP, CPU, COOLER] = [2, 3, 5];
const wrong = (why: string) => `您已操作失误，请重新开始游戏！（${why}）`;

/** Parts that lie under something else go in before it. */
export default class Level27509 extends ToolJobLevelBase<typeof scene> {
  /** Of what belongs under the cooler, the first thing that is missing. */
  protected override whyRuined(id: number) {
    if (id !== COOLER) return super.whyRuined(id);
    if (!this.completed.has(FLAP)) return wrong('装水冷之前需要向上滑动cpu盖子，安装cpu');
    return wrong(this.completed.has(CPU) ? '装水冷之前需要使用硅脂，处理cpu' : '装水冷之前需要使用cpu，安装cpu');
  }
}
