/*
 * Exposes the fourteen things with word cards, and does the touches in between that uncover hidden
 * ones: the hole is held, the photo swiped aside and the cupboard doors tapped. The door of the
 * room comes last, because its step waits for the other thirteen. Winning and losing are the same
 * run but for one card.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27619.scene.ts';
import { layingCards } from './wordCards.play.ts';

type Level = Play<typeof scene>;

/** Exposes everything, and perhaps a photo that is genuine. */
const exposeAll =
  (isWrong: boolean): Level =>
  async player => {
    const expose = layingCards(player, 14);
    await expose('area1', 'area2', 'area3', 'area4', 'area5', 'area6', 'area7', 'area9');
    await player.hold('longClick10', 2.1);
    await expose('area10', 'area11');
    // The photo is genuine, so a card on it is a mistake. It has to happen here, after area11 has
    // uncovered the photo and before the swipe takes it away. The run then goes on to the end,
    // where the loss is told.
    if (isWrong) await player.drag('card4', 'LSlide12');
    await player.swipe('LSlide12', 'left');
    await expose('area8', 'area12');
    for (const door of ['doubleClick133', 'doubleClick133', 'doubleClick13'] as const) await player.doubleTap(door);
    await expose('area13', 'area14');
  };

export const win = exposeAll(false);
export const lose = exposeAll(true);
