import type scene from './Level-30280.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

/** Who is whose child is told by those who have their places: time stands still while they speak. */
export default class Level30280 extends ListPictureLevelBase<typeof scene> {
  protected override readonly stopsClock = true;

  protected override async ending(): Promise<void> {
    await this.tell('win', 'win2');
    for (const fruits of ['bg', 'cardPlaces']) this.setShown(fruits, false);
    await this.tell('win3', 'win4');
    for (const potatoes of ['after_win', 'after_win3']) this.setShown(potatoes, false);
    for (const fruits of ['bg', 'cardPlaces', 'before_win']) this.setShown(fruits, true);
    await this.tell('win5');
  }
}
