import type scene from './Level-26791.scene.ts';
import { ListInventoryLevelBase } from './ListInventoryLevelBase.ts';

const RINGS = ['woodEar1', 'woodEar2', 'woodEar3', 'woodEar4'] as const;

/** The cobweb comes first, or all else sticks to it, and salve seals in whatever swims there. */
export default class Level26791 extends ListInventoryLevelBase<typeof scene> {
  protected override readonly onlooker = { is: 'husband', whenWrong: 'howls' } as const;
  protected override readonly partInfo = {
    1: { looks: 'calm', tool: 'mianhua', works: 1.5, fadeOut: ['hide_1'], delay: 1.5 },
    2: { looks: 'amazed', tool: 'qianzi', does: () => this.after(0.5, () => this.hide('hide_2')) },
    3: {
      looks: 'giggles',
      tool: 'qingjie',
      works: 1.5,
      fadeOut: ['hide_3'],
      delay: 1.5,
    },
    4: { looks: 'amazed', tool: 'mianqian', fadeOut: ['hide_4'], delay: 1.5 },
    5: {
      looks: 'calm',
      does: () => this.playInTurn('tiequanRoot', 1, i => this.hide(RINGS[i]!)),
      delay: 4.2,
    },
    6: { looks: 'calm', tool: 'zhen', fadeIn: ['show_6'] },
    7: { looks: 'giggles', tool: 'shou', delay: 2 },
    8: { looks: 'sly', tool: 'niezi', fadeIn: ['show_8'] },
    9: {
      looks: 'calm',
      tool: 'yaogao',
      fadeIn: ['show_9'],
      does: () => this.#cool(),
      delay: 2.5,
    },
    10: { looks: 'giggles', tool: 'waer', works: 1.5, fadeOut: ['hide_10'], delay: 1.5 },
    11: { looks: 'amazed', tool: 'jimao', fadeOut: ['hide_11'], delay: 3.5 },
  } as const;

  protected override readonly errorTips = '您的操作已失误，正确操作为：';

  protected override async playGame() {
    await super.playGame();
    this.speak('begin');
  }

  #cool() {
    this.after(2.4, () => {
      for (const name of ['hide_9', 'erdong', 'nongshui', 'hong', 'show_9'] as const) this.playFadeOutAnim(name);
    });
  }
}
