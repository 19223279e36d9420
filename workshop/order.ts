// The main line: which levels players meet, and in which order. Easy and funny first; no two neighbours play alike.
// A level enters the list when it is finished. The others can be played by their number.

export const ORDER: readonly number[] = [
  28686, 29908, 28532, 29641, 29001, 26964, 25746, 26791, 30042, 27562, 25611, 26173, 28651, 29185, 30455, 30882, 29531,
  22139, 29948, 27525, 25693, 26428, 24866, 31565, 28834, 30916, 27848, 26875, 27181, 29526, 31622, 31769, 26245, 30806,
  27510, 30980, 25802, 23060, 29882, 27449, 30200, 27454, 23359, 23960, 29439, 27523, 30487, 29039,
];
