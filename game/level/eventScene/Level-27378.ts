import type scene from './Level-27378.scene.ts';
import { LineupLevelBase } from './LineupLevelBase.ts';

const onAll = { onto: 'weiren_box' } as const;

export default class Level27378 extends LineupLevelBase<typeof scene> {
  protected readonly lineup = 'weiren';
  protected readonly finds = {
    1: ['p1'],
    2: ['p2'],
    3: ['p3'],
    4: ['p4'],
    5: ['p5'],
    6: ['p6'],
    7: ['p8'],
    8: ['p9'],
    9: [],
  };

  protected override readonly boxes = {
    door_close: { doubleTap: 'door', brings: ['door_open', 'yigenmucai'] },
    chuanghu: { hold: 2, brings: ['chuanghu_open', 'feiniao'] },
    huangshang_xiuzi_box: {
      swipe: 'right',
      past: 8,
      brings: ['shouji'],
      does: () => void this.playAnimation('huangshang', 'ringing'),
    },
    huangshang_body_box: {
      id: 9,
      swipe: 'up',
      past: 100, // whoever pulls at his sleeve has done nothing yet
      does: () => void this.playAnimation('huangshang', 'caught'),
    },
    huajuan: { id: 1, ...onAll },
    limao: { id: 2, ...onAll },
    feiniao: { id: 3, ...onAll },
    yigenmucai: { id: 4, ...onAll },
    pingguo: { id: 5, ...onAll },
    qin: { id: 6, ...onAll },
    shouji: { id: 7, ...onAll },
    tulongdao: { id: 8, ...onAll },
  } as const;

  /** Nothing hums in his sleeve any more when the phone is out. */
  protected override isWished(step: number) {
    return super.isWished(step) && !(step === 7 && this.at('shouji').active);
  }

  protected override async opening() {
    await this.speak('start');
    this.playAnimation('p7', 'found');
    await this.speak('start2');
    this.playAnimation('p7', 'animation');
  }
}
