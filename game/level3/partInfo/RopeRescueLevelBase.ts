import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const BLOCKS = 12;
const PLACED = 95;
/** Up to him, and how long that takes. */
const [CLIMB, CLIMB_SECONDS] = [350, 3];

export interface RopeTable extends StepTable {
  /** The thing that the man himself gives for the rope. */
  readonly his: string;
  /** The line with which she goes up the rope. */
  readonly climbs: string;
  /** Where the rope hangs, and how long each piece of it is. */
  readonly rope: { readonly x: number; readonly top: number; readonly step: number };
}

/**
 * A plan in twelve blocks, and then a rope of whatever is long. A block stays where it is let go. What is tied to the rope stays
 * there when a trap has woken somebody.
 */
export class RopeRescueLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  declare protected readonly table: RopeTable;
  readonly placed: string[] = [];
  protected isBelow = false;

  protected override init(): void {
    super.init();
    this.setShown('lblTime', false); // until he is there
    for (const page of ['plan', 'way']) this.named(page).zIndex = 200; // above all that lies about
  }

  protected override get isTimed(): boolean {
    return super.isTimed && this.isBelow;
  }

  // ---- the plan ----------------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const [, block] = /^pian(\d+)$/.exec(node.name) ?? [];
    if (block) {
      const onto = `kong${block}` as NodeName<S>;
      return { onto, within: PLACED, does: () => this.#place(block) };
    }
    const box = super.boxOf(node);
    if (node.name !== this.table.his) return box;
    const react = (act: string) => () => void this.figure('nan' as NodeName<S>).play(act);
    return { ...box, lifted: react('animation2'), putBack: react('animation') };
  }

  protected override back(box: Node): void {
    if (/^pian/.test(box.name)) this.leaveThere(box);
    else super.back(box);
  }

  #place(block: string): void {
    this.placed.push(block);
    this.named(`placed_${block}`).active = true;
    this.playSound('placed');
    this.showProgress();
    if (this.placed.length === BLOCKS) this.takeStep(1);
  }

  protected override async partAnim(id: number): Promise<void> {
    const { extra, trap } = this.row(id)!;
    if (extra && !trap) {
      this.state = 'waitTouch';
      return this.tell(`${id}`);
    }
    if (id !== 1) return super.partAnim(id);
    await this.tell('1');
    const turn = (from: string, to: string) =>
      this.changeScene(() => {
        this.named(from).active = false;
        this.setShown(to, true);
      });
    await turn('plan', 'way');
    await this.tell('way', 'way2');
    await turn('way', '');
    this.isBelow = true;
    this.showProgress();
    await this.tell('rope');
    this.state = 'waitTouch';
  }

  // ---- the rope ----------------------------------------------------------------------------------

  protected override takeStep(id: number): void {
    const tied = [...this.completed].filter(one => one > 1).length;
    const segment = this.dict.get(`after_${id}`);
    const { x, top, step } = this.table.rope;
    if (id > 1 && segment) segment.position = { x, y: top - step * tied };
    super.takeStep(id);
  }

  protected override follow(cue: string): void {
    super.follow(cue);
    const { climbs, rope } = this.table;
    const she = 'nv' as NodeName<S>;
    if (cue === climbs) this.glide(she, { x: rope.x, y: this.at(she).y + CLIMB }, CLIMB_SECONDS);
  }

  protected override showProgress(): void {
    const all = this.partIds.length - 1;
    const tied = this.partIds.filter(id => id > 1 && this.completed.has(id)).length;
    const [done, count] = this.isBelow ? [tied, all] : [this.placed.length, BLOCKS];
    this.fillBar(done / count, `${done} / ${count}`);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (this.isBelow || Number(step) !== 1) return this.isBelow ? super.wayTo(step) : undefined;
    const block = Array.from({ length: BLOCKS }, (_, i) => `${i + 1}`).find(one => !this.placed.includes(one));
    return block === undefined
      ? undefined
      : { thing: this.named(`pian${block}`), gesture: 'carry', onto: this.named(`kong${block}`) };
  }
}
