import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import { ChapterLevelBase } from '../eventScene/ChapterLevelBase.ts';

/**
 * Errands in chapters. "First spray, then wipe" is one step with one tip: the spraying is an `extra` that the step `needs`,
 * and the tip leaves out what is done of it.
 */
export abstract class ErrandLevelBase<S extends Scene = Scene> extends ChapterLevelBase<S> {
  /** So many things of a group belong on the same place. The last one does the step. */
  protected together(id: number, group: NodeName<S>, count: number, onto: NodeName<S>): Box<NodeName<S>> {
    const dropIn = () => {
      const thing = this.at(group).children.find(one => one.live && isOn(one, this.at(onto)));
      if (thing) thing.active = false;
    };
    return { id, onto, times: count, each: dropIn };
  }

  #preparation(step: TipId): number | undefined {
    return this.comesFirst(step)
      .map(Number)
      .find(id => this.row(id)?.extra);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    return super.wayTo(this.#preparation(step) ?? step);
  }

  override func_getTips(): string {
    const text = super.func_getTips();
    const row = this.rows.find(({ tips }) => tips === text) as { readonly needs?: readonly number[] } | undefined;
    const isPrepared = row?.needs?.some(id => this.row(id)?.extra && this.completed.has(id));
    return isPrepared ? text.split(/，(?:随后|再|然后)?/).at(-1)! : text;
  }
}
