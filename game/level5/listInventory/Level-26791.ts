import type scene from './Level-26791.scene.ts';
import { ListInventoryLevelBase } from './ListInventoryLevelBase.ts';

/** How he takes it. */
const FACES = {
  1: 'calm',
  2: 'amazed',
  3: 'giggles',
  4: 'amazed',
  5: 'calm',
  6: 'dozes',
  7: 'giggles',
  8: 'sly',
  9: 'calm',
  10: 'giggles',
  11: 'amazed',
} as const;
const RINGS = ['woodEar1', 'woodEar2', 'woodEar3', 'woodEar4'] as const;

/** The cobweb comes first: whatever else goes into the ear before it stays there. */
export default class Level26791 extends ListInventoryLevelBase<typeof scene> {
  protected readonly partInfo = {
    1: { tool: 'mianhua', works: 1.5, fadeOut: ['hide_1'], delay: 1.5, failJudge: [1] },
    2: { tool: 'qianzi', does: () => this.after(0.5, () => this.hide('hide_2')), failJudge: [1] },
    3: { tool: 'qingjie', works: 1.5, fadeOut: ['hide_3'], delay: 1.5, precondition: [2], failJudge: [1] },
    4: { tool: 'mianqian', fadeOut: ['hide_4'], delay: 1.5, obstacle: [9], failJudge: [1] },
    5: { does: () => this.playInTurn('tiequanRoot', 1, i => this.hide(RINGS[i]!)), delay: 4.2, failJudge: [1] },
    6: { tool: 'zhen', fadeIn: ['show_6'], failJudge: [1] },
    7: { tool: 'shou', delay: 2, failJudge: [1, 6] },
    8: { tool: 'niezi', fadeIn: ['show_8'], failJudge: [1] },
    9: { tool: 'yaogao', fadeIn: ['show_9'], does: () => this.#cool(), delay: 2.5, failJudge: [1] },
    10: { tool: 'waer', works: 1.5, fadeOut: ['hide_10'], delay: 1.5, failJudge: [1] },
    11: { tool: 'jimao', fadeOut: ['hide_11'], delay: 3.5, failJudge: [1, 10] },
  } as const;

  protected override readonly boxes = { face: { stays: true, does: () => void this.speak('deaf') } } as const;

  /** What is refused is told why: "not_4" for the fourth part. */
  protected override isCanUse(id: number) {
    const can = super.isCanUse(id);
    if (!can) this.tell(`not_${id}`);
    return can;
  }

  protected override partAnim(id: keyof typeof FACES, audio?: string) {
    this.playAnimation('husband', this.missing(id) ? 'howls' : FACES[id]);
    super.partAnim(id, audio);
  }

  #cool() {
    this.after(2.4, () => {
      for (const name of ['hide_9', 'erdong', 'nongshui', 'hong', 'show_9'] as const) this.playFadeOutAnim(name);
    });
  }
}
