import type scene from './Level-23060.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

export default class Level23060 extends ListPictureLevelBase<typeof scene> {
  override isRandomList = true;
}
