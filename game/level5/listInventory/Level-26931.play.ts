import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} hand`);
const WIPED = ['cotton alcohol', 'swab hand'] as const;
const FROM_CLIPPERS = [
  ...on('clippers', 'oil', 'pusher'),
  ...WIPED,
  ...on('scissors', 'polisher', 'base', 'lamp', 'glue', 'tips', 'mirror', 'clippers', 'brick'),
  ...WIPED,
  ...on('paint', 'brush', 'top'),
] as const;

export const win = job('rag hand', ...FROM_CLIPPERS);

/** The dead skin is still hard. */
export const lose = job(...on('rag', 'clippers', 'pusher'));

/** Under the oil nobody gets the dust off any more. */
export const loseTheRag = job(...FROM_CLIPPERS);
