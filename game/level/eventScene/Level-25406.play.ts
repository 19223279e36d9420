export { lose, win } from './eavesdrop.play.ts';
