// The loudspeaker of forty-eight dancing aunts is gone, and old Liu
// writes complaints. Who buried it wanted to see a last episode.

import { oval } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, picture } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * Three figures share her. leader3 starts as "caught" behind the grass and is shown in the ending;
 * leader4 starts as "dance" and belongs to the wrong answers; leader1 names no start of its own.
 */
const leader = person('mother', {
  hair: 'curly',
  wears: 'hoodie',
  color: 'red',
  mood: 'angry',
  acts: {
    animation: { motion: 'handsOnHips', mood: 'angry' },
    caught: { motion: 'coverEyes', mood: 'shy' },
    dance: { motion: 'dance', mood: 'happy' },
  },
});
/**
 * liu3 starts with "dig", and the level plays "agree" on him by name in the ending, while the
 * leader asks him to keep quiet. The other figures of him name no start.
 */
const liu = person('oldMan', {
  mood: 'worried',
  acts: {
    animation: { motion: 'talk', mood: 'shy' },
    dig: { motion: 'think', mood: 'neutral' },
    agree: { motion: 'nod', mood: 'joy' },
  },
});
/**
 * The note sits 110 above the mirror's own point, in its upper half. Its words are repeated in the
 * clue's sentence, so the two have to change together.
 */
const withNote = collage(['mirror', 0, 0, 406], [drawProp('sheet', { text: '笑/别低头' }), 10, 110, 110, 6]);
/** Round and round, as the dance goes. */
const danced = collage(
  ['icon:footprints', -78, -6, 62],
  ['icon:footprints', -26, 16, 62, 40],
  ['icon:footprints', 28, 12, 62, 130],
  ['icon:footprints', 76, -12, 62, 220],
);
/**
 * All three tulips have the same tilt of 32, because the clue says that the flowers lean one way.
 * A tulip with another tilt would contradict it.
 */
const crooked = collage(['icon:tulip', -50, 0, 90, 32], ['icon:tulip', 10, 14, 96, 32], ['icon:tulip', 70, -4, 90, 32]);
/**
 * The ring is an outline without a filling, so the newspaper can be read through it. It is smaller
 * than the page, 74 against 100, and marks one spot on it.
 */
const ringed = collage(
  ['icon:newspaper', 0, 0, 100],
  [drawing(() => oval(40, 22, 38, 20, 'none', 'stroke="#f2455f" stroke-width="6"')), 6, 22, 74],
);
/**
 * Everything at the digging place is measured from here: the soil stands at -385 - 45 = -430, the
 * drop area lies at -375, the first notes float at -275 and the later ones at -200. The speaker
 * takes only the first number and has its own height of -435, so it has to be moved by hand when
 * the soil goes up or down.
 */
const SOIL = [65, -385] as const;
/**
 * The grass is set 25 below this point, at -430, and the whistle 10 above it, at -395, so the one
 * hides the other. The leader takes only the first number, which makes her appear where the grass
 * was.
 */
const GRASS = [-170, -405] as const;
/**
 * Shared by the questions of scenes 1 and 2. Scene 3 has no question and so needs no such text.
 */
const ROUND = '四十八位阿姨围住您了，是否复活';

/**
 * The two sparkles sit at -38 and 38, one for each glove.
 */
const sequined = collage(
  [drawProp('gloves', { color: 'pink' }), 0, 0, 160],
  ['icon:sparkles', -38, 0, 44],
  ['icon:sparkles', 38, 0, 44],
);
/** With lipstick on its lid. */
const kissed = collage(['thermos', 0, 0], ['lipPrint', 4, 44, 32]);

/**
 * Scene 3 has eight clues and an order of its own. The speaker is hidden until the shovel has been
 * brought to the soil, and the whistle until the grass is pulled aside, which the level allows
 * only from seven clues on; the whistle is therefore the last. If a clue is added to or taken from
 * this scene, the level's number and the whistle's hint, which speaks of seven, have to follow.
 * The cue "shakes" is declared here and followed by the level at the seventh clue; the two answers
 * to a vain touch of the grass are named before and after it.
 */
export default clueHunt({
  id: 23968,
  name: '绿布下的秘密',
  levelType: '找茬',
  view: { at: [-20, -110], width: 720 },
  TimerNum: 300,
  teller: 'boy',
  bubbles: {
    talkLeader: { at: [-165, 90], who: 'leader3', mood: 'sad' },
    talkLiu: { at: [235, 75], who: 'liu3', tail: 'right' },
  },
  lines: {
    win1: ['talkLeader', '小声点，今晚大结局，我就请一天假'],
    win2: ['talkLiu', '几点开始，我也追着呢'],
  },
  sounds: { dig: { sound: 'scratch' }, cloth: { sound: 'swipe' } },
  ownCues: ['shakes'],
  vain: {
    before_shakes: { caoDrag: ['', '草里好像有东西，先把别的线索找齐'] },
    after_shakes: { caoDrag: ['', '草在晃，拨开看看'] },
    nitu: ['', '就是这儿在唱，挖开看看'],
  },
  scenes: {
    1: {
      title: '查查音响去哪了',
      opens: ['广场舞的音响昨晚丢了\n四十八位阿姨，今天没法左转', 3.5],
      picture: {
        square: picture(backdrop('park', 'evening')),
        leader1: figure(leader, { at: [-225, -430], scale: 0.95 }),
      },
      clues: {
        plug: clue(
          'icon:electric-plug',
          { at: [-50, -404], size: 96 },
          '插头',
          '先拔插头再搬走，这贼真讲究',
          '点击地上的插头',
        ),
        steps: clue(
          danced,
          { at: [106, -400], size: 190 },
          '脚印',
          '贼的脚印进三步退一步，还转了个圈',
          '点击地上的脚印',
        ),
        fan: clue(
          'icon:folding-hand-fan',
          { at: [270, -404], size: 100 },
          '扇子',
          '扇子一把没少，贼只拿响的',
          '点击右下角的扇子',
        ),
        letters: clue(
          'icon:envelope',
          { at: [215, -240], size: 96 },
          '投诉信',
          '楼上刘大爷的投诉信，一天一封',
          '点击长椅上的信',
        ),
        notice: clue(
          drawProp('poster', { show: 'loudspeaker' }),
          { at: [258, -95], size: 92 },
          '启事',
          '启事写着：活要见箱，死要见电池',
          '点击右边树上的启事',
        ),
      },
      question: {
        asks: '谁最想让音响消失',
        right: '楼上刘大爷',
        wrong: '路过的小偷',
        answer: '小偷来过，听了两首，哭着走了',
        revive: ROUND,
      },
    },
    2: {
      title: '看看绿布下面',
      opens: ['刘大爷家客厅有块大绿布\n他说下面是咸菜缸', 3],
      picture: {
        living: picture(backdrop('livingRoom', 'evening')),
        liu2: figure(liu, { at: [-230, -430], scale: 0.95 }),
      },
      clues: {
        watch: clue(
          'icon:watch',
          { at: [10, -165], size: 84 },
          '手表',
          '他说他从不出门，手表记了两万步',
          '点击沙发上的手表',
        ),
        disc: clue('icon:dvd', { at: [20, -404], size: 90 }, '光盘', '光盘背面写着：三天学会左转', '点击地上的光盘'),
        shoe: clue(
          'icon:running-shoe',
          { at: [-90, -404], size: 96 },
          '球鞋',
          '球鞋只磨破了左脚，右转还没学会',
          '点击地上的球鞋',
        ),
        draft: clue(
          'icon:memo',
          { at: [-30, 90], size: 96 },
          '草稿',
          '投诉信草稿：音乐太快了，我跟不上',
          '点击墙上的草稿',
        ),
        mirror: clue(
          withNote,
          { stands: [205, -445], scale: 0.9, hidden: true },
          '镜子',
          '布下是镜子，贴着：笑，别低头',
          '拖开绿布，|点击镜子',
        ),
        lens: clue(
          'icon:telescope',
          { stands: [-170, 146], size: 96 },
          '望远镜',
          '望远镜对着第三排，那里空着一个位',
          '点击窗台上的望远镜',
        ),
      },
      above: { lvsebu: picture('dustSheet', { stands: [205, -448], scale: [1.1, 1.45] }) },
      question: {
        asks: '刘大爷天天盯着广场，想干什么',
        right: '想进队',
        wrong: '想砸音响',
        answer: '砸了它，我这两万步上哪走去',
        comes: 'liu4',
        revive: ROUND,
      },
    },
    3: {
      title: '挖挖会唱歌的土',
      opens: ['刘大爷说真不是他\n半夜花坛的土里，有人唱歌', 3],
      picture: {
        garden: picture(backdrop('village', 'night')),
        liu3: figure(liu, { at: [265, -430], scale: 0.92, starts: 'dig' }),
        leader3: figure(leader, { at: [GRASS[0], -430], scale: 0.92, starts: 'caught', hidden: true }),
        nitu: picture('soil', { stands: [SOIL[0], SOIL[1] - 45], scale: 1.5 }),
        song: picture('notes', {
          at: [SOIL[0], SOIL[1] + 110],
          size: 90,
          has: [component('NodeAnimation', { motion: 'float' })],
        }),
        playsOn: picture('notes', {
          at: [SOIL[0], SOIL[1] + 185],
          size: 90,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'float' })],
        }),
      },
      clues: {
        gloves: clue(sequined, { at: [-28, -404], size: 92 }, '手套', '挖土的手套缝了亮片，贼挺爱美', '点击地上的手套'),
        thermos: clue(
          kissed,
          { stands: [160, -430], size: 60 },
          '保温杯',
          '保温杯边上有口红印，这贼挺精致',
          '点击地上的保温杯',
        ),
        paper: clue(ringed, { at: [-290, -180], size: 100 }, '报纸', '报纸上圈着：今晚零点，大结局', '点击左边的报纸'),
        leave: clue(
          'icon:page-with-curl',
          { at: [-60, -190], size: 90 },
          '请假条',
          '请假条写好八天了，一直没敢交',
          '点击篱笆上的请假条',
        ),
        torch: clue(
          'icon:flashlight',
          { at: [-318, -404], size: 80 },
          '手电筒',
          '手电筒还亮着，埋个东西还打灯光',
          '点击左下角的手电筒',
        ),
        flowers: clue(crooked, { at: [130, -275], size: 130 }, '歪花', '花都往左歪，跟着节拍长的', '点击歪着的花'),
        speaker: clue(
          'loudspeaker',
          { stands: [SOIL[0], -435], size: 88, hidden: true },
          '音响',
          '音响没舍得关，埋它的人挺心疼',
          '拖动铲子到唱歌的土，|点击音响',
        ),
        whistle: clue(
          'whistle',
          { at: [GRASS[0], GRASS[1] + 10], size: 90, hidden: true },
          '哨子',
          '草里是队长的哨子，她说过哨在人在',
          '找齐七条线索，|拖开晃动的草，|点击哨子',
        ),
      },
      above: {
        chanziTarget: area([190, 150], { at: [SOIL[0], SOIL[1] + 10] }),
        chanzispine1: figure(moving({ spade: 'shovel' }, { animation: 'still', animation2: 'rub' }), {
          at: [SOIL[0] + 30, SOIL[1]],
          hidden: true,
        }),
        chanziDrag: picture('shovel', { at: [-175, -225], angle: -139, size: 120 }),
        caoDrag: figure(moving({ grass: 'grass' }, { still: 'still', animation: 'shake' }), {
          at: [GRASS[0], GRASS[1] - 25],
          scale: 1.4,
          starts: 'still',
        }),
      },
    },
  },
  wrong: {
    leader4: figure(leader, { at: [0, -600], scale: 1.1, starts: 'dance', hidden: true }),
    liu4: figure(liu, { at: [0, -600], scale: 1.1, hidden: true }),
  },
  kill: struckBy('loudspeaker'),
});
