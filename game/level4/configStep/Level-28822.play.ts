/*
 * Names the truthful guest's line for each of the seven pairs, in the order of their ids.
 */
import type scene from './Level-28822.scene.ts';
import { pickPlays } from './pairTest.play.ts';

/**
 * Lamp and fan are held, not dragged, as their pairs say. The last list holds each pair id once,
 * out of order.
 */
export const { win, lose } = pickPlays<typeof scene>(
  [
    '擦吧，正好没洗脸',
    '切八斤，眼都不带眨的',
    '呼，呼，呼',
    '你面具歪了，我给你扶扶',
    '八块？没满一小时，退四块',
    '不饿，帮我擦下口水',
    '正好，我一个人吃俩',
  ],
  { 3: player => player.hold('old_3'), 6: player => player.hold('old_6') },
  [7, 3, 1, 2, 6, 5, 4],
);
