import { boxesMeet, distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-28278.scene.ts';
import { ListPictureLevelBase, type PlacingTable } from './ListPictureLevelBase.ts';

const HELD_SECONDS = 2.5;

/** A word that is put into a wrong gap is read aloud there. */
export default class Level28278 extends ListPictureLevelBase<typeof scene> {
  declare protected readonly table: PlacingTable & {
    readonly texts: readonly string[];
    readonly sounds: readonly string[];
  };
  override isRandomList = true;

  protected override fill(slot: Node, row: CardRow) {
    super.fill(slot, row);
    this.playLevelSound('down_effect');
  }
  protected override back(word: Node) {
    if (this.carried === word) this.playLevelSound('up_effect');
    super.back(word);
  }

  override refuse(thing: Node | undefined, at: Point) {
    const row = this.rows.find(({ id }) => thing?.name === `item${id}`);
    const away = (gap: Node) => distance(gap.worldPosition, at);
    const [gap] = this.slots
      .filter(slot => row && !slot.active && boxesMeet(thing!.worldBox(), slot.worldBox()))
      .sort((one, other) => away(one) - away(other));
    if (!row || !gap) return super.refuse(thing, at);
    this.moveHead('aside:no', at);
    this.showMsg(`${this.#read(gap, row.name)}，不像话`, 'wrong', HELD_SECONDS);
  }

  /** The words around a gap, with something else in it. What is still missing beside it is hummed. */
  #read(gap: Node, name: string): string {
    const { texts, sounds } = this.table;
    const text = texts.find(one => one.includes(gap.name.replace(/slot(\d+)/, '{$1}')))!;
    return text.replaceAll(/\{(\d+)\}/g, (_, id: string) => {
      if (gap.name === `slot${id}`) return name;
      return this.named(`slot${id}`).active ? sounds[Number(id) - 1]! : '嗯';
    });
  }

  protected override winAnim() {
    this.stopLevelSound('bgm');
    return super.winAnim();
  }
}
