import type { Play } from '../../../player/player.ts';
import type scene from './Level-28834.scene.ts';
import { look } from './underGlass.play.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function inspect(player: Player, guest: number): Promise<void> {
  for (const secret of [1, 2, 3]) {
    await look(player, `area${guest}_${secret}`);
    await player.wait(1.5);
  }
}

async function meetSpider(player: Player): Promise<void> {
  await player.drag('step5Box', 'guest');
  await player.tap('choose2');
}

export const win: Level = async player => {
  for (const guest of [1, 2, 3, 4]) {
    await inspect(player, guest);
    await player.tap('choose2');
  }
  await meetSpider(player);
};

/** The thief is let in. */
export const lose: Level = async player => {
  for (const guest of [1, 2, 3, 4]) {
    await inspect(player, guest);
    await player.tap(guest === 3 ? 'choose1' : 'choose2');
  }
  await meetSpider(player);
};

/** Only one of three secrets is known. */
export const loseEarly: Level = async player => {
  await look(player, 'area1_1');
  await player.wait(1.5);
  await player.tap('choose2');
  for (const guest of [2, 3, 4]) {
    await inspect(player, guest);
    await player.tap('choose2');
  }
  await meetSpider(player);
};
