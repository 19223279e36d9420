// Remembers how a scene looks, so that a revive can bring it back.

import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { NodeAnimation } from '../common/component/NodeAnimation.ts';

/** The state of a node and of all below it. Call the answer to bring it back; what was added meanwhile is removed. */
export function remember(tree: Node): () => void {
  const before = [...tree.all()].map(node => ({ node, restore: rememberNode(node) }));
  const known = new Set(before.map(({ node }) => node));
  return () => {
    for (const node of [...tree.all()]) if (!known.has(node)) node.destroy();
    for (const { node, restore } of before) if (node.valid) restore();
  };
}

function rememberNode(node: Node): () => void {
  const { parent, active, zIndex, x, y, scaleX, scaleY, angle, width, height, opacity, color } = node;
  const text = node.get(Label)?.text;
  const frame = node.get(Sprite)?.frame;
  const figure = node.get(Skeleton);
  const look = figure?.look;
  const animation = figure?.current && { ...figure.current };
  return () => {
    node.stopTweens();
    if (parent && node.parent !== parent) node.setParent(parent);
    Object.assign(node, { active, zIndex, x, y, scaleX, scaleY, angle, width, height, opacity, color });
    for (const life of node.getAll(NodeAnimation)) Object.assign(life, { enabled: false }).enabled = true; // its movement was stopped
    if (text !== undefined) node.get(Label)!.text = text;
    if (frame) node.get(Sprite)!.frame = frame;
    if (look) figure!.look = look;
    if (figure && animation && figure.current?.name !== animation.name) figure.play(animation.name, animation.loop);
  };
}
