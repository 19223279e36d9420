// Ten children hide badly from the girl who counts, and one has gone home, where dinner is ready: his boots stand at the door.
// Everybody thinks that she has forgotten herself; but she has four feet.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  collage,
  figure,
  group,
  type Piece,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { findTargets } from './findTargets.scene.ts';

/**
 * smug is the face in hiding, shocked the one after being found. hanging() and blooming() also
 * choose their arrangement by it.
 */
type Mood = 'smug' | 'shocked';
/**
 * In drawings y grows downwards, so the point is at the top and the two threads spread down to 28
 * on either side.
 */
const string = drawing(() => line('-28,44 0,0 28,44', '#fff6e0', 3));
/**
 * The pieces are stacked in order, the last on top. The string therefore lies behind the boy, and
 * the cloud comes last to cover him. The found picture is the same without the cloud: the empty
 * array adds no piece, and the rest keeps its place.
 */
const hanging = (mood: Mood) =>
  collage(
    [string, 0, 92],
    [standee(person('boy', { pose: 'hang', mood }), 0.4), 0, 0],
    ['icon:kite', 14, 150, 130],
    ...(mood === 'smug' ? ([['cloud', 0, 4, 170]] as const) : []),
  );
/**
 * Hidden and found differ in the face and in the stacking order, not in any position. With smug
 * the flower comes last and covers her face; with shocked she comes last and stands in front of
 * it.
 */
const blooming = (mood: Mood) => {
  const girl = person('girl', { hair: 'none', color: 'green', mood });
  // The type makes this a tuple; without it TypeScript would infer an array of strings and
  // numbers, which collage() can't take as a piece.
  const flower: Piece = ['icon:sunflower', 0, 62, 150];
  const child: Piece = [standee(girl, 0.44), 0, 0];
  return mood === 'smug' ? collage(child, flower) : collage(flower, child);
};
/**
 * up lifts the boy, while the bin stays where it is. The bin comes last and hides whatever of him
 * is behind it. The target uses 8 in hiding and 76 when found, so he rises by 68; in a collage y
 * grows upwards.
 */
const binned = (mood: Mood, up: number) => {
  const bin = drawProp('bin');
  return collage([standee(person('schoolboy', { mood }), 0.5), 0, up], [bin, 0, 0, 150]);
};
/**
 * Centred on the origin, with a darker stripe along its lower middle. The bench target lays it
 * over the boy while he hides and under him when he is found, both times at height 14, so nothing
 * but the order changes.
 */
const seat = drawing(() => rect(-86, -11, 172, 22, '#c98a4b', 6) + rect(-86, -3, 172, 4, '#a96f38'));
/** It takes him for a statue. */
const withPigeon = (boy: Parameters<typeof standee>[0]) =>
  collage([standee(boy, 0.42), 0, 0], ['icon:dove', 4, 100, 52]);
/** A lamp has no feet. */
const shoes = collage(['icon:hiking-boot', -22, 0, 56], ['icon:hiking-boot', 24, 0, 56]);
/**
 * Shared by the boys of the lamp and the turtle, who wear boots in hiding and must still have them
 * when found. It is passed as slots: { booted }, so the name of this constant is also the key of
 * the slot, and renaming it changes that key.
 */
const booted = { shoes: 'boots', color: 'brown' } as const;
/** All that is seen of somebody behind her skirt. */
const feet = drawing(
  () =>
    [-42, 42]
      .map(
        x =>
          line(`${x * 0.8},-74 ${x},-14`, '#ffd0ae', 13) +
          rect(x - 18, -20, 36, 20, '#e8304f', 9) +
          rect(x - 18, -5, 36, 6, '#ffffff', 3),
      )
      .join(''),
  () => ({ x: -62, y: -80, width: 124, height: 82 }),
);
/**
 * Twelve bowls in a row: x = i * 62 - 341 goes from -341 to 341 and is thus even around the
 * middle. Bowls with an odd number stand 16 higher, at -646 instead of -662. They are the twelve
 * that she orders in the win line, and stay hidden in after_win until then.
 */
const bowls = Object.fromEntries(
  Array.from({ length: 12 }, (_, i) => [
    `bowl${i}`,
    picture('noodles', { stands: [i * 62 - 341, -662 + (i % 2) * 16], size: 74 }),
  ]),
);

/**
 * The number twelve is written by hand in the title, in the spoken lines and in the bowls, so
 * another target means changing those as well. A target is drawn as what until it is found, then
 * as found, at foundAt where the place differs. Some places belong together: the boots at -287 to
 * the lamp post, the plaits at -60 to the trunk, and the feet at 290 to the seeker, who stands at
 * the same x. Shift one without the other and the hiding place no longer works. The hider comes
 * out at 200, clear of her skirt.
 */
export default findTargets({
  id: 24555,
  name: '捉迷藏少一个',
  title: '找到12个小朋友',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [-110, -230], width: 500 },
  unseen: 'plain',
  bubbles: { counts: { at: [200, -500], who: 'seekerSk', tail: 'right' } },
  lines: {
    start: ['counts', '一共十二个，我数过的'],
    start_2: ['counts', '谁家煮面呢，真香'],
    last: ['counts', '十一个，数三遍了，还差谁'],
    win: ['counts', '阿姨，来十二碗，这回数对了'],
    win_2: ['boy', '十三碗，她又忘了数自己'],
  },
  vain: {
    doorstep: ['counts', '这双里头没人，准是光脚跑了'],
    house: { house: ['counts', '面香是这儿飘出来的'] }, // not the tree before it
    flower1: ['counts', '这朵没穿鞋，是真的'],
    flower2: ['counts', '这朵没穿鞋，是真的'],
    seekerSk: ['counts', '我是找人的，不算在十二个里'],
  },
  picture: {
    park: picture(backdrop('park')),
    house: picture('icon:house', { at: [60, 10], size: 270 }),
    doorstep: picture(collage(['icon:hiking-boot', -14, 3, 48], ['icon:hiking-boot', 14, -3, 48]), {
      stands: [152, -132],
    }),
    lampPost: picture('streetLamp', { stands: [-287, -103], scale: 0.8 }),
    flower1: picture('icon:sunflower', { stands: [-266, -290], size: 110 }),
    flower2: picture('icon:sunflower', { stands: [-130, -222], size: 110 }),
  },
  targets: {
    noodles: {
      what: collage([standee(person('boy', { mood: 'joy' }), 0.31), 0, 0], ['noodles', 0, -42, 74]),
      place: { stands: [62, -84] },
      tip: '右滑窗帘，|点击在家吃面的男孩',
      says: ['boy', '我妈喊我回家吃饭了'],
      cover: {
        what: touched('curtains', { at: [62, -16], size: [134, 138] }),
        gesture: 'right',
      },
    },
    kite: {
      what: hanging('smug'),
      found: hanging('shocked'),
      place: { at: [-110, 240] },
      tip: '点击拉着风筝的云',
      says: ['boy', '云走得慢，是因为我腿短'],
    },
    lamp: {
      what: shoes,
      found: standee(person('boy', { mood: 'shocked', hair: 'short', slots: { booted } }), 0.5),
      place: { stands: [-287, -128] },
      foundAt: { stands: [-310, -130] },
      size: [100, 300],
      also: { at: [-245, 173], size: [110, 60] }, // the lamp itself
      tip: '点击穿着靴子的路灯',
      says: ['boy', '我都闭气了，你咋看见的'],
    },
    statue: {
      what: withPigeon(person('schoolboy', { wears: 'pyjamas', color: 'white', hairColor: 'white', skin: 'pale' })),
      found: withPigeon(person('schoolboy', { mood: 'cold' })),
      place: { stands: [310, -5], tint: '#c9c4d4' },
      foundAt: { stands: [310, -5] },
      also: { at: [310, -80], size: [120, 165] }, // the column
      tip: '点击石柱上的雕像',
      says: ['boy', '鸽子在我头上坐了半小时'],
      behind: { column: picture('stonePillar', { at: [310, -75], size: [90, 150] }) },
    },
    tree: {
      what: standee(person('girl', { view: 'back', hair: 'twinTails' }), 0.5),
      found: standee(person('girl', { mood: 'shy', hair: 'twinTails' }), 0.5),
      place: { stands: [-60, -330] },
      foundAt: { stands: [-116, -350] },
      size: [130, 290],
      tip: '点击大树后面的辫子',
      says: ['girl', '我藏好了，辫子没藏好'],
      behind: { trunk: picture('tree', { stands: [-60, -310], scale: 0.8 }) },
    },
    sunflower: {
      what: blooming('smug'),
      found: blooming('shocked'),
      place: { stands: [-210, -260] },
      size: [120, 220], // beside the flower without shoes
      tip: '点击穿着鞋的向日葵',
      says: ['girl', '蜜蜂都没认出我来'],
    },
    reader: {
      what: collage([standee(person('boy', { pose: 'sit' }), 0.52), 0, 0], ['icon:newspaper', 0, 24, 120]),
      found: collage(
        [standee(person('boy', { pose: 'sit', mood: 'worried' }), 0.52), 0, 0],
        ['icon:newspaper', 0, -20, 90],
      ),
      place: { stands: [215, -310] },
      tip: '点击长椅上看报纸的人',
      says: ['boy', '股票跌了，没心情玩'],
    },
    turtle: {
      what: collage(['icon:turtle', 0, 0, 140], ['icon:hiking-boot', -34, -36, 44], ['icon:hiking-boot', 30, -36, 44]),
      found: standee(person('boy', { mood: 'shy', slots: { booted, shell: { look: 'shell' } } }), 0.5),
      place: { stands: [100, -640] },
      tip: '点击穿鞋的乌龟',
      says: ['boy', '跑不动，所以我当乌龟'],
    },
    bench: {
      what: collage([standee(person('schoolboy', { pose: 'plank', view: 'side' }), 0.52), 0, 0], [seat, 0, 14]),
      found: collage(
        [seat, 0, 14],
        [standee(person('schoolboy', { pose: 'plank', view: 'side', mood: 'dizzy' }), 0.52), 0, 0],
      ),
      place: { stands: [-110, -640] },
      tip: '点击趴着当长椅的男孩',
      says: ['boy', '请坐，新长椅，有点抖'],
    },
    bin: {
      what: binned('smug', 8),
      found: binned('shocked', 76),
      place: { stands: [-310, -414] },
      tip: '点击垃圾桶里的男孩',
      says: ['boy', '别盖盖子，我是可回收的'],
    },
    gift: {
      what: collage([standee(person('girl'), 0.5), 0, -34], ['carton', 0, 20, 150]),
      found: collage([standee(person('girl', { mood: 'joy' }), 0.5), 0, 60], ['carton', 0, -20, 150]),
      place: { stands: [-280, -640] },
      tip: '点击长着脚的纸箱',
      says: ['girl', '这个快递拒收'],
    },
    hider: {
      what: feet,
      found: standee(person('boy', { mood: 'shy' }), 0.46),
      place: { stands: [290, -646] },
      foundAt: { stands: [200, -640] },
      size: [150, 84],
      tip: '点击女孩身后多出来的脚',
      says: ['boy', '她一回头，我也跟着回头'],
    },
  },
  front: {
    seekerSk: figure(person('schoolgirl', { mood: 'smug', acts: { at_win: { motion: 'jump', mood: 'joy' } } }), {
      at: [290, -650],
      scale: 0.7,
    }),
    after_win: group(bowls, { hidden: true }),
  },
});
