import { servingGuests } from '../../level/propBox/guests.play.ts';

export const { win, lose } = servingGuests(8);
