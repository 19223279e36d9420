// Places are as high as all phones but the longest, those that fold: there the colours of their edges go on above and below them.

import { boxAround } from '../../../engine/geometry.ts';
import { Mask } from '../../../engine/mask.ts';
import type { Node } from '../../../engine/node.ts';
import type { Mesh, SpriteFrame } from '../../../engine/picture.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { stage } from '../../../engine/stage.ts';

/** The height of a place. */
const PAINTED = 1800;
/** No screen shows more above or below a place, even where it lies a bit higher or lower. */
const MOST = 200;
/** The last rows of a picture may be soft. */
const SOFT = 4;

/** The picture, and the colours of its upper and lower edge beyond them. */
function withLongEdges(frame: SpriteFrame): SpriteFrame {
  const { x: left, y: top, width, height } = frame.area ?? { x: 0, y: 0, ...frame.texture };
  const ends = [SOFT, height - SOFT];
  const rows = [-MOST, ...ends, height + MOST];
  const read = [SOFT, ...ends, height - SOFT];
  const mesh: Mesh = {
    triangles: [0, 2, 4].flatMap(row => [row, row + 1, row + 3, row, row + 3, row + 2]),
    x: rows.flatMap(() => [0, width]),
    y: rows.flatMap(y => [y, y]),
    u: rows.flatMap(() => [left, left + width]),
    v: read.flatMap(y => [top + y, top + y]),
  };
  return { ...frame, mesh };
}

/** Whatever is as high as a place fills the screen: places, the dark that covers them, and the windows that they are seen through. */
export function fillLongScreen(level: Node): void {
  if (stage.height <= PAINTED) return;
  for (const node of level.all()) {
    const sprite = node.get(Sprite);
    const frame = sprite?.frame;
    const grows = frame ? frame.insets : node.get(Mask)?.kind === 'rectangle';
    if (node.height < PAINTED / 2 || !(frame || grows) || frame?.mesh) continue;
    const { y, height } = boxAround(node.worldCorners());
    const open = Math.max(y, stage.height - y - height);
    if (open < 1 || open > MOST) continue;
    if (grows) node.height *= stage.height / PAINTED;
    else sprite!.frame = withLongEdges(frame!);
  }
}
