/*
 * Plays the sleep contest to both endings as scripted moves. The two runs share the route through
 * the three chapters, and what is done between it and the last swipe decides the outcome.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27202.scene.ts';

type Level = Play<typeof scene>;

const sendToSleep: Level = async player => {
  await player.drag('move102', 'move103');
  await player.tap('click101');
  await player.drag('move1033', 'areaRole');
  await player.drag('move201', 'areaRole');
  await player.hold('longClick202', 2.1);
  await player.drag('move202', 'move2011');
  await player.drag('move203', 'areaRole');
  // Step 12 waits for 10 and 11, so this early swipe does not finish the chapter and a later one
  // is still needed.
  await player.swipe('LSlide303', 'left');
  await player.drag('move301', 'areaRole');
  await player.hold('longClick302', 2.1);
};

export const win: Level = async player => {
  await player.tap('longClick302');
  await player.tap('clickRuleDialog');
  await player.tap('mingpai');
  await player.tap('clickNameDialog');
  await sendToSleep(player);
  await player.swipe('LSlide303', 'left');
};

/** She has just begun to like what she sees. */
export const lose: Level = async player => {
  await sendToSleep(player);
  // A second hold on the television is step 21, the trap, and must come before the closing swipe.
  await player.hold('huantai', 2.1);
  await player.swipe('LSlide303', 'left');
};
