// He has hidden money in eleven places, and each was to become something. The sofa stands on some of it. Behind the wedding
// photo lies hers, and it was to become something for him: so it says, in case he ever found it.

import { line, rect, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { type Art, artOf, backdrop, collage, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/**
 * Used both for where a thing stands in the room and for where a note peeps out of it. In the
 * second case a y of 0 doesn't mean the middle: notes reads it as not given.
 */
type Spot = readonly [x: number, y: number];
/** A corner of a note peeps out. */
const notes = (what: Art | PropName, size: number, [x, y]: Spot = [16, 0]) => {
  // Only the proportion of the box counts here, since the size is set by the caller. Through artOf
  // the same lines serve a prop's name and a finished drawing.
  const { width, height } = artOf(what).box();
  // Size is the length of the longer side, so the height has to be worked out. A box of 100 by 50
  // at size 130 is 65 high; one of 50 by 100 is the full 130.
  const high = (size * height) / Math.max(width, height);
  // Notes come first in both collages, so the thing lies over them and leaves a corner free.
  // Without a y of its own the corner sits 12 below the upper edge: a square thing of size 110
  // gets 55 - 12 = 43. Once found, the notes move to 4 above that edge, here 59, and grow from 50
  // to 90, whatever corner was given. A stash without a sixth entry passes undefined, which brings
  // in the default corner.
  return {
    what: collage(['banknotes', x, y || high / 2 - 12, 50, 20], [what, 0, 0, size]),
    found: collage(['banknotes', 14, high / 2 + 4, 90, 12], [what, 0, 0, size]),
  };
};

/** Not all that peeps out is money. */
const peeping = (secret: PropName, what: PropName, size: number) =>
  collage([secret, 24, size / 2 - 8, 52, 20], [what, 0, 0, size]);

/** Each hiding place, its name in a tip, and the farewell to what the money should have been. */
const STASHES = {
  lamp: ['floorLamp', 190, [-330, -250], '落地灯', '再见了，我的电动车'],
  clock: ['icon:alarm-clock', 90, [-30, -56], '闹钟', '再见了，我的运动手表'],
  bear: ['icon:teddy-bear', 110, [-66, -196], '小熊', '连小熊都出卖我'],
  guitar: ['icon:guitar', 150, [290, -260], '吉他', '琴还没学会，先破产了', [-68, -16]],
  plant: ['icon:potted-plant', 110, [236, -104], '花盆', '浇了三个月，白浇了', [30, -20]],
  leg: ['banknotes', 70, [-142, -246], '沙发左边的腿', '别抽呀，沙发就靠它站着'],
  boots: ['icon:hiking-boot', 100, [316, -405], '上面那只旧靴子', '那么臭，你也下得去手', [34, 14]],
  pillow: ['pillow', 130, [-300, -345], '枕头', '怪不得昨晚睡得香，最后一晚了'],
  piggy: ['piggyBank', 110, [50, -200], '存钱罐', '最危险的地方，果然危险'],
  cooker: ['pot', 120, [24, -640], '锅', '我天天抢着做饭，就为守着它'],
  paper: ['icon:roll-of-paper', 90, [-320, -470], '卷纸', '一天才敢扯一格'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, Spot, string, string, Spot?]>>;
/**
 * Keys of the table, used to hold the others to it: TELLS can't name a stash that doesn't exist,
 * and LOSSES and the targets get back the exact names that Object.fromEntries loses.
 */
type Stash = keyof typeof STASHES;

/** One leg of the sofa has grown month by month. */
const leg = drawing(
  () =>
    repeat(7, i => rect((i % 2) * 3 - 18, -6 - i * 5, 34, 5, i % 2 ? '#d98a9a' : '#b9607a', 1)) +
    rect(-4, -36, 8, 36, '#f3dccf'),
);

/** Not every hiding place shows a corner of a note: some are only sewn up, locked, or grow strange fruit. */
const TELLS: { readonly [S in Stash]?: Art | PropName } = {
  leg,
  lamp: collage(
    ['floorLamp', 0, 0, 190],
    [drawing(() => line('0,-24 0,24', '#8a6a4c', 3)), 26, 44],
    ['icon:coin', 26, 14, 26],
  ),
  guitar: collage(['icon:guitar', 0, 0, 150], ['icon:adhesive-bandage', -36, -34, 46]),
  piggy: collage(['piggyBank', 0, 0, 110]),
  bear: collage(['icon:teddy-bear', 0, 0, 110], ['icon:adhesive-bandage', 0, -22, 46]),
  cooker: collage(['pot', 0, 0, 120], ['icon:locked', 0, -8, 44]),
  pillow: collage(['pillow', 0, 0, 130], ['icon:safety-pin', 6, -4, 50]),
  plant: collage(['icon:potted-plant', 0, 0, 110], ['icon:coin', 16, 26, 24]),
  paper: collage(['banknotes', 20, -46, 66, 90], ['icon:roll-of-paper', 0, 0, 90]),
};

/** He has put plasters on what he hid money in. This one isn't his. */
const photo = collage(['photo', 0, 0, 150], ['icon:adhesive-bandage', 46, -36, 46]);
/**
 * Looks the same before and after it is found; what changes is the photo in front. Both are placed
 * at [130, 58], and the photo at 150 is larger than the envelope at 84, so move them together or
 * the envelope shows too early.
 */
const envelope = collage(['icon:love-letter', 0, 0, 84], ['icon:round-pushpin', 4, 36, 40]);
/** What lay in it. */
const note = drawing(
  () =>
    rect(-50, -34, 100, 68, '#fffdf6', 6, 'stroke="#d9a8b8" stroke-width="3"') +
    written('给老公', -42, -30, 84, 28, '#8a2f4a') +
    written('买鱼竿', -42, 2, 84, 28, '#8a2f4a'),
);

/** Whatever was found before, each loss hurts. */
const LOSSES = Object.fromEntries(
  Object.keys(STASHES).map(name => [`at_${name}`, { motion: 'idle', mood: 'worried' }]),
) as { readonly [S in Stash as `at_${S}`]: { motion: 'idle'; mood: 'worried' } };

/**
 * Twelve targets: the envelope, called savings, and the eleven of STASHES; the title gives the
 * number in plain text. For each stash the order of the spreads matters: notes supplies both
 * looks, then an entry in TELLS replaces only the one before the find, so the money still comes
 * out on top afterwards. The talk about the envelope runs from its own line through savings_2 to
 * savings_3, and the acts at_savings_3 change both faces on that last line. His other reactions
 * come from LOSSES, one for each stash. The swipe to the left is named in the tip and must match
 * the cover's gesture.
 */
export default findTargets({
  id: 26968,
  name: '藏得真深',
  title: '找出12处私房钱',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [20, -500], width: 620 },
  unseen: 'plain',
  bubbles: {
    he: { at: [-146, -430], who: 'heSk', mood: 'sad' },
    she: { at: [200, -430], who: 'sheSk', tail: 'right' },
  },
  lines: {
    start: ['she', '听说你藏了点钱，都没藏严'],
    start_2: ['he', '就十一处，哪来的十二处'],
    last: ['he', '家里的胶布全揭了，咋还有一块'],
    savings_2: ['she', '咳，这处是我的'],
    savings_3: ['he', '上面写着，给老公买鱼竿'],
    win: ['she', '写鱼竿是给你看的，怕你翻到'],
  },
  vain: {
    savingsCover: ['she', '咳，结婚照别动，歪着好看'],
    otherBoot: ['he', '这只真没钱，只有袜子味'],
    otherBook: ['he', '这本没夹钱，夹着我的检讨'],
    cushion: ['he', '坐垫底下你早翻过了'],
    mantelClock: ['she', '电影票？咱俩那年看的，算你有心'],
    cactus: ['he', '扎过一回，再没往里藏'],
    heSk: ['he', '我身上没有，一分都没有'],
    after_last: { heSk: ['he', '脸上这块是仙人掌扎的，真疼'] },
    sheSk: ['she', '看他呀，我跟结婚照有啥好看的'],
  },
  picture: {
    home: picture(backdrop('livingRoom', 'evening')),
    otherBoot: picture(peeping('icon:socks', 'icon:hiking-boot', 100), { stands: [322, -570] }),
    otherBook: picture(peeping('icon:memo', 'icon:closed-book', 84), { stands: [-106, -56] }),
    otherLeg: picture(
      drawing(() => rect(-9, -30, 18, 30, '#8a8494', 2)),
      { stands: [196, -244] },
    ),
    cushion: picture('pillow', { stands: [158, -196], size: 96 }),
    cactus: picture('icon:cactus', { stands: [-226, -240], size: 96 }),
    mantelClock: picture(collage(['icon:ticket', -36, 24, 50, -20], ['icon:mantelpiece-clock', 0, 0, 80]), {
      stands: [60, -56],
    }),
  },
  targets: {
    savings: {
      what: envelope,
      found: envelope,
      place: { at: [130, 58] },
      tip: '左滑结婚照，|点击结婚照后面的信封',
      says: ['he', '这处真不是我藏的'],
      cover: {
        what: touched(photo, { at: [130, 58] }),
        gesture: 'left',
        quiet: true,
      },
    },
    ...(Object.fromEntries(
      Object.entries(STASHES).map(([name, [what, size, stands, where, says, peeps]]): [string, Hideout] => [
        name,
        {
          ...notes(what, size, peeps),
          ...(TELLS[name as Stash] && { what: TELLS[name as Stash]! }),
          place: { stands },
          ...(name === 'leg' && { size: [80, 70] }),
          tip: toTap(where),
          says: ['he', says],
        },
      ]),
    ) as { readonly [S in Stash]: Hideout }),
  },
  front: {
    after_savings: picture(note, { at: [222, 72], hidden: true }),
    heSk: figure(
      person('father', {
        mood: 'worried',
        slots: { plaster: { icon: 'adhesive-bandage', at: 'head', size: 54, dy: 62, z: 95 } },
        acts: {
          ...LOSSES,
          at_last: { motion: 'cry', mood: 'cry' },
          at_savings_3: { motion: 'happy', mood: 'love' },
          at_win: { motion: 'cry', mood: 'cry' },
        },
      }),
      {
        at: [-170, -660],
        scale: 0.5,
      },
    ),
    sheSk: figure(
      person('mother', {
        mood: 'smug',
        acts: {
          animation: 'handsOnHips',
          at_last: { motion: 'idle', mood: 'worried' },
          at_savings_3: { motion: 'idle', mood: 'shy' },
          at_win: { motion: 'idle', mood: 'smug' },
        },
      }),
      {
        at: [220, -660],
        scale: 0.5,
      },
    ),
  },
});
