import { swapping, type Way } from './pairStory.play.ts';

const dressing: readonly Way[] = ['left', 'right', 'left', 'left', 'right', 'left', 'double, left'];

export const { win, lose } = swapping([...dressing, 'push']);
/** All dressed, the rival stands where the taxi stops, and takes it alone. */
export const { win: loseTaxi } = swapping([...dressing, 'right']);
