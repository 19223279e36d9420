/*
 * Plays the dating show to its four endings. The first five gentlemen follow one table, which goes
 * to the shared helpers, while the sixth is played by hand because neither button is right for
 * him. The win and the ordinary loss both go on to drive him off with the charm. The other two
 * losses start from the same five rows and then go wrong with the sixth, by giving an answer or by
 * looking at him. Each ending is two plays joined, and the second counts on the first having
 * brought the show to the last guest.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28550.scene.ts';
import { type Check, finalPlay, judgePlays, look } from './underGlass.play.ts';

/**
 * Five rows for six guests: the sixth has `right: 2` in the scene, which fits neither of the two
 * buttons at 0 and 1, so he gets moves of his own below. All five here have the answer 1, light
 * out, and three secrets each.
 */
const checks: readonly Check[] = [
  [1, 111, 112, 113],
  [1, 211, 212, 213],
  [1, 311, 312, 313],
  [1, 411, 412, 413],
  [1, 511, 512, 513],
];
/**
 * The winning moves against the sixth guest. The casts to `never` switch off the check of names
 * against the scene, so if a secret or tool is renamed there, the compiler stays quiet and these
 * strings have to be changed by hand.
 */
const fox: Play<typeof scene> = async player => {
  // The toolbox has to come first: the scene ties the charm `fu` to secret 612, and this one opens
  // by a double tap.
  await player.doubleTap('spot612' as never);
  // Secret 613 has `by: 'fu'`, so the charm is dragged onto him and no glass is needed.
  await player.drag('tool_fu' as never, 'spot613' as never);
};
/**
 * Joins two plays into one and doesn't start either: the moves begin when the returned play is
 * given a player. Both halves get that same player, so the second goes on from where the first
 * stopped.
 */
const then =
  (before: Play<typeof scene>, after: Play<typeof scene>): Play<typeof scene> =>
  async player => {
    // Waiting here keeps the halves in order. Without it the moves for the sixth guest would start
    // while the first five are still being played. If the first half fails, the error goes to the
    // caller and the second never starts.
    await before(player);
    await after(player);
  };

/**
 * Held in a constant, not exported straight away, as both plays still lack the sixth guest.
 */
const plays = judgePlays<typeof scene>(...checks);
/**
 * Five rows first, then the charm: 111 to 513 from the table, 612 and 613 by hand. The spare
 * secret 611 is left out, as it isn't needed to win.
 */
export const win = then(plays.win, fox);
/**
 * Wrong answers don't spare her the fox: this loss also runs through to the sixth guest and needs
 * the same last moves.
 */
export const lose = then(plays.lose, fox);

/** He has been waiting for any answer. */
export const loseByAnswer = then(finalPlay<typeof scene>(checks), async player => {
  // Looks at the curtain, secret 611, before answering. It is marked `spare` in the scene, so this
  // opens neither the toolbox nor the charm.
  await look(player, 'area611' as never);
  // The button itself is the mistake here. With `right: 2` no answer counts for this guest, and he
  // says himself that he stays whether the light is on or off.
  await player.tap('choose2' as never);
});
/** … and doesn't like to be looked at. */
export const loseByLook = then(finalPlay<typeof scene>(checks), async player => {
  // The move has to come before the tap, so that the tap lands with the view already at this
  // point. It uses neither a secret nor a tool nor an answer button.
  await player.drag('viewNode' as never, [125, -150]);
  await player.tap('viewNode' as never);
});
