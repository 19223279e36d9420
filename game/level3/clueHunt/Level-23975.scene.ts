// Nobody crosses the bridge of forgetting without the soup, and one
// lady has refused it for a hundred years. She wants it as milk tea.

import { dot, path } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  photoOf,
  picture,
  portrait,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * Appears on the title picture, in scenes 1, 3 and 4 and as `cook5` among the figures for a wrong
 * answer. Level-23975.ts plays `cheer` by name on `cook4` in the ending, so that act is needed
 * even though no placement here starts with it.
 */
const cook = person('oldWoman', {
  hair: 'bun',
  wears: 'palace',
  color: 'purple',
  mood: 'angry',
  acts: { animation: { motion: 'handsOnHips', mood: 'angry' }, cheer: { motion: 'clap', mood: 'joy' } },
});
/**
 * All her appearances in the scenes share this definition, and so does the portrait for the `her`
 * clue. `come` is paired with `loop: false` wherever it is used, so she rises once and doesn't
 * keep appearing anew. `cry` is how she starts in her bedroom, and `drink` is played by
 * Level-23975.ts in the ending, right after the full cup has left the table. The cup in her right
 * hand starts hidden, so the earlier scenes don't give away what she wants.
 */
const lady = person('ghost', {
  hair: 'long',
  mood: 'bored',
  slots: { after_win1: { icon: 'bubble-tea', at: 'handRight', size: 90, hidden: true } },
  acts: {
    animation: { motion: 'crossArms', mood: 'bored' },
    come: { motion: 'appear', mood: 'smug' },
    cry: { motion: 'still', mood: 'cry' },
    drink: { motion: 'drink', mood: 'love' },
  },
});
/**
 * A ghost of its own rather than `lady`, because here she is joyful and her tea is visible from
 * the start, moved 62 sideways and 45 in height from the chest. The close-up of this photo is not
 * made from it: `photo` builds that from a portrait, a large cup and a caption. Whoever changes
 * her looks or her drink here has to change those pieces too.
 */
const withTea = photoOf([
  person('ghost', {
    hair: 'long',
    mood: 'joy',
    slots: { tea: { icon: 'bubble-tea', at: 'chest', size: 110, dx: 62, dy: -45 } },
  }),
]);
/** The bank where the bridge ends. */
const bank = drawing(
  () =>
    path('M0 60C180 0 300 44 420 24C560 0 660 30 750 8V360H0Z', '#46604f') +
    path('M0 96C200 40 320 84 450 60C580 36 670 66 750 44V360H0Z', '#3c5346'),
  () => ({ x: 0, y: 0, width: 750, height: 360 }),
);
/**
 * Three leaves in one path, then the bowl, then its darker rim. The leaves reach down to y 50
 * while the bowl begins at 46, so the bowl is painted over their feet and no gap shows. The
 * explicit box is needed because the tallest leaf rises to -34, above the zero line: from there to
 * the bottom of the bowl at 104 makes the height of 138, and 4 to 116 makes the width of 112.
 */
const garlic = drawing(
  () =>
    path(
      'M30 50C22 20 28 6 20 -14C42 6 44 28 44 50ZM56 50C50 10 60 -10 58 -34C76 -4 74 24 70 50ZM82 50C84 24 96 8 108 -8C104 16 100 34 96 50Z',
      '#5cb85c',
    ) +
    path('M4 46H116C116 84 92 104 60 104C28 104 4 84 4 46Z', '#ff8a5c') +
    path('M4 46H116L115 58H5Z', '#d96f45'),
  () => ({ x: 4, y: -34, width: 112, height: 138 }),
);
/**
 * Each row is x, y and radius, and gives two dots: the pearl and a small highlight, a third of the
 * radius up and to the left and a quarter of it in size. For 24, 60, 20 the highlight sits at
 * about 17.3, 53.3 with radius 5. The box has to enclose them all: they span 4 to 105 across and
 * 10 to 88 down, and it covers 4 to 106 and 8 to 90. The `!` marks only satisfy the type checker,
 * which sees the rows as plain number arrays.
 */
const pearls = drawing(
  () =>
    [
      [24, 60, 20],
      [66, 66, 22],
      [46, 28, 18],
      [88, 34, 17],
    ]
      .map(([x, y, r]) => dot(x!, y!, r!, '#4a2c22') + dot(x! - r! / 3, y! - r! / 3, r! / 4, '#b98a76'))
      .join(''),
  () => ({ x: 4, y: 8, width: 102, height: 82 }),
);
/**
 * One picture placed six times as x, y and size. The pile is listed from the bottom up: three at
 * about y -20 with size 90, two at about 15 with size 80 and a single one at 42 with size 70, so
 * it narrows towards the top. The copies stand closer together than they are wide, which makes
 * them read as one heap.
 */
const heap = collage(
  ['seeds', -60, -20, 90],
  ['seeds', 30, -24, 90],
  ['seeds', -16, -14, 90],
  ['seeds', -34, 16, 80],
  ['seeds', 12, 14, 80],
  ['seeds', -12, 42, 70],
);
/**
 * Attached to `burning`, the small smoke above the incense stick. That picture is hidden until the
 * incense stands on the plate; then Level-23975.ts shows it together with `xiang` and the `smoke`
 * clue.
 */
const burns = component('NodeAnimation', { size: 6, seconds: 1.4 });
/**
 * Shared by the questions of all four scenes, so that losing ends in the same words whichever
 * answer led there.
 */
const FED = '孟婆喂了您一口，是否复活';

/**
 * Scene 4 works by pictures stacked on one spot. `scene4_apple` lies exactly over the `apple` clue
 * and is the one that gets dragged. `plateful` nearly coincides with the plate and is switched on
 * once the apple is there, which gives the incense its target. `cup_empty`, `cup_full` and
 * `cupRoom` share x 190 and y -143, so the cups can be swapped and the drop area still fits; move
 * them together. Both answers to the last question lead to a defeat, and `trap` holds the hint for
 * the real way out, dragging the soup to the empty cup.
 */
export default clueHunt({
  id: 23975,
  name: '她的香还没烧完',
  levelType: '找茬',
  view: {
    of: {
      water: picture(backdrop('lake', 'creepy')),
      guest: figure(lady, { at: [-150, -400] }),
      hostess: figure(cook, { at: [160, -400] }),
      bowlful: picture('soup', { at: [10, -120], size: 150 }),
    },
    at: [0, -15],
    width: 640,
  },
  TimerNum: 300,
  teller: 'oldWoman',
  bubbles: {
    talkLady2: { at: [-60, 110], who: 'lady2', mood: 'sad' },
    talkLady: { at: [-50, 110], who: 'nvgui2' },
    talkCook: { at: [285, 40], who: 'cook4', tail: 'right', mood: 'happy' },
  },
  lines: {
    ghost: ['talkLady', '谁给我点的香，正好饿了', 2.5],
    '2_diary_said': ['talkLady2', '张郎李郎，都是笔名'],
    '2_melon_said': ['talkLady2', '等人嘛，嘴不能闲着'],
    '2_hurt_said': ['talkLady2', '轻点撕，还要用的'],
    '2_mirror_said': ['talkLady2', '照不出来，说明我没长胖'],
    '2_novel_said': ['talkLady2', '我那叫致敬'],
    '2_fan_said': ['talkLady2', '烫了我一百年了'],
    '2_bowl_said': ['talkLady2', '蒜苗炒肉，比汤香'],
    '2_end': ['talkLady2', '行了行了，我等的不是人'],
    '2_right': ['talkLady2', '你去尝尝她的汤，就懂我了'],
    empty: ['talkCook', '光点香不行，盘子里得先有吃的'],
    early: ['talkCook', '别急，先弄清她爱喝啥'],
    bowlAgain: ['', '她说：又是碗，看见碗就饱了'],
    win1: ['talkLady', '早说有大杯的呀'],
    win2: ['talkCook', '少糖去冰加珍珠，一百年就为这个'],
  },
  vain: {
    mpt_s: 'early',
    her: { mpt_s: 'early', brought: 'noUse', else: 'covered' },
    cupRoom: ['talkCook', '这大杯子空着，怪可惜的'],
  },
  sounds: { pour: { sound: 'pour' }, boo: { sound: 'haunt' } },
  scenes: {
    1: {
      title: '查查谁没喝汤',
      opens: ['孟婆的汤桥头免费喝\n一百年了，总剩一碗', 3],
      picture: {
        bridge: picture(backdrop('lake', 'creepy')),
        bank: picture(bank, { at: [0, -490] }),
        cook1: figure(cook, { at: [240, -420], scale: 0.95 }),
        lady1: figure(lady, { at: [-60, -330], scale: 0.9, starts: 'come', loop: false, hidden: true }),
      },
      clues: {
        soup: clue('soup', { at: [90, -404], size: 110 }, '剩汤', '这碗汤凉了一百年，都结膜了', '点击地上的汤'),
        list: clue(
          'icon:clipboard',
          { stands: [-290, -25], size: 90 },
          '名单',
          '名单上只有小翠没打钩',
          '点击左边的名单',
        ),
        shoe: clue(
          'clothShoes',
          { at: [-220, -404], size: 150 },
          '绣花鞋',
          '桥头掉了双鞋，跑得比喝汤的快',
          '点击地上的绣花鞋',
        ),
        sign: clue(
          'banner',
          { stands: [30, -25], size: 150 },
          '横幅',
          '横幅写着：忘掉一切，不满意也不退',
          '点击桥上的横幅',
        ),
      },
      question: {
        asks: '小翠不肯喝汤，怎么办',
        right: '去问她',
        wrong: '替她喝了',
        answer: '你喝了，你谁呀，我谁呀',
        revive: FED,
      },
    },
    2: {
      title: '搜查小翠的房间',
      opens: ['小翠说她在等一个人\n等了一百年，说得自己都哭了', 3],
      picture: {
        room: picture(backdrop('bedroom', 'creepy', ['lamp'])),
        lady2: figure(lady, { at: [-230, -420], scale: 0.95, starts: 'cry' }),
      },
      clues: {
        diary: clue(
          'icon:notebook',
          { at: [30, -404], size: 100 },
          '日记',
          '日记第一页等张郎，第二页等李郎',
          '点击地上的日记',
        ),
        melon: clue(heap, { at: [62, -158], size: 110 }, '瓜子', '瓜子壳堆成了小山，等得挺忙', '点击床上的瓜子'),
        hurt: clue(
          'icon:broken-heart',
          { at: [-152, -212], size: 74, of: 'lady2', hidden: true },
          '伤口',
          '为情所伤的伤口，是张心碎贴纸',
          '右滑她手上的创可贴，再|点击伤口',
        ),
        mirror: clue(
          'mirror',
          { stands: [290, -104], size: 110 },
          '镜子',
          '镜子照不出她，她还天天照',
          '点击右边的镜子',
        ),
        novel: clue(
          'icon:books',
          { stands: [-40, -140], size: 100 },
          '小说',
          '等人的台词全是从这本抄的',
          '点击床上的小说',
        ),
        fan: clue(
          'icon:folding-hand-fan',
          { at: [255, -404], size: 100 },
          '扇子',
          '扇面上题着：汤太烫，给差评',
          '点击地上的扇子',
        ),
        bowl: clue(garlic, { at: [142, -390], size: 118 }, '汤碗', '汤碗里种了盆蒜，长得不错', '点击地上的汤碗'),
        letters: clue(
          'icon:envelope',
          { at: [-300, 120], size: 96 },
          '信',
          '信是写给孟婆的：能不能换个口味',
          '点击左边墙上的信',
        ),
      },
      above: { blood_hurt: picture('icon:adhesive-bandage', { at: [-152, -212], size: 90 }) },
      question: {
        asks: '小翠真的在等人吗',
        right: '在等新口味',
        wrong: '在等情郎',
        answer: '等他干什么，他也不会做奶茶',
        comes: 'nvgui3',
        revive: FED,
      },
    },
    3: {
      title: '尝尝孟婆的汤',
      opens: ['孟婆说她的汤祖传三千年\n从来没人说不好喝', 3],
      picture: {
        kitchen: picture(backdrop('cave', 'creepy')),
        pot3: picture('cauldron', { stands: [0, -414], scale: 1.15 }),
        feet: figure(moving({ feet: 'icon:footprints' }, { animation: 'hop', still: 'still' }), {
          at: [-230, -390],
          scale: 0.9,
          starts: 'still',
          hidden: true,
        }),
        cook3: figure(cook, { at: [245, -430], scale: 0.95 }),
        lady3: figure(lady, { at: [-200, -430], scale: 0.95, starts: 'come', loop: false, hidden: true }),
      },
      clues: {
        salt: clue('icon:salt', { at: [-315, -404], size: 100 }, '盐', '一锅汤一瓶盐，喝完当然全忘了', '点击地上的盐'),
        reviews: clue(
          drawProp('blackboard', { plain: 1 }),
          { at: [-225, 110], size: 170 },
          '留言墙',
          '留言墙空空的，喝过的都不记得写',
          '点击左边墙上的留言',
        ),
        spoon: clue(
          'icon:spoon',
          { at: [-130, -404], size: 100 },
          '勺子',
          '孟婆自己从来不喝，她带饭',
          '点击锅边的勺子',
        ),
      },
      question: {
        asks: '孟婆问你汤好喝吗',
        right: '太咸了',
        wrong: '好喝',
        answer: '好喝就多喝点\n来，把这锅都喝了',
        onlyOnce: 'wrong',
        revive: FED,
      },
    },
    4: {
      title: '让小翠把汤喝了',
      opens: ['汤改好了\n可是小翠躲起来了', 3],
      picture: {
        altar: picture(backdrop('room', 'creepy')),
        nvgui2: figure(lady, { at: [-110, -420], starts: 'come', loop: false, hidden: true }),
        desk4: picture('table', { stands: [-20, -437], scale: 1.4 }),
        cook4: figure(cook, { at: [275, -430], scale: 0.9 }),
      },
      clues: {
        cushion: clue(
          'strawCushion',
          { at: [60, -404], size: 170 },
          '蒲团',
          '蒲团上有个坑，她刚坐过',
          '点击地上的蒲团',
        ),
        lamp: clue('icon:diya-lamp', { at: [-315, -395], size: 96 }, '油灯', '油灯亮着，她怕黑', '点击左边的油灯'),
        clock: clue(
          'icon:hourglass-not-done',
          { at: [100, -158], size: 76 },
          '沙漏',
          '沙漏倒着放，她说时间还早',
          '点击桌上的沙漏',
        ),
        straw: clue(
          'straw',
          { at: [92, -325], angle: 60, size: 84 },
          '吸管',
          '这根吸管挺粗，喝汤用不上',
          '点击桌子底下的吸管',
        ),
        poster: clue('poster', { at: [-290, 215], size: 120 }, '海报', '海报上写着：第二杯半价', '点击墙上的海报'),
        photo: clue(
          withTea,
          { at: [120, 215], size: 96 },
          '合影',
          '她和一杯奶茶的合影，笑得真甜',
          '点击墙上的合影，|看完再点一下',
          {
            herFace: picture(portrait(person('ghost', { mood: 'joy' })), { at: [-120, 60], size: 330 }),
            tea: picture(drawProp('icon:bubble-tea', { high: 260 }), { at: [150, 40] }),
            said: words('生前最后一杯', { letters: 48, color: '#ffffff' }, { at: [0, -190] }),
          },
        ),
        pearl: clue(pearls, { at: [-120, -404], size: 76 }, '珍珠', '地上滚着珍珠，是能吃的那种', '点击地上的珍珠'),
        apple: clue(
          'icon:red-apple',
          { at: [-90, -153], size: 70 },
          '苹果',
          '供桌上的苹果，先借我用用',
          '点击桌上的苹果',
        ),
        smoke: clue(
          'smoke',
          { at: [-245, -70], size: 110, of: 'xiang', hidden: true },
          '香火',
          '香一点着，就有人咽口水',
          '拖动苹果到盘子，再|拖动香到盘子，|点击香火',
        ),
        her: clue(
          portrait(lady),
          { at: [-110, -40], size: 190, unseen: true, of: 'nvgui2', hidden: true },
          '小翠',
          '她问我：有没有奶茶',
          '点着香，|点击出来的小翠',
        ),
      },
      above: {
        panzi: picture('plate', { at: [-205, -170], size: 120 }),
        plateful: area([150, 130], { at: [-205, -160], hidden: true }),
        onPlate: picture('icon:red-apple', { at: [-225, -148], size: 60, hidden: true }),
        xiang: figure(moving({ stick: 'incense' }, { animation: 'still', animation2: 'sway' }), {
          at: [-185, -170],
          scale: 0.5,
          hidden: true,
        }),
        burning: picture('smoke', { at: [-185, -85], size: 50, hidden: true, has: [burns] }),
        scene4_apple: picture('icon:red-apple', { at: [-90, -153], size: 70 }),
        xiangNode: picture(drawProp('incense', { on: false }), { at: [0, -148], size: 76 }),
        mpt: figure(moving({ can: 'soup' }, { animation: 'still', animation2: 'dab' }), {
          at: [190, -138],
          scale: 1,
          loop: false,
          hidden: true,
        }),
        cup_full: picture('icon:bubble-tea', { at: [190, -143], size: 110, hidden: true }),
        cup_empty: picture('icon:cup-with-straw', { at: [190, -143], size: 100 }),
        mpt_s: picture('soup', { at: [250, -404], size: 110 }),
        cupRoom: area([140, 150], { at: [190, -143] }),
      },
      question: {
        asks: '汤改好了，还是碗装的，小翠喝不喝',
        right: '喝',
        wrong: '不喝',
        answer: '又是碗，我把嘴闭上了',
        comes: 'nvgui3',
        other: { answer: '对，我不喝，我这碗归你了', comes: 'nvgui3' },
        onlyOnce: 'right',
        revive: FED,
        trap: '拖动地上的汤到空杯子',
      },
    },
  },
  wrong: {
    cook5: figure(cook, { at: [0, -600], scale: 1.1, hidden: true }),
    nvgui3: figure(lady, { at: [0, -600], scale: 1.1, starts: 'come', loop: false, hidden: true }),
  },
  kill: struckBy('soup'),
});
