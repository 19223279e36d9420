import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-26319.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

/** Nothing is carried further than this from the middle of her things. */
const ROOM = { middle: -190, across: 340, along: 450 } as const;

/** The bag has five more things in it once it stands in its place. */
export default class Level26319 extends ListPictureLevelBase<typeof scene> {
  protected override readonly boxes = {
    after_32: {
      hold: 1,
      brings: ['item33', 'item34', 'item35', 'item36', 'item37'],
      does: () => void this.tell('spilled'),
    },
  } as const;

  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(thing);
    return this.pieceOf(thing) ? { ...box, follows: by => stepInside(thing, by) } : box;
  }
}

const within = (place: number, most: number) => Math.max(-most, Math.min(most, place));
const stepInside = ({ x, y }: Point, by: Point): Point => ({
  x: within(x + by.x, ROOM.across) - x,
  y: within(y + by.y - ROOM.middle, ROOM.along) + ROOM.middle - y,
});
