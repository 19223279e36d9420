import type scene from './Level-30882.scene.ts';
import { ListInventoryLevelBase } from './ListInventoryLevelBase.ts';

const VERDICT_SECONDS = 0.6;
const PHONE_SECONDS = 1;

/** Things that hurt come after the syringe, and cotton only into a gap that is empty and dry. */
export default class Level30882 extends ListInventoryLevelBase<typeof scene> {
  protected override readonly errorTips = '您的操作已失误，正确操作为：';
  protected override readonly onlooker = { is: 'eyes', whenWrong: 'hurt' } as const;
  protected override readonly partInfo = {
    1: { looks: 'glad', tool: 'gouzi', works: 1, fadeOut: ['hide_1'], delay: 1 },
    2: { looks: 'hurt', tool: 'damoji', works: 1.5, fadeOut: ['hide_2'], delay: 1.5 },
    3: { looks: 'hurt', tool: 'zhentong' },
    4: {
      looks: 'calm',
      tool: 'qianzi',
      does: () => this.hide('hide_4'),
      fadeIn: ['show_4', 'hide_5'],
      delay: 1.5,
    },
    5: {
      looks: 'glad',
      tool: 'niezi',
      does: () => this.hide('hide_5', 'line'),
      delay: 1.5,
    },
    6: {
      looks: 'glad',
      tool: 'jieyaji',
      works: 2,
      fadeOut: ['hide_6'],
      delay: 2,
    },
    7: { looks: 'calm', tool: 'shoushudao', fadeIn: ['show_7'] },
    8: {
      looks: 'calm',
      tool: 'shou',
      fadeOut: ['hide_8', 'show_7'],
      afterwards: () => this.#findPhone(),
      delay: 1.2,
    },
    9: {
      looks: 'glad',
      does: () => this.hide('phone'),
      tool: 'fengzhen',
      works: 2,
      fadeIn: ['show_9'],
      afterwards: () => this.#shutPocket(),
      delay: 2,
    },
    10: { looks: 'glad', tool: 'penhu', fadeOut: ['hide_10'], delay: 0.8 },
    11: {
      looks: 'calm',
      tool: 'mianhua',
      fadeOut: ['show_4'],
      fadeIn: ['show_11'],
      delay: 1,
    },
    12: { looks: 'glad', tool: 'shuazi', fadeOut: ['show_9', 'hide_12'], delay: 2 },
  } as const;

  /** It also comes out through a seam that was sewn too early, which then shuts again. */
  async #findPhone() {
    this.show('show_8', 'phone');
    await this.playAnimation('phone', 'animation', false);
    if (!this.completed.has(9)) return;
    await this.wait(PHONE_SECONDS);
    this.#shutPocket();
  }
  #shutPocket() {
    if (this.completed.has(8)) this.playFadeOutAnim('show_8');
  }

  /** The mouth closes. */
  async #shut() {
    this.closeList();
    await this.wait(VERDICT_SECONDS);
    this.hide('eyuNode');
    this.show('eyuSpine');
  }

  protected override async loseAnim() {
    await this.#shut();
    this.playAnimation('eyuSpine', 'animation2');
    await this.showTipNode('1_15', false);
    this.show('zhuahen');
    this.playSound('15');
    await this.playAnimation('zhuahen', 'animation', false);
  }

  protected override async winAnim() {
    await this.#shut();
    await this.playAnimation('eyuSpine', 'animation', false);
    await this.playFadeInAnim('page2');
    await this.showTipNode('1_14');
    this.playRight(undefined, 2);
  }
}
