type Talker = { tap(button: 'c1' | 'c2' | 'c3'): Promise<void> };

/** Answers one question after the other: "+" rightly, "-" and "=" with one of the wrong replies. */
export async function say(player: Talker, replies: string): Promise<void> {
  for (const reply of replies) await player.tap(({ '+': 'c1', '-': 'c2' } as const)[reply] ?? 'c3');
}
