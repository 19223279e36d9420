import { running } from './run.play.ts';

export const { win, lose } = running(7);
