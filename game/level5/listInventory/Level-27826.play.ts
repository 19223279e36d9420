import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} phone`);
const PARTS = on('board', 'camera', 'speaker', 'battery');
const REST = [...on('display', 'cover'), 'card tray', 'ready phone'];

export const win = job(...on('alcohol', 'cotton', 'screwdriver', 'blower', 'canteen'), ...PARTS, ...REST);

export const lose = job('tray phone');

/** Beginning with the canteen card leaves two screws too few, which is told when the phone is switched on. */
export const loseInTheEnd = job('canteen phone', ...PARTS, ...REST);
