// The main line: which levels players meet, and in which order. Easy and funny first; no two neighbours play alike.
// A level enters the list when it is finished. The others can be played by their number.

export const ORDER: readonly number[] = [
  28686, 29908, 28532, 29641, 29001, 26964, 26791, 30042, 27562, 25611, 28651, 29185, 29531, 22139, 27525, 26428, 24866,
  27848, 31622, 26245, 23060, 27449, 23960,
];
