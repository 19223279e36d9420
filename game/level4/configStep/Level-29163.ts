import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29163.scene.ts';

const [HAT, GLASSES, KNITS] = [7, 8, 9];

/** Without her hat and with glasses she looks like somebody who knits, and then she does. */
export default class Level29163 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = {
    [HAT]: { takes: [], does: () => this.#sitDown() },
    [GLASSES]: { takes: ['yanjing'], does: () => this.#sitDown() },
    [KNITS]: { does: () => this.change('mainSk', { shows: ['maoxian', 'zhen'] }) },
  } as const;

  protected override readonly boxes = {
    maozi: { id: HAT, swipe: 'up' },
    chouti: {
      tap: 30,
      stays: true,
      when: () => !this.at('chouti2').active,
      does: () => this.show('chouti2', 'yanjing'),
    },
  } as const;

  #sitDown() {
    if (this.isFinish(HAT) || this.isFinish(GLASSES)) this.show('area_9'); // the other one is done now
  }
}
