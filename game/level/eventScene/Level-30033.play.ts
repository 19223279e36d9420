export { lose, loseOnCamera, loseToSuitcase, win } from './eavesdrop.play.ts';
