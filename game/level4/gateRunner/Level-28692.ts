import { StrictRunLevel } from './StrictRunLevel.ts';

/** A woman runs until her trousers close. */
export default class Level28692 extends StrictRunLevel {}
