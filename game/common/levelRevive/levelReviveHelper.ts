import { levelEvents } from '../levelEvents.ts';

/** Offers to go on after a loss. `revive` puts the level back; it runs at most once, and never if the player declines. */
export function levelFailEvent(text: string, revive: () => void): void {
  let used = false;
  levelEvents.emit('levelFailEvent', text, () => {
    if (used) return;
    used = true;
    revive();
  });
}
