import { shuffle } from '../../common/LevelUtils.ts';
import { HandOutLevelBase } from './HandOutLevelBase.ts';
import type scene from './Level-28593.scene.ts';

/** The crown prince comes first, the others as they like. Five of them want something at their places. */
export default class Level28593 extends HandOutLevelBase<typeof scene> {
  protected override readonly needs = {
    1: ['toyBox'],
    2: ['raw2Box'],
    5: ['raw5Box'],
    6: ['flagonBox', 'cupBox'],
    10: ['raw10Box'],
  } as const;

  protected override readonly boxes = {
    toyBox: { onto: 'area1', does: () => this.makeReady(1) },
    raw2Box: { does: () => this.makeReady(2) },
    raw5Box: { doubleTap: 'cupboard', does: () => this.makeReady(5) },
    raw10Box: { does: () => this.makeReady(10) },
    flagonBox: { onto: 'emptyCup', makes: ['cupBox', 'flagon'], does: () => this.#pour() },
    cupBox: { onto: 'area6', does: () => this.makeReady(6) },
  } as const;

  async #pour() {
    this.show('pouring');
    await this.wait(1.5);
    this.hide('pouring', 'emptyCup');
  }

  protected override sorted([first, ...others]: readonly number[]) {
    return [first!, ...shuffle(others)];
  }
}
