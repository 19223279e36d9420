// Some screens are still being made. Whatever leads to one asks here first, so that nobody ends in nothing.

const files = Object.keys(import.meta.glob('./*View.ts'));

/** The screens that there are. */
export const screens = new Set(files.map(path => path.slice('./'.length, -'.ts'.length)));
