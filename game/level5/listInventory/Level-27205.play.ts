import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} plate`);
const SCRUBBED = on('lemon', 'wool', 'scraper', 'onion', 'tissue', 'coconut');
const CLEAN = ['shovel plate', 'cleaner can', ...on('spray', 'rag'), 'tap switchBox', ...SCRUBBED];
const GRILLED = on('butter', 'bread', 'meat', 'press');

const SERVED = [...GRILLED, 'cheese plate', 'bun patty', 'burger girl'];

export const win = job(...CLEAN, ...SERVED);

/** Bread alone. */
export const lose = job(...CLEAN, ...on('butter', 'bread'), 'bun girl');

/** Nobody cleans under the butter. */
export const loseByButter = job(...SERVED);

/** Nobody turned on the steam. */
export const loseWithoutSteam = job('shovel plate', 'cleaner can', ...on('spray', 'rag'), ...SCRUBBED, ...SERVED);

/** The steam is on before anything else. */
export const winSteamFirst = job('tap switchBox', ...CLEAN.filter(deed => deed !== 'tap switchBox'), ...SERVED);
