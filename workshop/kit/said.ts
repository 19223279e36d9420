// How lines are written in a scene.

/** The speaker ('' in the message box), the text, and the seconds that it is held if not the usual ones. */
export type Said<By extends string = string> = readonly [by: By | '', text: string, seconds?: number];

/** The text, and for how many seconds it is said if not the usual ones. */
export type Speech = string | readonly [text: string, seconds: number];

export const saidBy = <By extends string>(by: By | '', text: Speech): Said<By> =>
  typeof text === 'string' ? [by, text] : [by, ...text];

/** The words of a step: a line, or several, one after the other. */
export type Says<B extends string> = Said<B> | readonly Said<B>[];
