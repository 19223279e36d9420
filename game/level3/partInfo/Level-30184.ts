import type scene from './Level-30184.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** What lies in a hole, or beside it, tells what it could be. Into the open manhole nothing may fall. */
export default class Level30184 extends PartInfoLevelBase<typeof scene> {
  protected readonly partInfo = {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(id => [id, {}])),
    9: { precondition: [1, 2, 3, 4, 5, 6, 7, 8] },
  };
  protected override readonly takers = ['k8'] as const;
  protected override readonly boxes = {
    yazi: { id: 1, onto: 'k1' },
    qingcai: { id: 2, onto: 'k2' },
    xiaoqiu: { id: 3, onto: 'k3' },
    beizi: { id: 4, onto: 'k4' },
    hua: { id: 5, onto: 'k5' },
    chuizi: { id: 6, onto: 'k6' },
    shuitong: { id: 7, onto: 'k7' },
    jinggai: { id: 8, onto: 'k8', does: () => this.hide('k8') },
    hengfu: { id: 9, onto: 'cunkou' },
  } as const;

  protected override async winAnim(): Promise<void> {
    await this.comesIn('lingdao');
    await super.winAnim();
  }
}
