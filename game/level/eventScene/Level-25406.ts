import { EavesdropLevelBase } from './EavesdropLevelBase.ts';
import type scene from './Level-25406.scene.ts';

export default class Level25406 extends EavesdropLevelBase<typeof scene> {
  protected readonly call = { id: 11, phone: 'phone' } as const;

  protected override readonly boxes = {
    door_close: { doubleTap: 'door' },
    mao: { id: 1, onto: 'door_box', when: () => !this.at('door_close').active, does: () => this.show('door_close') },
    suo_s: { id: 2, onto: 'door_box', does: () => this.show('suo', 'door_close') },
    chuanglian_open: { id: 3, swipe: 'left', after: 8, does: () => this.show('chuanglian_close') },
    chazuo_box: { id: 4, swipe: 'down', after: 8, does: () => this.hide('diannao') },
    shu_s: { id: 5, onto: 'jiankong', does: () => this.show('shu') },
    wawa: { id: 6, onto: 'lajitong' },
    chuizi: { id: 7, onto: 'flower', does: () => this.#smash() },
    chouti_box: { swipe: 'down', after: 8, does: () => this.show('jiaobu') },
    jiaobu: { id: 8, onto: 'xinglixiang', does: () => this.show('fengtiao') },
    beizi1: { id: 9, doubleTap: 'quilt', does: () => this.show('beizi2') },
    siwa: { id: 10, onto: 'tongfeng' },
    phone: { id: 11, onto: 'nv_box' },
  } as const;

  #smash() {
    this.playSound('hammer');
    this.hide('flower');
  }

  protected override async winAnim() {
    this.playAnimation('nv', 'talks');
    await super.winAnim();
  }
}
