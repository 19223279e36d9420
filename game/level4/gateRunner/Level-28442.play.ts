import { runsOf, walls } from './runs.play.ts';

export const { win, lose } = runsOf(walls(5, 'open'));
