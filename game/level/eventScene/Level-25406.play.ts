export { lose, loseOnCamera, loseToSuitcase, win, winWithCatLockedIn } from './eavesdrop.play.ts';
