import { running } from './run.play.ts';

export const { win, loseAndReturn: lose } = running(7);
