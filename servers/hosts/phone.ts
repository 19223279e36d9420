// The app around the game as a player sees it, and how that app feels today. Tests play the player themselves.

export interface Phone {
  /** Covers the game with a video. True when it was watched to its end. */
  watch(): Promise<boolean>;
  /** Lets the player choose friends. True when he sent it to one. */
  share(title: string): Promise<boolean>;
  /** Asks the player something. */
  ask(question: string): Promise<boolean>;
  /** A strip with an advertisement; gives a way to take it off. */
  banner(): () => void;
  wait(milliseconds: number): Promise<void>;
}

/** So late is a late video on the screen. */
export const LATE_MS = 20_000;

/** Bad days: what the player asks for fails, comes late, is never heard of again, or is told twice. Some hosts tell of a load once only. */
export interface Mood {
  readonly video?: 'fails' | 'late' | 'silent' | 'twice' | 'once';
  readonly share?: 'silent';
}

/** Those who have asked to be told. */
export class Ears<Words extends readonly unknown[]> {
  readonly #ears = new Set<(...words: Words) => void>();
  readonly on = (ear: (...words: Words) => void): void => void this.#ears.add(ear);
  readonly off = (ear?: unknown): void => {
    if (ear) this.#ears.delete(ear as (...words: Words) => void);
    else this.#ears.clear();
  };
  tell(...words: Words): void {
    for (const ear of [...this.#ears]) ear(...words);
  }
}
