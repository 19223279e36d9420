import type { Player } from '../../../player/player.ts';

const ASKED = [
  'dryer',
  'melon',
  'remote',
  'clock',
  'cat',
  'book',
  'pencil',
  'kettle',
  'shoe',
  'needle',
  'cactus',
  'glassesArea',
] as const;

export const win = async (player: Player) => {
  for (const thing of ASKED) {
    if (thing === 'clock') await player.tap('shuo'); // what was that again?
    await player.until(() => player.sees(thing), `there is no ${thing}`);
    await player.tap(thing);
    await player.wait(0.5);
  }
};

/** Five times something that she doesn't mean. */
export const lose = async (player: Player) => {
  await player.tap('dryer');
  await player.wait(1);
  for (const thing of ['radio', 'umbrella', 'fan', 'soap', 'bell'] as const) {
    await player.tap(thing);
    await player.wait(0.5);
  }
};
