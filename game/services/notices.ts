// Notices that the player is told in passing, before all scenes. The part that shows them puts itself in here.

export interface Notices {
  showTipsUI(text: string, seconds?: number): void;
  /** Shows that something is on its way, until the function that it gives is called. */
  showBusy(): () => void;
  tellOfBadLine(): void;
}

export const notices: { root: Notices | undefined } = { root: undefined };
