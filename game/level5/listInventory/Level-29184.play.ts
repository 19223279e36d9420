import { job } from './toolJob.play.ts';

/** In any order, the perfume first. */
export const win = job(
  'perfume chest',
  'fan leftHand',
  'sword rightHand',
  'pearls neck',
  'flags shoulders',
  'cape shoulders',
  'beard chin',
  'crown hair',
  'band hair',
  'rouge face',
  'brows face',
  'base face',
  'sash waist',
  'robe chest',
  'pads shoulders',
  'boots feet',
  'under chest',
  'towel face',
);
