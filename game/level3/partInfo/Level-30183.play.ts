import { servingGuests } from './guests.play.ts';

export const { win, lose } = servingGuests(8);
