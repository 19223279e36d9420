import type { Node } from '../../../engine/node.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-31191.scene.ts';
import { type EventTable, RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Name = NodeName<typeof scene>;
const ITEM = /^item(\d+)$/;

/** Units a second, and from one piece of luggage to the next. */
const SPEED = 200;
const STEP = 145;
/** The right end of the belt. */
const END = 375;
/** Dropped below this, something is on the belt again. */
const BELT = -480;

/** Luggage goes round until its owner has it. Some owners wait behind doors, and some have travelled in a box. */
export default class Level31191 extends RegisterEventLevelBase<typeof scene> {
  declare protected readonly table: EventTable & { readonly owners: Readonly<Record<number, string>> };
  protected override readonly talkLocks = false;
  override waitsForReturn = false;

  protected override readonly boxes = {
    clickBox_1: { brings: ['openGuimen_1'], does: () => void this.tell('open1') },
    clickBox_2: { brings: ['openGuimen_2'], does: () => void this.tell('open2') },
    clickBox_3: { brings: ['openGuimen_3'], does: () => void this.tell('open3') },
  } as const;

  protected override initNode() {
    super.initNode();
    this.#load(fisherYatesShuffle([...this.at('content').children]));
  }

  // ---- the belt ----------------------------------------------------------------------------------

  /** The rest of the luggage comes in from the right, one after the other. */
  #load(luggage: readonly Node[]) {
    this.at('content').x = END;
    for (const [i, item] of luggage.entries()) this.moveHome(item, { x: (i + 0.5) * STEP, y: 0 });
  }

  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    if (this.isDecided) return;
    const content = this.at('content');
    const left = content.children.filter(item => item.active);
    const by = SPEED * seconds;
    content.x -= by;
    if (this.isTouched) for (const item of left) if (this.awayFromHome(item) > 1) item.x += by; // the finger has it
    const end = Math.max(...left.map(item => item.x)) + STEP / 2;
    if (!this.isTouched && content.x + end < -END) this.#load(left);
  }

  // ---- luggage -----------------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<Name> {
    const id = Number(ITEM.exec(node.name)?.[1]);
    if (!id) return super.boxOf(node);
    return { id, onto: this.#ownerOf(id) };
  }
  #ownerOf(id: number) {
    return `${this.table.owners[id]!}At` as Name;
  }

  /** The words of whoever has got it instead, and sees that it isn't his: "no_7_ghost". */
  #refusalOf(box: Node) {
    const start = `no_${ITEM.exec(box.name)![1]}_`;
    return Object.keys(this.table.lines ?? {}).find(line => {
      if (!line.startsWith(start)) return false;
      const taker = this.named(`${line.slice(start.length)}At`);
      return taker.live && isOn(box, taker);
    });
  }

  /** Given to somebody else, or to nobody at all. */
  protected override back(box: Node) {
    const { y } = this.node.toLocal(box.worldPosition);
    const refusal = this.#refusalOf(box);
    super.back(box);
    if (y < BELT || !this.takesTouches) return;
    this.saveDeed();
    const owner = this.named(this.#ownerOf(Number(ITEM.exec(box.name)![1])));
    this.mistake('您的错误次数已用完', [refusal ?? (owner.live ? this.nextOf('wrong') : 'hidden')]);
  }
}
