// The main line: which levels players meet, and in which order. Easy and funny first; no two neighbours play alike.
// A level enters the list when it is finished. The others can be played by their number.

export const ORDER: readonly number[] = [28686, 29908, 28532, 29641, 26791];
