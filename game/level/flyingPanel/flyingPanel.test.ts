import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';
import type { FlyingPanelLevel } from './FlyingPanelLevel.ts';

const BRIDE = 27523;

/** The way to the side takes 0.3 seconds. */
test.each([
  [0.6, true],
  [0.2, false],
])('who sets off %s seconds before the panel lands gets the thing: %s', async (seconds, isTaken) => {
  const { level, player, leave } = await visitLevel(BRIDE);
  const bride = level as unknown as FlyingPanelLevel;
  const height = () => bride.named('wall').y - bride.named('wallEnd').y;
  await player.until(() => player.sees('wall'), 'no panel comes');
  const pace = height() / bride.flightSeconds;
  await player.until(() => height() < pace * seconds, 'the panel does not come near');
  await player.swipe('HSlideRole', 'left');
  await player.until(() => !player.sees('wall'), 'the panel does not land');
  expect(bride._isFault).toBe(!isTaken);
  leave();
});
