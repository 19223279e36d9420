/*
 * Scripts two playthroughs of the level as ordered moves for `job`, each naming what is used and
 * where it goes. Both share the scrubbing and frying lists and differ in how the cleaner is used
 * near the start.
 */
import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} hood`);
/**
 * The scene gives `spray` as the mix of `cleaner` and `can`, so that mix has to come before the
 * spraying.
 */
const CLEAN = ['shovel hood', 'cleaner can', ...on('spray', 'rag'), 'tap switchBox'];
const SCRUBBED = [...on('lemon', 'wool', 'scraper', 'onion'), 'tissue sister', 'coconut hood'];
const FRIED = on('butter', 'batter', 'egg', 'roller', 'sauce', 'greens', 'sausage', 'crisp', 'turner', 'box');

export const win = job(...CLEAN, ...SCRUBBED, ...FRIED, 'dish sister');

/** The car has drunk the cleaner, and nothing else cleans it. */
export const lose = job('shovel hood', 'cleaner hood', 'tap switchBox', ...SCRUBBED, ...FRIED, 'dish sister');
