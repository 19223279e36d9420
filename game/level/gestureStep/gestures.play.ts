import type { Player, Side } from '../../../player/player.ts';

const SIDES: Readonly<Record<string, Side>> = {
  U: 'up',
  D: 'down',
  L: 'left',
  R: 'right',
  H: 'right',
  V: 'up',
  A: 'right',
};
const HOLD_SECONDS = 2.1;

/** Does one thing after the other, each as its name says. What is carried stands beside its goal. */
export async function doing<N extends string>(
  player: Player<N>,
  ...deeds: (N | readonly [thing: N, goal: N])[]
): Promise<void> {
  for (const deed of deeds) {
    if (typeof deed !== 'string') await player.drag(deed[0], deed[1]);
    else if (deed.includes('Slide')) await player.swipe(deed, SIDES[deed[0]!]!);
    else if (deed.includes('doubleClick')) await player.doubleTap(deed);
    else if (deed.includes('longClick')) await player.hold(deed, HOLD_SECONDS);
    else await player.tap(deed);
  }
}
