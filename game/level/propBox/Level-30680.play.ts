import { servingGuests } from './guests.play.ts';

export const { win } = servingGuests(8);
