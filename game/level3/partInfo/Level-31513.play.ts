import type { Play } from '../../../player/player.ts';
import type scene from './Level-31513.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function giveAll(player: Player) {
  await player.swipe('barBox', 'down');
  await player.swipe('pocketBox', 'up');
  await player.drag('sweetPotatoBox', 'nanBox');
  await player.swipe('sleeveBox', 'left');
  await player.tap('boxBox');
  await player.drag('gasCanBox', 'gaugeNode');
  for (const thing of ['hairTieBox', 'bagBox', 'spiderBox'] as const) await player.drag(thing, 'nvNode');
}

export const win: Level = async player => {
  await player.swipe('coverBox', 'up');
  await player.drag('nanBox', 'holdNode');
  await giveAll(player);
};

/** He pays her, and puts a charm on her. */
export const lose: Level = async player => {
  await player.drag('nanBox', 'nvNode');
  for (const thing of ['paperMoneyBox', 'charmBox'] as const) {
    await player.drag(thing, 'nvNode');
    await player.revive();
  }
  await giveAll(player);
  await player.swipe('coverBox', 'up');
  await player.drag('nanBox', 'holdNode');
};
