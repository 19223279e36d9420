/*
 * Three run-throughs of the same four rooms: win goes straight through, lose fails twice and
 * loseOnFoot once, and all of them finish in the garage. Each room helper holds the full order for
 * its room, closing tap included, and the failing runs call it wherever a room is played without a
 * slip.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29097.scene.ts';

type Level = Play<typeof scene>;

const bedroom: Level = async player => {
  await player.drag('you', 'men1');
  await player.drag('zhentou', 'beizi1');
  await player.tap('excapeBtnBox');
};
const nursery: Level = async player => {
  await player.drag('naizui', 'lan');
  await player.hold('zha');
  await player.swipe('xian1', 'down');
  await player.tap('excapeBtnBox');
};
const parlour: Level = async player => {
  await player.swipe('bx1', 'right');
  await player.drag('waitao', 'zhangmu');
  await player.tap('excapeBtnBox');
};
/**
 * new_41 and new_43 start hidden. The bone needs the cupboard door swiped down first, and the
 * plank needs the axe used on the door, so neither pair can change places.
 */
const garage: Level = async player => {
  await player.swipe('men_gui', 'down');
  await player.drag('new_41', 'gou');
  await player.drag('futou', 'men4');
  await player.drag('new_43', 'shui');
  await player.tap('excapeBtnBox');
};

export const win: Level = async player => {
  await bedroom(player);
  await nursery(player);
  await parlour(player);
  await garage(player);
};

/** A live wire, and something cold for his mother-in-law. */
export const lose: Level = async player => {
  await bedroom(player);
  await player.swipe('xian1', 'down');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('naizui', 'lan');
  await player.hold('zha');
  await player.tap('excapeBtnBox');
  await player.swipe('bx1', 'right');
  await player.drag('bing', 'zhangmu');
  // There is no tap on excapeBtnBox before this one, because the popsicle is a trap step and loses
  // on the spot.
  await player.revive();
  await player.drag('waitao', 'zhangmu');
  await player.tap('excapeBtnBox');
  await garage(player);
};

/** He steps on the ducks. */
export const loseOnFoot: Level = async player => {
  await bedroom(player);
  await player.tap('excapeBtnBox');
  await player.revive();
  await nursery(player);
  await parlour(player);
  await garage(player);
};
