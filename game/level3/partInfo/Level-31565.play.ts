import type { Play } from '../../../player/player.ts';
import type scene from './Level-31565.scene.ts';

type Level = Play<typeof scene>;
type Guest = Parameters<Level>[0];

/** The thing that lets each owner look like himself. */
const LOOKS: readonly ((player: Guest) => Promise<void> | void)[] = [
  player => player.drag('curtainBox', 'curtainNode'),
  player => player.drag('bookBox', 'bookNode'),
  player => player.drag('vineBox', 'vineNode'),
  player => player.drag('ceilingLampBox', 'ceilingLampNode'),
  () => {},
  player => player.drag('kettleBox', 'kettleNode'),
  player => player.drag('butterflyBox', 'butterflyNode'),
  player => player.doubleTap('moonBox'),
];
/** He lacks nothing. */
const GIANT = 5;
const IDS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

export const win: Level = async player => {
  for (const _ of IDS) {
    const offered = () => IDS.find(id => player.sees(`item${id}Box`));
    await player.until(() => offered() !== undefined, 'nothing is handed out');
    const id = offered()!;
    if (id !== GIANT) await player.drag(`item${id}Box`, `area${id}`); // not before he looks like himself
    await LOOKS[id - 1]!(player);
    await player.wait(2);
    await player.drag(`item${id}Box`, `area${id}`);
  }
};
