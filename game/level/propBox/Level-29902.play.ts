import { dawdling, servingGuests } from './guests.play.ts';

export const { win, lose } = servingGuests(8);
export const loseTime = dawdling(win);
