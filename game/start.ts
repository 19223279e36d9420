import { Node } from '../engine/node.ts';
import { stage } from '../engine/stage.ts';
import { loadScene } from './screens/start/loadScene.ts';

/** Begins the game. The stage must run, and the page must have said where components are found. */
export function startGame(): void {
  const node = new Node('loadScene');
  node.put(new loadScene());
  stage.show(node);
}
