import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} phone`);
const PARTS = on('board', 'camera', 'speaker', 'battery');
const REST = [...on('display', 'cover'), 'card tray', 'ready phone'];

const OPENED = on('alcohol', 'cotton', 'screwdriver', 'blower', 'canteen');

export const win = job(...OPENED, ...PARTS, ...REST);

export const lose = job('tray phone');

/** The canteen card breaks a phone that is still screwed and glued. */
export const loseByForce = job('canteen phone');

/** Only when it is switched on does anybody miss the battery. */
export const loseInTheEnd = job(...OPENED, ...on('board', 'camera', 'speaker'), 'card tray', 'ready phone');
