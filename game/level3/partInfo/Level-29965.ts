import type scene from './Level-29965.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const onto = 'xinniang';
const [TURN, HASTY] = [9, 10];

/** Whatever she is given, she takes well. In the end somebody turns her round; before that she takes it amiss. */
export default class Level29965 extends PartInfoLevelBase<typeof scene> {
  protected readonly partInfo = {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(id => [id, {}])),
    [TURN]: { precondition: [1, 2, 3, 4, 5, 6, 7, 8] },
  };
  protected override readonly boxes = {
    shui: { id: 1, onto },
    jiandao: { id: 2, onto },
    fengshan: { id: 3, onto },
    qianbi: { id: 4, onto },
    jiaodai: { id: 5, onto },
    yinzhang: { id: 6, onto },
    huixing: { id: 7, onto },
    moshui: { id: 8, onto },
    xinniang: {
      uses: [
        { id: TURN, swipe: 'left' },
        { id: HASTY, swipe: 'left', stays: true, when: () => !this.check(TURN) },
      ],
    },
  } as const;

  /** She hints at it when nothing else is left to try. */
  protected override async tellInTurn(name: string): Promise<void> {
    if (this.partIds.length - this.completed.size === 1) await super.tellInTurn(name);
  }
}
