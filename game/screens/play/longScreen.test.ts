import { afterEach, expect, test } from 'vitest';
import { boxAround } from '../../../engine/geometry.ts';
import { Mask } from '../../../engine/mask.ts';
import { Node } from '../../../engine/node.ts';
import { Texture } from '../../../engine/picture.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { DESIGN, stage } from '../../../engine/stage.ts';
import { fillLongScreen } from './longScreen.ts';

afterEach(() => void stage.fit(DESIGN.width, DESIGN.height));

test('on phones that fold a place goes on above and below, behind a window too, and a smaller picture stays as it is', () => {
  stage.fit(280, 717);
  const level = stage.root.add(new Node('level'));
  const texture = new Texture('places/room', 750, 1800);
  const add = (parent: Node, scale: number) => {
    const node = parent.add(new Node('place'));
    Object.assign(node, { width: 750, height: 1800, scaleX: scale, scaleY: scale });
    return node;
  };
  const window = add(level, 1);
  window.put(new Mask());
  const [place, behind, small] = [add(level, 1), add(window, 1), add(level, 0.5)];
  for (const node of [place, behind, small]) node.put(new Sprite(), { frame: { texture } });
  fillLongScreen(level);
  expect([place, behind, small].map(node => node.get(Sprite)!.frame!.mesh !== undefined)).toEqual([true, true, false]);
  const { y, height } = boxAround(window.worldCorners());
  expect([y, y + height]).toEqual([expect.closeTo(0), expect.closeTo(stage.height)]);
  const { y: rows, v } = place.get(Sprite)!.frame!.mesh!;
  expect([Math.min(...rows) < -60, Math.max(...rows) > 1860]).toEqual([true, true]);
  expect([Math.min(...v) >= 0, Math.max(...v) <= 1800]).toEqual([true, true]); // only colours that the picture has
  level.destroy();
});
