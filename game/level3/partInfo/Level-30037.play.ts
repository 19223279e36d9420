export { lose, win } from './matchGirl.play.ts';
