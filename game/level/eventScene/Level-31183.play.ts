import type { Play } from '../../../player/player.ts';
import type scene from './Level-31183.scene.ts';

type Level = Play<typeof scene>;

const TEAM = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const TESTS = { 4: 'waterBox', 5: 'flexibleRuleBox', 8: 'foodBox', 9: 'clockBox' } as const;

/** Sends whoever comes to where he belongs, or the first `wrong` to the other side. */
const sort =
  (count: number, wrong = 0): Level =>
  async player => {
    for (let sent = 0; sent < count; sent++) {
      await player.until(() => TEAM.some(id => player.sees(`come${id}`)), 'nobody comes');
      const id = TEAM.find(one => player.sees(`come${one}`))!;
      if (id in TESTS) await player.tap('leftBox'); // costs nothing, and tells nothing
      if (id in TESTS) await player.drag(TESTS[id as 4], `come${id}`);
      await player.drag(`come${id}`, id > 5 === sent >= wrong ? 'rightBox' : 'leftBox');
    }
  };

export const win = sort(10);

/** Nobody says anything until the last one has gone. */
export const lose: Level = async player => {
  await sort(10, 1)(player);
  await player.revive();
  const id = TEAM.find(one => player.sees(`come${one}`))!;
  await player.drag(`come${id}`, id > 5 ? 'rightBox' : 'leftBox');
  await sort(9)(player);
};
