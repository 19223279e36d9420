import { EavesdropLevelBase } from './EavesdropLevelBase.ts';
import type scene from './Level-30033.scene.ts';

export default class Level30033 extends EavesdropLevelBase<typeof scene> {
  protected readonly call = { id: 11, phone: 'phone' } as const;

  protected override readonly boxes = {
    chuang_close: { tap: 50, does: () => this.show('chuang_open') },
    yingwu: { id: 1, onto: 'chuang_box', when: () => !this.at('chuang_close').active },
    suo_s: { id: 2, onto: 'bingxiang', does: () => this.show('suo') },
    pingfeng: { id: 3, swipe: 'left', after: 8 },
    chazuo_box: { id: 4, swipe: 'down', after: 8, does: () => this.hide('dianshi') },
    maojin: { id: 5, onto: 'hua', does: () => this.show('maojin_hua') },
    xichenqi: { id: 6, onto: 'ditan' },
    guogai: { id: 7, onto: 'guo', does: () => this.show('gai') },
    chouti_box: { swipe: 'down', after: 8, does: () => this.show('jiaobu') },
    jiaobu: { id: 8, onto: 'zhixiang', does: () => this.show('fengtiao') },
    gaibu: { id: 9, doubleTap: 'cover' },
    yifu: { id: 10, onto: 'xiyiji' },
    phone: { id: 11, onto: 'nv_box' },
  } as const;

  protected override async winAnim() {
    this.playAnimation('nv', 'talks');
    await super.winAnim();
  }
}
