import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} stove`);
const FIRE = on('shovel', 'bricks', 'pot', 'wood', 'match', 'water', 'salt');
const LAST = on('ladle', 'lid', 'snow', 'plate');

export const win = job(...FIRE, 'onion meat', 'skins filling', ...on('dumplings'), ...LAST);

/** The filling goes into the water without its skins, and the plate tells. */
export const lose = job(...FIRE, 'meat onion', ...on('filling', 'lid', 'plate'));

/** The lid is on, and nothing more goes in. */
export const loseByTheLid = job(...on('shovel', 'bricks', 'pot', 'lid', 'plate'));

/** The plate comes when the pot is still empty. */
export const loseTooEarly = job(...on('shovel', 'plate'));
