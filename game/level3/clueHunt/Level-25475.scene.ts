// A head stands at the window of the empty house opposite, every evening
// at eight. It doesn't look at the neighbour but at his television.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shape } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, written } from './clueHunt.scene.ts';

/**
 * He is placed between the back and the front half of the house, so the front covers him except
 * where it is open. The level class moves him between y -312 and -205; the lower value is written
 * both there and in his placement here, and the two must stay equal or he jumps when he sinks.
 * `ask` is played by name at the start of the ending.
 */
const grandpa = person('oldMan', {
  wears: 'cardigan',
  pose: 'desk',
  mood: 'bored',
  acts: { animation: { motion: 'idle', mood: 'bored' }, ask: { motion: 'point', mood: 'worried' } },
});
/**
 * The level class switches him to `invite` just before he speaks `win2`; until then nothing there
 * touches his animation. His figure is placed with a scale of [-0.78, 0.78], where the negative x
 * mirrors him, so a change of size has to keep that sign.
 */
const neighbour = person('man', {
  wears: 'pyjamas',
  mood: 'scared',
  acts: { animation: { motion: 'shake', mood: 'scared' }, invite: { motion: 'wave', mood: 'happy' } },
});
/**
 * Shared by both halves of the house, which must stand on the same point to fit around the old
 * man. The door, the window's x and the things on the sill are separate numbers, so moving the
 * house means moving them as well.
 */
const HOUSE = [0, -230] as const;
/**
 * The closed and the open door stand here at the same scale, so tapping swaps one for the other in
 * place. The television has its own numbers, [-178, -190], the same x and 8 higher, and would stay
 * behind if the door moved.
 */
const DOOR = [-178, -198] as const;
/**
 * The x of the window. The old man, his silhouette, the blind in both states and the sign are
 * centred on it, and the spot for his face lies 8 to the right, at 158. The glasses and the
 * popcorn on the sill don't use it.
 */
const WINDOW = 150;

/**
 * Nine clues: glasses, popcorn and newspaper lie open, five wait behind the woodpile, the stick,
 * the door, the dog and the blind, and the sign comes last. The level class shows the sign at
 * exactly eight, so one more clue here would bring it out while another is still unfound. `face`
 * is an unseen spot of 104 by 134 over the old man's head, hidden until the blind is up. The angry
 * and the happy dog share place and scale because feeding swaps them, and the tag belongs to the
 * happy one.
 */
export default clueHunt({
  id: 25475,
  name: '老宅窗边有人',
  levelType: '找茬',
  view: { at: [45, -25], width: 660 },
  TimerNum: 300,
  teller: 'man',
  bubbles: {
    talkGrandpa: { at: [100, 165], who: 'laotou', tail: 'right' },
    talkNeighbour: { at: [265, 20], who: 'neighbour1', tail: 'right', mood: 'happy' },
  },
  lines: {
    growls: ['', '狗不让我过去，它好像饿了'],
    win1: ['talkGrandpa', '小伙子，昨晚你怎么换台了'],
    win2: ['talkNeighbour', '大爷，您过来坐沙发上看吧'],
    win3: ['talkGrandpa', '行，那我把全村都叫上'],
  },
  sounds: { door: { sound: 'door' }, bark: { sound: 'dog' }, roll: { sound: 'swipe' } },
  scenes: {
    1: {
      title: '查查窗边是谁',
      opens: ['对面老宅十年没人住\n可一到晚上八点，窗边就有个人头', 3.5],
      picture: {
        village: picture(backdrop('village', 'night')),
        dark: picture(drawProp('farmhouse', { part: 'back' }), { stands: HOUSE }),
        laotou: figure(grandpa, { at: [WINDOW, -312], scale: 0.72, hidden: true }),
        house: picture(drawProp('farmhouse', { part: 'front', plain: 1 }), { stands: HOUSE }),
        door_open: picture(drawProp('door', { open: 1, color: 'brown', beyond: '#433b6b' }), {
          stands: DOOR,
          scale: 0.8,
          hidden: true,
        }),
        window_box: picture(drawProp('blind'), { at: [WINDOW, 68], size: 220 }),
        laotou_tou2: picture('icon:bust-in-silhouette', {
          at: [WINDOW, 50],
          size: 130,
          tint: '#5a4038',
          opacity: 110,
          through: true,
        }),
        blindUp: picture(drawProp('blind', { rolled: 1 }), { at: [WINDOW, 150], size: 220, hidden: true }),
        dog: figure(animal('dog', { mood: 'angry' }), { at: [-285, -440], scale: 0.75 }),
        dog_gua: figure(animal('dog', { mood: 'joy', acts: { animation: 'happy' } }), {
          at: [-285, -440],
          scale: 0.75,
          hidden: true,
        }),
        neighbour1: figure(neighbour, { at: [305, -445], scale: [-0.78, 0.78] }),
      },
      clues: {
        glasses: clue(
          'icon:glasses',
          { at: [205, -24], size: 80, has: [shape([-40, -30], [40, -30], [40, 20], [-40, 20])] }, // flat, below the blind
          '老花镜',
          '老花镜擦得锃亮，正对着我家客厅',
          '点击窗台上的老花镜',
        ),
        popcorn: clue(
          'icon:popcorn',
          { at: [75, 2], size: 76 },
          '爆米花',
          '爆米花都备上了，这人头挺会享受',
          '点击窗台上的爆米花',
        ),
        stool: clue(
          'stool',
          { stands: [45, -330], size: 90, hidden: true },
          '小板凳',
          '柴堆后面藏着小板凳，坐得油光发亮',
          '拖开柴堆，|点击小板凳',
        ),
        television: clue(
          drawProp('television', { snow: 1 }),
          { stands: [-178, -190], size: 118, hidden: true },
          '电视机',
          '屋里有台电视，只有雪花一个台',
          '点击老宅的门，再|点击电视机',
        ),
        notes: clue(
          'icon:notebook',
          { at: [150, -404], size: 90, hidden: true },
          '本子',
          '本子上写着：第38集没看成，又是他换台',
          '拖开地上的木棍，|点击本子',
        ),
        paper: clue(
          'icon:newspaper',
          { at: [-20, 20], size: 96 },
          '旧报纸',
          '报上说八点，跟人头出来的时间一样',
          '点击墙上的旧报纸，|看完再点一下',
          written('今晚八点\n婆婆的秘密\n第39集'),
        ),
        tag: clue(
          'icon:label',
          { at: [-285, -336], size: 72, of: 'dog_gua', hidden: true },
          '狗牌',
          '狗叫翠花，跟电视里的婆婆一个名',
          '拖动肉到狗，|点击狗牌',
        ),
        face: clue(
          'icon:eyes',
          { at: [WINDOW + 8, 52], size: [104, 134], unseen: true, hidden: true },
          '老大爷',
          '大爷没看我，他在看我身后',
          '上滑窗户上的帘子，|点击老大爷',
        ),
        sign: clue(
          'icon:placard',
          { at: [WINDOW, 45], size: 130, hidden: true },
          '牌子',
          '窗边举出块牌子：你家电视往左挪挪',
          '点击窗边的牌子',
        ),
      },
      above: {
        door_close: picture(drawProp('door', { color: 'brown' }), { stands: DOOR, scale: 0.8 }),
        caidui: group(
          {
            log1: picture('icon:wood', { at: [-38, -28], size: 90, angle: 90 }),
            log2: picture('icon:wood', { at: [44, -28], size: 90, angle: 90 }),
            log3: picture('icon:wood', { at: [4, 34], size: 90, angle: 90 }),
          },
          { at: [45, -290], size: [180, 150] },
        ),
        mugun: picture('stick', { at: [150, -404], size: 150 }),
        rouchuang2: picture('icon:meat-on-bone', { at: [-70, -404], size: 96 }),
      },
    },
  },
});
