export { lose, win, winWithCatLockedIn } from './eavesdrop.play.ts';
