import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';

const ROLL = { seconds: 1.1, far: 150, turns: 2, waist: 240 } as const;

/** Like a ball, to the left, where she can still be seen. */
export function rollAway(her: Node): void {
  const { x, y } = her;
  const { far, turns, waist, seconds } = ROLL;
  const way = {
    done: 0,
    get way() {
      return this.done;
    },
    set way(done: number) {
      this.done = done;
      const turn = done * turns * 2 * Math.PI;
      her.angle = (turn * 180) / Math.PI;
      her.x = x - done * far + waist * Math.sin(turn);
      her.y = y + waist - waist * Math.cos(turn);
    },
  };
  tween(way).to(seconds, { way: 1 }).start();
}
