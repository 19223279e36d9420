export { lose, win } from './thawing.play.ts';
