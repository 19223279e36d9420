// The player who touches anything: taps, hammers, drags and swipes anywhere, at times with a second finger on something. The
// level may be lost, but it must never break or hang.

import type { Node } from '../engine/node.ts';
import { random } from '../engine/random.ts';
import { stage } from '../engine/stage.ts';
import { fingers, takersAt } from '../engine/touch.ts';
import { newWorld, pass, quickHands, type Report } from './play.ts';
import { openLevel } from './room.ts';

const TOUCHES = 250;
/** A level that has taken no touches for so long hangs. */
const PATIENCE_SECONDS = 60;

/** The number of quick taps of an impatient player. */
const HAMMERED = 4;
/** The number of the second finger, which only rests on something. */
const OTHER_FINGER = 1;

const somewhere = () => ({ x: random() * stage.width, y: random() * stage.height });

/** A place to touch: mostly on a thing that takes touches. */
function target(level: Node) {
  const things = level.all().filter(node => node.live && node.hears('touchStart'));
  const thing = things[Math.floor(random() * things.length)];
  return thing && random() < 0.8 ? thing.worldPosition : somewhere();
}

export async function fumble(level: number, chance: number): Promise<Report> {
  const problems = newWorld(chance);
  const steps: string[] = [];
  let seconds = 0;
  try {
    const room = await openLevel(level);
    const live = async (time: number) => {
      seconds += time;
      await pass(time);
    };
    for (let i = 0; i < TOUCHES && room.outcome() !== 'won' && room.outcome() !== 'lost'; i++) {
      if (room.outcome()) {
        steps.push('revive');
        await room.revive();
      }
      for (let waited = 0; !room.component.takesTouches && !room.outcome(); waited += 0.5) {
        if (waited > PATIENCE_SECONDS)
          throw new Error(`the level stops answering after: ${steps.slice(-5).join(', ')}`);
        await live(0.5);
      }
      if (room.outcome()) continue;
      const [from, to] = [target(room.level), random() < 0.6 ? target(room.level) : undefined];
      const [taker] = takersAt(stage.root, from);
      steps.push(`${to ? 'drag' : 'tap'} ${taker?.name ?? 'nothing'}`);
      const resting = random() < 0.1 ? target(room.level) : undefined;
      if (resting) fingers.start(stage.root, OTHER_FINGER, resting);
      const taps = random() < 0.1 ? HAMMERED : 1;
      for (let tap = 1; tap < taps; tap++) {
        quickHands.down(from);
        await live(0.03);
        quickHands.up();
      }
      quickHands.down(from);
      await live(random() < 0.1 ? 1.2 : 0.05);
      if (to) {
        quickHands.move({ x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 });
        await live(0.05);
        quickHands.move(to);
      }
      quickHands.up();
      if (resting) fingers.end(OTHER_FINGER);
      await live(0.2);
    }
    room.leave();
    await pass(0.1);
  } catch (error) {
    problems.push((error as Error).message);
  }
  const problem = problems[0] && `${problems[0]}\nafter: ${steps.slice(-8).join(', ')}`;
  return { name: `fumble ${chance}`, problem, steps, seconds };
}
