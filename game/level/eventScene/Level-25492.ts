import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-25492.scene.ts';

/** No coin gets nearer to the line. */
const LINE = 22;
const EDGE = 375;

/** His coins stay in his half, hers in hers, until the line is gone. */
export default class Level25492 extends ChapterLevelBase<typeof scene> {
  protected override readonly boxes = {
    left: this.spots({ 1: 'before_1', 3: 'before_3', 5: 'before_5' }),
    right: this.spots({ 2: 'before_2', 4: 'before_4', 6: 'before_6' }),
    before_7: { id: 7, swipe: 'up', after: 10 },
    yikuai: { id: 8, onto: 'nan', does: () => void this.glide('nv', { x: -60 }, 0.4) },
  } as const;

  protected override boxOf(thing: Node): Box<NodeName<typeof scene>> {
    const box = super.boxOf(thing);
    if (!/^(zuo|you|yikuai)/.test(thing.name) || this.completed.has(7)) return box;
    const [from, to] = thing.name.startsWith('zuo') ? [-EDGE, -LINE] : [LINE, EDGE];
    return { ...box, follows: by => ({ x: Math.min(Math.max(thing.x + by.x, from), to) - thing.x, y: by.y }) };
  }
}
