import { job } from './toolJob.play.ts';

/** In any order: this one from outside to inside. */
export const win = job(
  'whistle mouth',
  'bottle mouth',
  'heater mouth',
  'raincoat body',
  'quilt body',
  'earmuffs head',
  'boots feet',
  'gloves hands',
  'down body',
  'trousers legs',
  'padded body',
  'kneePads legs',
  'hat head',
  'scarf neck',
  'sweater body',
  'socks2 feet',
  'socks1 feet',
  'patch body',
  'warmTop body',
  'longJohns legs',
  'vest body',
  'belly body',
);
