/*
 * Scripts three playthroughs as ordered moves for `job`, each made from a shared beginning and
 * then finished or cut short in its own way.
 */
import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} hand`);
/**
 * `swab` is mixed from `cotton` and `alcohol`, so the mix has to stand before its use.
 */
const CLEANED = [
  ...on('rag', 'clippers', 'oil', 'pusher'),
  'cotton alcohol',
  ...on('swab', 'scissors', 'polisher'),
] as const;
/**
 * Clippers and swab come round again, now for steps 13 and 15, and the swab is mixed afresh.
 */
const LONG = [
  ...CLEANED,
  ...on('base', 'lamp', 'glue', 'tips', 'torch', 'clippers', 'file'),
  'cotton alcohol',
  'swab hand',
] as const;

export const win = job(...LONG, ...on('paint', 'brush', 'top'));

/** Glue on what is still wet. */
export const lose = job(...CLEANED, 'base hand', 'glue hand');

/** Varnish over nothing. */
export const loseAtTheEnd = job(...LONG, 'top hand');
