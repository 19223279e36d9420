import type { Play } from '../../../player/player.ts';
import type scene from './Level-30928.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function leaveFireRoom(player: Player) {
  await player.drag('slippersBox', 'nan1');
  await player.drag('clothBox', 'door1Box');
  await player.tap('excapeBtnBox');
}
async function leaveSteamRoom(player: Player) {
  await player.tap('fanBox');
  await player.drag('pillowBox', 'sleepBox');
  await player.drag('sockBox', 'bellNode');
  await player.tap('excapeBtnBox');
}
async function openLastDoor(player: Player) {
  await player.swipe('drawerBox', 'down');
  await player.drag('keyBox', 'door4Box');
  await player.drag('barBox', 'door4Box');
  await player.tap('excapeBtnBox');
}

export const win: Level = async player => {
  await leaveFireRoom(player);
  await leaveSteamRoom(player);
  await player.swipe('refrigeratorBox', 'right');
  await player.drag('lineBox', 'nan3');
  await player.tap('excapeBtnBox');
  await openLastDoor(player);
};

/** Barefoot, through the mist, as no herb, and with a fan at the fire. */
export const lose: Level = async player => {
  await player.drag('clothBox', 'door1Box');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('slippersBox', 'nan1');
  await player.tap('excapeBtnBox');
  await player.tap('excapeBtnBox');
  await player.revive();
  await leaveSteamRoom(player);
  await player.swipe('refrigeratorBox', 'right');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('lineBox', 'nan3');
  await player.tap('excapeBtnBox');
  await player.drag('fan2Box', 'fireNode');
  await player.revive();
  await openLastDoor(player);
};
