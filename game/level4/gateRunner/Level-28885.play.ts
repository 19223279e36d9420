import { running } from './run.play.ts';

export const { win, loseAtOnce: lose } = running(7, 4);
